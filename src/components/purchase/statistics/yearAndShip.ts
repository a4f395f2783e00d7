import { useRouter } from 'vue-router'
import { yearMenu } from '@/shared/figures/periodMenus'
import { wideDates } from '@/shared/forms/dates'
import { firstShip, type Filter, type Query } from '@/shared/lists/filters'
import { deviceStore, readRecord, writeRecord } from '@/utils/deviceStore'

const year = yearMenu('billYear', wideDates)
/** There are no figures for all ships. */
const oneShip = firstShip()

/** The year and the ship whose costs are shown: at first those that have been chosen before, if any. */
export const yearAndShip = ({ billYear, vesselId }: Query): Filter[] => [
  billYear ? { ...year, initial: { billYear } } : year,
  vesselId ? { ...oneShip, initial: { vesselId } } : oneShip,
]

/** The figures of the months hand back to those of the year what was chosen there last. */
export const saveSelection = ({ billYear, vesselId }: Query): void =>
  writeRecord('purchaseStatics', { billYear, value: vesselId })

/**
 * The year and the ship that were handed back, if the user steps back from the months. On any other visit they are
 * dropped, because they may have been on the phone since last year.
 */
export function takeSelection(): Query {
  const router = useRouter()
  const { forward } = router.options.history.state
  const { billYear, value } = readRecord<Query>('purchaseStatics') ?? {}
  deviceStore.remove('purchaseStatics')
  const isBack = typeof forward === 'string' && router.resolve(forward).name === 'purchasingStatisticsDetail'
  return isBack ? { billYear, vesselId: value } : {}
}

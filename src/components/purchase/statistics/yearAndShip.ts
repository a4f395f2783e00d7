import { useRouter } from 'vue-router'
import { yearMenu } from '@/shared/figures/periodMenus'
import { wideDates } from '@/shared/forms/dates'
import { firstShip, type Filter, type Query } from '@/shared/lists/filters'
import { deviceStore, readRecord, writeRecord } from '@/utils/deviceStore'

const year = yearMenu('billYear', wideDates)
/** There are no figures for all ships. */
const oneShip = firstShip()

/** The filters for the year and the ship. They start with the given choice, if there is one. */
export const yearAndShip = ({ billYear, vesselId }: Query): Filter[] => [
  billYear ? { ...year, initial: { billYear } } : year,
  vesselId ? { ...oneShip, initial: { vesselId } } : oneShip,
]

/** Saves the year and the ship of the monthly figures for the list of the year, to which the user goes back. */
export const saveSelection = ({ billYear, vesselId }: Query): void =>
  writeRecord('purchaseStatics', { billYear, value: vesselId })

/**
 * The saved year and ship, if the user comes back from the monthly figures. On any other visit they are deleted,
 * because they may be a year old.
 */
export function takeSelection(): Query {
  const router = useRouter()
  const { forward } = router.options.history.state
  const { billYear, value } = readRecord<Query>('purchaseStatics') ?? {}
  deviceStore.remove('purchaseStatics')
  const isBack = typeof forward === 'string' && router.resolve(forward).name === 'purchasingStatisticsDetail'
  return isBack ? { billYear, vesselId: value } : {}
}

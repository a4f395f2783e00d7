import type { Call, Data } from '@/api/call'
import { oilFuelDeliveryNotePage, oilFuelDeliveryNoteYearOptions } from '@/api/energy'
import { purchaseShipOptions } from '@/api/shared'
import { t } from '@/lang'
import type { Card } from '@/shared/cells/card'
import { labelled } from '@/shared/cells/lines'
import { unpaged, asFirstPage } from '@/shared/lists/unpaged'
import { menu } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { emptyTxt } from '@/utils/numbers'
import DeliveryNote from './DeliveryNote.vue'

const card = (title: (note: Data) => string): Card => ({
  title,
  lines: [
    ['energy.typeFuelQuality', 'oilTypeDogo'],
    ['energy.typeOfFuel', 'oilTypeHfo'],
  ],
  status: ['energy.describe', 'recordMemo'],
})

const dated = (note: Data) => labelled(note, ['energy.refuelingDate', 'refuelingDate'], ': ')
const beginning = ({ refuelingDate }: Data) => String(refuelingDate || emptyTxt).slice(0, 6)
const ofYear = (note: Data) => `${t('energy.annualFuelConsumption')}: ${beginning(note)}`

/** Where a date is expected, the row that sums up or corrects the year says so. */
const unless = (mark: string, title: (note: Data) => string) => (note: Data) =>
  beginning(note) === mark ? mark : title(note)

/** What the answer holds at the places 1, 2 and 3; any of them may be missing. */
const sections = [
  { place: 1, heading: 'energy.fuelDeliveryOrder', card: card(unless('年度加油总量', dated)) },
  { place: 2, heading: 'energy.remainingFuelTankFixed', card: card(dated) },
  { place: 3, heading: 'energy.annualFuelConsumption', card: card(unless('年度其他修正', ofYear)) },
]

/** The notes of all sections, one after the other. */
const notes: Call = async (query) => {
  const { data } = await oilFuelDeliveryNotePage(query)
  const ofSections = sections.map(({ place, heading, card }) => {
    if (!Array.isArray(data?.[place])) return []
    const [first, ...others] = data[place].filter(Boolean).map((note: Data) => ({ ...note, card }))
    return [{ ...first, heading }, ...others]
  })
  return { data: ofSections.flat() }
}

/** What fuel the ships took on, had left and burnt in a year. */
export const fuelDeliveryOrderSummary = recordList({
  title: 'energy.fuelDeliveryOrderSummary',
  fetchPage: unpaged(asFirstPage(notes)),
  query: { searchKeyword: '', status: '' },
  filters: [menu('vesselId', purchaseShipOptions), menu('oilYear', oilFuelDeliveryNoteYearOptions)],
  ownCard: DeliveryNote,
  opens: 'voyageScheduleDetail',
})

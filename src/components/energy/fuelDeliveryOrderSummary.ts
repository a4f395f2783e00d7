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

const dateTitle = (note: Data) => labelled(note, ['energy.refuelingDate', 'refuelingDate'], ': ')
/** The first six characters: a year such as "2026年度", or the text of a row without a date. */
const dateStart = ({ refuelingDate }: Data) => String(refuelingDate || emptyTxt).slice(0, 6)
const yearTitle = (note: Data) => `${t('energy.annualFuelConsumption')}: ${dateStart(note)}`

/** In the row with the year's total or correction, the date is this text, and the title shows nothing else. */
const titleUnless = (mark: string, title: (note: Data) => string) => (note: Data) =>
  dateStart(note) === mark ? mark : title(note)

/** The sections by their index in the response, where any of them may be missing. */
const sections = [
  { index: 1, heading: 'energy.fuelDeliveryOrder', card: card(titleUnless('年度加油总量', dateTitle)) },
  { index: 2, heading: 'energy.remainingFuelTankFixed', card: card(dateTitle) },
  { index: 3, heading: 'energy.annualFuelConsumption', card: card(titleUnless('年度其他修正', yearTitle)) },
]

/** Loads the notes of all sections as one list. */
const fetchNotes: Call = async (query) => {
  const { data } = await oilFuelDeliveryNotePage(query)
  const rowsBySection = sections.map(({ index, heading, card }) => {
    if (!Array.isArray(data?.[index])) return []
    const [first, ...others] = data[index].filter(Boolean).map((note: Data) => ({ ...note, card }))
    return [{ ...first, heading }, ...others]
  })
  return { data: rowsBySection.flat() }
}

/** The fuel that ships have taken on, have left and have used in a year. */
export const fuelDeliveryOrderSummary = recordList({
  title: 'energy.fuelDeliveryOrderSummary',
  fetchPage: unpaged(asFirstPage(fetchNotes)),
  query: { searchKeyword: '', status: '' },
  filters: [menu('vesselId', purchaseShipOptions), menu('oilYear', oilFuelDeliveryNoteYearOptions)],
  cardComponent: DeliveryNote,
  opens: 'voyageScheduleDetail',
})

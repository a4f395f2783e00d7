import { t, type MessageKey } from '@/lang'
import type { Cell } from '@/shared/cells/lines'
import { monthName } from '@/utils/dateFormat'

/** The fields with the figures of January to December. */
export const months = [
  'janMonth',
  'febMonth',
  'marMonth',
  'aprMonth',
  'mayMonth',
  'junMonth',
  'julMonth',
  'augMonth',
  'sepMonth',
  'octMonth',
  'novMonth',
  'decMonth',
]

/** A cell for each month of a year. The label follows the month's name. */
export const monthCells = (label: MessageKey): Cell[] =>
  months.map((field, index) => [{ label: () => `${monthName(index + 1)}${t(label)}` }, field])

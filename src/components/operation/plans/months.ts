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

/** The figures of a year. The label stands behind the number of each month. */
export const monthCells = (label: MessageKey): Cell[] =>
  months.map((field, index) => [{ label: () => `${monthName(index + 1)}${t(label)}` }, field])

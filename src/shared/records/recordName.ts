import type { Data } from '@/api/call'
import { t } from '@/lang'
import { cellsFor, type Cells } from '@/shared/cells/lines'
import { valueOf } from '@/shared/cells/values'
import { emptyTxt } from '@/utils/numbers'
import CellGroup from './CellGroup.vue'
import type { DetailDescription } from './recordDetail'

/** What the user knows a record by: its kind, and the two values that its page begins with, such as its number and its ship. */
export function recordName({ title, tabs }: DetailDescription, record: Data): string {
  const group = tabs[0]!.sections.find(({ component }) => component === CellGroup)
  const { cells = [] } = (group?.props ?? {}) as { cells?: Cells }
  const values = cellsFor(cells, record).map(([, value]) => valueOf(record, value))
  return [t(title), ...values.slice(0, 2).filter((value) => value !== emptyTxt)].join(' ')
}

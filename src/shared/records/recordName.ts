import type { Data } from '@/api/call'
import { t } from '@/lang'
import type { Cells } from '@/shared/cells/lines'
import CellGroup from './CellGroup.vue'
import { valueOf } from '@/shared/cells/values'
import type { DetailDescription } from './recordDetail'
import { emptyTxt } from '@/utils/numbers'

/** What the user knows a record by: its kind, and the two values that its page begins with, such as its number and its ship. */
export function recordName({ title, tabs }: DetailDescription, record: Data): string {
  const group = tabs[0]!.sections.find(({ component }) => component === CellGroup)
  const { cells = [] } = (group?.props ?? {}) as { cells?: Cells }
  const values = (typeof cells === 'function' ? cells(record) : cells).map(([, value]) => valueOf(record, value))
  return [t(title), ...values.slice(0, 2).filter((value) => value !== emptyTxt)].join(' ')
}

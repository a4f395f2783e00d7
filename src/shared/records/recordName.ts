import type { Data } from '@/api/call'
import { t } from '@/lang'
import { cellsFor, type Cells } from '@/shared/cells/lines'
import { valueOf } from '@/shared/cells/values'
import { emptyTxt } from '@/utils/numbers'
import CellGroup from './CellGroup.vue'
import type { DetailDescription } from './recordDetail'
import type { RecordTab } from './sections'

/** The name of a record in messages: its kind and two values that identify it, such as the ship and the number. */
export function recordName({ title, namedBy, tabs }: DetailDescription, record: Data): string {
  const values = namedBy?.map((value) => valueOf(record, value)) ?? firstValues(tabs[0]!, record)
  return [t(title), ...values.filter((value) => value !== emptyTxt)].join(' ')
}

/** The first two values on the record's page. */
function firstValues({ sections }: RecordTab, record: Data): string[] {
  const group = sections.find(({ component }) => component === CellGroup)
  const { cells = [] } = (group?.props ?? {}) as { cells?: Cells }
  const shown = group?.of?.(record) ?? record
  return cellsFor(cells, shown)
    .slice(0, 2)
    .map(([, value]) => valueOf(shown, value))
}

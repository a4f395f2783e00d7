import { h } from 'vue'
import type { Data } from '@/api/call'
import type { Cells } from '@/shared/cells/lines'
import ValueGrid from '@/shared/records/ValueGrid.vue'
import type { RecordListState } from './useRecordList'

/** A grid of totals below a list. By default, the server sends them. If they fail to load, the grid is hidden. */
export const listTotals =
  (cells: Cells, { columns = 2, sums = ({ totals }: RecordListState): Data => totals.value } = {}) =>
  ({ list }: { list: RecordListState }) =>
    list.totals.value === null ? undefined : h(ValueGrid, { class: 'totals', record: sums(list) ?? {}, cells, columns })

import { h } from 'vue'
import type { Data } from '@/api/call'
import type { Cells } from '@/shared/cells/lines'
import ValueGrid from '@/shared/records/ValueGrid.vue'
import type { RecordListState } from './useRecordList'

/** Under a list: what its rows come to, as the server sums them up, or as `sums` works it out. */
export const listTotals =
  (cells: Cells, { columns = 2, sums = ({ totals }: RecordListState): Data => totals.value } = {}) =>
  ({ list }: { list: RecordListState }) =>
    h(ValueGrid, { class: 'totals', record: sums(list) ?? {}, cells, columns })

import type { PickerOption } from '@/api/optionList'
import type { MessageKey } from '@/lang'
import { dateRange, search, shipFilter, statuses, type Filter } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'

/** The filters of most lists in this area. `all` is the work queue's value for all records. */
export const recordFilters = (placeholder: MessageKey, statusOptions: () => PickerOption[], all = ''): Filter[] => [
  search(placeholder),
  workQueue('queryType', all),
  shipFilter(),
  statuses(statusOptions, 'status'),
  dateRange('formDateStart', 'formDateEnd'),
]

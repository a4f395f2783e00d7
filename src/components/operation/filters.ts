import type { PickerOption } from '@/api/optionList'
import type { MessageKey } from '@/lang'
import { dateRange, search, ships, statuses, type Filter } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'

/** What most records of this area are narrowed by. `all` is what the work queue sends for everything. */
export const recordFilters = (placeholder: MessageKey, states: () => PickerOption[], all = ''): Filter[] => [
  search(placeholder),
  workQueue('queryType', all),
  ships(),
  statuses(states, 'status'),
  dateRange('formDateStart', 'formDateEnd'),
]

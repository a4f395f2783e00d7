import type { PickerOption } from '@/api/optionList'
import type { MessageKey } from '@/lang'
import { chips, dateRange, search, ships, type Filter } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'

/** What most records of this area are narrowed by. `all` is what the work queue sends for everything. */
export const recordFilters = (placeholder: MessageKey, statuses: () => PickerOption[], all = ''): Filter[] => [
  search(placeholder),
  workQueue('queryType', all),
  ships(),
  chips('status', 'common.status', statuses),
  dateRange('formDateStart', 'formDateEnd'),
]

import type { MessageKey } from '@/lang'
import { dateRange, search, shipFilter, statuses, type Filter } from '@/shared/lists/filters'
import { pendingQueue, workQueue } from '@/shared/lists/queues'
import type { Options } from '@/shared/lists/useOptions'

/** The filters of most lists in this area. `owner` is the filter for ships or departments. */
export const seaFilters = (placeholder: MessageKey, owner: Filter, status: Filter): Filter[] => [
  search(placeholder),
  workQueue('statusFlagArr'),
  owner,
  status,
  dateRange('startDate', 'endDate'),
]

/** The filters of the lists about ballast water. Users can't track these records. */
export const ballastFilters = (placeholder: MessageKey, statusOptions: Options): Filter[] => [
  search(placeholder),
  pendingQueue('queryType', '2'),
  shipFilter(),
  statuses(statusOptions, 'status'),
  dateRange('formDateStart', 'formDateEnd'),
]

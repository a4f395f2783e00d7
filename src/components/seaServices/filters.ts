import type { MessageKey } from '@/lang'
import { dateRange, search, ships, statuses, type Filter } from '@/shared/lists/filters'
import { pendingQueue, workQueue } from '@/shared/lists/queues'
import type { Options } from '@/shared/lists/useOptions'

/** What narrows most lists of this area: `whose` chooses among ships or departments. */
export const seaFilters = (placeholder: MessageKey, whose: Filter, status: Filter): Filter[] => [
  search(placeholder),
  workQueue('statusFlagArr'),
  whose,
  status,
  dateRange('startDate', 'endDate'),
]

/** What narrows the lists about ballast water. Nobody tracks these records. */
export const ballastFilters = (placeholder: MessageKey, states: Options): Filter[] => [
  search(placeholder),
  pendingQueue('queryType', '2'),
  ships(),
  statuses(states, 'status'),
  dateRange('formDateStart', 'formDateEnd'),
]

import { operationVoyageTaskInfoStatusOptions } from '@/api/operation/plans'
import { chips, dateRange, search, ships } from '@/shared/lists/filters'

/** What the figures of single voyages can be narrowed by. */
export const voyageFilters = [
  search('operation.message04'),
  ships(),
  chips('status', 'common.status', operationVoyageTaskInfoStatusOptions),
  dateRange('startDate', 'endDate'),
]

import { operationVoyageTaskInfoStatusOptions, statisticalAnalysisInfoYearOptions } from '@/api/operation/plans'
import { monthMenu } from '@/shared/figures/periodMenus'
import { asyncMenu } from '@/shared/lists/asyncFilters'
import { dateRange, menu, search, ships, statuses } from '@/shared/lists/filters'

// The same texts in both languages.
const parts = [
  { text: '全部', value: '' },
  { text: '自有船舶', value: '0' },
  { text: '期租船舶', value: '1' },
]

/** The part of the fleet whose figures are shown; at first the own ships. */
const partOfFleet = menu('vesselType', () => parts, { initial: () => '0' })

/** What the figures of a month can be narrowed by. */
export const monthFilters = [partOfFleet, monthMenu('actualMonth')]

/** The same for a year; the server names those that have figures. */
export const yearFilters = [partOfFleet, asyncMenu('actualMonth', statisticalAnalysisInfoYearOptions)]

/** What the figures of single voyages can be narrowed by. */
export const voyageFilters = [
  search('operation.message04'),
  ships(),
  statuses(operationVoyageTaskInfoStatusOptions, 'status'),
  dateRange('startDate', 'endDate'),
]

import { operationVoyageTaskInfoStatusOptions, statisticalAnalysisInfoYearOptions } from '@/api/operation/plans'
import { monthMenu } from '@/shared/figures/periodMenus'
import { asyncMenu } from '@/shared/lists/asyncFilters'
import { dateRange, menu, search, shipFilter, statuses } from '@/shared/lists/filters'

// The texts are Chinese in both languages.
const parts = [
  { text: '全部', value: '' },
  { text: '自有船舶', value: '0' },
  { text: '期租船舶', value: '1' },
]

/** The part of the fleet whose figures are shown, at first the company's own ships. */
const partOfFleet = menu('vesselType', () => parts, { initial: () => '0' })

/** The filters for figures of a month. */
export const monthFilters = [partOfFleet, monthMenu('actualMonth')]

/** The filters for figures of a year. The server sends the years that have figures. */
export const yearFilters = [partOfFleet, asyncMenu('actualMonth', statisticalAnalysisInfoYearOptions)]

/** The filters for figures of single voyages. */
export const voyageFilters = [
  search('operation.message04'),
  shipFilter(),
  statuses(operationVoyageTaskInfoStatusOptions, 'status'),
  dateRange('startDate', 'endDate'),
]

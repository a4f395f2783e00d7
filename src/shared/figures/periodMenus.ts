import { dateText, filterDates, type DatePrecision, type DateLimits } from '@/shared/forms/dates'
import type { Filter } from '@/shared/lists/filters'
import { today } from '@/utils/today'
import PeriodMenu from './PeriodMenu.vue'

const periodMenu = (field: string, precision: DatePrecision, reach: () => DateLimits): Filter => ({
  place: 'menu',
  initial: () => ({ [field]: dateText(today(), precision) }),
  control: PeriodMenu,
  props: { field, precision, reach },
})

/** Filters by month, as "yyyy-MM"; initially the current month. */
export const monthMenu = (field: string, reach = filterDates): Filter => periodMenu(field, 'month', reach)

/** Filters by year; initially the current year. */
export const yearMenu = (field: string, reach = filterDates): Filter => periodMenu(field, 'year', reach)

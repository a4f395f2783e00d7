import { dateText, filterDates, type DatePrecision, type Reach } from '@/shared/forms/dates'
import type { Filter } from '@/shared/lists/filters'
import { today } from '@/utils/today'
import PeriodMenu from './PeriodMenu.vue'

const periodMenu = (field: string, precision: DatePrecision, reach: () => Reach): Filter => ({
  place: 'menu',
  initial: () => ({ [field]: dateText(today(), precision) }),
  control: PeriodMenu,
  props: { field, precision, reach },
})

/** The month whose figures are shown, as "yyyy-MM"; at first the present one. */
export const monthMenu = (field: string, reach = filterDates): Filter => periodMenu(field, 'month', reach)

/** The same for a year. */
export const yearMenu = (field: string, reach = filterDates): Filter => periodMenu(field, 'year', reach)

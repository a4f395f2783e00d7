import { formatDate } from '@/utils/dateFormat'
import { today } from '@/utils/today'

export type DatePrecision = 'day' | 'month' | 'year'

const patterns: Record<DatePrecision, string> = { day: 'yyyy-MM-dd', month: 'yyyy-MM', year: 'yyyy' }

export const dateText = (date: Date, precision: DatePrecision = 'day'): string => formatDate(date, patterns[precision])

/** The first and the last date that can be picked. */
export interface DateLimits {
  min: Date
  max: Date
}

/**
 * Returns the valid date nearest to the selected year, month and day. If the user changes the month on the 31st, that
 * date may not exist or may exceed the limits, and Vant's picker would jump to the first day that it offers.
 */
export function nearestDate(selected: string[], { min, max }: DateLimits): string[] {
  const [year = 0, month = 1, day = 1] = selected.map(Number)
  const lastDay = new Date(year, month, 0).getDate()
  const date = new Date(year, month - 1, Math.min(day, lastDay))
  const nearest = date < min ? min : date > max ? max : date
  return dateText(nearest).split('-').slice(0, selected.length)
}

/** List filters offer next year too, because plans are made ahead. */
export const filterDates = (): DateLimits => ({
  min: new Date(2020, 0, 1),
  max: new Date(today().getFullYear() + 1, 11, 31),
})

export const wideDates = (): DateLimits => ({ min: new Date(1999, 0, 1), max: new Date(2050, 11, 31) })

/** Old ships have old certificates, and some certificates are valid for decades. */
export const formDates = (): DateLimits => ({
  min: new Date(1950, 0, 1),
  max: new Date(today().getFullYear() + 50, 11, 31),
})

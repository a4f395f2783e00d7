import { formatDate } from '@/utils/dateFormat'
import { today } from '@/utils/today'

export type DatePrecision = 'day' | 'month' | 'year'

const patterns: Record<DatePrecision, string> = { day: 'yyyy-MM-dd', month: 'yyyy-MM', year: 'yyyy' }

export const dateText = (date: Date, precision: DatePrecision = 'day'): string => formatDate(date, patterns[precision])

/** The first and the last date that can be picked. */
export interface Reach {
  min: Date
  max: Date
}

/**
 * The date nearest to the values of the year, month and day columns. Turning the month away from the 31st leaves a date
 * that doesn't exist, or one out of reach, and the picker would then go to the first day it offers.
 */
export function nearestDate(selected: string[], { min, max }: Reach): string[] {
  const [year = 0, month = 1, day = 1] = selected.map(Number)
  const lastDay = new Date(year, month, 0).getDate()
  const date = new Date(year, month - 1, Math.min(day, lastDay))
  const nearest = date < min ? min : date > max ? max : date
  return dateText(nearest).split('-').slice(0, selected.length)
}

/** List filters reach from the first records to the end of next year, so that plans can be found too. */
export const filterDates = (): Reach => ({
  min: new Date(2020, 0, 1),
  max: new Date(today().getFullYear() + 1, 11, 31),
})

/** For what may lie long ago, or be planned far ahead. */
export const wideDates = (): Reach => ({ min: new Date(1999, 0, 1), max: new Date(2050, 11, 31) })

/** An old ship has old papers, and some of them hold for decades. */
export const formDates = (): Reach => ({
  min: new Date(1950, 0, 1),
  max: new Date(today().getFullYear() + 50, 11, 31),
})

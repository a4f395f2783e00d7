import { formatDate } from '@/utils/dateFormat'

export type DatePrecision = 'day' | 'month' | 'year'

const patterns: Record<DatePrecision, string> = { day: 'yyyy-MM-dd', month: 'yyyy-MM', year: 'yyyy' }

export const dateText = (date: Date, precision: DatePrecision = 'day'): string => formatDate(date, patterns[precision])

/** The first and the last date that can be picked. */
export interface Reach {
  min: Date
  max: Date
}

/** List filters reach from the first records to the end of next year, so that plans can be found too. */
export const filterDates = (): Reach => ({
  min: new Date(2020, 0, 1),
  max: new Date(new Date().getFullYear() + 1, 11, 31),
})

/** For what may lie long ago, or be planned far ahead. */
export const wideDates = (): Reach => ({ min: new Date(1999, 0, 1), max: new Date(2050, 11, 31) })

/** An old ship has old papers, and some of them hold for decades. */
export const formDates = (): Reach => ({
  min: new Date(1950, 0, 1),
  max: new Date(new Date().getFullYear() + 50, 11, 31),
})

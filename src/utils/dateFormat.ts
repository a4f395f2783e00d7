import { language } from '@/lang'

declare global {
  interface Date {
    /** Like `formatDate`. */
    format(pattern: string): string
  }
}

/**
 * Formats a date with a pattern such as "yyyy-MM-dd hh:mm:ss". Further letters are q (quarter), w (weekday, 0 for
 * Sunday) and S (milliseconds). Only the first group of each letter is replaced.
 */
export function formatDate(date: Date, pattern: string): string {
  const fields: [string, number][] = [
    ['M', date.getMonth() + 1],
    ['d', date.getDate()],
    ['h', date.getHours()],
    ['m', date.getMinutes()],
    ['s', date.getSeconds()],
    ['q', Math.floor(date.getMonth() / 3) + 1],
    ['w', date.getDay()],
  ]
  const withYear = pattern.replace(/y+/, (run) => String(date.getFullYear()).slice(-run.length))
  return fields
    .reduce(
      (text, [letter, value]) =>
        text.replace(new RegExp(`${letter}+`), (run) => (run.length > 1 ? String(value).padStart(2, '0') : String(value))),
      withYear,
    )
    .replace('S', String(date.getMilliseconds()))
}

/** Adds the method `format` to every date. The application's own modules call `formatDate`. */
export function installDateFormat(): void {
  Object.defineProperty(Date.prototype, 'format', {
    configurable: true,
    writable: true,
    value(this: Date, pattern: string) {
      return formatDate(this, pattern)
    },
  })
}

/** "5 days", "5天". */
export const formatDays = (days: number): string =>
  new Intl.NumberFormat(language(), { style: 'unit', unit: 'day', unitDisplay: 'long' }).format(days)

/** "January" in English, "1" in Chinese, where each screen adds its own text to the number. */
export const monthName = (month: number): string =>
  language() === 'en' ? new Intl.DateTimeFormat('en', { month: 'long' }).format(new Date(2000, month - 1)) : String(month)

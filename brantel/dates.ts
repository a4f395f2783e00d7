/**
 * Formats dates by pattern and adds units of time to them. The functions work on their own;
 * `installDates` also offers them as methods of every `Date`. The global declaration only informs
 * the type checker, so calling those methods before `installDates` has run fails.
 */
const weekdays = ['日', '一', '二', '三', '四', '五', '六']
const padded = (value: number): string => String(value).padStart(2, '0')

/** Formats a date by replacing letters in this order. Other words change too: "dd days" becomes "05 5ay9". */
export function formatByPattern(date: Date, pattern: string): string {
  const [year, month, day] = [date.getFullYear(), date.getMonth() + 1, date.getDate()]
  const [hour, minute, second] = [date.getHours(), date.getMinutes(), date.getSeconds()]
  // Longer groups must come before single letters, or `M` would use up `MM`. The inserted digits
  // and weekday characters contain no pattern letters, so later steps leave them alone.
  return pattern
    .replace(/yyyy|YYYY/, String(year))
    .replace(/yy|YY/, padded(year % 100))
    .replace(/MM/, padded(month))
    .replace(/M/g, String(month))
    .replace(/w|W/g, weekdays[date.getDay()]!)
    .replace(/dd|DD/, padded(day))
    .replace(/d|D/g, String(day))
    .replace(/hh|HH/, padded(hour))
    .replace(/h|H/g, String(hour))
    .replace(/mm/, padded(minute))
    .replace(/m/g, String(minute))
    .replace(/ss|SS/, padded(second))
    .replace(/s|S/g, String(second))
}

const unitMs: Record<string, number> = { s: 1e3, n: 6e4, h: 36e5, d: 864e5, w: 6048e5 }
/**
 * Months vary in length, so these units go through the calendar instead of a fixed number of
 * milliseconds.
 */
const months: Record<string, number> = { m: 1, q: 3, y: 12 }

/** Adds `count` units to a date and drops its milliseconds. */
export function addToDate(date: Date, unit: string, count: number): Date | undefined {
  // `Object.hasOwn` keeps inherited names such as `constructor` from passing as units. A day is
  // exactly 24 hours here, so the local hour can shift when the clocks change.
  if (Object.hasOwn(unitMs, unit)) return new Date(Math.floor(date.getTime() / 1e3) * 1e3 + count * unitMs[unit]!)
  if (!Object.hasOwn(months, unit)) return undefined
  return new Date(
    date.getFullYear(),
    date.getMonth() + count * months[unit]!,
    date.getDate(),
    date.getHours(),
    date.getMinutes(),
    date.getSeconds(),
  )
}

export const formatTime = (milliseconds: number, pattern = 'yyyy/MM/dd hh:mm:ss'): string =>
  formatByPattern(new Date(milliseconds), pattern)

declare global {
  interface Date {
    Format(pattern: string): string
    DateAdd(unit: string, count: number): Date | undefined
  }
}

/** Adds the methods `Format` and `DateAdd` to `Date.prototype`. */
export function installDates(): void {
  // The methods aren't enumerable, and being configurable they can be defined again by a second
  // call.
  const method = (value: (this: Date, ...rest: never[]) => unknown) => ({ configurable: true, writable: true, value })
  Object.defineProperties(Date.prototype, {
    Format: method(function (pattern: string) {
      return formatByPattern(this, pattern)
    }),
    DateAdd: method(function (unit: string, count: number) {
      return addToDate(this, unit, count)
    }),
  })
}

import { formatDate } from '@/utils/dateFormat'
import { today } from '@/utils/today'

/** A time from the server: a text such as "2026-03-08 07:05:09" in local time, or milliseconds. */
type ServerTime = string | number | null | undefined

function localTime(time: ServerTime): Date | undefined {
  if (typeof time === 'number') return new Date(time)
  const [year, month, day, hour = 0, minute = 0, second = 0] = time?.match(/\d+/g)?.map(Number) ?? []
  if (year === undefined || month === undefined || day === undefined) return undefined
  return new Date(year, month - 1, day, hour, minute, second)
}

export function fullTime(text: ServerTime): string {
  const time = localTime(text)
  return time ? formatDate(time, 'yyyy-MM-dd hh:mm') : ''
}

/** Without the date if it is today, and without the year if it is this year. */
export function shortTime(text: ServerTime, now = today()): string {
  const time = localTime(text)
  if (!time) return ''
  if (time.getFullYear() !== now.getFullYear()) return formatDate(time, 'yyyy-MM-dd hh:mm')
  return formatDate(time, time.toDateString() === now.toDateString() ? 'hh:mm' : 'MM-dd hh:mm')
}

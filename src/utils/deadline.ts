import { t } from '@/lang'
import { formatDays } from './dateFormat'
import { today } from './today'

const millisecondsPerDay = 86_400_000

export type Deadline = string | null | undefined

/**
 * The full days that remain, but at least 1 if the deadline isn't today. A deadline without a time is the end of that
 * day in the phone's time zone.
 */
export function daysUntil(deadline: Deadline): number {
  const text = String(deadline ?? '').trim().replace(' ', 'T')
  const end = new Date(text.length === 10 ? `${text}T23:59:59` : text).getTime()
  const days = Math.floor((end - today().getTime()) / millisecondsPerDay)
  // Midnight tonight still belongs to today.
  const isToday = new Date(end - 1).toDateString() === today().toDateString()
  return days === 0 && !isToday ? 1 : days
}

/** The remaining days as text, "today" or "expired". Empty without a deadline. */
export function remainingDaysText(deadline: Deadline): string {
  const days = daysUntil(deadline)
  if (Number.isNaN(days)) return ''
  if (days < 0) return t('common.deadline')
  return days ? formatDays(days) : t('common.todayDeadline')
}

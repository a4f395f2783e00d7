import { t } from '@/lang'
import { formatDays } from './dateFormat'
import { today } from './today'

const dayLength = 86_400_000

export type Deadline = string | null | undefined

/** A day without a time lasts until its end, where the user is. */
export function daysUntil(deadline: Deadline): number {
  const text = String(deadline ?? '').trim().replace(' ', 'T')
  const end = new Date(text.length === 10 ? `${text}T23:59:59` : text)
  return Math.floor((end.getTime() - today().getTime()) / dayLength)
}

/** How long a quotation can still be made: the days left, today, or no longer. Nothing without a deadline. */
export function remainingDaysText(deadline: Deadline): string {
  const days = daysUntil(deadline)
  if (Number.isNaN(days)) return ''
  if (days < 0) return t('common.deadline')
  return days ? formatDays(days) : t('common.todayDeadline')
}

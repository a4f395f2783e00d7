import { t } from '@/lang'

const dayLength = 86_400_000

type Deadline = string | null | undefined

const daysUntil = (deadline: Deadline): number =>
  Math.floor((new Date((deadline ?? '').replace(' ', 'T')).getTime() - Date.now()) / dayLength)

function daysText(days: number, shown: number): string {
  if (Number.isNaN(days)) return ''
  if (days < 0) return t('common.deadline')
  return days ? `${shown}${t('common.day')}` : t('common.todayDeadline')
}

/** How long a quotation can still be made: the days left, today, or no longer. Nothing without a deadline. */
export function remainingDaysText(deadline: Deadline): string {
  const days = daysUntil(deadline)
  return daysText(days, days)
}

/** The same, where the day that has begun counts too. */
export function remainingDaysTextPlusOne(deadline: Deadline): string {
  const days = daysUntil(deadline)
  return daysText(days, days + 1)
}

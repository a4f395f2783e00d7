import { t } from '@/lang'
import { formatDate, formatDays } from '@/utils/dateFormat'
import { daysUntil, remainingDaysText, type Deadline } from '@/utils/deadline'
import { moneyFormat, type Amount } from '@/utils/numbers'

/** The current quarter, "1" to "4". */
export const getQuarter = (): string => formatDate(new Date(), 'q')

/** The current year as headings show it, "2024年". */
export const doHandleYear = (): string => `${formatDate(new Date(), 'yyyy')}${t('waste.common.year')}`

export const moneyFormatFour = (amount: Amount): string => moneyFormat(amount, 4)

/** Like `remainingDaysText`, but today counts as one of the days. */
export function remainingDaysTextPlusOne(deadline: Deadline): string {
  const days = daysUntil(deadline)
  return days > 0 ? formatDays(days + 1) : remainingDaysText(deadline)
}

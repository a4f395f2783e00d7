import type { Data } from '@/api/call'
import { dateText } from '@/shared/forms/dates'
import { today } from '@/utils/today'

const dayLength = 86_400_000

/** Whether the running hours have to be read again: the last reading counts as the first day of the warning cycle. */
export function isDue({ clockRecordDate, warnTime }: Data, date = dateText(today())): boolean {
  const read = Date.parse(String(clockRecordDate ?? '').slice(0, 10))
  return read + (Number(warnTime || 0) - 1) * dayLength <= Date.parse(date)
}

import type { Data } from '@/api/call'
import { dateText } from '@/shared/forms/dates'
import { today } from '@/utils/today'

const msPerDay = 86_400_000

/** Whether the running hours have to be read again. The warning cycle begins with the day of the last reading. */
export function isDue({ clockRecordDate, warnTime }: Data, date = dateText(today())): boolean {
  const lastReading = Date.parse(String(clockRecordDate ?? '').slice(0, 10))
  return lastReading + (Number(warnTime || 0) - 1) * msPerDay <= Date.parse(date)
}

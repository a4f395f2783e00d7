import type { Data } from '@/api/call'
import { t } from '@/lang'
import { valueOf, type Value } from '@/shared/cells/values'

/** When a voyage began and ended. */
export const voyageDates =
  (start: Value = 'voyageTimeStart', end: Value = 'voyageTimeEnd') =>
  (voyage: Data): string =>
    `${valueOf(voyage, start)} ${t('operation.until')} ${valueOf(voyage, end)}`

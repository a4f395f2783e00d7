import type { Data } from '@/api/call'
import { t } from '@/lang'
import { isCode } from '@/utils/isCode'

/** A work order that was postponed first and cancelled later counts as postponed. */
export function outcome({ delayFlag, cancelFlag }: Data): string {
  if (isCode(delayFlag, '1')) return t('wb.report.delay')
  return t(isCode(cancelFlag, '1') ? 'wb.report.cancel' : 'wb.history.complete')
}

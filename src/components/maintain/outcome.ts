import type { Data } from '@/api/call'
import { t } from '@/lang'

/** A work order that was postponed first and cancelled later counts as postponed. */
export function outcome({ delayFlag, cancelFlag }: Data): string {
  if (delayFlag === '1') return t('wb.report.delay')
  return t(cancelFlag === '1' ? 'wb.report.cancel' : 'wb.history.complete')
}

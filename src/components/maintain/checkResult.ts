import type { Data } from '@/api/call'
import { t, type MessageKey } from '@/lang'

const results: Record<string, MessageKey> = { '': 'common.no', '0': 'common.no', '1': 'common.yes' }

/** An item without a result doesn't concern the ship. */
export const resultOf = ({ checkResult }: Data): string =>
  t(results[String(checkResult)] ?? 'wb.inspection.notApplicable')

import type { Data } from '@/api/call'
import { t, type MessageKey } from '@/lang'

const results: Record<string, MessageKey> = { '': 'common.no', '0': 'common.no', '1': 'common.yes' }

/** The server sends no result for an item that doesn't apply to the ship. */
export const resultOf = ({ checkResult }: Data): string =>
  t(results[String(checkResult)] ?? 'wb.inspection.notApplicable')

import type { Data } from '@/api/call'
import { t, type MessageKey } from '@/lang'

const results: Record<string, MessageKey> = { '0': 'common.no', '1': 'common.yes' }

/** An empty text means that the item hasn't been checked yet. An item that doesn't apply to the ship has no result. */
export const resultOf = ({ checkResult }: Data): string | undefined =>
  checkResult === '' ? undefined : t(results[checkResult] ?? 'wb.inspection.notApplicable')

import { t, textIfAny, type MessageKey } from '@/lang'
import { alert } from '@/utils/dialogs'
import type { ApiResponse } from '@/utils/request'

/** What must hold before a form is sent, and what is said when it doesn't. */
export type Check = [holds: boolean, otherwise: MessageKey]

/** The first check that fails speaks, and nothing is sent. */
export function passes(checks: Check[]): boolean {
  const failed = checks.find(([holds]) => !holds)
  if (failed) void alert(t(failed[1]))
  return !failed
}

/** Says why the server refused, for those codes that this form expects. */
export function explainRefusal(failure: unknown, expected: readonly string[]): boolean {
  const code = failure instanceof Error ? undefined : (failure as ApiResponse | undefined)?.code
  if (!code || !expected.includes(code)) return false
  void alert(textIfAny(`message.${code}`) ?? code)
  return true
}

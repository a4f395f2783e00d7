import type { ApiResponse } from '@/utils/request'
import { alert, toast } from '@/utils/dialogs'

/** Says why the server refused something. Of a request that got lost the user has been told already. */
export function tellRefusal(failure: unknown): void {
  if (failure instanceof Error) return
  const reason = (failure as ApiResponse | undefined)?.message
  if (reason) void alert(reason)
  else toast('fail')
}

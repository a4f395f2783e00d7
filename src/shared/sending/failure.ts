import { isAxiosError } from 'axios'
import { tellOwnFault } from '@/utils/ownFault'
import { endsSession, type ApiResponse } from '@/utils/request'

/** Why something that was sent is not done: refused by the server, left open, or sent when the session was over. */
type Failure = { how: 'refused'; answer: ApiResponse } | { how: 'unknown' | 'over' }

/** Only the server can refuse. Where a gateway answers in its place, or nobody, the request may still have reached it. */
export function failureOf(reason: unknown): Failure {
  tellOwnFault(reason)
  const response = isAxiosError<ApiResponse>(reason) ? reason.response : undefined
  const answer = reason instanceof Error ? response?.data : (reason as ApiResponse | undefined)
  const status = response?.status ?? 0
  if (endsSession(answer)) return { how: 'over' }
  if (answer?.code || (status >= 400 && status <= 500)) return { how: 'refused', answer: answer ?? {} }
  return { how: 'unknown' }
}

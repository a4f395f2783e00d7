import { isAxiosError } from 'axios'
import { logProgrammingError } from '@/utils/programmingError'
import { endsSession, type ApiResponse } from '@/utils/request'

/** Why something that was sent is not done: refused by the server, left open, or sent when the session was over. */
type Failure = { type: 'refused'; response: ApiResponse } | { type: 'unknown' | 'over' }

const nothingChanged = new WeakSet<object>()

/** What goes before a change, such as the upload of its files: when that gets lost, nothing has changed. */
export const beforeSubmit = <Result>(task: Promise<Result>): Promise<Result> =>
  task.catch((reason) => {
    nothingChanged.add(reason)
    throw reason
  })

/** Only the server can refuse. Where a gateway answers in its place, or nobody, the request may still have reached it. */
export function failureOf(reason: unknown): Failure {
  logProgrammingError(reason)
  const response = isAxiosError<ApiResponse>(reason) ? reason.response : undefined
  const answer = reason instanceof Error ? response?.data : (reason as ApiResponse | undefined)
  const status = response?.status ?? 0
  if (endsSession(answer)) return { type: 'over' }
  const isRefused = answer?.code || (status >= 400 && status <= 500)
  if (isRefused || nothingChanged.has(reason as object)) return { type: 'refused', response: answer ?? {} }
  return { type: 'unknown' }
}

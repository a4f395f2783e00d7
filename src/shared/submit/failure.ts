import { isAxiosError } from 'axios'
import { logProgrammingError } from '@/utils/programmingError'
import { endsSession, type ApiResponse } from '@/utils/request'

/** "noResponse": nobody knows whether the server has saved the change. */
export type Failure = { type: 'refused'; response: ApiResponse } | { type: 'noResponse' | 'sessionEnded' }

const nothingChanged = new WeakSet<object>()

/** For a step before the write, such as a file upload: if the step fails, nothing has changed on the server. */
export const beforeSubmit = <Result>(task: Promise<Result>): Promise<Result> =>
  task.catch((reason) => {
    // After an empty response, the reason is undefined, which a WeakSet can't hold.
    const failure = Object(reason)
    nothingChanged.add(failure)
    throw failure
  })

/** If a gateway answers instead of the server, or nobody does, then the server may still have received the request. */
export function failureOf(reason: unknown): Failure {
  logProgrammingError(reason)
  const httpResponse = isAxiosError<ApiResponse>(reason) ? reason.response : undefined
  const response = reason instanceof Error ? httpResponse?.data : (reason as ApiResponse | undefined)
  const status = httpResponse?.status ?? 0
  if (endsSession(response)) return { type: 'sessionEnded' }
  const isRefused = response?.code || (status >= 400 && status <= 500)
  if (isRefused || nothingChanged.has(reason as object)) return { type: 'refused', response: response ?? {} }
  return { type: 'noResponse' }
}

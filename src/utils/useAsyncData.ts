import { shallowReactive } from 'vue'
import { latestOnly } from './latest'
import { logProgrammingError } from './programmingError'

/** What the server says to a question that may be asked again. */
export interface AsyncData<Answer> {
  /** The latest answer. It stays while the question is asked again, and if that fails. */
  data: Answer | undefined
  loading: boolean
  /** The last attempt brought no answer. It holds until another one has ended. */
  failed: boolean
  load(): Promise<void>
  /** The question is another one now: no answer to those before it counts, however late it comes. */
  reset(): void
}

export function useAsyncData<Answer>(question: () => Answer | Promise<Answer>): AsyncData<Answer> {
  const questions = latestOnly()
  const asked: AsyncData<Answer> = shallowReactive({
    data: undefined,
    loading: false,
    failed: false,
    async load() {
      const isLatest = questions.start()
      asked.loading = true
      let outcome: Partial<AsyncData<Answer>>
      try {
        outcome = { data: await question(), failed: false }
      } catch (reason) {
        logProgrammingError(reason)
        outcome = { failed: true }
      }
      if (isLatest()) Object.assign(asked, outcome, { loading: false })
    },
    reset() {
      questions.cancel()
      Object.assign(asked, { data: undefined, loading: false, failed: false })
    },
  })
  return asked
}

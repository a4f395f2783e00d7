import { shallowReactive } from 'vue'
import { latestOnly } from './latest'
import { logProgrammingError } from './programmingError'

/** Data from the server with its loading state. */
export interface AsyncData<Data> {
  /** The latest data. It stays while it loads again, and if that fails. */
  data: Data | undefined
  loading: boolean
  /** Whether the last attempt failed. It stays true until the next attempt has ended. */
  failed: boolean
  load(): Promise<void>
  /** Clears the data, for instance before another record loads. The response to a pending request is ignored. */
  reset(): void
}

export function useAsyncData<Data>(fetchData: () => Data | Promise<Data>): AsyncData<Data> {
  const requests = latestOnly()
  const state: AsyncData<Data> = shallowReactive({
    data: undefined,
    loading: false,
    failed: false,
    async load() {
      const isLatest = requests.start()
      state.loading = true
      let result: Partial<AsyncData<Data>>
      try {
        result = { data: await fetchData(), failed: false }
      } catch (error) {
        logProgrammingError(error)
        result = { failed: true }
      }
      if (isLatest()) Object.assign(state, result, { loading: false })
    },
    reset() {
      requests.cancel()
      Object.assign(state, { data: undefined, loading: false, failed: false })
    },
  })
  return state
}

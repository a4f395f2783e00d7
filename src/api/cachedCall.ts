import { shallowReactive } from 'vue'
import { whenSessionEnds } from '@/utils/sessionEnd'
import type { Call } from './call'

/**
 * Caches the responses of a call for the session. It is meant for data that many records need and that rarely changes,
 * such as code lists. The returned function gives undefined until the data has loaded. The cache is reactive, so the
 * screen then updates. After a failure, the next use sends the request again.
 */
export function cachedCall<Result>(call: Call<Result>) {
  let cache = shallowReactive(new Map<string, Result | undefined>())
  const pending = new Set<string>()
  function clear(): void {
    // Don't clear the old cache: the screens that are open still watch it, and would load the data again.
    cache = shallowReactive(new Map())
    pending.clear()
  }
  whenSessionEnds(clear)

  async function load(query: object, key: string): Promise<void> {
    pending.add(key)
    try {
      cache.set(key, (await call(query)).data)
    } catch {
      // The HTTP client has shown the error.
    } finally {
      pending.delete(key)
    }
  }

  function get(query: object): Result | undefined {
    const key = JSON.stringify(query)
    if (!cache.has(key) && !pending.has(key)) void load(query, key)
    return cache.get(key)
  }
  return Object.assign(get, { clear })
}

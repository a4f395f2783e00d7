import { reactive, watch } from 'vue'
import type { AuditEntry } from './histories'

export interface History {
  rows: AuditEntry[]
  loading: boolean
  load(): Promise<void>
}

/**
 * A record's history. It empties when it is asked for another record, and keeps its rows when
 * asking again for the same one fails.
 */
export function useHistory(fetchRows: () => Promise<AuditEntry[] | undefined> | undefined, id: () => string): History {
  let asked = 0
  const history: History = reactive({
    rows: [],
    loading: false,
    async load() {
      const own = ++asked
      history.loading = true
      try {
        const rows = id() ? await fetchRows() : []
        if (own === asked) history.rows = rows ?? []
      } catch {
        // The HTTP client has said what is wrong.
      } finally {
        if (own === asked) history.loading = false
      }
    },
  })
  watch(
    id,
    () => {
      history.rows = []
      void history.load()
    },
    { immediate: true },
  )
  return history
}

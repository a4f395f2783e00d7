import { reactive, watch } from 'vue'
import { latestOnly } from '@/utils/latest'
import type { AuditEntry } from './histories'

export interface History {
  rows: AuditEntry[]
  loading: boolean
  /** The last attempt to have it failed. */
  failed: boolean
  load(): Promise<void>
}

/**
 * A record's history. It empties when it is asked for another record, and keeps its rows when
 * asking again for the same one fails.
 */
export function useHistory(
  fetchRows: () => Promise<AuditEntry[] | undefined> | undefined,
  id: () => string,
  asksAtOnce = true,
): History {
  const questions = latestOnly()
  const history: History = reactive({
    rows: [],
    loading: false,
    failed: false,
    async load() {
      const isLatest = questions.ask()
      history.loading = true
      const outcome = await Promise.resolve(id() ? fetchRows() : []).then(
        (rows) => ({ rows: rows ?? [], failed: false }),
        () => ({ failed: true }),
      )
      if (isLatest()) Object.assign(history, outcome, { loading: false })
    },
  })
  watch(
    id,
    () => {
      questions.drop()
      Object.assign(history, { rows: [], loading: false, failed: false })
      if (asksAtOnce) void history.load()
    },
    { immediate: true },
  )
  return history
}

import { watch } from 'vue'
import { whenIdle } from '@/utils/idle'
import { useAsyncData, type AsyncData } from '@/utils/useAsyncData'
import type { AuditEntry } from './histories'

/** A record's history. It empties when it is asked for another record. */
export function useHistory(
  fetchRows: () => Promise<AuditEntry[] | undefined> | undefined,
  id: () => string,
  asksAtOnce = true,
): AsyncData<AuditEntry[]> {
  const history = useAsyncData(async () => {
    const rows = (id() && (await fetchRows())) || []
    // The record comes first: a tab beside it takes the browser longer than all its values.
    await whenIdle()
    return rows
  })
  watch(
    id,
    () => {
      history.reset()
      if (asksAtOnce) void history.load()
    },
    { immediate: true },
  )
  return history
}

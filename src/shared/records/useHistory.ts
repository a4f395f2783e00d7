import { watch } from 'vue'
import { whenIdle } from '@/utils/idle'
import { useAsyncData, type AsyncData } from '@/utils/useAsyncData'
import type { AuditEntry } from './histories'

/** Loads a history of the record with this id. When the id changes, the old rows are cleared. */
export function useHistory(
  fetchRows: () => Promise<AuditEntry[] | undefined> | undefined,
  id: () => string,
  loadsAtOnce = true,
): AsyncData<AuditEntry[]> {
  const history = useAsyncData(async () => {
    const rows = (id() && (await fetchRows())) || []
    // Rendering another tab takes the browser longer than the record itself, so the record is rendered first.
    await whenIdle()
    return rows
  })
  watch(
    id,
    () => {
      history.reset()
      if (loadsAtOnce) void history.load()
    },
    { immediate: true },
  )
  return history
}

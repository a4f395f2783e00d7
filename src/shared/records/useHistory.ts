import { watch } from 'vue'
import { whenIdle } from '@/utils/idle'
import { useAnswer, type Asked } from '@/utils/useAnswer'
import type { AuditEntry } from './histories'

/** A record's history. It empties when it is asked for another record. */
export function useHistory(
  fetchRows: () => Promise<AuditEntry[] | undefined> | undefined,
  id: () => string,
  asksAtOnce = true,
): Asked<AuditEntry[]> {
  const history = useAnswer(async () => {
    const rows = (id() && (await fetchRows())) || []
    // The record comes first: a tab beside it takes the browser longer than all its values.
    await whenIdle()
    return rows
  })
  watch(
    id,
    () => {
      history.forget()
      if (asksAtOnce) void history.ask()
    },
    { immediate: true },
  )
  return history
}

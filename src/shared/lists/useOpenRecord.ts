import type { Data } from '@/api/call'
import type { Target } from '@/router/navigation'
import type { RouteName } from '@/router/table'
import type { TapResult } from '@/shared/cells/card'
import { useTapNavigation } from '@/shared/cells/useTapNavigation'
import { toast, withLoadingToast } from '@/utils/dialogs'

/** What follows from a tap, where only the tap finds out: it asks the server first, or says why nothing opens. */
type FoundOut = () => TapResult | Promise<TapResult>

/** The screen that a tap opens with the record's id; or what tells it for the record, of which some open nothing. */
export type Opens = RouteName | ((record: Data) => Target | FoundOut | undefined)

const wayFrom = (record: Data, opens: Opens): Target | FoundOut | undefined =>
  typeof opens === 'string' ? { name: opens, query: { id: record.id } } : opens(record)

const findOut = async (way: FoundOut): Promise<TapResult> => withLoadingToast(Promise.resolve(way())).catch(() => toast('fail'))

/** Gives the listener for taps on a record: the same for all, and none for those that open nothing. */
export function useOpenRecord(opens?: Opens) {
  const { follow } = useTapNavigation()

  function open(record: Data): Promise<void> {
    const way = wayFrom(record, opens!)
    return follow(record, () => (typeof way === 'function' ? findOut(way) : way))
  }
  return (record: Data) => (opens && wayFrom(record, opens) ? open : undefined)
}

import type { Data } from '@/api/call'
import type { Target } from '@/router/navigation'
import type { RouteName } from '@/router/table'
import type { TapResult } from '@/shared/cells/card'
import { useTapNavigation } from '@/shared/cells/useTapNavigation'
import { toast, withLoadingToast } from '@/utils/dialogs'

/** Runs on a tap. It asks the server which screen to open, or shows a message that says why none opens. */
type FindTarget = () => TapResult | Promise<TapResult>

/** The screen that a tap opens with the record's id, or a function that returns the target for a record, if any. */
export type Opens = RouteName | ((record: Data) => Target | FindTarget | undefined)

const targetOf = (record: Data, opens: Opens): Target | FindTarget | undefined =>
  typeof opens === 'string' ? { name: opens, query: { id: record.id } } : opens(record)

const find = async (findTarget: FindTarget): Promise<TapResult> =>
  withLoadingToast(Promise.resolve(findTarget())).catch(() => toast('fail'))

/** Returns a function that returns the tap listener of a record, or undefined if the record opens nothing. */
export function useOpenRecord(opens?: Opens) {
  const { follow } = useTapNavigation()

  function open(record: Data): Promise<void> {
    const target = targetOf(record, opens!)
    return follow(record, () => (typeof target === 'function' ? find(target) : target))
  }
  return (record: Data) => (opens && targetOf(record, opens) ? open : undefined)
}

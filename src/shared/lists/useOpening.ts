import type { Data } from '@/api/call'
import type { Target } from '@/router/navigation'
import type { RouteName } from '@/router/table'
import type { Outcome } from '@/shared/cells/card'
import { useOutcome } from '@/shared/cells/useOutcome'
import { toast, withHint } from '@/utils/dialogs'

/** The screen that a tap opens with the record's id; or a function that chooses, asks the server, or refuses. */
export type Opens = RouteName | ((record: Data) => Target | undefined | Promise<Target | undefined>)

function targetOf(record: Data, opens: Opens): Outcome | Promise<Outcome> {
  if (typeof opens === 'string') return { name: opens, query: { id: record.id } }
  const target = opens(record)
  return target instanceof Promise ? withHint(target).catch(() => toast('fail')) : target
}

/** Opens the record that was tapped. */
export function useOpening(opens: Opens) {
  const { follow } = useOutcome()
  return (record: Data): Promise<void> => follow(record, () => targetOf(record, opens))
}

import { shallowReactive } from 'vue'
import type { Data } from '@/api/call'
import type { ApiResponse } from '@/utils/request'

/** An entry of a picker, and the fields that choosing it writes into the record. */
export interface Choice {
  text: string
  writes: Data
}

/** The entries of a picker, which come from the server. */
export interface Choices {
  readonly list: readonly Choice[]
  /** Asks for them again if they never came: another visit to the form would cost what has been typed. */
  ensure(): void
}

/** One choice for each row of an answer, be it a list or a page. They are there when the server has answered. */
export function choicesFrom(
  ask: () => Promise<ApiResponse<Data>>,
  { text, writes }: { text: (row: Data) => unknown; writes: (row: Data) => Data },
): Choices {
  const list = shallowReactive<Choice[]>([])
  let asking = false

  async function ensure(): Promise<void> {
    if (asking || list.length) return
    asking = true
    // The user has been told of a failure; there is nothing to choose from.
    const answer = await ask().catch(() => undefined)
    asking = false
    const rows: Data[] = Array.isArray(answer?.data) ? answer.data : (answer?.data?.records ?? [])
    list.push(...rows.map((row) => ({ text: String(text(row) ?? ''), writes: writes(row) })))
  }

  void ensure()
  return { list, ensure }
}

import { shallowReactive } from 'vue'
import type { Data } from '@/api/call'
import type { ApiResponse } from '@/utils/request'

/** An entry of a picker, and the fields that choosing it writes into the record. */
export interface Choice {
  text: string
  writes: Data
}

/** One choice for each row of an answer, be it a list or a page. They are there when the server has answered. */
export function choicesFrom(
  answer: Promise<ApiResponse<Data>>,
  { text, writes }: { text: (row: Data) => unknown; writes: (row: Data) => Data },
): Choice[] {
  const choices = shallowReactive<Choice[]>([])
  answer.then(
    ({ data }) => {
      const rows: Data[] = Array.isArray(data) ? data : (data?.records ?? [])
      choices.push(...rows.map((row) => ({ text: String(text(row) ?? ''), writes: writes(row) })))
    },
    () => {}, // The user has been told; there is nothing to choose from.
  )
  return choices
}

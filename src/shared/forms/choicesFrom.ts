import type { Data } from '@/api/call'
import type { ApiResponse } from '@/utils/request'
import { useAsyncData, type AsyncData } from '@/utils/useAsyncData'

/** An entry of a picker, and the fields that choosing it writes into the record. */
export interface Choice {
  text: string
  writes: Data
}

/** The entries of a picker, which come from the server. */
export type Choices = AsyncData<Choice[]>

/** Loads the choices: one for each row of the response, which is a list or a page. */
export function choicesFrom(
  request: () => Promise<ApiResponse<Data>>,
  { text, writes }: { text: (row: Data) => unknown; writes: (row: Data) => Data },
): Choices {
  const choices = useAsyncData(async () => {
    const { data } = await request()
    const rows: Data[] = Array.isArray(data) ? data : (data?.records ?? [])
    return rows.map((row) => ({ text: String(text(row) ?? ''), writes: writes(row) }))
  })
  void choices.load()
  return choices
}

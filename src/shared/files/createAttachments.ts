import type { Data } from '@/api/call'
import { saveFiles } from '@/api/files'

/** Creates attachments from uploaded files and returns their ids. */
export async function createAttachments(newAppendixs: Data[]): Promise<string[]> {
  // The server deletes the files in `oldAppendixIds` at once. A file that the user has removed must stay until its
  // record is saved without it.
  const { data: ids = [] } = await saveFiles({ newAppendixs, oldAppendixIds: '' })
  if (newAppendixs.some((_, index) => !ids[index])) throw new Error('The server created no attachment for a file.')
  return ids.map(String)
}

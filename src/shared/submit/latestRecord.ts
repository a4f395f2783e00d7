import type { Call, Data } from '@/api/call'
import { t, type MessageKey } from '@/lang'
import type { ApiResponse } from '@/utils/request'
import { whenSessionEnds } from '@/utils/sessionEnd'
import { beforeSubmit } from './failure'

/** The last save of each record, by its id. */
const saves = new Map<string, Promise<void>>()
// After the end of a session, its requests never settle, so a later save must not wait for them.
whenSessionEnds(() => saves.clear())

/**
 * Saves a record that colleagues may have changed since the user opened it. The server stores whole records and whole
 * lists of files, so `save` gets the latest version and applies only what this user has changed. `read` fetches that
 * version with the query `id`, such as `{ id: '7' }`. If this fails, nothing is saved.
 */
export function updateLatest(read: Call, id: object, save: (latest: Data) => Promise<unknown>): Promise<void> {
  async function readAndSave(): Promise<void> {
    const { data: latest } = await beforeSubmit(read(id))
    if (!latest) throw conflict()
    await save(latest)
  }
  // One save at a time. If both had read the same version, the second one would undo the first.
  // Some records contain their id as the number 7, others as "7". Both give the same query string.
  const key = String(new URLSearchParams({ ...id }))
  const saving = (saves.get(key) ?? Promise.resolve()).then(readAndSave, readAndSave)
  saves.set(key, saving)
  return saving
}

const conflictCode = 'CONFLICT'

/** Thrown by `save` if the latest version doesn't fit the user's changes. The text says why. */
export const conflict = (text = t('showMessage.changedMeanwhile')): ApiResponse => ({ code: conflictCode, message: text })

/** The error message of a form that uses `updateLatest`: the reason of a conflict, else the given text. */
export const conflictOr =
  (otherwise: MessageKey) =>
  ({ code, message }: ApiResponse): string =>
    code === conflictCode ? message! : t(otherwise)

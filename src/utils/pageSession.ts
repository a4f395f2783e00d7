import { browserStorage } from '@/platform/browserStorage'
import { deviceStore } from './deviceStore'

/**
 * The session of this page. All pages share the `userInfo` in the local storage, but each has its own token in its
 * session storage. If another page logs in or out, only `userInfo` changes. To notice that, both storages also have
 * the session's id. Comparing tokens isn't possible, because over http `userInfo` is stored without its token.
 */
const storage = browserStorage('sessionStorage')
const tokenKey = 'wf-pf_admin-token'
const idKey = 'sessionId'

export const readAuthToken = (): string | null => storage.get(tokenKey)

/** Whether the stored session is that of this page. Sessions started by older versions have no id. */
export function ownsStoredSession(): boolean {
  const id = storage.get(idKey)
  if (!readAuthToken() || id !== deviceStore.get(idKey)) return false
  // A login stores the id at once, but `userInfo` only after the permissions have loaded.
  return !!id || !!deviceStore.get('userInfo')
}

/** Whether another page has ended this page's session, by a logout or a newer login. */
export const wasEndedElsewhere = (): boolean => !!readAuthToken() && !ownsStoredSession()

export function startPageSession(token: string): void {
  const id = String(Math.random())
  storage.set(tokenKey, token)
  storage.set(idKey, id)
  deviceStore.set(idKey, id)
}

export function removePageSession(): void {
  storage.remove(tokenKey)
  storage.remove(idKey)
}

import { browserStorage } from '@/platform/browserStorage'
import { deviceStore } from './deviceStore'

/**
 * The session of this page. All pages share the stored `userInfo`, but each has a token of its own, so another page
 * may replace or remove `userInfo` while this one still has its token. The session's id, which both stores hold,
 * tells whether that has happened. Only the tokens could not tell: over plain http none is stored with `userInfo`.
 */
const storage = browserStorage('sessionStorage')
const tokenKey = 'wf-pf_admin-token'
const idKey = 'sessionId'

export const readAuthToken = (): string | null => storage.get(tokenKey)

/**
 * Whether the stored session is the one of this page. A session from before there were ids has none in either store.
 */
export function ownsStoredSession(): boolean {
  const id = storage.get(idKey)
  if (!readAuthToken() || id !== deviceStore.get(idKey)) return false
  // A login stores the id at once, but `userInfo` only after the permissions have arrived.
  return !!id || !!deviceStore.get('userInfo')
}

/** Whether another page has ended the session of this one, by a logout or by a newer login. */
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

import { deviceStore, readRecord, type DeviceKey } from './deviceStore'
import { ownsStoredSession, removePageSession } from './pageSession'

/** The stored records that belong to one session. */
const sessionRecords: DeviceKey[] = ['sessionId', 'userInfo', 'purchaseStatics', 'cert-detail-active', 'CloudDiskDownload_Tab']

let session = new AbortController()
const callbacks: (() => void)[] = []

/** Aborted at the end of the current session. */
export const sessionSignal = (): AbortSignal => session.signal

/** For modules that keep a user's data: the callback has to delete them, so that the next user doesn't see them. */
export const whenSessionEnds = (callback: () => void): void => void callbacks.push(callback)

/** Ends the session stored on the device, also if another page started it. The pages of that session notice this. */
export function endStoredSession(): void {
  sessionRecords.forEach(deviceStore.remove)
  // The web page of the user's company needs this password, but only during a session.
  if (!readRecord<{ password?: string }>('loginInfo')?.password) deviceStore.removeSecret('userInfoStr')
}

/** Ends the session only in this page, and deletes the user's data from its memory. */
export function endPageSession(): void {
  removePageSession()
  session.abort()
  session = new AbortController()
  callbacks.forEach((callback) => callback())
}

/** Ends this page's session. The stored session ends too, unless another page has started a newer one. */
export function endSession(): void {
  if (ownsStoredSession()) endStoredSession()
  endPageSession()
}

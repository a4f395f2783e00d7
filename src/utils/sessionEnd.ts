import { deviceStore, readRecord, type DeviceKey } from './deviceStore'
import { ownsStoredSession, removePageSession } from './pageSession'

/** What the device keeps for one session alone: who it is, and where that user was. */
const ownRecords: DeviceKey[] = ['sessionId', 'userInfo', 'purchaseStatics', 'cert-detail-active', 'CloudDiskDownload_Tab']

let session = new AbortController()
const reactions: (() => void)[] = []

/** Aborted when the session that is under way ends. */
export const sessionSignal = (): AbortSignal => session.signal

/** For what outlives its screens: whoever keeps something of a user there forgets it when told so. */
export const whenSessionEnds = (forget: () => void): void => void reactions.push(forget)

/** Ends the stored session, whichever page began it. All pages that belong to it notice that by themselves. */
export function endStoredSession(): void {
  ownRecords.forEach(deviceStore.remove)
  // Only the web page of the user's company needs the password, and only during a session.
  if (!readRecord<{ password?: string }>('loginInfo')?.password) deviceStore.removeSecret('userInfoStr')
}

/** Ends the session in this page alone: nothing of its user is left here for the next. */
export function endPageSession(): void {
  removePageSession()
  session.abort()
  session = new AbortController()
  reactions.forEach((forget) => forget())
}

/** Ends the session of this page, and with it the stored one, unless that has begun later in another page. */
export function endSession(): void {
  if (ownsStoredSession()) endStoredSession()
  endPageSession()
}

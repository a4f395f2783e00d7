import { deviceStore, type DeviceKey } from './deviceStore'

/** What the device keeps for one session alone: who it is, and where that user was. */
const ownRecords: DeviceKey[] = ['userInfo', 'purchaseStatics', 'cert-detail-active', 'CloudDiskDownload_Tab']

let session = new AbortController()
const reactions: (() => void)[] = []

/** Aborted when the session that is under way ends. */
export const sessionSignal = (): AbortSignal => session.signal

/** For what outlives its screens: whoever keeps something of a user there forgets it when told so. */
export const whenSessionEnds = (forget: () => void): void => void reactions.push(forget)

/** Nothing of one user is left for the next. */
export function endSession(): void {
  ownRecords.forEach(deviceStore.remove)
  session.abort()
  session = new AbortController()
  reactions.forEach((forget) => forget())
}

import { purchaseShipOptions } from '@/api/shared'
import { dateRange, firstShip, menu } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'

/** What waits for the user, under the name that most lists of repairs have for it. */
export const repairQueue = workQueue('statusFlagArr')

export const shipMenu = menu('vesselId', purchaseShipOptions)

/** For lists that are always about a single ship. */
export const oneShip = firstShip()

export const repairDates = (from: string, to: string) =>
  dateRange(from, to, 'shipRepairManagement.requisition.repairDate')

/** The rows come in the server's own order. */
export const unsorted = { orderColunm: '', order: '' }

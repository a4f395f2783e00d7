import { purchaseShipOptions } from '@/api/shared'
import { dateRange, firstShip, menu } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'

/** The work queue, with the field name that most lists of repairs use. */
export const repairQueue = workQueue('statusFlagArr')

export const shipMenu = menu('vesselId', purchaseShipOptions)

/** For lists that always show a single ship. */
export const oneShip = firstShip()

export const repairDates = (from: string, to: string) =>
  dateRange(from, to, 'shipRepairManagement.requisition.repairDate')

/** Leaves the order of the rows to the server. */
export const unsorted = { orderColunm: '', order: '' }

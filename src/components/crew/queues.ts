import { workQueue, type MenuEntry } from '@/shared/lists/filters'

const all: MenuEntry = { text: 'wb.report.all', value: '' }
const pending: MenuEntry = { text: 'wb.report.pending', value: '1', counted: true }
const tracked: MenuEntry = { text: 'bj.deviceManual.toBeTracked', value: '2', counted: true }

/** What waits for the user, what the user follows, or everything. */
export const crewQueue = (field: string) => workQueue(field, [all, pending, tracked])

/** The same for records that nobody follows. */
export const pendingQueue = (field: string) => workQueue(field, [all, pending])

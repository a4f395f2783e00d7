/*
 * Supplies English labels for filters, empty lists and expiry states. `satisfies` ties the keys to
 * the Chinese file, so a key is added or removed in both files together.
 */
import type zh from '../zh/zs'
import type { EnglishOf } from '../keys'

export default {
  common: {
    allstatus: 'All statuses',
    filter: 'Filter',
    noData: 'Nothing here yet',
    noMessage: 'No messages',
    noNet: 'No connection. Please check the network.',
    noTask: 'No tasks',
    operator: 'By',
    status: 'Status',
    shipName: 'Ship',
    startDate: 'Start date',
    endDate: 'End date',
    warningState: 'Expiring soon',
    englishName: 'English name',
    responsibleDepartment: 'Responsible department',
    overdueType: 'Overdue',
  },
} satisfies EnglishOf<typeof zh>

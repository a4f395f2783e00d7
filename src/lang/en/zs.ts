import type zh from '../zh/zs'
import type { EnglishOf } from '../keys'

export default {
  common: {
    allstatus: 'All statuses',
    allShips: 'All ships',
    companyName: 'Company',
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
    allShipState: 'All statuses',
    notOverDue: 'Valid',
    warningState: 'Expiring soon',
    overDue: 'Expired',
  },
} satisfies EnglishOf<typeof zh>

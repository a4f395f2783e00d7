/*
 * Labels a repair request's decision in English; both dates read just 'Date'.
 */
import type zh from '../zh/shipRepairManagement'
import type { EnglishOf } from '../keys'

export default {
  requisition: {
    checkPerson: 'Decided by',
    checkDate: 'Date',
    repairDate: 'Date',
  },
} satisfies EnglishOf<typeof zh>

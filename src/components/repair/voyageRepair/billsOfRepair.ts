import type { Call, Data } from '@/api/call'
import type { RelatedBills } from '@/shared/records/relatedBills'

/** The related bills of a voyage repair. The server sends their kinds as Chinese names. */
export const billsOfRepair = (call: Call<Data[]>): RelatedBills => ({
  call,
  screens: {
    申请单: ['temporaryRepairApplyDetail', 'id'],
    工程单: ['singleProjectDetail', 'id'],
    报价单: ['temporaryQuotationDetail', 'id'],
    结算单: ['temporaryStatementDetail', 'id'],
  },
})

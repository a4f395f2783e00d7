import { financeBillOperateHisGetBillOperateHis } from '@/api/cost'
import { localized } from '@/lang'
import { costsAndDeliveries } from '@/shared/approval/approvalMethods'
import { approvalState } from '@/shared/cells/approvalState'
import { reviewQueue } from '@/shared/lists/queues'
import { screenButtons } from '@/shared/records/screenButtons'
import { billChainHistory, operationsBy, type HistorySource } from '@/shared/records/histories'

// Shared by monthly budgets and payment requests.

/** The server's code for bills that wait for the user's decision. */
export const toReview = '5'

export const billQueueFilter = reviewQueue('searchType', '', 'cost.monthlyBudget.toReviewed')

export const billState = approvalState('status', localized)

export const billApprovalButtons = screenButtons(costsAndDeliveries)

export const billHistory: HistorySource = {
  ...billChainHistory,
  operations: operationsBy(financeBillOperateHisGetBillOperateHis),
}

import { financeBillOperateHisGetBillOperateHis } from '@/api/cost'
import { costsAndDeliveries } from '@/shared/approval/ways'
import { approvalState } from '@/shared/cells/approvalState'
import { onlyTwin } from '@/shared/cells/values'
import { reviewQueue } from '@/shared/lists/queues'
import { onApprovalScreens } from '@/shared/records/decisions'
import { billOfChain, operationsBy, type HistorySource } from '@/shared/records/histories'

// What monthly budgets and payment requests have in common.

/** What the server calls the bills that wait for the user's decision. */
export const toReview = '5'

export const billQueue = reviewQueue('searchType', '', 'cost.monthlyBudget.toReviewed')

export const billState = approvalState('status', onlyTwin)

export const billDecided = onApprovalScreens(costsAndDeliveries)

export const billHistory: HistorySource = {
  ...billOfChain,
  operations: operationsBy(financeBillOperateHisGetBillOperateHis),
}

import { financeBillOperateHisGetBillOperateHis } from '@/api/cost'
import { costsAndDeliveries } from '@/shared/approval/approvalMethods'
import { approvalState } from '@/shared/cells/approvalState'
import { localizedStrict } from '@/shared/cells/values'
import { reviewQueue } from '@/shared/lists/queues'
import { screenButtons } from '@/shared/records/screenButtons'
import { billOfChain, operationsBy, type HistorySource } from '@/shared/records/histories'

// What monthly budgets and payment requests have in common.

/** What the server calls the bills that wait for the user's decision. */
export const toReview = '5'

export const billQueue = reviewQueue('searchType', '', 'cost.monthlyBudget.toReviewed')

export const billState = approvalState('status', localizedStrict)

export const billDecided = screenButtons(costsAndDeliveries)

export const billHistory: HistorySource = {
  ...billOfChain,
  operations: operationsBy(financeBillOperateHisGetBillOperateHis),
}

import { costsAndDeliveries } from '@/shared/approval/ways'
import { approvalState } from '@/shared/cells/approvalState'
import { onlyTwin } from '@/shared/cells/values'
import { workQueue } from '@/shared/lists/filters'
import { onApprovalScreens } from '@/shared/records/decisions'

// What monthly budgets and payment requests have in common.

/** What the server calls the bills that wait for the user's decision. */
export const toReview = '5'

export const reviewQueue = () =>
  workQueue(
    'searchType',
    [
      { text: 'wb.report.all', value: '' },
      { text: 'cost.monthlyBudget.toReviewed', value: toReview, counted: true },
    ],
    toReview,
  )

export const billState = approvalState('status', onlyTwin)

export const billDecided = onApprovalScreens(costsAndDeliveries)

import type { Data } from '@/api/call'
import { language } from '@/lang'
import { costsAndDeliveries } from '@/shared/approval/ways'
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

/** How far the approval is, or the bill itself where nothing is said of its approval. */
export function stateOf(bill: Data): unknown {
  const field = bill.approveStatus || bill.approveStatusEn ? 'approveStatus' : 'status'
  return bill[language() === 'en' ? `${field}En` : field] || undefined
}

export const billDecided = onApprovalScreens(costsAndDeliveries)

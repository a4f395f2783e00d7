import type { Data } from '@/api/call'
import { product } from '@/utils/numbers'
import { withSubtotals } from '../subtotals'

/** The part of a price that a discount leaves, in percent; without one, all of it. */
export const payablePercent = ({ discount }: Data): number => Number(discount) || 100

/** What a line costs at the rate that is left to pay; nothing without a price. */
export const withQuotedSubtotals =
  (rate: (quotation: Data) => number = payablePercent) =>
  (quotation: Data): Data =>
    withSubtotals(quotation, ({ unitPrice, applQuantity }) => product(unitPrice, applQuantity, rate(quotation), 0.01))

/** What the discount leaves of the quoted total. */
export const discounted = (quotation: Data): number => product(quotation.totalAmountLower, payablePercent(quotation), 0.01)

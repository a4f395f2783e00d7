import type { Data } from '@/api/call'
import { product } from '@/utils/numbers'
import { withSubtotals } from '../subtotals'

/** The percentage of the price that is left to pay. A discount of 95 means 95%, none means all of it. */
export const payablePercent = ({ discount }: Data): number => Number(discount) || 100

/** Adds subtotals to the lines of a quotation. `rate` is the percentage that is left to pay. */
export const withQuotedSubtotals =
  (rate: (quotation: Data) => number = payablePercent) =>
  (quotation: Data): Data =>
    withSubtotals(quotation, ({ unitPrice, applQuantity }) => product(unitPrice, applQuantity, rate(quotation), 0.01))

/** The quoted total after the discount. */
export const discounted = (quotation: Data): number => product(quotation.totalAmountLower, payablePercent(quotation), 0.01)

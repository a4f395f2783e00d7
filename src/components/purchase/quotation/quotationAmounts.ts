import type { Data } from '@/api/call'
import { product } from '@/utils/numbers'

/** The part of a price that a discount leaves, in percent; without one, all of it. */
export const payable = ({ discount }: Data): number => Number(discount) || 100

/** Each line with what its quantity costs at the rate that is left to pay; a line without a price has no subtotal. */
export const withSubtotals =
  (rate: (quotation: Data) => number = payable) =>
  (quotation: Data): Data => ({
    ...quotation,
    deviceList: (quotation.deviceList ?? []).map((group: Data) => ({
      ...group,
      partList: (group.partList ?? []).map((line: Data) => ({
        ...line,
        subtotal: product(line.unitPrice, line.applQuantity, rate(quotation), 0.01),
      })),
    })),
  })

/** What the discount leaves of the quoted total. */
export const discounted = (quotation: Data): number => product(quotation.totalAmountLower, payable(quotation), 0.01)

import { cachedCall } from '@/api/cachedCall'
import type { Data } from '@/api/call'
import { newsExchangeRateGetExchangeRate } from '@/api/purchase'
import { isSet } from '@/utils/isSet'
import { product, roundTo, sum, toNumber, type Amount } from '@/utils/numbers'
import { companyCurrencyOf, formatAmount } from '../amounts'
import { withSubtotals } from '../subtotals'

export const exchangeRates = cachedCall<Data>(newsExchangeRateGetExchangeRate)

/** The rate by which an amount is divided for the company's currency: the order's own, or that of its month. */
export function exchangeRateOf({ exchangeRate, currencyId, createDate }: Data): Amount {
  if (toNumber(exchangeRate)) return exchangeRate
  if (!currencyId) return undefined
  return exchangeRates({ currencyKey: currencyId, yearMonth: createDate?.slice(0, 7) }) || undefined
}

export function inCompanyCurrency(order: Data): string | undefined {
  const rate = exchangeRateOf(order)
  return rate ? formatAmount(toNumber(order.afterDiscountLower) / toNumber(rate), companyCurrencyOf(order)) : undefined
}

const roundToCent = (amount: number): number => Number(roundTo(amount, 2))

/** Adds subtotals to the lines of an order. They are rounded, so that the amounts on the screen add up. */
export const withOrderSubtotals = (order: Data): Data =>
  withSubtotals(order, ({ verifyQuantity, decidePrice }) => roundToCent(product(verifyQuantity, decidePrice)))

/**
 * Adds the subtotals, the total, and the total after the discount, which can include the freight. Both totals are
 * rounded, because the company's currency is calculated from the amount on the screen.
 */
export function withAmounts(data: Data): Data {
  const order = withOrderSubtotals(data)
  const { transFee } = order
  const discount = toNumber(order.discount) || 100
  const goods = sum(order.deviceList.map(({ total }: Data) => total))
  return {
    ...order,
    discount,
    totalAmountLower: roundToCent(sum([goods, transFee])),
    afterDiscountLower: roundToCent(
      sum([product(goods, discount, 0.01), isSet(order.discountFlag) ? product(transFee, discount, 0.01) : transFee]),
    ),
  }
}

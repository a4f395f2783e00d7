import { cachedCall } from '@/api/cachedCall'
import type { Data } from '@/api/call'
import { newsExchangeRateGetExchangeRate } from '@/api/purchase'
import { companyCurrency } from '@/shared/cells/amounts'
import { product, roundTo, sum, type Amount } from '@/utils/numbers'
import { formatAmount } from '../amounts'
import { withSubtotals } from '../subtotals'

const exchangeRates = cachedCall<Data>(newsExchangeRateGetExchangeRate)

/** By what an amount is divided for the company's currency: the order's own rate, or that of its month. */
export function exchangeRateOf({ exchangeRate, currencyId, createDate }: Data): Amount {
  if (exchangeRate && exchangeRate !== 'undefined') return exchangeRate
  if (!currencyId) return undefined
  return exchangeRates({ currencyKey: currencyId, yearMonth: createDate?.slice(0, 7) }) || undefined
}

export function inCompanyCurrency(order: Data): string | undefined {
  const rate = exchangeRateOf(order)
  return rate ? formatAmount(Number(order.afterDiscountLower ?? 0) / Number(rate), companyCurrency()) : undefined
}

const toTheCent = (amount: number): number => Number(roundTo(amount, 2))

/** An order with the subtotals of its lines, each to the cent: what stands there adds up. */
export const withOrderSubtotals = (order: Data): Data =>
  withSubtotals(order, ({ verifyQuantity, decidePrice }) => toTheCent(product(verifyQuantity, decidePrice)))

/**
 * The same with what the whole order costs, and what its discount leaves of that; the freight may take part in it.
 * What is shown is what is converted, so both are whole cents.
 */
export function withAmounts(bare: Data): Data {
  const order = withOrderSubtotals(bare)
  const { transFee } = order
  const discount = Number(order.discount) || 100
  const goods = sum(order.deviceList.map(({ total }: Data) => total))
  return {
    ...order,
    discount,
    totalAmountLower: toTheCent(sum([goods, transFee])),
    afterDiscountLower: toTheCent(
      sum([product(goods, discount, 0.01), order.discountFlag ? product(transFee, discount, 0.01) : transFee]),
    ),
  }
}

import { askedOnce } from '@/api/askedOnce'
import type { Data } from '@/api/call'
import { newsExchangeRateGetExchangeRate } from '@/api/purchase'
import { companyCurrency } from '@/shared/cells/values'
import { product, roundTo, sum, type Amount } from '@/utils/numbers'
import { amount } from '../amounts'

const exchangeRates = askedOnce<Data>(newsExchangeRateGetExchangeRate)

/** By what an amount is divided for the company's currency: the order's own rate, or that of its month. */
export function exchangeRateOf({ exchangeRate, currencyId, createDate }: Data): Amount {
  if (exchangeRate && exchangeRate !== 'undefined') return exchangeRate
  if (!currencyId) return undefined
  return exchangeRates({ currencyKey: currencyId, yearMonth: createDate?.slice(0, 7) }) || undefined
}

export function inCompanyCurrency(order: Data): string | undefined {
  const rate = exchangeRateOf(order)
  return rate ? amount(Number(order.afterDiscountLower ?? 0) / Number(rate), companyCurrency()) : undefined
}

const toTheCent = (amount: number): number => Number(roundTo(amount, 2))

/** An order whose lines have their subtotals, and whose groups have the sums of these: what stands there adds up. */
export function withSubtotals(order: Data): Data {
  const { currencyId, compId } = order
  const deviceList = (order.deviceList ?? []).map((group: Data) => {
    const partList = (group.partList ?? []).map((line: Data) => ({
      ...line,
      subtotal: toTheCent(product(line.verifyQuantity, line.decidePrice)),
    }))
    return { ...group, partList, total: sum(partList.map(({ subtotal }: Data) => subtotal)), currencyId, compId }
  })
  return { ...order, deviceList }
}

/**
 * The same with what the whole order costs, and what its discount leaves of that; the freight may take part in it.
 * What is shown is what is converted, so both are whole cents.
 */
export function withAmounts(bare: Data): Data {
  const order = withSubtotals(bare)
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

import { codeRow } from '@/api/codes'
import { askedOnce } from '@/api/askedOnce'
import type { Data } from '@/api/call'
import { newsExchangeRateGetExchangeRate } from '@/api/purchase'
import { companyCurrency } from '@/shared/records/values'
import { product, roundTo, sum, type Amount } from '@/utils/numbers'

/** An amount as bills write it: two decimals, and its currency right behind them. */
export const amount = (value: Amount, currency = ''): string => `${roundTo(value, 2)}${currency}`

/** A price with all its decimals, so that its product can be checked; at least two. */
export const price = (field: string) => (line: Data) => {
  const decimals = String(line[field] ?? '').split('.')[1]?.length ?? 0
  return line[field] ? roundTo(line[field], Math.max(2, decimals)) : undefined
}

/** The name of the currency in which a bill is written; the heading and the lines of one know its code too. */
export const currencyOf = ({ currencyId, compId }: Data): string =>
  codeRow('CURRENCY', currencyId, compId)?.parameterValue ?? ''

const exchangeRates = askedOnce<Data>(newsExchangeRateGetExchangeRate)

/** What an amount in the company's currency is divided by: the order's own rate, or that of the month in which it was made. */
export function exchangeRateOf({ exchangeRate, currencyId, createDate }: Data): Amount {
  if (exchangeRate && exchangeRate !== 'undefined') return exchangeRate
  if (!currencyId) return undefined
  return exchangeRates({ currencyKey: currencyId, yearMonth: createDate?.slice(0, 7) }) || undefined
}

export function inCompanyCurrency(order: Data): string | undefined {
  const rate = exchangeRateOf(order)
  return rate ? amount(Number(order.afterDiscountLower) / Number(rate), companyCurrency()) : undefined
}

/** An order with the sums of its lines and what its discount leaves of them; the freight may take part in that. */
export function withAmounts(order: Data): Data {
  const { currencyId, compId, transFee } = order
  const discount = Number(order.discount) || 100
  const deviceList = (order.deviceList ?? []).map((group: Data) => {
    const partList = (group.partList ?? []).map((line: Data) => ({
      ...line,
      subtotal: product(line.verifyQuantity, line.decidePrice),
    }))
    // A line whose price can't be read adds nothing.
    return { ...group, partList, total: sum(partList.map(({ subtotal }: Data) => subtotal || 0)), currencyId, compId }
  })
  const goods = sum(deviceList.map(({ total }: Data) => total))
  return {
    ...order,
    deviceList,
    discount,
    totalAmountLower: sum([goods, transFee]),
    afterDiscountLower: sum([
      product(goods, discount, 0.01),
      order.discountFlag ? product(transFee, discount, 0.01) : transFee,
    ]),
  }
}

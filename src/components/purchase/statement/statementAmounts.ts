import type { Data } from '@/api/call'
import { inCurrency } from '@/shared/cells/amounts'
import { emptyTxt, product, roundTo, sum, toNumber, type Amount } from '@/utils/numbers'
import { formatAmount, companyCurrencyOf, currencyOf, fullPrice } from '../amounts'
import { withSubtotals } from '../subtotals'

export const hasValue = (value: unknown): boolean => value !== undefined && value !== null && value !== ''

/** The received quantity times the settlement price, rounded to the cent. */
const settledSubtotal = ({ inStoreQuantity, unitPrice }: Data): string | undefined =>
  hasValue(inStoreQuantity) && hasValue(unitPrice) ? roundTo(product(inStoreQuantity, unitPrice), 2) : undefined

/** Adds the subtotals of the lines and their total. */
export function withTotals(statement: Data): Data {
  const bill = withSubtotals(statement, settledSubtotal)
  return { ...bill, goodsTotal: sum(bill.deviceList.map(({ total }: Data) => total)) }
}

const owed = (bill: Data, value: Amount) => (hasValue(value) ? formatAmount(value, currencyOf(bill)) : undefined)

export const groupTotal = (group: Data) => owed(group, group.total)
/** For statements of navigation supplies, where the total of a group without lines is 0. */
export const groupTotalOrZero = (group: Data) => groupTotal({ ...group, total: group.total ?? 0 })
export const subtotal = (line: Data) => owed(line, line.subtotal)
export const priceInCurrency = (field: string) => (line: Data) =>
  line[field] ? inCurrency(fullPrice(line[field]), currencyOf(line)) : undefined

// Without a total of the goods, no amount is shown, not even the freight.

export const goodsOwed = (statement: Data) => owed(statement, statement.goodsTotal || undefined)

export const totalOwed = (statement: Data) =>
  statement.goodsTotal ? owed(statement, sum([statement.goodsTotal, statement.transFee])) : undefined

const converted = (statement: Data, value: number) =>
  toNumber(statement.exchangeRate) ? roundTo(value / toNumber(statement.exchangeRate), 2) : undefined

export function goodsConverted(statement: Data): string | undefined {
  const value = statement.goodsTotal ? converted(statement, statement.goodsTotal) : undefined
  return value && inCurrency(value, companyCurrencyOf(statement))
}

export const totalConverted = (statement: Data): string | undefined =>
  statement.goodsTotal
    ? inCurrency(
        converted(statement, sum([statement.goodsTotal, statement.transFee])) ?? emptyTxt,
        companyCurrencyOf(statement),
      )
    : undefined

import type { Data } from '@/api/call'
import { inCurrency } from '@/shared/cells/amounts'
import { emptyTxt, product, roundTo, sum, type Amount } from '@/utils/numbers'
import { formatAmount, companyCurrencyOf, currencyOf, fullPrice } from '../amounts'
import { withSubtotals } from '../subtotals'

/** The currency of a statement and of its lines, from the list of the user's own company. */
export const currency = ({ currencyId }: Data): string => currencyOf({ currencyId })

export const hasValue = (figure: unknown): boolean => figure !== undefined && figure !== null && figure !== ''

/** What was received at its settlement price, to the cent; nothing where one of them is missing. */
const settled = ({ inStoreQuantity, unitPrice }: Data): string | undefined =>
  hasValue(inStoreQuantity) && hasValue(unitPrice) ? roundTo(product(inStoreQuantity, unitPrice), 2) : undefined

/** A statement with the subtotals of its lines and the sum of all. */
export function withTotals(statement: Data): Data {
  const priced = withSubtotals(statement, settled)
  return { ...priced, goodsTotal: sum(priced.deviceList.map(({ total }: Data) => total)) }
}

const owed = (bill: Data, value: Amount) => (hasValue(value) ? formatAmount(value, currency(bill)) : undefined)

export const groupTotal = (group: Data) => owed(group, group.total)
/** The total of a group on a statement of navigation supplies: 0 for a group without lines. */
export const groupTotalOrZero = (group: Data) => groupTotal({ ...group, total: group.total ?? 0 })
export const subtotal = (line: Data) => owed(line, line.subtotal)
export const priceInCurrency = (field: string) => (line: Data) =>
  line[field] ? inCurrency(fullPrice(line[field]), currency(line)) : undefined

// Nothing is owed for a statement without prices, whatever its freight.

export const goodsOwed = (statement: Data) => owed(statement, statement.goodsTotal || undefined)

export const totalOwed = (statement: Data) =>
  statement.goodsTotal ? owed(statement, sum([statement.goodsTotal, statement.transFee])) : undefined

const converted = (statement: Data, value: number) =>
  Number(statement.exchangeRate) ? roundTo(value / Number(statement.exchangeRate), 2) : undefined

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

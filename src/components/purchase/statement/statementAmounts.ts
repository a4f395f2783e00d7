import type { Data } from '@/api/call'
import { emptyTxt, product, roundTo, sum, type Amount } from '@/utils/numbers'
import { amount, companyCurrencyOf, currencyOf, fullPrice } from '../amounts'

/** The currency of a statement and of its lines, from the list of the user's own company. */
export const currency = ({ currencyId }: Data): string => currencyOf({ currencyId })

export const isThere = (figure: unknown): boolean => figure !== undefined && figure !== null && figure !== ''

/** What was received at its settlement price, to the cent; nothing where one of them is missing. */
const settled = ({ inStoreQuantity, unitPrice }: Data): string | undefined =>
  isThere(inStoreQuantity) && isThere(unitPrice) ? roundTo(product(inStoreQuantity, unitPrice), 2) : undefined

/** A statement whose lines have their subtotals, whose groups have the sums of these, and with the sum of all. */
export function withTotals(statement: Data): Data {
  const { currencyId } = statement
  const deviceList = (statement.deviceList ?? []).map((group: Data) => {
    const partList = (group.partList ?? []).map((line: Data) => ({ ...line, currencyId, subtotal: settled(line) }))
    const total = partList.length ? sum(partList.map(({ subtotal }: Data) => subtotal)) : undefined
    return { ...group, partList, total, currencyId }
  })
  return { ...statement, deviceList, goodsTotal: sum(deviceList.map(({ total }: Data) => total)) }
}

const inCurrency = (bill: Data, value: Amount) => (isThere(value) ? amount(value, currency(bill)) : undefined)

export const groupTotal = (group: Data) => inCurrency(group, group.total)
export const subtotal = (line: Data) => inCurrency(line, line.subtotal)
export const priceInCurrency = (field: string) => (line: Data) =>
  line[field] ? `${fullPrice(line[field])}${currency(line)}` : undefined

// Nothing is owed for a statement without prices, whatever its freight.

export const goodsOwed = (statement: Data) => inCurrency(statement, statement.goodsTotal || undefined)

export const totalOwed = (statement: Data) =>
  statement.goodsTotal ? inCurrency(statement, sum([statement.goodsTotal, statement.transFee])) : undefined

const converted = (statement: Data, value: number) =>
  Number(statement.exchangeRate) ? roundTo(value / Number(statement.exchangeRate), 2) : undefined

export function goodsConverted(statement: Data): string | undefined {
  const value = statement.goodsTotal ? converted(statement, statement.goodsTotal) : undefined
  return value && `${value}${companyCurrencyOf(statement) ?? ''}`
}

export const totalConverted = (statement: Data): string | undefined =>
  statement.goodsTotal
    ? (converted(statement, sum([statement.goodsTotal, statement.transFee])) ?? emptyTxt) +
      (companyCurrencyOf(statement) ?? '')
    : undefined

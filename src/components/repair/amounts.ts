import type { Data } from '@/api/call'
import { companyCurrency, inCurrency } from '@/shared/cells/amounts'
import { moneyFormat, sum } from '@/utils/numbers'

/** An amount of money. 0 counts as missing, because nothing has been charged. */
export const amountUnlessZero =
  (field: string, unit = '') =>
  (record: Data) => {
    const text = moneyFormat(record[field])
    return text === '0.00' ? undefined : `${text}${unit}`
  }

/** The total of a bill's lines, in the company's currency. Undefined if the amount of a line is no number. */
export const totalOf = (lines: string, field: string) => (bill: Data) => {
  const total = sum((bill[lines] ?? []).map((line: Data) => line[field]))
  return Number.isNaN(total) ? undefined : inCurrency(moneyFormat(total), companyCurrency())
}

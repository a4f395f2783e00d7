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

/** The total of a bill's lines, in the company's currency. */
export const totalOf = (lines: string, field: string) => (bill: Data) =>
  inCurrency(moneyFormat(sum((bill[lines] ?? []).map((line: Data) => line[field]))), companyCurrency())

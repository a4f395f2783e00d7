import type { Data } from '@/api/call'
import { companyCurrency, inCurrency } from '@/shared/cells/amounts'
import { moneyFormat, sum } from '@/utils/numbers'

/** An amount of money. Nothing has been charged where it is 0. */
export const amountUnlessZero =
  (field: string, unit = '') =>
  (record: Data) => {
    const shown = moneyFormat(record[field])
    return shown === '0.00' ? undefined : `${shown}${unit}`
  }

/** What the lines of a bill come to, in the company's currency. */
export const totalOf = (lines: string, field: string) => (bill: Data) =>
  inCurrency(moneyFormat(sum((bill[lines] ?? []).map((line: Data) => line[field]))), companyCurrency())

import type { Data } from '@/api/call'
import { emptyTxt, product, roundTo, sum, type Amount } from '@/utils/numbers'

/** Moves the server's row of totals to the top. */
export const totalFirst =
  (isTotal: (row: Data) => boolean) =>
  (rows: Data[]): Data[] => [...rows.filter(isTotal), ...rows.filter((row) => !isTotal(row))]

/** For servers that always send the row of totals last. */
export const lastFirst = (rows: Data[]): Data[] => [...rows.slice(-1), ...rows.slice(0, -1)]

const percentSign = /%$/

/**
 * Adds a row with the totals of these fields at the top: their sums, and for the ratios in `means` their mean, weighted
 * by another field. If a row has no number in a field, the field has no total. Some calls return percentages as texts
 * such as "31.0%".
 */
export const withSums =
  (name: Data, sums: readonly string[], means: Readonly<Record<string, string>> = {}) =>
  (rows: Data[]): Data[] => {
    const amountsOf = (field: string): Amount[] =>
      rows.map(({ [field]: value }) => (typeof value === 'string' ? value.replace(percentSign, '') : value))
    const sumOf = (field: string) => (rows.some((row) => row[field] === undefined) ? NaN : sum(amountsOf(field)))
    const meanOf = (ratio: string, weight: string) => {
      const weights = amountsOf(weight)
      const weighted = amountsOf(ratio).map((amount, index) => product(amount, weights[index]))
      return Number(roundTo(sum(weighted) / sum(weights), 4))
    }
    const inRow = (field: string, total: number) => {
      if (Number.isNaN(total)) return [field, emptyTxt]
      return [field, rows.some((row) => percentSign.test(row[field])) ? `${total}%` : total]
    }
    const totals = [
      ...sums.map((field) => inRow(field, sumOf(field))),
      ...Object.entries(means).map(([ratio, weight]) => inRow(ratio, meanOf(ratio, weight))),
    ]
    return [{ ...name, ...Object.fromEntries(totals) }, ...rows]
  }

import type { Data } from '@/api/call'
import { emptyTxt, roundTo, sum, toNumber, type Amount } from '@/utils/numbers'

/** Moves the server's row of totals to the top. */
export const totalFirst =
  (isTotal: (row: Data) => boolean) =>
  (rows: Data[]): Data[] => [...rows.filter(isTotal), ...rows.filter((row) => !isTotal(row))]

/** For servers that always send the row of totals last. */
export const lastFirst = (rows: Data[]): Data[] => [...rows.slice(-1), ...rows.slice(0, -1)]

const percentSign = /%$/

type RatioFields = readonly [part: string, whole: string]

/** Whether the rows contain a ratio as 90 or "90%", not as 0.9. */
const isInPercent = (rows: Data[], ratio: string, [part, whole]: RatioFields): boolean =>
  rows.some((row) => {
    const fraction = toNumber(row[part]) / toNumber(row[whole])
    // The server's ratio is rounded, so it can differ from the fraction, but not by a factor of 10.
    return percentSign.test(row[ratio]) || (fraction > 0 && toNumber(row[ratio]) > fraction * 10)
  })

/**
 * Adds a row with the totals of these fields at the top: the sums, and each ratio calculated from the sums of its two
 * fields. If a row has no number in a field, the field has no total. Some calls return percentages as texts such as
 * "31.0%".
 */
export const withSums =
  (name: Data, sums: readonly string[], ratios: Readonly<Record<string, RatioFields>> = {}) =>
  (rows: Data[]): Data[] => {
    const amountsOf = (field: string): Amount[] =>
      rows.map(({ [field]: value }) => (typeof value === 'string' ? value.replace(percentSign, '') : value))
    const sumOf = (field: string) => (rows.some((row) => row[field] === undefined) ? NaN : sum(amountsOf(field)))
    const ratioOf = (ratio: string, fields: RatioFields) => {
      const [part, whole] = fields.map((field) => sum(amountsOf(field))) as [number, number]
      return Number(roundTo((part / whole) * (isInPercent(rows, ratio, fields) ? 100 : 1), 4))
    }
    const inRow = (field: string, total: number) => {
      if (Number.isNaN(total)) return [field, emptyTxt]
      return [field, rows.some((row) => percentSign.test(row[field])) ? `${total}%` : total]
    }
    const totals = [
      ...sums.map((field) => inRow(field, sumOf(field))),
      ...Object.entries(ratios).map(([ratio, fields]) => inRow(ratio, ratioOf(ratio, fields))),
    ]
    return [{ ...name, ...Object.fromEntries(totals) }, ...rows]
  }

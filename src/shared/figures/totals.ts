import type { Data } from '@/api/call'
import { emptyTxt, sum } from '@/utils/numbers'

/** The server's row of totals stands first, wherever it came. */
export const totalFirst =
  (isTotal: (row: Data) => boolean) =>
  (rows: Data[]): Data[] => [...rows.filter(isTotal), ...rows.filter((row) => !isTotal(row))]

/** The same for a row of totals that comes last and bears no mark. */
export const lastFirst = (rows: Data[]): Data[] => [...rows.slice(-1), ...rows.slice(0, -1)]

const percentSign = /%$/

/**
 * Puts a row with the sums of these fields before the others. A field in which a row holds no number has no sum;
 * the others are added up as they are, without rounding. Some servers send shares as a text in percent.
 */
export const withSums =
  (name: Data, fields: readonly string[]) =>
  (rows: Data[]): Data[] => {
    const sumOf = (field: string) => {
      const figures = rows.map((row) => row[field])
      const amounts = figures.map((figure) => (typeof figure === 'string' ? figure.replace(percentSign, '') : figure))
      if (amounts.some((amount) => Number.isNaN(Number(amount)))) return emptyTxt
      return figures.some((figure) => percentSign.test(figure)) ? `${sum(amounts)}%` : sum(amounts)
    }
    return [{ ...name, ...Object.fromEntries(fields.map((field) => [field, sumOf(field)])) }, ...rows]
  }

import type { Data } from '@/api/call'
import { emptyTxt, sum } from '@/utils/numbers'

/** The server's row of totals stands first, wherever it came. */
export const totalFirst =
  (isTotal: (row: Data) => boolean) =>
  (rows: Data[]): Data[] => [...rows.filter(isTotal), ...rows.filter((row) => !isTotal(row))]

/** The same for a row of totals that comes last and bears no mark. */
export const lastFirst = (rows: Data[]): Data[] => [...rows.slice(-1), ...rows.slice(0, -1)]

/**
 * Puts a row with the sums of these fields before the others. A field in which a row holds no number has no sum;
 * the others are added up as they are, without rounding.
 */
export const withSums =
  (name: Data, fields: readonly string[]) =>
  (rows: Data[]): Data[] => {
    const sumOf = (field: string) =>
      rows.some((row) => Number.isNaN(Number(row[field]))) ? emptyTxt : sum(rows.map((row) => row[field]))
    return [{ ...name, ...Object.fromEntries(fields.map((field) => [field, sumOf(field)])) }, ...rows]
  }

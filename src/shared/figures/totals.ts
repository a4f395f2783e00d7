import type { Data } from '@/api/call'
import { emptyTxt, sum } from '@/utils/numbers'

/** Moves the server's row of totals to the top. */
export const totalFirst =
  (isTotal: (row: Data) => boolean) =>
  (rows: Data[]): Data[] => [...rows.filter(isTotal), ...rows.filter((row) => !isTotal(row))]

/** For servers that always send the row of totals last. */
export const lastFirst = (rows: Data[]): Data[] => [...rows.slice(-1), ...rows.slice(0, -1)]

const percentSign = /%$/

/**
 * Adds a row with the sums of these fields at the top. If a row has no number in a field, the field has no sum.
 * Some calls return percentages as texts such as "31.0%".
 */
export const withSums =
  (name: Data, fields: readonly string[]) =>
  (rows: Data[]): Data[] => {
    const sumOf = (field: string) => {
      const values = rows.map((row) => row[field])
      const amounts = values.map((value) => (typeof value === 'string' ? value.replace(percentSign, '') : value))
      if (amounts.some((amount) => Number.isNaN(Number(amount)))) return emptyTxt
      return values.some((value) => percentSign.test(value)) ? `${sum(amounts)}%` : sum(amounts)
    }
    return [{ ...name, ...Object.fromEntries(fields.map((field) => [field, sumOf(field)])) }, ...rows]
  }

import { colorOf, isRound, sharesOf, type ChartKind, type NormalizedData, type FormatNumber } from './chartData'

/** The slices of a pie or ring with their values and percentages, or the names of several series. */
export function legendOf(kind: ChartKind, { names, series }: NormalizedData, format: FormatNumber) {
  if (!isRound(kind)) return series.length > 1 ? series.map(({ name, color }) => ({ text: name, color })) : []
  const { values = [] } = series[0] ?? {}
  const shares = sharesOf(values)
  return names.map((name, index) => ({
    text: `${name}: ${format(values[index] ?? 0)}(${shares[index]}%)`,
    color: colorOf(index),
  }))
}

/** Removes the values of hidden slices or series. `hidden` holds their indexes in the legend. */
export const withoutHidden = (hidden: readonly number[], kind: ChartKind, { names, series }: NormalizedData): NormalizedData => ({
  names,
  series: series.map((entry, index) => ({
    ...entry,
    values: entry.values.map((value, slice) => (hidden.includes(isRound(kind) ? slice : index) ? undefined : value)),
  })),
})

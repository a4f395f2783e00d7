import { colorOf, isRound, sharesOf, type ChartKind, type NormalizedData, type FormatNumber } from './chartData'

/** What the colours stand for: slices with their amounts and shares, or several series. */
export function legendOf(kind: ChartKind, { names, series }: NormalizedData, written: FormatNumber) {
  if (!isRound(kind)) return series.length > 1 ? series.map(({ name, color }) => ({ text: name, color })) : []
  const { values = [] } = series[0] ?? {}
  const shares = sharesOf(values)
  return names.map((name, index) => ({
    text: `${name}: ${written(values[index] ?? 0)}(${shares[index]}%)`,
    color: colorOf(index),
  }))
}

/** The data without the slices or series that were taken out by their place in the legend. */
export const without = (hidden: readonly number[], kind: ChartKind, { names, series }: NormalizedData): NormalizedData => ({
  names,
  series: series.map((one, index) => ({
    ...one,
    values: one.values.map((value, place) => (hidden.includes(isRound(kind) ? place : index) ? undefined : value)),
  })),
})

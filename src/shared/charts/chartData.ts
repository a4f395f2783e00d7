import { emptyTxt, sum } from '@/utils/numbers'

/** Each series has a value for each name. Names and values may be raw server data. */
export interface ChartData {
  names: readonly unknown[]
  series: readonly {
    /** Required if there are several series. */
    name?: string
    values: readonly unknown[]
    color?: string
  }[]
}

/** A pie or ring shows only the first series. */
export type ChartKind = 'pie' | 'ring' | 'bar' | 'line'
export const isRound = (kind: ChartKind): boolean => kind === 'pie' || kind === 'ring'

export type FormatNumber = (amount: number) => string

/** The order matters: colours of neighbouring slices differ most. */
const colors = [
  ['#5070dd', '#b6d634', '#505372', '#ff994d', '#0ca8df', '#ffd10a', '#fb628b', '#785db0'],
  ['#3fbe95', '#a8572b', '#9fc5f8', '#c2452f', '#8a9a5b', '#e3a6d8', '#0f7f7a', '#b7b7b7'],
].flat()
export const colorOf = (index: number): string => colors[index % colors.length]!

/** Parses numbers and texts such as "5,000". Anything else becomes a gap in the chart. */
function parseAmount(value: unknown): number | undefined {
  const amount = parseFloat(String(value).replaceAll(',', ''))
  return Number.isFinite(amount) ? amount : undefined
}

export const normalizeData = ({ names, series }: ChartData) => ({
  names: names.map((name) => String(name ?? '').trim() || emptyTxt),
  series: series.map(({ name = '', color, values }, index) => ({
    name,
    color: color ?? colorOf(index),
    values: names.map((_, position) => parseAmount(values[position])),
  })),
})

export type NormalizedData = ReturnType<typeof normalizeData>

/** The percentage of each value in the sum, with at most two decimals; 0 if the sum is 0. */
export function sharesOf(values: readonly (number | undefined)[]): number[] {
  const total = sum(values)
  return values.map((value = 0) => (total ? Math.round((value / total) * 10_000) / 100 : 0))
}

import { emptyTxt, sum } from '@/utils/numbers'

/** What a chart tells: names, and a value for each of them in every series. Both may stand as the server sent them. */
export interface ChartData {
  names: readonly unknown[]
  series: readonly {
    /** Needed where there are several. */
    name?: string
    values: readonly unknown[]
    color?: string
  }[]
}

/** A pie and a ring show the first series. */
export type ChartKind = 'pie' | 'ring' | 'bar' | 'line'
export const isRound = (kind: ChartKind): boolean => kind === 'pie' || kind === 'ring'

/** How an amount is written. */
export type FormatNumber = (amount: number) => string

/** As many as a ring can have slices that are told apart; neighbours differ most. */
const colors = [
  ['#5070dd', '#b6d634', '#505372', '#ff994d', '#0ca8df', '#ffd10a', '#fb628b', '#785db0'],
  ['#3fbe95', '#a8572b', '#9fc5f8', '#c2452f', '#8a9a5b', '#e3a6d8', '#0f7f7a', '#b7b7b7'],
].flat()
export const colorOf = (index: number): string => colors[index % colors.length]!

/** An amount may come as a text such as "5,000"; what is no number stays a gap. */
function amountIn(value: unknown): number | undefined {
  const amount = parseFloat(String(value).replaceAll(',', ''))
  return Number.isFinite(amount) ? amount : undefined
}

/** The data as it is drawn and read. */
export const normalizeData = ({ names, series }: ChartData) => ({
  names: names.map((name) => String(name ?? '').trim() || emptyTxt),
  series: series.map(({ name = '', color, values }, index) => ({
    name,
    color: color ?? colorOf(index),
    values: names.map((_, place) => amountIn(values[place])),
  })),
})

export type NormalizedData = ReturnType<typeof normalizeData>

/** The share of each value in their sum, in per cent with two decimals at most; 0 where there is nothing to share. */
export function sharesOf(values: readonly (number | undefined)[]): number[] {
  const whole = sum(values)
  return values.map((value = 0) => (whole ? Math.round((value / whole) * 10_000) / 100 : 0))
}

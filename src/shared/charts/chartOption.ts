import type { BarSeriesOption, LineSeriesOption, PieSeriesOption } from 'echarts/charts'
import type { GridComponentOption, TooltipComponentOption } from 'echarts/components'
import type { ComposeOption } from 'echarts/core'
import { colorOf, isRound, sharesOf, type ChartKind, type NormalizedData, type FormatNumber } from './chartData'

type ChartOption = ComposeOption<
  BarSeriesOption | LineSeriesOption | PieSeriesOption | GridComponentOption | TooltipComponentOption
>

const text = { color: '#3c4753', fontSize: 12 }

/** What the chart library is told to draw. */
export const chartOption = (kind: ChartKind, data: NormalizedData, written?: FormatNumber): ChartOption => ({
  // Slow phones show it at once.
  animation: false,
  ...(isRound(kind) ? slices(kind, data, written) : alongAxis(kind as 'bar' | 'line', data, written)),
})

/** Each slice bears its name and share, or its amount where that is written in a way of its own. */
function slices(kind: ChartKind, { names, series }: NormalizedData, written?: FormatNumber): ChartOption {
  const { values = [] } = series[0] ?? {}
  const shares = sharesOf(values)
  const all = names.map((name, index) => {
    const value = values[index] ?? 0
    const label = written ? `${written(value)}\n${name}` : `${name}\n${shares[index]}%`
    return { name, value, itemStyle: { color: colorOf(index) }, label: { formatter: () => label } }
  })
  return {
    series: {
      type: 'pie',
      silent: true,
      radius: kind === 'ring' ? ['24%', '40%'] : '60%',
      itemStyle: { borderColor: '#fff', borderWidth: 1 },
      label: { ...text, lineHeight: 16, overflow: 'break', bleedMargin: 0 },
      labelLine: { length: 8, length2: 6 },
      // The legend speaks for the thin ones.
      minShowLabelAngle: 12,
      data: all.filter(({ value }) => value > 0),
    },
  }
}

/** A single series has its values written at it; those of several would cover each other, so a touch shows them. */
function alongAxis(kind: 'bar' | 'line', { names, series }: NormalizedData, written: FormatNumber = String): ChartOption {
  const isSingle = series.length === 1
  return {
    grid: { left: 4, right: 12, top: 24, bottom: 4, outerBoundsMode: 'same', outerBoundsContain: 'axisLabel' },
    tooltip: isSingle
      ? undefined
      : { trigger: 'axis', axisPointer: { type: kind === 'bar' ? 'shadow' : 'line' }, position: inSight },
    xAxis: {
      type: 'category',
      data: names,
      boundaryGap: kind === 'bar' || isSingle,
      axisTick: { alignWithLabel: true },
      axisLabel: {
        ...text,
        interval: 0,
        rotate: 45,
        margin: 10,
        width: lineWidth(names),
        overflow: 'break',
        lineHeight,
      },
    },
    yAxis: { type: 'value', minInterval: 1, axisLabel: text },
    series: series.map(({ name, color, values }) => ({
      type: kind,
      name,
      color,
      barMaxWidth: 30,
      data: values.map((value) => value ?? '-'),
      label: { ...text, show: isSingle, position: 'top', formatter: ({ value }) => written(Number(value)) },
    })),
  }
}

/** Chinese characters are wider than others. */
const roughWidth = (name: string) => [...name].reduce((width, character) => width + (character > 'ÿ' ? 12 : 8), 0)

const lineHeight = 12
const widest = (names: readonly string[]) => Math.max(0, ...names.map(roughWidth))

/** Turned names have room for three lines side by side. A hair more than its text keeps a name in one line. */
const lineWidth = (names: readonly string[]) => Math.min(widest(names) + 1, Math.max(116, widest(names) * 0.4))

/** How high the turned names stand below the axis. */
export function heightOfNames(names: readonly string[]): number {
  const width = lineWidth(names)
  return Math.round((width + Math.ceil(widest(names) / width) * lineHeight) * Math.SQRT1_2)
}

/** Beside the touched point, within the part of the chart that the user has slid to. */
const inSight: TooltipComponentOption['position'] = ([x], _params, note, _point, { contentSize: [width] }) => {
  const { scrollLeft, clientWidth } = (note as HTMLElement).closest('.window')!
  return [Math.max(scrollLeft, Math.min(x + 12, scrollLeft + clientWidth - width)), 0]
}

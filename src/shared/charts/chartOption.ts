import type { BarSeriesOption, LineSeriesOption, PieSeriesOption } from 'echarts/charts'
import type { GridComponentOption, TooltipComponentOption } from 'echarts/components'
import type { ComposeOption } from 'echarts/core'
import { colorOf, isRound, sharesOf, type ChartKind, type NormalizedData, type FormatNumber } from './chartData'

type ChartOption = ComposeOption<
  BarSeriesOption | LineSeriesOption | PieSeriesOption | GridComponentOption | TooltipComponentOption
>

const text = { color: '#3c4753', fontSize: 12 }

export const chartOption = (kind: ChartKind, data: NormalizedData, format?: FormatNumber): ChartOption => ({
  // Animations would delay the chart on slow phones.
  animation: false,
  ...(isRound(kind) ? pieOption(kind, data, format) : axisOption(kind as 'bar' | 'line', data, format)),
})

/** A slice is labelled with its name and percentage, or with its formatted value if there is a format. */
function pieOption(kind: ChartKind, { names, series }: NormalizedData, format?: FormatNumber): ChartOption {
  const { values = [] } = series[0] ?? {}
  const shares = sharesOf(values)
  const all = names.map((name, index) => {
    const value = values[index] ?? 0
    const label = format ? `${format(value)}\n${name}` : `${name}\n${shares[index]}%`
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
      // Labels of thin slices would overlap; the legend lists them.
      minShowLabelAngle: 12,
      data: all.filter(({ value }) => value > 0),
    },
  }
}

/** A single series has its values as labels. With several, labels would overlap, so a tooltip shows the values. */
function axisOption(kind: 'bar' | 'line', { names, series }: NormalizedData, format: FormatNumber = String): ChartOption {
  const isSingle = series.length === 1
  return {
    grid: { left: 4, right: 12, top: 24, bottom: 4, outerBoundsMode: 'same', outerBoundsContain: 'axisLabel' },
    tooltip: isSingle
      ? undefined
      : { trigger: 'axis', axisPointer: { type: kind === 'bar' ? 'shadow' : 'line' }, position: tooltipPosition },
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
      label: { ...text, show: isSingle, position: 'top', formatter: ({ value }) => format(Number(value)) },
    })),
  }
}

/** Estimates the width in pixels; Chinese characters are wider. */
const estimatedWidth = (name: string) => [...name].reduce((width, character) => width + (character > 'ÿ' ? 12 : 8), 0)

const lineHeight = 12
const widest = (names: readonly string[]) => Math.max(0, ...names.map(estimatedWidth))

/** Where rotated names break. They have space for three lines; the extra pixel keeps short names on one line. */
const lineWidth = (names: readonly string[]) => Math.min(widest(names) + 1, Math.max(116, widest(names) * 0.4))

/** The height in pixels that the rotated names need below the axis. */
export function heightOfNames(names: readonly string[]): number {
  const width = lineWidth(names)
  return Math.round((width + Math.ceil(widest(names) / width) * lineHeight) * Math.SQRT1_2)
}

/** Places the tooltip beside the touched point, within the visible part of the scrolled chart. */
const tooltipPosition: TooltipComponentOption['position'] = ([x], _params, tooltip, _point, { contentSize: [width] }) => {
  const { scrollLeft, clientWidth } = (tooltip as HTMLElement).closest('.window')!
  return [Math.max(scrollLeft, Math.min(x + 12, scrollLeft + clientWidth - width)), 0]
}

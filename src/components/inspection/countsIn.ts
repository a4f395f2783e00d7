import type { Data } from '@/api/call'
import type { ChartData } from '@/shared/charts/chartData'

/** Names with their counts, as the server sends them for a chart. */
export const countsIn = (answer: Data): ChartData => ({
  names: answer?.nameList ?? [],
  series: [{ values: answer?.valueList ?? [] }],
})

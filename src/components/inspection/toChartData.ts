import type { Data } from '@/api/call'
import type { ChartData } from '@/shared/charts/chartData'

export const toChartData = (data: Data): ChartData => ({
  names: data?.nameList ?? [],
  series: [{ values: data?.valueList ?? [] }],
})

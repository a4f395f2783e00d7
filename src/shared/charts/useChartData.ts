import { toRef } from 'vue'
import { useAsyncData } from '@/utils/useAsyncData'
import type { ChartData } from './chartData'

/** Asks for the data of a chart, at once and whenever the question has changed; meanwhile there is none. */
export function useChartData(ask: () => Promise<ChartData>) {
  const chart = useAsyncData(ask)

  function load(): Promise<void> {
    chart.reset()
    return chart.load()
  }
  void load()

  return { data: toRef(() => chart.data), failed: toRef(() => chart.failed), load }
}

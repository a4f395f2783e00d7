import { toRef } from 'vue'
import { useAsyncData } from '@/utils/useAsyncData'
import type { ChartData } from './chartData'

/** Loads the data of a chart. Call `load` again when the parameters have changed; it clears the old data first. */
export function useChartData(fetchData: () => Promise<ChartData>) {
  const chart = useAsyncData(fetchData)

  function load(): Promise<void> {
    chart.reset()
    return chart.load()
  }
  void load()

  return { data: toRef(() => chart.data), failed: toRef(() => chart.failed), load }
}

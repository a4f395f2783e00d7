import { toRef } from 'vue'
import { useAnswer } from '@/utils/useAnswer'
import type { ChartData } from './chartData'

/** Asks for the data of a chart, at once and whenever the question has changed; meanwhile there is none. */
export function useChartData(ask: () => Promise<ChartData>) {
  const chart = useAnswer(ask)

  function load(): Promise<void> {
    chart.forget()
    return chart.ask()
  }
  void load()

  return { data: toRef(() => chart.answer), failed: toRef(() => chart.failed), load }
}

import { ref, shallowRef } from 'vue'
import { latestOnly } from '@/utils/latest'
import type { ChartData } from './chartData'

/** Asks for the data of a chart, at once and whenever the question has changed; meanwhile there is none. */
export function useChartData(ask: () => Promise<ChartData>) {
  const data = shallowRef<ChartData>()
  const failed = ref(false)
  const questions = latestOnly()

  async function load(): Promise<void> {
    const isLatest = questions.ask()
    data.value = undefined
    failed.value = false
    try {
      const answer = await ask()
      if (isLatest()) data.value = answer
    } catch {
      if (isLatest()) failed.value = true
    }
  }
  void load()

  return { data, failed, load }
}

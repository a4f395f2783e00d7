import { shallowReactive } from 'vue'
import { userInfo } from '@/utils/session'
import type { Call } from './call'

/**
 * Answers that many records need and that hardly change, such as a company's lists of codes. Each question is
 * asked once; what is shown before its answer is there follows when it comes. After a failure it is asked again
 * by whoever needs it next.
 */
export function askedOnce<Answer>(call: Call<Answer>) {
  const answers = shallowReactive(new Map<string, Answer | undefined>())
  const underWay = new Set<string>()

  async function ask(question: object, key: string): Promise<void> {
    underWay.add(key)
    try {
      answers.set(key, (await call(question)).data)
    } catch {
      // The HTTP client has said what is wrong.
    } finally {
      underWay.delete(key)
    }
  }

  return (question: object): Answer | undefined => {
    // Another company's user may log in on the same device.
    const key = JSON.stringify([userInfo().compId, question])
    if (!answers.has(key) && !underWay.has(key)) void ask(question, key)
    return answers.get(key)
  }
}

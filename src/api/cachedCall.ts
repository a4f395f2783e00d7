import { shallowReactive } from 'vue'
import { whenSessionEnds } from '@/utils/sessionEnd'
import type { Call } from './call'

/**
 * Answers that many records need and that hardly change, such as a company's lists of codes. Each question is
 * asked once in a session; what is shown before its answer is there follows when it comes. After a failure it is
 * asked again by whoever needs it next.
 */
export function cachedCall<Answer>(call: Call<Answer>) {
  let answers = shallowReactive(new Map<string, Answer | undefined>())
  const underWay = new Set<string>()
  whenSessionEnds(() => {
    // Emptied, it would have the last user's screens ask again while they are left.
    answers = shallowReactive(new Map())
    underWay.clear()
  })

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
    const key = JSON.stringify(question)
    if (!answers.has(key) && !underWay.has(key)) void ask(question, key)
    return answers.get(key)
  }
}

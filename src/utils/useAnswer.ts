import { shallowReactive } from 'vue'
import { latestOnly } from './latest'
import { tellOwnFault } from './ownFault'

/** What the server says to a question that may be asked again. */
export interface Asked<Answer> {
  /** The latest answer. It stays while the question is asked again, and if that fails. */
  answer: Answer | undefined
  waiting: boolean
  /** The last attempt brought no answer. It holds until another one has ended. */
  failed: boolean
  ask(): Promise<void>
  /** The question is another one now: no answer to those before it counts, however late it comes. */
  forget(): void
}

export function useAnswer<Answer>(question: () => Answer | Promise<Answer>): Asked<Answer> {
  const questions = latestOnly()
  const asked: Asked<Answer> = shallowReactive({
    answer: undefined,
    waiting: false,
    failed: false,
    async ask() {
      const isLatest = questions.ask()
      asked.waiting = true
      let outcome: Partial<Asked<Answer>>
      try {
        outcome = { answer: await question(), failed: false }
      } catch (reason) {
        tellOwnFault(reason)
        outcome = { failed: true }
      }
      if (isLatest()) Object.assign(asked, outcome, { waiting: false })
    },
    forget() {
      questions.drop()
      Object.assign(asked, { answer: undefined, waiting: false, failed: false })
    },
  })
  return asked
}

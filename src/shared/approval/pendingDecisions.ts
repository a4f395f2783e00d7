import { shallowReactive } from 'vue'
import { whenSessionEnds } from '@/utils/sessionEnd'

/** The tasks whose decisions wait for their answers, on whichever screen they were made. */
const tasks = shallowReactive(new Map<symbol, string>())
whenSessionEnds(() => tasks.clear())

/** Whether a decision about a task is under way: until it has been answered, nobody may send another. */
export const isDecisionPending = (taskId: unknown): boolean => [...tasks.values()].includes(String(taskId))

export async function trackDecision<Answer>(taskId: unknown, answer: Promise<Answer>): Promise<Answer> {
  // The record may be asked for again before the decision has ended.
  const own = Symbol('decision')
  tasks.set(own, String(taskId))
  try {
    return await answer
  } finally {
    tasks.delete(own)
  }
}

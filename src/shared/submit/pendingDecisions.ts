import { shallowReactive } from 'vue'
import { whenSessionEnds } from '@/utils/sessionEnd'

/** Stands for the task of an action that has none. Records of different kinds can have the same id. */
export type RecordKey = `${'certificate' | 'survey' | 'document'} ${string}`

/** The task ids or record keys of the pending decisions, from all screens. */
const tasks = shallowReactive(new Map<symbol, string>())
whenSessionEnds(() => tasks.clear())

/** While a decision about a task is pending, no screen may send another one. */
export const isDecisionPending = (taskId: unknown): boolean => [...tasks.values()].includes(String(taskId))

/** Disables the approval buttons of a task until the promise settles. */
export async function trackDecision<Result>(taskId: unknown, promise: Promise<Result>): Promise<Result> {
  // The decision and the reload of its record can overlap, so each needs a key of its own.
  const key = Symbol('decision')
  tasks.set(key, String(taskId))
  try {
    return await promise
  } finally {
    tasks.delete(key)
  }
}

import { shallowReactive } from 'vue'
import type { ApiResponse } from '@/utils/request'

/** The tasks whose decisions wait for their answers, on whichever screen they were made. */
const tasks = shallowReactive(new Set<string>())

/** Whether a decision about a task is under way: until it has been answered, nobody may send another. */
export const isDeciding = (taskId: unknown): boolean => tasks.has(String(taskId))

export async function whileDeciding<Answer>(taskId: unknown, answer: Promise<Answer>): Promise<Answer> {
  tasks.add(String(taskId))
  try {
    return await answer
  } finally {
    tasks.delete(String(taskId))
  }
}

/** An empty answer, or that of something between the phone and the server, says nothing about a decision. */
export const isDone = (answer: ApiResponse | undefined): boolean => answer?.code === '200'

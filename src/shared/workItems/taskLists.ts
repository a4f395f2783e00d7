import {
  overdueTaskGetCounts,
  overdueTaskGetPage,
  remindTaskGetCounts,
  remindTaskGetPage,
  todoTaskGetCounts,
  todoTaskGetPage,
} from '@/api/tasks'
import type { MessageKey } from '@/lang'

/** What waits for the user, what comes up, and what is late. */
export const taskLists = {
  task: { title: 'task.task', counts: todoTaskGetCounts, page: todoTaskGetPage },
  remind: { title: 'task.remind', counts: remindTaskGetCounts, page: remindTaskGetPage },
  overdue: { title: 'task.overdue', counts: overdueTaskGetCounts, page: overdueTaskGetPage },
} satisfies Record<string, { title: MessageKey; counts: unknown; page: unknown }>

export type TaskListName = keyof typeof taskLists

/*
 * Ties each kind of task list to the message key of its title and to the requests for its counts
 * and pages. `satisfies` checks the shape but keeps the exact keys.
 */
import {
  overdueTaskGetCounts,
  overdueTaskGetPage,
  remindTaskGetCounts,
  remindTaskGetPage,
  todoTaskGetCounts,
  todoTaskGetPage,
} from '@/api/tasks'
import type { MessageKey } from '@/lang'

/** Tasks to do, upcoming tasks and overdue tasks. */
export const taskLists = {
  task: { title: 'task.task', counts: todoTaskGetCounts, page: todoTaskGetPage },
  remind: { title: 'task.remind', counts: remindTaskGetCounts, page: remindTaskGetPage },
  overdue: { title: 'task.overdue', counts: overdueTaskGetCounts, page: overdueTaskGetPage },
} satisfies Record<string, { title: MessageKey; counts: unknown; page: unknown }>

/**
 * Follows the keys above: 'task', 'remind' or 'overdue'.
 */
export type TaskListName = keyof typeof taskLists

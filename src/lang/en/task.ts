/*
 * Supplies English task labels; unknown reads 'Other', so an unrecognised kind still has a name.
 */
import type zh from '../zh/task'
import type { EnglishOf } from '../keys'

export default {
  invalid: 'This task is no longer valid',
  overdue: 'Overdue',
  remind: 'Reminders',
  task: 'To do',
  time: 'Time',
  unknown: 'Other',
} satisfies EnglishOf<typeof zh>

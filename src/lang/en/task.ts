import type zh from '../zh/task'
import type { EnglishOf } from '../keys'

export default {
  invalid: 'This task is no longer valid',
  remind: 'Reminders',
  task: 'To do',
} satisfies EnglishOf<typeof zh>

/*
 * Labels the reviewer's opinion on an interview in English.
 */
import type zh from '../zh/crew'
import type { EnglishOf } from '../keys'

export default {
  interviewManagement: {
    message: {
      reviewAudit: 'Your opinion',
    },
  },
} satisfies EnglishOf<typeof zh>

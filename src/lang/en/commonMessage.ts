/*
 * Words the approval prompts in English; fillReason asks for the reason for a return.
 */
import type zh from '../zh/commonMessage'
import type { EnglishOf } from '../keys'

export default {
  audit: {
    sureSubmit: 'Submit this?',
    agree: 'Agreed',
    fillReason: 'Please enter the reason for the return',
  },
} satisfies EnglishOf<typeof zh>

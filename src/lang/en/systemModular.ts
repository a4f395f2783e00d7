/*
 * Gives the creation date of a system function its label.
 */
import type zh from '../zh/systemModular'
import type { EnglishOf } from '../keys'

export default {
  systemFunction: {
    createdDate: 'Creation date',
  },
} satisfies EnglishOf<typeof zh>

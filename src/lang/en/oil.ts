/*
 * Labels attachments and months for oil in English.
 */
import type zh from '../zh/oil'
import type { EnglishOf } from '../keys'

export default {
  common: {
    file: 'Attachments',
    month: 'Month',
  },
} satisfies EnglishOf<typeof zh>

/*
 * The English label for the year in the annual training texts.
 */
import type zh from '../zh/annualTraining'
import type { EnglishOf } from '../keys'

export default {
  year: 'Year',
} satisfies EnglishOf<typeof zh>

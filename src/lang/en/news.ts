/*
 * Gives the news search field its English hint.
 */
import type zh from '../zh/news'
import type { EnglishOf } from '../keys'

export default {
  placeholder: 'Search the news',
} satisfies EnglishOf<typeof zh>

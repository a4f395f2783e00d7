/*
 * Gives the call sign its English label.
 */
import type zh from '../zh/home'
import type { EnglishOf } from '../keys'

export default {
  callsign: 'Call sign',
} satisfies EnglishOf<typeof zh>

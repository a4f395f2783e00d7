/*
 * Labels the crew and the type of ship in English.
 */
import type zh from '../zh/shipInformation'
import type { EnglishOf } from '../keys'

export default {
  Crew: 'Crew',
  typeShip: 'Type of ship',
} satisfies EnglishOf<typeof zh>

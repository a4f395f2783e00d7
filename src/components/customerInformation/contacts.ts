import { cardBlocks } from '@/shared/cells/cardBlocks'
import type { Line } from '@/shared/cells/lines'
import { asSent } from '@/shared/cells/values'
import { childCards, type RecordTab } from '@/shared/records/sections'

const nameAndNumber: Line = [
  ['word.contact', asSent('contact')],
  ['word.telephone', asSent('contactPhone')],
]

/** On a card: whom to ask, and what else is known of each of them. */
export const contactsOnCard = (field: string, ...more: Line[]) => cardBlocks(field, [nameAndNumber, ...more])

export const contactsTab = (field: string): RecordTab => ({
  title: 'word.contact',
  sections: [
    childCards(field, {
      title: ['word.contact', 'contact'],
      lines: [
        ['word.telephone', 'contactPhone'],
        ['word.position', 'position'],
      ],
    }),
  ],
})

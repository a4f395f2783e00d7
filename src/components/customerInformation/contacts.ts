/*
 * Presents a customer's contacts in two forms, as compact blocks on a list card and as a tab of a
 * detail screen.
 */
import { cardBlocks } from '@/shared/cells/cardBlocks'
import { beside, type Line } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { childCards, type RecordTab } from '@/shared/records/sections'

const nameAndNumber: Line = beside(
  ['customerInformation.contacts', raw('contact')],
  ['customerInformation.contactNumber', raw('contactPhone')],
)

/** The contacts on a card. `more` adds lines to each contact. */
export const contactsOnCard = (field: string, ...more: Line[]) => cardBlocks(field, [nameAndNumber, ...more])

/**
 * `field` names the list of contacts in the record. Its entries need `contact`, `contactPhone` and
 * `position`.
 */
export const contactsTab = (field: string): RecordTab => ({
  title: 'customerInformation.contacts',
  sections: [
    childCards(field, {
      title: ['customerInformation.contacts', 'contact'],
      lines: [
        ['customerInformation.contactNumber', 'contactPhone'],
        ['customerInformation.post', 'position'],
      ],
    }),
  ],
})

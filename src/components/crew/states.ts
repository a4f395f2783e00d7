import type { Data } from '@/api/call'
import { language } from '@/lang'

/** A record's text in the current language alone: the other one never steps in. */
const textIn = (field: string) => (record: Data) => record[language() === 'en' ? `${field}En` : field] || undefined

export const recordState = textIn('status')
export const stateOfApproval = textIn('approveStatus')

/** Where the approval of a record stands; without an approval, the state of the record itself. */
export const approvalState = (record: Data) => (record.approveStatus ? stateOfApproval : recordState)(record)

/**
 * The same for trainings, where nothing stands for a missing English text. The blank keeps the label, which a card
 * leaves out with an empty text.
 */
export const trainingState =
  (own = 'statusName') =>
  (record: Data) =>
    (record.approveStatus ? stateOfApproval : textIn(own))(record) ?? (language() === 'en' ? ' ' : undefined)

import { approvalState } from '@/shared/cells/approvalState'
import { localizedStrict } from '@/shared/cells/values'

/** The status of a training. A missing English text becomes a space, because a card hides an empty status. */
export const trainingState = (statusField = 'statusName') =>
  approvalState(statusField, (field) => localizedStrict(field, ' '))

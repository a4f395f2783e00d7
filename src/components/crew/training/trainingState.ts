import { approvalState } from '@/shared/cells/approvalState'
import { localizedStrict } from '@/shared/cells/values'

/** How far a training is. The blank in place of a missing English text keeps the label, which a card leaves out with an empty one. */
export const trainingState = (own = 'statusName') => approvalState(own, (field) => localizedStrict(field, ' '))

import { t, type MessageKey } from '@/lang'
import { confirm, toast } from '@/utils/dialogs'
import { createSubmit, type SubmitOptions } from './createSubmit'
import { isDecisionPending, trackDecision, type RecordKey } from './pendingDecisions'

/**
 * Asks the user, then submits a change of a record, such as "certificate 57". A user can step back to the list while
 * the change is pending; until the response arrives, he can't submit it again.
 */
export async function confirmAndSubmit(
  question: MessageKey,
  record: RecordKey,
  options: SubmitOptions<[]>,
): Promise<void> {
  if (isDecisionPending(record)) toast(t('network.stillPending'))
  else if (await confirm(t(question), t('showMessage.hint'))) {
    await trackDecision(record, createSubmit({ ...options, sendsInput: false })())
  }
}

import { t, type MessageKey } from '@/lang'
import { confirm, toast } from '@/utils/dialogs'
import { createSubmit, type SubmitOptions } from './createSubmit'
import { isDecisionPending, trackDecision } from './pendingDecisions'

/**
 * Asks the user, then submits a change of the record with this id. A user can step back to the list while the change is
 * pending; until the response arrives, he can't submit it again.
 */
export async function confirmAndSubmit(question: MessageKey, id: unknown, options: SubmitOptions<[]>): Promise<void> {
  if (isDecisionPending(id)) toast(t('network.stillPending'))
  else if (await confirm(t(question), t('showMessage.hint'))) await trackDecision(id, createSubmit(options)())
}

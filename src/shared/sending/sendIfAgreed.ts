import { t, type MessageKey } from '@/lang'
import { confirm } from '@/utils/dialogs'
import { sending, type Sending } from './sending'

/** Sends something once the user has agreed. */
export async function sendIfAgreed(question: MessageKey, what: Sending<[]>): Promise<void> {
  if (await confirm(t(question), t('showMessage.hint'))) await sending(what)()
}

import { t, type MessageKey } from '@/lang'
import { confirm } from '@/utils/dialogs'
import { createSubmit, type SubmitOptions } from './createSubmit'

/** Sends something once the user has agreed. */
export async function confirmAndSubmit(question: MessageKey, what: SubmitOptions<[]>): Promise<void> {
  if (await confirm(t(question), t('showMessage.hint'))) await createSubmit(what)()
}

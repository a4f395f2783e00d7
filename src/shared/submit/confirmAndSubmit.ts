import { t, type MessageKey } from '@/lang'
import { confirm } from '@/utils/dialogs'
import { createSubmit, type SubmitOptions } from './createSubmit'

export async function confirmAndSubmit(question: MessageKey, options: SubmitOptions<[]>): Promise<void> {
  if (await confirm(t(question), t('showMessage.hint'))) await createSubmit(options)()
}

import { t, type MessageKey } from '@/lang'
import { alert, confirm, loadingOverlay, toastSuccess } from '@/utils/dialogs'

export interface AskedFirst {
  question: MessageKey
  done: MessageKey
  failed: MessageKey
}

/** Sends something about a row once the user has agreed, and says how it went. */
export async function sendIfAgreed(send: () => Promise<unknown>, words: AskedFirst): Promise<'changed' | undefined> {
  if (!(await confirm(t(words.question), t('showMessage.hint')))) return
  loadingOverlay.open()
  try {
    await send()
  } catch {
    loadingOverlay.close()
    return void alert(t(words.failed))
  }
  toastSuccess(t(words.done))
  return 'changed'
}

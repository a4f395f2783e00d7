import { t } from '@/lang'
import { alert, confirm, loadingOverlay, toastSuccess } from '@/utils/dialogs'

/** Deletes a certificate or one of its surveys once the user has agreed, and says how it went. */
export async function deleteIfConfirmed(send: () => Promise<unknown>): Promise<'changed' | undefined> {
  if (!(await confirm(t('showMessage.delate'), t('showMessage.hint')))) return
  loadingOverlay.open()
  try {
    await send()
  } catch {
    loadingOverlay.close()
    return void alert(t('showMessage.deleteFailed'))
  }
  toastSuccess(t('showMessage.successfullyDelete'))
  return 'changed'
}

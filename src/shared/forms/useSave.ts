import { t } from '@/lang'
import { alert, toastSuccess } from '@/utils/dialogs'
import { useWrite } from './useWrite'

export interface Save {
  /** Why the form can't be sent yet. */
  refusal: () => string | undefined
  send: () => Promise<unknown>
  /** Happens only if the user is still on the screen. */
  saved: () => unknown
}

/** What the save button of a form does: it says what is amiss, or sends the form and says how that went. */
export function useSave({ refusal, send, saved }: Save): () => Promise<void> {
  const write = useWrite({
    async send() {
      await send()
      // Also for those who have left meanwhile: they would enter it all again.
      toastSuccess(t('showMessage.saveSuccessfully'))
    },
    done: saved,
    failed: () => alert(t('showMessage.failToSave')),
  })

  return async () => {
    const refused = refusal()
    await (refused ? alert(refused) : write())
  }
}

import { alert } from '@/utils/dialogs'
import { sending, type Sending } from './sending'

export interface Save extends Pick<Sending<[]>, 'send' | 'about' | 'next'> {
  /** Why the form can't be sent yet. */
  refusal: () => string | undefined
}

/** What the save button of a form does: it says what is amiss, or sends the form. */
export function saving({ refusal, ...what }: Save): () => Promise<void> {
  const send = sending({ done: 'showMessage.saveSuccessfully', refused: 'showMessage.failToSave', ...what })
  return async () => {
    const refused = refusal()
    await (refused ? alert(refused) : send())
  }
}

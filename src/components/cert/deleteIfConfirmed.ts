import { sendIfAgreed } from '@/shared/forms/sendIfAgreed'

/** Deletes a certificate or one of its surveys once the user has agreed, and says how it went. */
export const deleteIfConfirmed = (send: () => Promise<unknown>): Promise<'changed' | undefined> =>
  sendIfAgreed(send, {
    question: 'showMessage.delate',
    done: 'showMessage.successfullyDelete',
    failed: 'showMessage.deleteFailed',
  })

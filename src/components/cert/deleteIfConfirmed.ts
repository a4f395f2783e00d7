import { sendIfAgreed } from '@/shared/sending/sendIfAgreed'

/** Deletes a certificate or one of its surveys once the user has agreed. */
export const deleteIfConfirmed = (send: () => Promise<unknown>, name: string): Promise<void> =>
  sendIfAgreed('showMessage.delate', {
    send,
    about: () => name,
    done: 'showMessage.successfullyDelete',
    refused: 'showMessage.deleteFailed',
  })

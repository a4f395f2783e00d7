import { confirmAndSubmit } from '@/shared/submit/confirmAndSubmit'

/** Deletes a certificate or one of its surveys once the user has agreed. */
export const deleteIfConfirmed = (send: () => Promise<unknown>, name: string): Promise<void> =>
  confirmAndSubmit('showMessage.delate', {
    send,
    subject: () => name,
    successMessage: 'showMessage.successfullyDelete',
    errorMessage: 'showMessage.deleteFailed',
  })

import { confirmAndSubmit } from '@/shared/submit/confirmAndSubmit'

/** Asks the user, then deletes a certificate or a survey. */
export const deleteIfConfirmed = (send: () => Promise<unknown>, name: string): Promise<void> =>
  confirmAndSubmit('showMessage.delate', {
    send,
    subject: () => name,
    successMessage: 'showMessage.successfullyDelete',
    errorMessage: 'showMessage.deleteFailed',
  })

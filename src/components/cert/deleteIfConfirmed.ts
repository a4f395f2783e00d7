import { confirmAndSubmit } from '@/shared/submit/confirmAndSubmit'

/** Asks the user, then deletes a certificate or a survey. */
export const deleteIfConfirmed = (id: string, name: string, send: () => Promise<unknown>): Promise<void> =>
  confirmAndSubmit('showMessage.delate', id, {
    send,
    subject: () => name,
    successMessage: 'showMessage.successfullyDelete',
    errorMessage: 'showMessage.deleteFailed',
  })

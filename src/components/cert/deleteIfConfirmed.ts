import { confirmAndSubmit } from '@/shared/submit/confirmAndSubmit'
import type { RecordKey } from '@/shared/submit/pendingDecisions'

/** Asks the user, then deletes a certificate or a survey. */
export const deleteIfConfirmed = (record: RecordKey, name: string, send: () => Promise<unknown>): Promise<void> =>
  confirmAndSubmit('showMessage.delate', record, {
    send,
    subject: () => name,
    successMessage: 'showMessage.successfullyDelete',
    errorMessage: 'showMessage.deleteFailed',
  })

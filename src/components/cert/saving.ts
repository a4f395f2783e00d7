import { sending, type Sending } from '@/shared/sending/sending'

/** What the save button of a form does. */
export const saving = (form: Sending<[]>): (() => Promise<boolean>) =>
  sending({ done: 'showMessage.saveSuccessfully', refused: 'showMessage.failToSave', ...form })

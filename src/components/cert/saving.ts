import { createSubmit, type SubmitOptions } from '@/shared/submit/createSubmit'

/** What the save button of a form does. */
export const saving = (form: SubmitOptions<[]>): (() => Promise<boolean>) =>
  createSubmit({ successMessage: 'showMessage.saveSuccessfully', errorMessage: 'showMessage.failToSave', ...form })

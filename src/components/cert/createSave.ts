import { conflictOr } from '@/shared/submit/latestRecord'
import { createSubmit, type SubmitOptions } from '@/shared/submit/createSubmit'

/** Creates the handler of a form's save button. */
export const createSave = (options: SubmitOptions<[]>): (() => Promise<boolean>) =>
  createSubmit({ successMessage: 'showMessage.saveSuccessfully', errorMessage: conflictOr('showMessage.failToSave'), ...options })

import { t } from '@/lang'
import { confirm, dismissQuestion } from '@/utils/dialogs'

/** One function for each form on the current screen. It tells whether the form has unsaved input. */
const forms = new Set<() => boolean>()

/** Returns a function that removes the form. */
export function watchForm(isDirty: () => boolean): () => void {
  forms.add(isDirty)
  return () => {
    forms.delete(isDirty)
    // A submit may succeed and leave the screen while the question is still open.
    if (!hasUnsavedInput()) dismissQuestion(t('showMessage.backPrompt'))
  }
}

export const hasUnsavedInput = (): boolean => [...forms].some((isDirty) => isDirty())

/** After a successful submit, the user can leave the screen without a question. */
export const clearUnsavedInput = (): void => forms.clear()

let isAsking = false

/** Returns true if there is no unsaved input, or if the user agrees to lose it. */
export async function confirmLeave(): Promise<boolean> {
  if (!hasUnsavedInput()) return true
  if (isAsking) return false
  isAsking = true
  // If a submit has succeeded in the meantime, it leaves the screen itself, and a second step back must not follow.
  const confirmed = (await confirm(t('showMessage.backPrompt'))) && hasUnsavedInput()
  isAsking = false
  if (confirmed) forms.clear()
  return confirmed
}

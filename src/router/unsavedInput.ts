import { t } from '@/lang'
import { confirm, dismissQuestion } from '@/utils/dialogs'

/** The forms of the screen that is shown; each tells whether it holds what the user would lose by leaving. */
const forms = new Set<() => boolean>()

/** Gives what takes the form out again. */
export function watchForm(isDirty: () => boolean): () => void {
  forms.add(isDirty)
  return () => {
    forms.delete(isDirty)
    // A save may end, and lead away, while its user is still being asked.
    if (!hasUnsavedInput()) dismissQuestion(t('showMessage.backPrompt'))
  }
}

export const hasUnsavedInput = (): boolean => [...forms].some((isDirty) => isDirty())

/** What was typed has reached the server: the screen can be left without a question. */
export const clearUnsavedInput = (): void => forms.clear()

let asking = false

/** Whether the screen may be left backwards; the user is asked if something was typed there. */
export async function confirmLeave(): Promise<boolean> {
  if (!hasUnsavedInput()) return true
  // Who is being asked is not asked again.
  if (asking) return false
  asking = true
  const agreed = (await confirm(t('showMessage.backPrompt'))) && hasUnsavedInput()
  asking = false
  if (agreed) forms.clear()
  return agreed
}

import type { RouteLocationNormalized } from 'vue-router'
import { t } from '@/lang'
import { confirm, dismissQuestion } from '@/utils/dialogs'
import { dropScreen } from './keptScreens'
import { isSendingInput, isSubmitting } from './pendingSubmits'

/** A form on the current screen, or on one that is kept while the user looks at an attachment. */
export interface WatchedForm {
  isDirty: () => boolean
  isShown: boolean
  /** The route name of the form's screen. */
  screen: string
  /** Whether the form still has its input after a move to another address. */
  outlasts: (to: RouteLocationNormalized) => boolean
}

const forms = new Set<WatchedForm>()

/** Returns a function that removes the form. */
export function watchForm(form: WatchedForm): () => void {
  forms.add(form)
  return () => void forms.delete(form)
}

/** The forms whose input gets lost if the user opens an address, or by default if he steps back. */
const formsLostBy = (to?: RouteLocationNormalized) =>
  [...forms].filter((form) => form.isDirty() && (to ? !form.outlasts(to) : form.isShown))

export const hasUnsavedInput = (to?: RouteLocationNormalized): boolean => formsLostBy(to).length > 0

/** After a successful submit, the user can leave the screen without a question. If he stays, other forms still count. */
export const clearUnsavedInput = (): void => forms.forEach((form) => form.isShown && form.isDirty() && forms.delete(form))

/** A submit may succeed and leave the screen while the user is still asked whether to leave it. */
export function endLeaveQuestion(): void {
  if (!hasUnsavedInput()) dismissQuestion(t('showMessage.backPrompt'))
}

/** Asks before input gets lost, or before the user leaves a screen that is still sending it. */
export function askToLeave(to?: RouteLocationNormalized): Promise<boolean> {
  if (!isSubmitting()) return confirm(t('showMessage.backPrompt'))
  // The input of a kept screen isn't being sent, and would get lost.
  const losesInput = !isSendingInput() || formsLostBy(to).some(({ isShown }) => !isShown)
  // Only a logout can stop a save: it aborts the request that reads the latest version of the record before the save.
  const text = losesInput || to?.name === 'Login' ? 'showMessage.backPrompt' : 'showMessage.leaveWhileSending'
  return confirm(t(text), undefined, {
    confirmButtonText: t('showMessage.leave'),
    cancelButtonText: t('showMessage.stay'),
  })
}

let isAsking = false

/** Returns true if no input gets lost, or if the user agrees to lose it. */
export async function confirmLeave(to?: RouteLocationNormalized): Promise<boolean> {
  if (!hasUnsavedInput(to)) return true
  if (isAsking) return false
  isAsking = true
  // Dialogs open one after the other. An older question would delay this one, so close it as cancelled.
  dismissQuestion()
  // If a submit has succeeded in the meantime, it leaves the screen itself, and a second move must not follow.
  const confirmed = (await askToLeave(to)) && hasUnsavedInput(to)
  isAsking = false
  if (!confirmed) return false
  for (const form of formsLostBy(to)) {
    forms.delete(form)
    if (!form.isShown) dropScreen(form.screen)
  }
  return true
}

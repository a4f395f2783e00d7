import { shallowReactive } from 'vue'
import { t, type MessageKey } from '@/lang'
import { alert, dismissQuestion } from '@/utils/dialogs'
import { whenSessionEnds } from '@/utils/sessionEnd'
import { shownScreen } from './screenComponent'

interface PendingSubmit {
  /** The value of `shownScreen` when the request was sent. */
  screen: object
  noResponseMessage: MessageKey
  /** False for an action beside the form of the screen, such as a deletion. */
  sendsInput: boolean
}

const pending = shallowReactive(new Set<PendingSubmit>())

/** Whether a request from the shown screen is pending. The screen can't offer to cancel what is already sent. */
export const isSubmitting = (): boolean => [...pending].some(({ screen }) => screen === shownScreen.value)

/** Whether what the user has typed on the shown screen is being sent, so that he doesn't lose it by leaving. */
export const isSendingInput = (): boolean =>
  [...pending].some(({ screen, sendsInput }) => sendsInput && screen === shownScreen.value)

/** Returns a function that marks the end of the submit. */
export function startSubmit(submit: PendingSubmit): () => void {
  pending.add(submit)
  return () => {
    pending.delete(submit)
    // If the submit has failed, leaving would now lose the input.
    if (!isSubmitting()) dismissQuestion(t('showMessage.leaveWhileSending'))
  }
}

// The next user may read these messages, so they don't name the record. The responses themselves are never shown.
whenSessionEnds(() => {
  pending.forEach(({ noResponseMessage }) => void alert(t(noResponseMessage)))
  pending.clear()
})

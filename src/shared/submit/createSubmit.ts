import { watch } from 'vue'
import { t, textIfAny, type MessageKey } from '@/lang'
import { markAllOutdated } from '@/router/keptScreens'
import { startSubmit } from '@/router/pendingSubmits'
import { shownScreen } from '@/router/screenComponent'
import { clearUnsavedInput } from '@/router/unsavedInput'
import { alert, blockTaps, clearMessages, showOverlay, toastSuccess } from '@/utils/dialogs'
import type { ApiResponse } from '@/utils/request'
import { trackWork } from '@/utils/unfinished'
import { failureOf, type Failure } from './failure'

/** How progress and outcome are shown. */
interface SubmitFeedback {
  /** Returns the function that removes the overlay. */
  showOverlay: () => () => void
  showSuccess: (text: string) => unknown
  showError: (text: string) => unknown
}

const defaultFeedback: SubmitFeedback = { showOverlay, showSuccess: toastSuccess, showError: alert }
export const withoutOverlay: SubmitFeedback = { ...defaultFeedback, showOverlay: () => () => {} }
/** Locks a form while it is being saved, but shows no loading toast. */
export const withoutToast: SubmitFeedback = { ...defaultFeedback, showOverlay: blockTaps }

export interface SubmitOptions<Args extends unknown[]> {
  /** Returns an error text if the input can't be sent yet. */
  validate?: () => string | undefined
  /** Sends the request. The promise rejects unless the server confirms success. */
  send(...args: Args): Promise<unknown>
  /** Without a text, the screen has to show the success itself. */
  successMessage?: MessageKey
  /** Shown if the server refuses; by default the server's reason. */
  errorMessage?: MessageKey | ((response: ApiResponse) => string)
  /** Shown if no response arrives, so that nobody knows whether the server has saved the change. */
  noResponseMessage?: MessageKey
  feedback?: SubmitFeedback
  /** The record's name. The message begins with it if the user has left the screen before the response arrives. */
  subject?: () => string
  /** False if the request doesn't contain what the user has typed on the screen. */
  sendsInput?: boolean
  /** Runs only if the user is still on the screen that submitted. */
  onSuccess?(): unknown
}

const reasonOf = ({ code, message }: ApiResponse): string =>
  textIfAny(`message.${code}`) ?? (message || t('message.message2'))

/**
 * Resolves to undefined if the server has confirmed success. The overlay locks the screen until then. A user who leaves
 * the screen can go on working.
 */
async function failureAfter(request: () => Promise<unknown>, isShown: () => boolean, feedback: SubmitFeedback): Promise<Failure | undefined> {
  // An older message could be mistaken for the outcome of this request.
  clearMessages()
  const stopLocking = watch(isShown, (shown, _, onCleanup) => shown && onCleanup(feedback.showOverlay()), { immediate: true })
  const failure = await trackWork(request()).then(() => undefined, failureOf)
  stopLocking()
  return failure
}

/** Validates, sends and reports the outcome. Resolves to true if the server has confirmed success. */
export async function submit<Args extends unknown[]>(options: SubmitOptions<Args>, args: Args): Promise<boolean> {
  const { validate, send, successMessage, subject, onSuccess, feedback = defaultFeedback } = options
  const { errorMessage = reasonOf, noResponseMessage = 'network.noAnswer', sendsInput = true } = options
  const error = validate?.() ?? (navigator.onLine ? undefined : t('network.notSent'))
  if (error) {
    await alert(error)
    return false
  }

  const [screen, name] = [shownScreen.value, subject?.()]
  const isShown = () => shownScreen.value === screen
  const withName = (text: string) => (isShown() || !name ? text : `${name}: ${text}`)

  // Without an overlay, the user goes on with the form, so he can also cancel it.
  const end = feedback === withoutOverlay ? () => {} : startSubmit({ screen, noResponseMessage, sendsInput })
  const failure = await failureAfter(() => send(...args), isShown, feedback)
  end()
  if (!failure) {
    // A screen that shows the success itself can't do so once the user has left it.
    const message = successMessage ?? (name && !isShown() ? 'message.message1' : undefined)
    if (message) await feedback.showSuccess(withName(t(message)))
    if (onSuccess && isShown()) clearUnsavedInput()
    const leaving = isShown() && onSuccess?.()
    // If onSuccess has dropped this screen, then the screen isn't marked, and doesn't reload while the user leaves it.
    markAllOutdated()
    await leaving
    return true
  }

  // The server may have saved the change although its response was lost, or another user may have changed the record.
  markAllOutdated()
  if (failure.type === 'refused') {
    const text = typeof errorMessage === 'function' ? errorMessage(failure.response) : t(errorMessage)
    await (isShown() ? feedback.showError(text) : alert(withName(text)))
  } else if (failure.type === 'noResponse') {
    await alert(withName(t(noResponseMessage)))
  }
  return false
}

/**
 * While a request is pending, or its error message is open, further calls from the same screen do nothing and resolve
 * to false. Another folder counts as another screen, although both share the component.
 */
export function createSubmit<Args extends unknown[]>(options: SubmitOptions<Args>): (...args: Args) => Promise<boolean> {
  const screens = new Set<object>()
  return async (...args) => {
    const screen = shownScreen.value
    if (screens.has(screen)) return false
    screens.add(screen)
    try {
      return await submit(options, args)
    } finally {
      screens.delete(screen)
    }
  }
}

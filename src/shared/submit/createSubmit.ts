import { t, textIfAny, type MessageKey } from '@/lang'
import { markAllOutdated } from '@/router/keptScreens'
import { clearUnsavedInput } from '@/router/unsavedInput'
import { alert, clearMessages, showOverlay, toastSuccess } from '@/utils/dialogs'
import type { ApiResponse } from '@/utils/request'
import { trackWork } from '@/utils/unfinished'
import { failureOf } from './failure'

/** What the user sees while he waits, and how he hears what the server says. */
interface SubmitFeedback {
  showOverlay: () => () => void
  showSuccess: (text: string) => unknown
  showError: (text: string) => unknown
}

const defaultFeedback: SubmitFeedback = { showOverlay, showSuccess: toastSuccess, showError: alert }
/** The screen stays as it is while it waits. */
export const withoutOverlay: SubmitFeedback = { ...defaultFeedback, showOverlay: () => () => {} }

export interface SubmitOptions<Given extends unknown[]> {
  /** Why it can't be sent yet; nothing, if it can. */
  validate?: () => string | undefined
  /** Is fulfilled when the server says that it is done. */
  send(...given: Given): Promise<unknown>
  /** What is said then; without it the screen shows it by itself. */
  successMessage?: MessageKey
  /** What is said when the server has refused; by default the reason that it gives. */
  errorMessage?: MessageKey | ((answer: ApiResponse) => string)
  /** What is said when no answer came; by default that the list shows what has become of it. */
  noResponseMessage?: MessageKey
  feedback?: SubmitFeedback
  /** Names it for those who have gone on before it has ended. */
  subject?: () => string
  /** Leads on. Happens only where it was sent. */
  onSuccess?(): unknown
}

const reasonOf = ({ code, message }: ApiResponse): string =>
  textIfAny(`message.${code}`) ?? (message || t('message.message2'))

async function submit<Given extends unknown[]>(
  { validate, send, successMessage, errorMessage = reasonOf, noResponseMessage = 'network.noAnswer', feedback = defaultFeedback, subject, onSuccess }: SubmitOptions<Given>,
  given: Given,
): Promise<boolean> {
  const hindrance = validate?.() ?? (navigator.onLine ? undefined : t('network.notSent'))
  if (hindrance) {
    await alert(hindrance)
    return false
  }

  const [screen, name] = [location.hash, subject?.()]
  const isHere = () => location.hash === screen
  const named = (text: string) => (isHere() || !name ? text : `${name}: ${text}`)

  clearMessages()
  const uncover = feedback.showOverlay()
  // Whoever steps back doesn't wait for the answer.
  addEventListener('popstate', uncover, { once: true })
  const failure = await trackWork(send(...given)).then(() => undefined, failureOf)
  removeEventListener('popstate', uncover)
  uncover()

  if (!failure) {
    if (successMessage) await feedback.showSuccess(named(t(successMessage)))
    if (onSuccess && isHere()) clearUnsavedInput()
    const leaving = isHere() && onSuccess?.()
    markAllOutdated()
    await leaving
    return true
  }
  // Only the answer may have been lost, or somebody else was faster.
  markAllOutdated()
  if (failure.type === 'refused') {
    const text = typeof errorMessage === 'function' ? errorMessage(failure.response) : t(errorMessage)
    await (isHere() ? feedback.showError(text) : alert(named(text)))
  } else if (failure.type === 'unknown') {
    await alert(named(t(noResponseMessage)))
  }
  return false
}

/**
 * The way of everything that is sent: once at a time, and after a failure not again before the user has read of it.
 * What he has typed is still there then. Tells whether it is done.
 */
export function createSubmit<Given extends unknown[]>(what: SubmitOptions<Given>): (...given: Given) => Promise<boolean> {
  let underWay = false
  return async (...given) => {
    if (underWay) return false
    underWay = true
    try {
      return await submit(what, given)
    } finally {
      underWay = false
    }
  }
}

import { closeToast, showDialog, showLoadingToast, showNotify, showSuccessToast, showToast, type DialogOptions } from 'vant'
import { t, textOf } from '@/lang'

/** A short note that goes by itself. Without a text it says that the operation succeeded; "fail" says that it failed. */
export function toast(text?: string, duration = 2000): void {
  const message = !text ? t('message.message1') : text === 'fail' ? t('message.message2') : text
  covered = false
  showToast({ message, duration, type: 'text', wordBreak: 'break-word' })
}

/** A note with a tick: something has been saved or deleted. */
export function toastSuccess(text: string): void {
  covered = false
  showSuccessToast({ message: text, wordBreak: 'break-word' })
}

/** A coloured bar at the top of the screen, which goes by itself. */
export const notify = (message: string, type: 'success' | 'warning' | 'danger'): void => void showNotify({ message, type })

let lastAnswer: Promise<unknown> = Promise.resolve()

/**
 * There is one dialog, and each question waits for the answer to the one before: whoever asked that would
 * otherwise wait for ever. For the same reason a change of screen doesn't close it.
 */
function ask(question: DialogOptions): Promise<boolean> {
  const show = () => showDialog({ allowHtml: false, closeOnPopstate: false, ...question })
  const answer = lastAnswer.then(show).then(
    () => true,
    () => false,
  )
  lastAnswer = answer
  return answer
}

const alerts = new Map<string, Promise<unknown>>()

/** A text that the user must close. What several failures say at once is said once. */
export async function alert(text: string): Promise<void> {
  if (!alerts.has(text)) {
    const closed = ask({ message: text, confirmButtonText: t('message.confirm') })
    alerts.set(text, closed.finally(() => alerts.delete(text)))
  }
  await alerts.get(text)
}

/** True when the user agrees. */
export function confirm(text: string, title?: string): Promise<boolean> {
  return ask({
    title,
    message: text,
    showCancelButton: true,
    confirmButtonText: t('message.confirm'),
    cancelButtonText: t('message.cancel'),
  })
}

/** Shows that something is under way and blocks taps; it goes after ten seconds at the latest. */
export function showProgress(text: string): { close(): void } {
  return showLoadingToast({ message: text, forbidClick: true, duration: 10_000 })
}

/** A note takes the place of the overlay, and must not go with it. */
let covered = false

/** Covers the screen while the application waits for the server. */
export const loadingOverlay = {
  open(): void {
    covered = true
    showLoadingToast({ forbidClick: true, duration: 0, overlay: true })
  },
  close(): void {
    if (covered) closeToast()
    covered = false
  },
}

/** The text for an error code of the server, if there is one. */
export function errorText(code: string): string | undefined {
  const text = textOf(`message.${code}`)
  return text === `message.${code}` ? undefined : text
}

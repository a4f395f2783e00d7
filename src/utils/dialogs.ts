import { closeToast, showDialog, showLoadingToast, showToast } from 'vant'
import { t, textOf } from '@/lang'

/** A short note that goes by itself. Without a text it says that the operation succeeded; "fail" says that it failed. */
export function toast(text?: string, duration = 2000): void {
  const message = !text ? t('message.message1') : text === 'fail' ? t('message.message2') : text
  covered = false
  showToast({ message, duration, type: 'text', wordBreak: 'break-word' })
}

/** A text that the user must close; the promise ends when that is done, so a change of screen must not close it. */
export async function alert(text: string): Promise<void> {
  await showDialog({ message: text, allowHtml: false, confirmButtonText: t('message.confirm'), closeOnPopstate: false })
}

/** True when the user agrees. */
export function confirm(text: string, title?: string): Promise<boolean> {
  return showDialog({
    title,
    message: text,
    allowHtml: false,
    showCancelButton: true,
    confirmButtonText: t('message.confirm'),
    cancelButtonText: t('message.cancel'),
  }).then(
    () => true,
    () => false,
  )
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

import { closeDialog, showDialog, type DialogOptions } from 'vant'
import { t } from '@/lang'
import { whenSessionEnds } from './sessionEnd'
import { messageTimeLeft } from './toast'

// Callers import toasts and dialogs from this file.
export * from './toast'

/** The results of the dialogs that are open or wait for their turn, by their text. */
const pending = new Map<string, Promise<boolean>>()
/** Settles when the latest dialog has been closed. */
let latestDialog: Promise<unknown> = Promise.resolve()
/** The dialog that is open now. `cancel` settles it as cancelled. */
let current: { message: string; isQuestion?: boolean; cancel: () => void } | undefined

/**
 * Each dialog waits until the one before is closed, because Vant has only one: a second `showDialog` would replace the
 * first without settling its promise. A text that is already pending isn't shown twice.
 */
function openDialog(message: string, options?: DialogOptions): Promise<boolean> {
  const duplicate = pending.get(message)
  if (duplicate) return duplicate
  const show = () =>
    new Promise((resolve, cancel) => {
      current = { message, isQuestion: options?.showCancelButton, cancel }
      showDialog({
        message,
        allowHtml: false,
        // Vant would close the dialog on a change of screen, also without settling its promise.
        closeOnPopstate: false,
        confirmButtonText: t('message.confirm'),
        cancelButtonText: t('message.cancel'),
        ...options,
      }).then(resolve, cancel)
    })
  const result = latestDialog
    .then(show)
    .then(
      () => true,
      () => false,
    )
    .finally(() => {
      current = undefined
      pending.delete(message)
    })
  pending.set(message, result)
  latestDialog = result
  return result
}

/** Shows a text until the user closes it. */
export const alert = async (text: string): Promise<void> => void (await openDialog(text))

/** Asks a question. The result is true if the user agrees. */
export const confirm = (text: string, title?: string, buttons?: DialogOptions): Promise<boolean> =>
  openDialog(text, { title, showCancelButton: true, ...buttons })

export const isDialogOpen = (): boolean => !!current

/** Closes the open dialog as if the user had cancelled it. Returns false if none is open. */
export function dismissDialog(): boolean {
  if (!current) return false
  closeDialog()
  current.cancel()
  return true
}

/** Closes a question that no longer needs an answer: this one, or by default whichever is open. Alerts stay open. */
export const dismissQuestion = (text = current?.message): unknown =>
  current?.isQuestion && current.message === text && dismissDialog()

// An alert stays open after the end of a session, because it may say why the session has ended.
whenSessionEnds(() => dismissQuestion())

/** Whether the user still has a message to read or a question to answer. */
export const isMessageShown = (): boolean => messageTimeLeft() > 0 || pending.size > 0

export async function whenMessagesClosed(): Promise<void> {
  while (isMessageShown()) {
    await Promise.all([latestDialog, new Promise((resolve) => setTimeout(resolve, messageTimeLeft()))])
  }
}

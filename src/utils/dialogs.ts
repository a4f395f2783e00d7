import {
  closeDialog,
  closeToast,
  showDialog,
  showLoadingToast,
  showNotify,
  showToast,
  type DialogOptions,
  type ToastOptions,
} from 'vant'
import { t } from '@/lang'

/** When the latest note goes. */
let noteEnds = 0

function note(message: string, type: 'text' | 'success' | 'fail', duration = 2000): void {
  isWaiting = false
  noteEnds = Date.now() + duration
  showToast({ message, duration, type, wordBreak: 'break-word' })
}

/** Whether the user still reads a note: what opens now leaves it in sight. */
export const isNoteShown = (): boolean => Date.now() < noteEnds

export const whenNoteRead = (): Promise<void> =>
  isNoteShown() ? new Promise((read) => setTimeout(read, noteEnds - Date.now())) : Promise.resolve()

/** A short note that goes by itself. Without a text it says that the operation succeeded; "fail" says that it failed. */
export function toast(text?: string, duration = 2000): void {
  note(!text ? t('message.message1') : text === 'fail' ? t('message.message2') : text, 'text', duration)
}

/** A note with a tick: something has been saved or deleted. */
export const toastSuccess = (text: string): void => note(text, 'success')

/** A note with a cross. */
export const toastFailure = (text: string): void => note(text, 'fail')

/** A coloured bar at the top of the screen, which goes by itself. */
export function notify(message: string, type: 'success' | 'warning' | 'danger'): void {
  const duration = 3000
  noteEnds = Date.now() + duration
  showNotify({ message, type, duration })
}

const openQuestions = new Map<string, Promise<boolean>>()
let lastAnswer: Promise<unknown> = Promise.resolve()
/** Answers the question that is shown in the user's place. */
let shown: { message: string; deny: () => void } | undefined

/**
 * There is one dialog, and each question waits for the answer to the one before: whoever asked that would
 * otherwise wait for ever. For the same reason a change of screen doesn't close it. What several failures say
 * at once is said once, and a button tapped twice asks once.
 */
function ask(message: string, options?: DialogOptions): Promise<boolean> {
  const open = openQuestions.get(message)
  if (open) return open
  const show = () =>
    new Promise((agree, deny) => {
      shown = { message, deny }
      showDialog({
        message,
        allowHtml: false,
        closeOnPopstate: false,
        confirmButtonText: t('message.confirm'),
        cancelButtonText: t('message.cancel'),
        ...options,
      }).then(agree, deny)
    })
  const answer = lastAnswer
    .then(show)
    .then(
      () => true,
      () => false,
    )
    .finally(() => {
      shown = undefined
      openQuestions.delete(message)
    })
  openQuestions.set(message, answer)
  lastAnswer = answer
  return answer
}

/** A text that the user must close. */
export const alert = async (text: string): Promise<void> => void (await ask(text))

/** True when the user agrees. */
export const confirm = (text: string, title?: string): Promise<boolean> => ask(text, { title, showCancelButton: true })

/** Takes a question back that has settled itself; it counts as denied. */
export function withdraw(text: string): void {
  if (shown?.message !== text) return
  closeDialog()
  shown.deny()
}

/** Whether the sign of waiting is there. A note takes its place, and must not go with it. */
let isWaiting = false

function showWaiting(sign: ToastOptions): void {
  isWaiting = true
  showLoadingToast(sign)
}

/** The sign that the application waits for the server. */
export const loadingOverlay = {
  /** Covers the screen and blocks taps until it is closed; its shade, which then fades, lets them through. */
  open: (): void =>
    showWaiting({ forbidClick: true, duration: 0, overlay: true, overlayStyle: { pointerEvents: 'none' } }),
  /** Says what is under way and blocks taps; it goes after ten seconds at the latest. */
  say: (text: string): void => showWaiting({ message: text, forbidClick: true, duration: 10_000 }),
  /** Blocks nothing: the user may go elsewhere. It goes after ten seconds at the latest. */
  hint: (): void => showWaiting({ duration: 10_000 }),
  close(): void {
    if (isWaiting) closeToast()
    isWaiting = false
  },
}

/** On a slow connection a tap that has to fetch something first would seem to do nothing. */
export async function withHint<Result>(loading: Promise<Result>): Promise<Result> {
  let hinted = false
  const patience = setTimeout(() => {
    hinted = true
    loadingOverlay.hint()
  }, 500)
  try {
    return await loading
  } finally {
    clearTimeout(patience)
    if (hinted) loadingOverlay.close()
  }
}

import {
  closeDialog,
  closeNotify,
  closeToast,
  showDialog,
  showNotify,
  showToast,
  type DialogOptions,
  type ToastOptions,
} from 'vant'
import { t } from '@/lang'
import { sessionSignal, whenSessionEnds } from './sessionEnd'

/** What the application waits for; the sign of the latest is shown. */
const waits: ToastOptions[] = []
/** Takes its place for a while. */
let note: ToastOptions | undefined

function showSign(): void {
  const sign = note ?? waits.at(-1)
  if (!sign) return closeToast()
  showToast({
    ...sign,
    duration: 0,
    wordBreak: 'break-word',
    forbidClick: waits.some(({ forbidClick }) => forbidClick),
  })
}

/** When the latest note goes, by a clock that nobody can set: ships change the time of their phones. */
let notesEnd = 0
const noted = (duration: number) => (notesEnd = Math.max(notesEnd, performance.now() + duration))

function say(message: string, type: 'text' | 'success' | 'fail', duration = 2000): void {
  const own = (note = { message, type })
  noted(duration)
  showSign()
  setTimeout(() => {
    if (note !== own) return
    note = undefined
    showSign()
  }, duration)
}

/** A short note that goes by itself. Without a text it says that the operation succeeded; "fail" says that it failed. */
export function toast(text?: string, duration = 2000): void {
  say(!text ? t('message.message1') : text === 'fail' ? t('message.message2') : text, 'text', duration)
}

/** A note with a tick: something has been saved or deleted. */
export const toastSuccess = (text: string): void => say(text, 'success')

/** A note with a cross. */
export const toastFailure = (text: string): void => say(text, 'fail')

/** A coloured bar at the top of the screen, which goes by itself. */
export function notify(message: string, type: 'success' | 'warning' | 'danger'): void {
  const duration = 3000
  noted(duration)
  showNotify({ message, type, duration })
}

/** Takes back what was said before: it must not pass for the outcome of what begins now. */
export function clearMessages(): void {
  notesEnd = 0
  closeNotify()
  note = undefined
  showSign()
}

const openQuestions = new Map<string, Promise<boolean>>()
let lastAnswer: Promise<unknown> = Promise.resolve()
/** Answers the question that is shown in the user's place. */
let shown: { message: string; isChoice?: boolean; deny: () => void } | undefined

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
      shown = { message, isChoice: options?.showCancelButton, deny }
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

/** Closes the dialog that is shown; a question counts as denied. Tells whether there was one. */
export function dismissDialog(): boolean {
  if (!shown) return false
  closeDialog()
  shown.deny()
  return true
}

/** Takes a question back that has settled itself. */
export const dismissQuestion = (text: string): unknown => shown?.message === text && dismissDialog()

/** Whether there is something that the user has still to read, or to answer. */
export const isMessageShown = (): boolean => performance.now() < notesEnd || openQuestions.size > 0

export async function whenMessagesClosed(): Promise<void> {
  while (isMessageShown()) {
    await Promise.all([lastAnswer, new Promise((read) => setTimeout(read, Math.max(0, notesEnd - performance.now())))])
  }
}

/** Gives what ends the wait. */
function wait(sign: ToastOptions): () => void {
  // Two waits may look the same.
  const own: ToastOptions = { type: 'loading', ...sign }
  waits.push(own)
  showSign()
  return () => {
    if (!waits.includes(own)) return
    waits.splice(waits.indexOf(own), 1)
    showSign()
  }
}

/** Blocks taps until what it gives is called. */
export const showOverlay = (): (() => void) => wait({ forbidClick: true })

/** Says what is under way and blocks taps, for ten seconds at the most. */
export function showLoading(message: string): () => void {
  const uncover = wait({ message, forbidClick: true })
  setTimeout(uncover, 10_000)
  return uncover
}

/** Blocks taps as long as something goes on. */
export const withOverlay = <Result>(task: Promise<Result>): Promise<Result> => task.finally(showOverlay())

/** Blocks taps without a sign, because the screen itself shows that it loads. */
export const withClearCover = <Result>(task: Promise<Result>): Promise<Result> =>
  task.finally(wait({ forbidClick: true, className: 'clear-cover' }))

/** What one user waited for, or was asked, is nothing to the next; what was said stays until it has been read. */
whenSessionEnds(() => {
  if (waits.splice(0).length) showSign()
  if (shown?.isChoice) dismissDialog()
})

/** On a slow connection a tap that has to fetch something first would seem to do nothing. The user may go elsewhere. */
export async function withLoadingToast<Result>(loading: Promise<Result>): Promise<Result> {
  let end = () => {}
  const session = sessionSignal()
  const patience = setTimeout(() => session.aborted || (end = wait({})), 500)
  try {
    return await loading
  } finally {
    clearTimeout(patience)
    end()
  }
}

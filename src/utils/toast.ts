import { closeNotify, closeToast, showNotify, showToast, type ToastOptions } from 'vant'
import { t } from '@/lang'
import { sessionSignal, whenSessionEnds } from './sessionEnd'

/** One entry for each task that is loading. */
const loadings: ToastOptions[] = []
/** The latest short message. Vant shows one toast at a time, so it hides the loading toast until it expires. */
let message: ToastOptions | undefined

function updateToast(): void {
  const options = message ?? loadings.at(-1)
  if (!options) return closeToast()
  showToast({
    ...options,
    duration: 0,
    wordBreak: 'break-word',
    forbidClick: loadings.some(({ forbidClick }) => forbidClick),
  })
}

/** When the last message expires, by `performance.now()`, because the crew may change the phone's clock. */
let messagesEnd = 0
const extendMessages = (duration: number) => (messagesEnd = Math.max(messagesEnd, performance.now() + duration))

/** For how many more milliseconds a short message is shown. */
export const messageTimeLeft = (): number => Math.max(0, messagesEnd - performance.now())

function showMessage(text: string, type: 'text' | 'success' | 'fail', duration = 2000): void {
  const current = (message = { message: text, type })
  extendMessages(duration)
  updateToast()
  setTimeout(() => {
    if (message !== current) return
    message = undefined
    updateToast()
  }, duration)
}

/** Shows a short message. Without a text it says that the operation succeeded; "fail" says that it failed. */
export function toast(text?: string, duration = 2000): void {
  showMessage(!text ? t('message.message1') : text === 'fail' ? t('message.message2') : text, 'text', duration)
}

export const toastSuccess = (text: string): void => showMessage(text, 'success')

export const toastFailure = (text: string): void => showMessage(text, 'fail')

/** Shows a short message in a coloured bar at the top of the screen. */
export function notify(message: string, type: 'success' | 'warning' | 'danger'): void {
  const duration = 3000
  extendMessages(duration)
  showNotify({ message, type, duration })
}

/** Hides earlier messages, so that nobody takes them for the result of the operation that starts now. */
export function clearMessages(): void {
  messagesEnd = 0
  closeNotify()
  message = undefined
  updateToast()
}

/** Returns a function that ends the loading. */
function startLoading(options: ToastOptions): () => void {
  const loading: ToastOptions = { type: 'loading', ...options }
  loadings.push(loading)
  // `forbidClick` blocks taps, but not the keyboard. So take the focus from the field that the user is typing into.
  if (options.forbidClick) (document.activeElement as HTMLElement | null)?.blur()
  updateToast()
  return () => {
    if (!loadings.includes(loading)) return
    loadings.splice(loadings.indexOf(loading), 1)
    updateToast()
  }
}

whenSessionEnds(() => {
  if (loadings.splice(0).length) updateToast()
})

/** Shows a loading toast and blocks taps until the returned function is called. Only the back arrow still works. */
export const showOverlay = (): (() => void) => startLoading({ forbidClick: true })

export const withOverlay = <Result>(task: Promise<Result>): Promise<Result> => task.finally(showOverlay())

/** Blocks taps until the returned function is called, without a loading toast. */
export const blockTaps = (): (() => void) => startLoading({ forbidClick: true, className: 'clear-cover' })

/** For a task whose screen itself shows that it is loading. */
export const blockTapsDuring = <Result>(task: Promise<Result>): Promise<Result> => task.finally(blockTaps())

/** Shows a loading text and blocks taps until the returned function is called, for ten seconds at most. */
export function showLoading(message: string): () => void {
  const end = startLoading({ message, forbidClick: true })
  setTimeout(end, 10_000)
  return end
}

/** Shows a loading toast if the task takes longer than half a second. The toast blocks no taps. */
export async function withLoadingToast<Result>(task: Promise<Result>): Promise<Result> {
  let end = () => {}
  const session = sessionSignal()
  const timer = setTimeout(() => session.aborted || (end = startLoading({})), 500)
  try {
    return await task
  } finally {
    clearTimeout(timer)
    end()
  }
}

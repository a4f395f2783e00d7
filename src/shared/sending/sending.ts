import { t, textIfAny, type MessageKey } from '@/lang'
import { markAllOutdated } from '@/router/keptScreens'
import { inputSaved } from '@/router/unsavedInput'
import { alert, clearNotes, cover, toastSuccess } from '@/utils/dialogs'
import type { ApiResponse } from '@/utils/request'
import { during } from '@/utils/unfinished'
import { failureOf } from './failure'

/** What the user sees while he waits, and how he hears what the server says. */
interface Manner {
  cover: () => () => void
  done: (text: string) => unknown
  refused: (text: string) => unknown
}

const usual: Manner = { cover, done: toastSuccess, refused: alert }
/** The screen stays as it is while it waits. */
export const uncovered: Manner = { ...usual, cover: () => () => {} }

export interface Sending<Given extends unknown[]> {
  /** Why it can't be sent yet; nothing, if it can. */
  refusal?: () => string | undefined
  /** Is fulfilled when the server says that it is done. */
  send(...given: Given): Promise<unknown>
  /** What is said then; without it the screen shows it by itself. */
  done?: MessageKey
  /** What is said when the server has refused; by default the reason that it gives. */
  refused?: MessageKey | ((answer: ApiResponse) => string)
  /** What is said when no answer came; by default that the list shows what has become of it. */
  unknown?: MessageKey
  manner?: Manner
  /** Names it for those who have gone on before it has ended. */
  about?: () => string
  /** Leads on. Happens only where it was sent. */
  next?(): unknown
}

const reasonOf = ({ code, message }: ApiResponse): string =>
  textIfAny(`message.${code}`) ?? (message || t('message.message2'))

async function carryOut<Given extends unknown[]>(
  { refusal, send, done, refused = reasonOf, unknown = 'network.noAnswer', manner = usual, about, next }: Sending<Given>,
  given: Given,
): Promise<boolean> {
  const hindrance = refusal?.() ?? (navigator.onLine ? undefined : t('network.notSent'))
  if (hindrance) {
    await alert(hindrance)
    return false
  }

  const [screen, name] = [location.hash, about?.()]
  const isHere = () => location.hash === screen
  const named = (text: string) => (isHere() || !name ? text : `${name}: ${text}`)

  clearNotes()
  const uncover = manner.cover()
  // Whoever steps back doesn't wait for the answer.
  addEventListener('popstate', uncover, { once: true })
  const failure = await during(send(...given)).then(() => undefined, failureOf)
  removeEventListener('popstate', uncover)
  uncover()

  if (!failure) {
    if (done) await manner.done(named(t(done)))
    if (next && isHere()) inputSaved()
    const leaving = isHere() && next?.()
    markAllOutdated()
    await leaving
    return true
  }
  // Only the answer may have been lost, or somebody else was faster.
  markAllOutdated()
  if (failure.how === 'refused') {
    const text = typeof refused === 'function' ? refused(failure.answer) : t(refused)
    await (isHere() ? manner.refused(text) : alert(named(text)))
  } else if (failure.how === 'unknown') {
    await alert(named(t(unknown)))
  }
  return false
}

/**
 * The way of everything that is sent: once at a time, and after a failure not again before the user has read of it.
 * What he has typed is still there then. Tells whether it is done.
 */
export function sending<Given extends unknown[]>(what: Sending<Given>): (...given: Given) => Promise<boolean> {
  let underWay = false
  return async (...given) => {
    if (underWay) return false
    underWay = true
    try {
      return await carryOut(what, given)
    } finally {
      underWay = false
    }
  }
}

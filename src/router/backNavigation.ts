import { onDeactivated, watch, type Ref } from 'vue'
import type { RouteLocationNormalized, Router, RouterHistory } from 'vue-router'
import { dismissDialog, dismissQuestion, isDialogOpen } from '@/utils/dialogs'
import { isSteppingBack } from './navigation'
import { confirmLeave, hasUnsavedInput } from './unsavedInput'

/** What a step back runs instead of leaving the screen. Only the latest handler runs. */
const handlers: (() => void)[] = []

/** Returns a function that removes the handler. */
export function interceptBack(handler: () => void): () => void {
  handlers.push(handler)
  return () => void handlers.splice(handlers.indexOf(handler), 1)
}

/** Lets a step back close a popup instead of leaving the screen. */
export function closeOnBack(isOpen: Ref<boolean>): void {
  const close = () => void (isOpen.value = false)
  watch(isOpen, (open, _, onCleanup) => open && onCleanup(interceptBack(close)), { flush: 'sync' })
  // A kept screen isn't unmounted when the user leaves it. Its open popup would intercept steps back on other screens.
  onDeactivated(close)
}

/**
 * Returns what a step back on the current screen runs instead of leaving it: cancels the open dialog, or else runs the
 * latest handler, which mostly closes a popup. Undefined if there is neither.
 */
export function backHandler(): (() => unknown) | undefined {
  // If the application itself steps back, an open message stays until the user has read it.
  return !isSteppingBack() && isDialogOpen() ? dismissDialog : handlers.at(-1)
}

/** The move to make if the user agrees to lose his input. A link that arrives during the question replaces the move. */
let requestedMove: () => unknown

async function moveIfConfirmed(move: () => unknown, to?: RouteLocationNormalized): Promise<void> {
  requestedMove = move
  if (await confirmLeave(to)) await requestedMove()
}

/**
 * When the user edits the address, vue-router reports delta 0 and doesn't count the new history entry. Without this
 * correction of `back` and `position`, later steps back would go to the wrong entry.
 */
function countTypedAddress({ state }: RouterHistory, from: string): void {
  Object.assign(state, { back: from, position: Number(state.position) + 1 })
  history.replaceState(state, '')
}

/** A move in the browser's history: a step back or forward, a link from a message, or an edited address. */
interface BrowserMove {
  isBack: boolean
  /** The number of history entries, 0 for a new address. */
  delta: number
}

/**
 * Protects the current screen when the browser moves: a step back first closes what is open, and no move discards
 * unsaved input without a question. vue-router restores the address if the user stays.
 */
export function watchBrowserMoves(router: Router): void {
  let browserMove: BrowserMove | undefined
  /** The state of the current history entry, with what the application has stored there. */
  let currentState = {}
  const routerHistory = router.options.history
  const position = () => Number(routerHistory.state.position)
  /** The position of the shown screen's history entry, from the start of a browser move until a move succeeds. */
  let shownPosition: number | undefined
  let isIgnored = true
  /** What the prevented move leads to, such as a question. */
  let whenRestored: (() => unknown) | undefined

  routerHistory.listen((to, from, { direction, delta }) => {
    browserMove = { isBack: direction === 'back', delta }
    shownPosition ??= position() - delta
    isIgnored = false
    if (delta) return
    if (to !== from) return countTypedAddress(routerHistory, from)
    // A link to the address that is already open: the browser has replaced the history entry by an empty one.
    Object.assign(routerHistory.state, { ...currentState, ...routerHistory.state })
    history.replaceState(routerHistory.state, '')
  })

  // If a move is prevented, vue-router returns to the shown screen's entry, and ignores the next `popstate` event. A
  // second press of the back key can end that return, so this completes it. Only then may the application go on: closing
  // a message, for instance, can make it step back, and both moves together would lead to a wrong screen.
  window.addEventListener('popstate', () => {
    if (isIgnored && shownPosition !== undefined) {
      if (position() !== shownPosition) return routerHistory.go(shownPosition - position(), false)
      // If a link came during the return, its history entry has replaced that of the shown screen.
      const { fullPath } = router.currentRoute.value
      if (routerHistory.location !== fullPath) routerHistory.replace(fullPath, currentState)
      whenRestored?.()
    }
    isIgnored = true
  })

  router.beforeEach((to, from) => {
    const move = browserMove
    browserMove = undefined
    whenRestored = move?.isBack ? backHandler() : undefined
    if (whenRestored) return false
    if (!move || to.fullPath === from.fullPath) return true
    // A step back asks also if the screen is kept, because the user would hardly come back by the forward key.
    const lostBy = move.isBack && hasUnsavedInput() ? undefined : to
    if (hasUnsavedInput(lostBy)) {
      whenRestored = () => moveIfConfirmed(() => router.go(move.delta || 1), lostBy)
      // After a redirection, vue-router only returns from a new address.
      if (to.redirectedFrom && move.delta) routerHistory.go(-move.delta, false)
      return false
    }
    if (!move.isBack) dismissQuestion()
    return true
  })
  router.afterEach((_to, _from, failure) => {
    if (failure) return
    currentState = history.state
    shownPosition = undefined
  })
}

import type { RouteLocationNormalized, Router, RouterHistory } from 'vue-router'
import { dismissQuestion } from '@/utils/dialogs'
import { backHandler } from './backNavigation'
import { confirmLeave, hasUnsavedInput } from './unsavedInput'

// A browser move is one that the application hasn't started through vue-router: a step back or forward, a link from a
// message, or an edited address.

/**
 * When the user edits the address, vue-router reports delta 0 and doesn't count the new history entry. Without this
 * correction of `back` and `position`, later steps back would go to the wrong entry.
 */
function countTypedAddress({ state }: RouterHistory, from: string): void {
  Object.assign(state, { back: from, position: Number(state.position) + 1 })
  history.replaceState(state, '')
}

/**
 * Keeps the history entry of the shown screen during browser moves. Returns the function with which a guard prevents one.
 * vue-router then returns to the entry, and only there the action runs: closing a message, for instance, can make the
 * application step back, and both moves together would lead to a wrong screen.
 */
function keepShownEntry(router: Router): (action: () => unknown) => false {
  const routerHistory = router.options.history
  const position = () => Number(routerHistory.state.position)
  /** What the application has stored in the entry. */
  let shownState = {}
  /** The position of the entry, from the start of a browser move until a move succeeds. */
  let shownPosition: number | undefined
  let stopWaiting = () => {}

  routerHistory.listen((to, from, { delta }) => {
    stopWaiting()
    shownPosition ??= position() - delta
    if (delta) return
    if (to !== from) return countTypedAddress(routerHistory, from)
    // A link to the address that is already open: the browser has replaced the entry by an empty one.
    Object.assign(routerHistory.state, { ...shownState, ...routerHistory.state })
    history.replaceState(routerHistory.state, '')
  })
  router.afterEach((_to, _from, failure) => {
    if (failure) return
    stopWaiting()
    shownState = history.state
    shownPosition = undefined
  })

  return (action) => {
    function checkReturn(): void {
      // A second press of the back key can end the return.
      if (position() !== shownPosition) return routerHistory.go(shownPosition! - position(), false)
      // If a link came during the return, its entry has replaced that of the shown screen.
      const { fullPath } = router.currentRoute.value
      if (routerHistory.location !== fullPath) routerHistory.replace(fullPath, shownState)
      stopWaiting()
      action()
    }
    window.addEventListener('popstate', checkReturn)
    stopWaiting = () => window.removeEventListener('popstate', checkReturn)
    return false
  }
}

/** The move to make if the user agrees to lose his input. A link that arrives during the question replaces the move. */
let requestedMove: () => unknown

async function moveIfConfirmed(move: () => unknown, to?: RouteLocationNormalized): Promise<void> {
  requestedMove = move
  if (await confirmLeave(to)) await requestedMove()
}

/**
 * Protects the current screen from browser moves: a step back first closes what is open, and no move discards unsaved
 * input without a question.
 */
export function watchBrowserMoves(router: Router): void {
  const routerHistory = router.options.history
  const prevent = keepShownEntry(router)
  /** The move that the next guard is called for. `delta` is the number of history entries, 0 for a new address. */
  let move: { isBack: boolean; delta: number } | undefined
  routerHistory.listen((_to, _from, { direction, delta }) => void (move = { isBack: direction === 'back', delta }))

  router.beforeEach((to, from) => {
    if (!move) return true
    const { isBack, delta } = move
    move = undefined
    const handler = isBack && backHandler()
    if (handler) return prevent(handler)
    if (to.fullPath === from.fullPath) return true
    // A step back asks also if the screen is kept, because the user would hardly come back by the forward key.
    const lostBy = isBack && hasUnsavedInput() ? undefined : to
    if (hasUnsavedInput(lostBy)) {
      // After a redirection, vue-router only returns from a new address.
      if (to.redirectedFrom && delta) routerHistory.go(-delta, false)
      return prevent(() => moveIfConfirmed(() => router.go(delta || 1), lostBy))
    }
    if (!isBack) dismissQuestion()
    return true
  })
}

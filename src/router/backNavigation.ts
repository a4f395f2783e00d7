import { onDeactivated, watch, type Ref } from 'vue'
import type { Router, RouterHistory } from 'vue-router'
import { dismissDialog } from '@/utils/dialogs'
import { isSteppingBack, stepBack } from './navigation'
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
 * Handles a step back on the current screen: cancels the open dialog, else runs the latest handler, which mostly
 * closes a popup, else asks about unsaved input. Returns false if there is none of these, so that the user leaves the
 * screen.
 */
export function handleBack(router: Router): boolean {
  // If the application itself steps back, an open message stays until the user has read it.
  if (!isSteppingBack() && dismissDialog()) return true
  const handler = handlers.at(-1)
  if (handler) handler()
  else if (hasUnsavedInput()) void stepBackIfConfirmed(router)
  else return false
  return true
}

async function stepBackIfConfirmed(router: Router): Promise<void> {
  if (await confirmLeave()) await stepBack(router)
}

/**
 * When the user edits the address, vue-router reports delta 0 and doesn't count the new history entry. Without this
 * correction of `back` and `position`, later steps back would go to the wrong entry.
 */
function countTypedAddress({ state }: RouterHistory, from: string): void {
  Object.assign(state, { back: from, position: Number(state.position) + 1 })
  history.replaceState(state, '')
}

export function watchStepsBack(router: Router): void {
  let isStepBack = false
  const routerHistory = router.options.history
  routerHistory.listen((_to, from, { type, direction, delta }) => {
    isStepBack = type === 'pop' && direction === 'back'
    if (!delta) countTypedAddress(routerHistory, from)
  })
  router.beforeEach(() => {
    const mayLeave = !isStepBack || !handleBack(router)
    isStepBack = false
    return mayLeave
  })
}

import { onDeactivated, watch, type Ref } from 'vue'
import { dismissDialog, isDialogOpen } from '@/utils/dialogs'
import { isSteppingBack } from './navigation'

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

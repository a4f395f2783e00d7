import { onDeactivated, watch, type Ref } from 'vue'
import type { Router, RouterHistory } from 'vue-router'
import { dismissDialog } from '@/utils/dialogs'
import { isSteppingBack, stepBack } from './navigation'
import { hasUnsavedInput, confirmLeave } from './unsavedInput'

/** What a step back does instead of leaving the screen; the latest counts. */
const reactions: (() => void)[] = []

/** Gives what ends it. */
export function interceptBack(react: () => void): () => void {
  reactions.push(react)
  return () => void reactions.splice(reactions.indexOf(react), 1)
}

/** What lies over a screen goes at a step back, and the screen stays with all that was typed there. */
export function closeOnBack(shown: Ref<boolean>): void {
  const close = () => void (shown.value = false)
  watch(shown, (open, _, whenOver) => open && whenOver(interceptBack(close)), { flush: 'sync' })
  // Left in another way, a kept screen must not go on answering for those after it.
  onDeactivated(close)
}

/** The router takes a typed address for no step at all, and would later go back too few or too many. */
function countTypedAddress({ state }: RouterHistory, from: string): void {
  Object.assign(state, { back: from, position: Number(state.position) + 1 })
  history.replaceState(state, '')
}

export function watchStepsBack(router: Router): void {
  const askFirst = async () => (await confirmLeave()) && stepBack(router)
  let steppingBack = false
  const pages = router.options.history
  pages.listen((_to, from, { type, direction, delta }) => {
    steppingBack = type === 'pop' && direction === 'back'
    if (!delta) countTypedAddress(pages, from)
  })
  router.beforeEach(() => {
    const isBack = steppingBack
    steppingBack = false
    // A dialog lies over all else.
    if (isBack && !isSteppingBack() && dismissDialog()) return false
    const react = isBack && (reactions.at(-1) ?? (hasUnsavedInput() && askFirst))
    if (react) void react()
    return !react
  })
}

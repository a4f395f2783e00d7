import { onActivated, onDeactivated, onUnmounted, watch } from 'vue'
import { watchForm } from '@/router/unsavedInput'
import { startWork } from '@/utils/unfinished'

/**
 * While a screen has unsaved input, the application doesn't reload the page by itself, and asks the user before a step
 * back discards the input.
 */
export function useUnsavedInput(isDirty: () => boolean): void {
  let end: (() => void) | undefined
  const release = () => {
    end?.()
    end = undefined
  }
  watch(isDirty, (dirty) => (dirty ? (end ??= startWork()) : release()), { immediate: true })

  // While another screen is open, this kept screen keeps its input, so a step back needs no question.
  let unwatch = watchForm(isDirty)
  onActivated(() => (unwatch = watchForm(isDirty)))
  onDeactivated(() => unwatch())

  onUnmounted(() => {
    release()
    unwatch()
  })
}

import { onActivated, onDeactivated, onUnmounted, watch } from 'vue'
import { watchForm } from '@/router/unsavedInput'
import { startWork } from '@/utils/unfinished'

/**
 * Keeps the page from being reloaded or left by itself as long as a screen holds input that isn't saved, and
 * has the user asked before a step back or a cancel loses it.
 */
export function useUnsavedInput(isDirty: () => boolean): void {
  let end: (() => void) | undefined
  const release = () => {
    end?.()
    end = undefined
  }
  watch(isDirty, (dirty) => (dirty ? (end ??= startWork()) : release()), { immediate: true })

  // A kept screen loses nothing when the one over it is left.
  let forget = watchForm(isDirty)
  onActivated(() => (forget = watchForm(isDirty)))
  onDeactivated(() => forget())

  onUnmounted(() => {
    release()
    forget()
  })
}

import { onUnmounted, watch } from 'vue'
import { startWork } from '@/utils/unfinished'

/** Keeps the page from being reloaded or left by itself as long as a screen holds input that isn't saved. */
export function useUnsavedInput(isDirty: () => boolean): void {
  let end: (() => void) | undefined
  const release = () => {
    end?.()
    end = undefined
  }
  watch(isDirty, (dirty) => (dirty ? (end ??= startWork()) : release()), { immediate: true })
  onUnmounted(release)
}

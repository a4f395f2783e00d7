import { onUnmounted, ref, watch } from 'vue'
import { showImagePreview } from 'vant'
import { closeAtStepBack } from '@/router/stepsBack'

/** Enlarges a picture over the whole screen, until a tap, a step back, or the end of the screen: it may be private. */
export function usePicturePreview(): (url: string) => void {
  const shown = ref(false)
  closeAtStepBack(shown)
  onUnmounted(() => (shown.value = false))

  return (url) => {
    shown.value = true
    const preview = showImagePreview({ images: [url], closeOnPopstate: false, onClose: () => (shown.value = false) })
    watch(shown, () => preview?.close(), { once: true })
  }
}

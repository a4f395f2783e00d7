import { ref, watch } from 'vue'
import { showImagePreview } from 'vant'
import { closeAtStepBack } from '@/router/stepsBack'

/** Enlarges a picture over the whole screen, until a tap or a step back. */
export function usePicturePreview(): (url: string) => void {
  const shown = ref(false)
  closeAtStepBack(shown)

  return (url) => {
    shown.value = true
    const preview = showImagePreview({ images: [url], closeOnPopstate: false, onClose: () => (shown.value = false) })
    watch(shown, () => preview?.close(), { once: true })
  }
}

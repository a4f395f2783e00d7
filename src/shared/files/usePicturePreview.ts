import { ref, watch } from 'vue'
import { showImagePreview } from 'vant'
import { closeAtStepBack } from '@/router/stepsBack'

/** Enlarges a picture over the whole screen, until a tap or a step back. */
export function usePicturePreview(): (url: string) => void {
  const shown = ref(false)
  const hide = () => void (shown.value = false)
  closeAtStepBack(() => shown.value, hide)

  return (url) => {
    shown.value = true
    const preview = showImagePreview({ images: [url], closeOnPopstate: false, onClose: hide })
    watch(shown, () => preview?.close(), { once: true })
  }
}

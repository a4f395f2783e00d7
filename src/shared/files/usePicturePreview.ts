import { onUnmounted, ref, watch } from 'vue'
import { showImagePreview } from 'vant'
import { closeOnBack } from '@/router/backNavigation'

/** Enlarges a picture over the whole screen, until a tap, a step back, or the end of the screen: it may be private. */
export function usePicturePreview(): (url: string) => void {
  const shown = ref(false)
  closeOnBack(shown)
  onUnmounted(() => (shown.value = false))

  return (url) => {
    shown.value = true
    const preview = showImagePreview({ images: [url], closeOnPopstate: false, onClose: () => (shown.value = false) })
    watch(shown, () => preview?.close(), { once: true })
  }
}

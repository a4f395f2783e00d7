import { onUnmounted, ref, watch } from 'vue'
import { showImagePreview } from 'vant'
import { closeOnBack } from '@/router/backNavigation'

/** Returns a function that shows an image full screen. The image may be private, so it closes with its screen. */
export function usePicturePreview(): (url: string) => void {
  const isOpen = ref(false)
  closeOnBack(isOpen)
  onUnmounted(() => (isOpen.value = false))

  return (url) => {
    isOpen.value = true
    const preview = showImagePreview({ images: [url], closeOnPopstate: false, onClose: () => (isOpen.value = false) })
    watch(isOpen, () => preview?.close(), { once: true })
  }
}

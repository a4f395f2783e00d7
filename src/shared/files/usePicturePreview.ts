import { onUnmounted, ref, watch } from 'vue'
import { showImagePreview } from 'vant'
import { closeOnBack } from '@/router/backNavigation'

/**
 * Returns a function that shows an image full screen. A swipe leads to the others, if there are any. The images may be
 * private, so they close with their screen.
 */
export function usePicturePreview(): (url: string, images?: string[]) => void {
  const isOpen = ref(false)
  closeOnBack(isOpen)
  onUnmounted(() => (isOpen.value = false))

  return (url, images = [url]) => {
    isOpen.value = true
    const onClose = () => (isOpen.value = false)
    const preview = showImagePreview({ images, startPosition: images.indexOf(url), closeOnPopstate: false, onClose })
    watch(isOpen, () => preview?.close(), { once: true })
  }
}

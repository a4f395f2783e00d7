import { ref, watch, type Ref } from 'vue'
import { getFileList } from '@/api/files'
import { fullFileUrl } from '@/utils/fileAddress'

/** The address of the image with this file id; empty while the image is loading, and if it can't be loaded. */
export function useStoredPicture(id: () => string | null | undefined): Ref<string> {
  const address = ref('')
  watch(
    id,
    async (appendixIds) => {
      address.value = ''
      if (!appendixIds) return
      const response = await getFileList({ appendixIds }).catch(() => undefined)
      const path = response?.data?.[0]?.appendixPath
      if (path && appendixIds === id()) address.value = fullFileUrl(path)
    },
    { immediate: true },
  )
  return address
}

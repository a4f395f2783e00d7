import { ref, watch, type Ref } from 'vue'
import { getFileList } from '@/api/files'
import { storedFileUrl } from '@/utils/fileAddress'

/** The address of the picture that is stored under an id. The screen does without one that can't be had. */
export function useStoredPicture(id: () => string | null | undefined): Ref<string> {
  const address = ref('')
  watch(
    id,
    async (asked) => {
      address.value = ''
      if (!asked) return
      const answer = await getFileList({ appendixIds: asked }).catch(() => undefined)
      const path = answer?.data?.[0]?.appendixPath
      if (path && asked === id()) address.value = storedFileUrl(path)
    },
    { immediate: true },
  )
  return address
}

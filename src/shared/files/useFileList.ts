import { watch } from 'vue'
import { listOf } from '@/api/call'
import { getFileList, type StoredFile } from '@/api/files'
import { useAsyncData, type AsyncData } from '@/utils/useAsyncData'

/** The files whose ids a record holds. There are no ids as long as the record isn't there. */
export function useFileList(ids: () => string | null | undefined): AsyncData<StoredFile[]> {
  const list = useAsyncData(async () => {
    const appendixIds = ids()
    return appendixIds ? listOf((await getFileList({ appendixIds })).data) : []
  })
  watch(ids, (appendixIds) => (appendixIds === undefined ? list.reset() : list.load()), { immediate: true })
  return list
}

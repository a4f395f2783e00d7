import { watch } from 'vue'
import { listOf } from '@/api/call'
import { getFileList, type StoredFile } from '@/api/files'
import { useAsyncData, type AsyncData } from '@/utils/useAsyncData'

/** Loads the files with these ids. Undefined ids mean that their record is still loading. */
export function useFileList(ids: () => string | null | undefined): AsyncData<StoredFile[]> {
  const list = useAsyncData(async () => {
    const appendixIds = ids()
    return appendixIds ? listOf((await getFileList({ appendixIds })).data) : []
  })
  watch(ids, (appendixIds) => (appendixIds === undefined ? list.reset() : list.load()), { immediate: true })
  return list
}

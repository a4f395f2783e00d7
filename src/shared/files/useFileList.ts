import { watch } from 'vue'
import { listOf } from '@/api/call'
import { getFileList, type StoredFile } from '@/api/files'
import { useAnswer, type Asked } from '@/utils/useAnswer'

/** The files whose ids a record holds. There are no ids as long as the record isn't there. */
export function useFileList(ids: () => string | null | undefined): Asked<StoredFile[]> {
  const list = useAnswer(async () => {
    const appendixIds = ids()
    return appendixIds ? listOf((await getFileList({ appendixIds })).data) : []
  })
  watch(ids, (appendixIds) => (appendixIds === undefined ? list.forget() : list.ask()), { immediate: true })
  return list
}

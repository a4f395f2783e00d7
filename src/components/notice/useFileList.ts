import { reactive, watch, type Ref } from 'vue'
import type { Data } from '@/api/call'
import { getFileList, type AppendixRecord } from '@/api/files'
import { onlineStatus } from '@/utils/session'

export interface FileList {
  files: AppendixRecord[]
  /** An empty list means that there are no files, or no connection; else they may still come. */
  settled: boolean
}

/** The files whose ids stand in a field of the record; asked for each time the record arrives. */
export function useFileList(record: Ref<Data>, field: string): FileList {
  const list: FileList = reactive({ files: [], settled: !onlineStatus() })
  let asked = 0

  watch(record, async (loaded) => {
    const own = ++asked
    const appendixIds = loaded?.[field]
    if (!appendixIds) list.files = []
    else if (onlineStatus()) {
      // A failure leaves what was shown.
      const answer = await getFileList({ appendixIds }).catch(() => undefined)
      if (!answer || own !== asked) return
      list.files = answer.data ?? []
    }
    list.settled = !!loaded
  })
  return list
}

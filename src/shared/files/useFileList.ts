import { reactive, watch } from 'vue'
import { getFileList, type AppendixRecord } from '@/api/files'
import { latestOnly } from '@/utils/latest'
import { onlineStatus } from '@/utils/session'

export interface FileList {
  files: AppendixRecord[]
  /** Whether the list is known, an empty one included. */
  loaded: boolean
  /** What is shown is not what the record holds now; only the user asks again. */
  failed: boolean
  load(): Promise<void>
}

/** The files whose ids a record holds. There are no ids as long as the record isn't there. */
export function useFileList(ids: () => string | null | undefined): FileList {
  const questions = latestOnly()

  const list: FileList = reactive({
    files: [],
    loaded: false,
    failed: false,
    async load() {
      const isLatest = questions.ask()
      const appendixIds = ids()
      list.failed = false
      if (!appendixIds) return void Object.assign(list, { files: [], loaded: appendixIds !== undefined })
      const answer = onlineStatus() ? await getFileList({ appendixIds }).catch(() => undefined) : undefined
      if (!isLatest()) return
      list.failed = !answer
      if (answer) Object.assign(list, { files: answer.data ?? [], loaded: true })
    },
  })
  watch(ids, list.load, { immediate: true })
  return list
}

import { computed, reactive, ref, watch, type Ref } from 'vue'
import type { Data } from '@/api/call'
import { uploadFilesRequest, type StoredFile } from '@/api/files'
import { noticeBindFeedbackFile, noticeGetLatest } from '@/api/notice'
import { t } from '@/lang'
import { createAttachments } from '@/shared/files/createAttachments'
import { useFileList } from '@/shared/files/useFileList'
import { beforeSubmit } from '@/shared/submit/failure'
import { createSubmit } from '@/shared/submit/createSubmit'
import { conflictOr, updateLatest } from '@/shared/submit/latestRecord'
import { confirm } from '@/utils/dialogs'
import { fullFileUrl } from '@/utils/fileAddress'
import { idsIn } from '@/utils/idsIn'
import { logFailure } from './logFailure'

/** The feedback files of a notice. Each change sends the complete list of ids, with the changes of colleagues. */
export function useFeedbackFiles(notice: Ref<Data>) {
  /** The ids that the server has. A change shows here before the notice has reloaded. */
  const stored = ref<string>()
  watch(notice, (loaded) => (stored.value = loaded && (loaded.receiveAttachmentPath ?? '')), { immediate: true })
  const list = useFileList(() => stored.value)
  const removed = reactive(new Set<string>())
  const ids = computed(() => idsIn(stored.value).filter((id) => !removed.has(id)))
  const shown = computed(() => ({ ...list, data: list.data?.filter(({ appendixId }) => !removed.has(String(appendixId))) }))

  const bind = (id: string, change: (files: string[]) => string[]) =>
    updateLatest(noticeGetLatest, { id }, async (latest) => {
      const receiveAttachmentPath = change(idsIn(latest.receiveAttachmentPath)).join(',')
      await logFailure('绑定学习反馈文件失败，error =', noticeBindFeedbackFile({ id, receiveAttachmentPath }))
      stored.value = receiveAttachmentPath
    })

  const errorMessage = conflictOr('message.message2')
  const subject = () => notice.value.theme
  const add = createSubmit({
    async send(file: File) {
      const { id } = notice.value
      const added = await beforeSubmit(store(file))
      await bind(id, (files) => [...files, ...added])
    },
    successMessage: 'showMessage.saveSuccessfully',
    errorMessage,
    subject,
  })
  const unbind = createSubmit({
    send: (noticeId: string, fileId: string) => bind(noticeId, (files) => files.filter((id) => id !== fileId)),
    errorMessage,
    subject,
  })

  /** Asks the user, then hides the file at once, and shows it again if the server couldn't remove it. */
  async function remove({ appendixId, appendixName }: StoredFile): Promise<void> {
    const { id } = notice.value
    if (!(await confirm(t('common.confirmDelete'), appendixName))) return
    // The server may send the id as a number.
    const fileId = String(appendixId)
    removed.add(fileId)
    if (!(await unbind(id, fileId))) removed.delete(fileId)
  }

  return { ids, shown, add, remove }
}

/** Uploads a file, creates an attachment for it and returns its id in a list. */
async function store(file: File): Promise<string[]> {
  const { data } = await logFailure('上传文件出错, error =', uploadFilesRequest(file, 'notice'))
  const { appendixName, appendixPath, appendixSize } = data!
  const attachment = {
    appendixName,
    appendixPath,
    appendixSize,
    appendixType: 'B',
    fromTableName: 'ism_circular_management_info',
    name: file.name,
    status: 'success',
    url: fullFileUrl(appendixPath),
    // The server expects the text "null".
    vesselId: 'null',
  }
  return logFailure('保存文件信息出错, error =', createAttachments([attachment]))
}

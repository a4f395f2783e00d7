import { computed, reactive, ref, watch, type Ref } from 'vue'
import type { Data } from '@/api/call'
import { saveFiles, uploadFilesRequest } from '@/api/files'
import { noticeBindFeedbackFile } from '@/api/notice'
import { useFileList } from '@/shared/files/useFileList'
import { beforeSubmit } from '@/shared/submit/failure'
import { createSubmit } from '@/shared/submit/createSubmit'
import { storedFileUrl } from '@/utils/fileAddress'
import { idsIn } from '@/utils/idsIn'
import { logFailure } from './logFailure'

/**
 * The feedback files of a notice. Each change sends the complete list of ids. The list starts from the ids in the
 * notice, not from the loaded files, so no file is lost if those failed to load.
 */
export function useFeedbackFiles(notice: Ref<Data>) {
  /** The ids that the server has. The user may add the next file before the notice has reloaded. */
  const stored = ref<string>()
  watch(notice, (loaded) => (stored.value = loaded && (loaded.receiveAttachmentPath ?? '')), { immediate: true })
  const list = useFileList(() => stored.value)
  const removed = reactive(new Set<string>())
  const ids = computed(() => idsIn(stored.value).filter((id) => !removed.has(id)))
  const shown = computed(() => ({ ...list, data: list.data?.filter(({ appendixId }) => !removed.has(appendixId)) }))

  async function bind(files: string[]): Promise<void> {
    const receiveAttachmentPath = files.join(',')
    const binding = noticeBindFeedbackFile({ id: notice.value.id, receiveAttachmentPath })
    await logFailure('绑定学习反馈文件失败，error =', binding)
    stored.value = receiveAttachmentPath
  }

  const add = createSubmit({
    send: async (file: File) => bind([...ids.value, ...(await beforeSubmit(store(file)))]),
    successMessage: 'showMessage.saveSuccessfully',
    errorMessage: 'message.message2',
  })
  const bindRest = createSubmit({ send: () => bind(ids.value), errorMessage: 'message.message2' })

  /** Hides a file at once, and shows it again if the server couldn't remove it. */
  async function remove(id: string): Promise<void> {
    removed.add(id)
    if (!(await bindRest())) removed.delete(id)
  }

  return { ids, shown, add, remove }
}

/** Uploads a file, saves it as an attachment and returns the attachment's id. */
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
    url: storedFileUrl(appendixPath),
    // The server expects the text "null".
    vesselId: 'null',
  }
  const saving = saveFiles({ newAppendixs: [attachment], oldAppendixIds: '' })
  const { data: ids } = await logFailure('保存文件信息出错, error =', saving)
  return ids ?? []
}

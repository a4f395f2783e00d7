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
 * The files with which a department answers a notice. The server takes them as a whole list, which is made
 * from the ids in the notice: a list of files that never arrived costs none of them.
 */
export function useFeedbackFiles(notice: Ref<Data>) {
  /** What the server holds. On a slow line the next file is added before the notice has been loaded again. */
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

  /** It is gone from the screen at once, and back if the server has kept it. */
  async function remove(id: string): Promise<void> {
    removed.add(id)
    if (!(await bindRest())) removed.delete(id)
  }

  return { ids, shown, add, remove }
}

/** Uploads a file and makes an attachment of it. */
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
    // The server expects this very text.
    vesselId: 'null',
  }
  const saving = saveFiles({ newAppendixs: [attachment], oldAppendixIds: '' })
  const { data: ids } = await logFailure('保存文件信息出错, error =', saving)
  return ids ?? []
}

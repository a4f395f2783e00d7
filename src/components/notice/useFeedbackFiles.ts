import { computed, reactive, type Ref } from 'vue'
import type { Data } from '@/api/call'
import { saveFiles, uploadFilesRequest } from '@/api/files'
import { noticeBindFeedbackFile } from '@/api/notice'
import { t } from '@/lang'
import { getModelId } from '@/shared/files/storagePaths'
import { useFileList } from '@/shared/files/useFileList'
import { useWrite } from '@/shared/forms/useWrite'
import { alert } from '@/utils/dialogs'
import { attachmentUrl } from '@/utils/fileAddress'
import { idsIn } from '@/utils/idsIn'
import { noted } from './noted'

/**
 * The files with which a department answers a notice. The server takes them as a whole list, which is made
 * from the ids in the notice: a list of files that never arrived costs none of them.
 */
export function useFeedbackFiles(notice: Ref<Data>, reload: () => Promise<void>) {
  const list = useFileList(() => notice.value && (notice.value.receiveAttachmentPath ?? ''))
  const removed = reactive(new Set<string>())
  const ids = computed(() => idsIn(notice.value?.receiveAttachmentPath).filter((id) => !removed.has(id)))
  const shown = computed(() => ({ ...list, files: list.files.filter(({ appendixId }) => !removed.has(appendixId)) }))

  async function bind(added: string[]): Promise<void> {
    const receiveAttachmentPath = [...ids.value, ...added].join(',')
    await noted('绑定学习反馈文件失败，error =', noticeBindFeedbackFile({ id: notice.value.id, receiveAttachmentPath }))
    await reload()
  }
  const failed = () => alert(t('message.message2'))

  const add = useWrite({
    send: (file: File) => store(file).then(bind),
    failed,
  })
  const remove = useWrite({
    send(id: string) {
      // It is gone from the screen at once, and stays so if the server doesn't hear of it.
      removed.add(id)
      return bind([])
    },
    failed,
  })

  return { ids, shown, add, remove }
}

/** Uploads a file and makes an attachment of it. */
async function store(file: File): Promise<string[]> {
  const { data } = await noted('上传文件出错, error =', uploadFilesRequest(file, getModelId('notice')!))
  const { appendixName, appendixPath, appendixSize } = data!
  const attachment = {
    appendixName,
    appendixPath,
    appendixSize,
    appendixType: 'B',
    fromTableName: 'ism_circular_management_info',
    name: file.name,
    status: 'success',
    url: attachmentUrl(appendixPath),
    // The server expects this very text.
    vesselId: 'null',
  }
  const saving = saveFiles({ newAppendixs: [attachment], oldAppendixIds: '' })
  const { data: ids } = await noted('保存文件信息出错, error =', saving)
  return ids ?? []
}

import { ref } from 'vue'
import { listOf, type Data } from '@/api/call'
import { getFileList, saveFiles, uploadFilesRequest, type UploadedFile } from '@/api/files'
import { isImageFile } from '@/shared/files/fileKinds'
import { storedFileUrl } from '@/utils/fileAddress'
import { idsIn } from '@/utils/idsIn'
import { latestOnly } from '@/utils/latest'

/** A file in a form: one of the record's attachments, or one that the user has just picked. */
export interface FormFile {
  appendixId?: string
  /** Present on a picked file. */
  file?: File
  url?: string
  name?: string
  isImage?: boolean
}

/**
 * The attachments of a certificate while a form changes them. A stored one stays until the user removes it,
 * also when the list of them never arrived.
 */
export function useFormFiles() {
  const files = ref<FormFile[]>([])
  /** The stored ones are there, but not to be seen. */
  const failed = ref(false)
  const removed: string[] = []
  const questions = latestOnly()
  let stored = ''
  const uploads = new Map<File, Promise<UploadedFile>>()

  /** Sends each file once: on a poor line, the next attempt has only the lost ones to send. */
  function upload(file: File): Promise<UploadedFile> {
    const sent = uploads.get(file) ?? uploadFilesRequest(file, 'certificate').then(({ data }) => data!)
    uploads.set(file, sent)
    sent.catch(() => uploads.delete(file))
    return sent
  }

  /** Puts the stored files before those that the user has picked. */
  async function list(): Promise<void> {
    const isLatest = questions.start()
    failed.value = false
    if (!stored) return
    const answer = await getFileList({ appendixIds: stored }).catch(() => undefined)
    if (!isLatest()) return
    failed.value = !answer
    const own = listOf(answer?.data).filter(({ appendixType }) => appendixType === 'B')
    files.value.unshift(
      ...own.map(({ appendixId, appendixName, appendixPath }) => ({
        appendixId,
        name: appendixName,
        url: storedFileUrl(appendixPath),
        isImage: isImageFile(appendixName),
      })),
    )
  }

  return {
    files,
    failed,
    list,

    /** Shows what is stored, in place of another certificate's files. */
    async show(ids: string): Promise<void> {
      files.value = []
      removed.length = 0
      stored = ids
      await list()
    },

    remove({ appendixId }: FormFile): void {
      if (appendixId) removed.push(appendixId)
    },

    /** Uploads what is new, and gives the ids that the record holds from now on. */
    async save(ids: string, entry: (uploaded: UploadedFile) => Data): Promise<string> {
      const fresh = files.value.filter(({ file, appendixId }) => file && !appendixId)
      if (fresh.length) {
        const uploaded = await Promise.all(fresh.map(({ file }) => upload(file!)))
        const { data: newIds = [] } = await saveFiles({
          newAppendixs: uploaded.map(entry),
          oldAppendixIds: removed.join(','),
        })
        // Should the record itself fail to save, the next attempt has nothing to upload again.
        fresh.forEach((file, place) => (file.appendixId = newIds[place]))
      }
      const picked = files.value.filter(({ file }) => file).map(({ appendixId }) => appendixId!)
      return [...idsIn(ids).filter((id) => !removed.includes(id) && !picked.includes(id)), ...picked].join(',')
    },
  }
}

import { ref } from 'vue'
import { listOf, type Data } from '@/api/call'
import { getFileList, uploadFilesRequest, type UploadedFile } from '@/api/files'
import { createAttachments } from '@/shared/files/createAttachments'
import { isImageFile } from '@/shared/files/fileKinds'
import { fullFileUrl } from '@/utils/fileAddress'
import { idsIn } from '@/utils/idsIn'
import { latestOnly } from '@/utils/latest'

/** A file in a form: a stored attachment of the certificate, or a file that the user has picked. */
export interface FormFile {
  appendixId?: string
  /** Only present on a picked file. */
  file?: File
  url?: string
  /** The address of a picked image. */
  objectUrl?: string
  name?: string
  isImage?: boolean
}

/**
 * The attachments of a certificate form. A stored file stays attached until the user removes the file, even if the list
 * of stored files failed to load.
 */
export function useFormFiles() {
  const files = ref<FormFile[]>([])
  /** The list of stored files failed to load. */
  const failed = ref(false)
  const removedIds: string[] = []
  const requests = latestOnly()
  let storedIds = ''
  const uploads = new Map<File, Promise<UploadedFile>>()

  /** Uploads a file only once: if some uploads fail, the next attempt repeats only those. */
  function upload(file: File): Promise<UploadedFile> {
    const request = uploads.get(file) ?? uploadFilesRequest(file, 'certificate').then(({ data }) => data!)
    uploads.set(file, request)
    request.catch(() => uploads.delete(file))
    return request
  }

  /** Loads the list of stored files, and puts them before the picked ones. */
  async function reload(): Promise<void> {
    const isLatest = requests.start()
    failed.value = false
    const response = storedIds ? await getFileList({ appendixIds: storedIds }).catch(() => undefined) : { data: [] }
    if (!isLatest()) return
    failed.value = !response
    if (!response) return
    const picked = files.value.filter(({ file }) => file)
    const isShown = (id: string) => !removedIds.includes(id) && !picked.some(({ appendixId }) => appendixId === id)
    const stored = listOf(response.data).filter(({ appendixId, appendixType }) => appendixType === 'B' && isShown(String(appendixId)))
    files.value = [
      ...stored.map(({ appendixId, appendixName, appendixPath }) => ({
        // The server may send the id as a number.
        appendixId: String(appendixId),
        name: appendixName,
        url: fullFileUrl(appendixPath),
        isImage: isImageFile(appendixName),
      })),
      ...picked,
    ]
  }

  return {
    files,
    failed,
    reload,

    /** Replaces all files with a certificate's stored ones. */
    async load(ids: string): Promise<void> {
      files.value = []
      removedIds.length = 0
      storedIds = ids
      await reload()
    },

    /** Shows the stored files of a newer version of the certificate, but keeps what the user has picked or removed. */
    async update(ids: string): Promise<void> {
      if (ids === storedIds) return
      storedIds = ids
      await reload()
    },

    remove({ appendixId }: FormFile): void {
      if (appendixId) removedIds.push(appendixId)
    },

    /** Uploads the picked files and creates attachments for them. */
    async upload(toAttachment: (uploaded: UploadedFile) => Data): Promise<void> {
      const newFiles = files.value.filter(({ file, appendixId }) => file && !appendixId)
      if (!newFiles.length) return
      const uploaded = await Promise.all(newFiles.map(({ file }) => upload(file!)))
      const newIds = await createAttachments(uploaded.map(toAttachment))
      // If saving the certificate fails afterwards, the next attempt doesn't upload these files again.
      newFiles.forEach((file, index) => (file.appendixId = newIds[index]))
    },

    /** Applies the user's changes to the ids that the certificate has now. */
    applyTo(ids: string): string {
      const pickedIds = files.value.filter(({ file }) => file).map(({ appendixId }) => appendixId!)
      const keptIds = idsIn(ids).filter((id) => !removedIds.includes(id) && !pickedIds.includes(id))
      return [...keptIds, ...pickedIds].join(',')
    },
  }
}

import type { AxiosProgressEvent } from 'axios'
import { apiClient, type ApiResponse } from '@/utils/request'
import { userInfo } from '@/utils/session'
import { reads, uploads, writes, writesInTransfer } from './call'

/** An attachment as the server keeps it. */
export interface StoredFile {
  appendixId: string
  appendixName: string
  /** Where the file lies below the address of the file server. */
  appendixPath: string
  /** With its unit, such as 1.5MB. */
  appendixSize: string
  appendixType?: string
  createDate?: string
  compId?: string
}

export type UploadedFile = Pick<StoredFile, 'appendixName' | 'appendixPath' | 'appendixSize'>

export const getSystemFileUrl = reads<{ fileUrl?: string }>('/system/query/getComanyMgrUrl')
export const getFileList = reads<StoredFile[]>('/appendix/query/getFileList')
/** The record of a file that is to be transferred: a failure is that of the transfer. */
export const getTransferredFile = async (appendixId: string): Promise<StoredFile> => {
  const { data } = await apiClient.send<ApiResponse<StoredFile[]>>({
    method: 'get',
    path: '/appendix/query/getFileList',
    query: { appendixIds: appendixId },
    transfer: true,
  })
  return data![0]!
}
/** Makes attachments of uploaded files; answers with their ids. */
export const saveFiles = writes<string[]>('/appendix/api/saveFiles')
export const saveTransferredFiles = writesInTransfer<string[]>('/appendix/api/saveFiles')

const uploadFiles = uploads<UploadedFile>('/appendix/api/uploadFiles')

/** `modelId` says where it is stored: "certificate", "notice", or "common" for the cloud disk. */
const upload = (file: File, modelId: string, onUpload?: (event: AxiosProgressEvent) => void) => {
  const body = new FormData()
  body.append('fileName', file)
  body.append('companyId', userInfo().compId ?? '')
  body.append('modelId', modelId)
  return uploadFiles(body, onUpload)
}

export const uploadFilesRequest = (file: File, modelId: string) => upload(file, modelId)

/** The upload itself is the first four fifths of a task; what follows it is the rest. */
export const uploadCloudDiskFilesRequest = (file: File, modelId: string, task: { progress: number }) =>
  upload(file, modelId, ({ loaded, total }) => {
    task.progress = total ? Math.round((80 * loaded * 100) / total) / 100 : 0
  })

import { apiClient, type ApiRequest, type ApiResponse } from '@/utils/request'
import { userInfo } from '@/utils/session'
import { reads, uploads, writes, writesInTransfer } from './call'

/** An attachment on the server. */
export interface StoredFile {
  appendixId: string
  appendixName: string
  /** The path on the file server. */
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
/** Reads the record of one file for a transfer, which shows its own errors. */
export const getTransferredFile = async (appendixId: string, signal: AbortSignal): Promise<StoredFile> => {
  const { data } = await apiClient.send<ApiResponse<StoredFile[]>>({
    method: 'get',
    path: '/appendix/query/getFileList',
    query: { appendixIds: appendixId },
    transfer: true,
    signal,
  })
  return data![0]!
}
/** Creates attachments from uploaded files and returns their ids. */
export const saveFiles = writes<string[]>('/appendix/api/saveFiles')
export const saveTransferredFiles = writesInTransfer<string[]>('/appendix/api/saveFiles')

const uploadFiles = uploads<UploadedFile>('/appendix/api/uploadFiles')

/** `modelId` says where the server stores the file: "certificate", "notice", or "common" for the cloud disk. */
const upload = (file: File, modelId: string, options?: Pick<ApiRequest, 'onUpload' | 'signal'>) => {
  const body = new FormData()
  body.append('fileName', file)
  body.append('companyId', userInfo().compId ?? '')
  body.append('modelId', modelId)
  return uploadFiles(body, options)
}

export const uploadFilesRequest = (file: File, modelId: string) => upload(file, modelId)

/** The upload counts as 80 % of the task. The calls that follow it are the rest. */
export const uploadCloudDiskFilesRequest = (file: File, modelId: string, task: { progress: number }, signal: AbortSignal) =>
  upload(file, modelId, {
    onUpload({ loaded, total }) {
      task.progress = total ? Math.round((80 * loaded * 100) / total) / 100 : 0
    },
    signal,
  })

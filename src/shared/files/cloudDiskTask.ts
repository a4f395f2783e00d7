import { reactive } from 'vue'
import { dataManagerFileSaveFile } from '@/api/cloudDisk'
import { getFileList, saveFiles, uploadCloudDiskFilesRequest } from '@/api/files'
import { readRecord, writeRecord } from '@/utils/deviceStore'
import { apiClient } from '@/utils/request'
import { userInfo } from '@/utils/session'
import { attachmentUrl, openableAddress } from './fileAddress'
import { isImageFile } from './fileKinds'
import { sizeTextToBytes } from './fileSize'

export const TransferTaskStatus = { waiting: 0, done: 1, running: 2, failed: 3 } as const

/** A file on its way to or from the cloud disk. It outlives the screen that started it. */
export interface TransferTask {
  status: number
  fileName: string
  folderId: string
  compId: string
  size: string | number
  localUrl: string
  fileUrl: string
  createDate: string
  /** "1" for an upload, "0" for a download. */
  taskType: '0' | '1'
  progress: number
  appendixId: string
  floatSize: number
}

const listKeys = ['downloadTasks', 'downloadHistorys', 'uploadTasks', 'uploadHistorys'] as const
type ListKey = (typeof listKeys)[number]

/** The number by which a list is named when a task is deleted from it. */
export type TransferListKind = 0 | 1 | 2 | 3

/** A transfer that the last run of the application left behind goes no further by itself. */
const interrupted = (task: TransferTask): TransferTask =>
  task.status === TransferTaskStatus.running ? { ...task, status: TransferTaskStatus.failed } : task

/**
 * The four lists of transfers, newest first. They are read from the device before anything is written
 * to it, and their contents change while the lists stay the same, so that a running transfer always
 * saves into the list that is shown.
 */
export const transferLists = reactive(
  Object.fromEntries(listKeys.map((key) => [key, (readRecord<TransferTask[]>(key) ?? []).map(interrupted)])),
) as Record<ListKey, TransferTask[]>

const save = (key: ListKey) => writeRecord(key, transferLists[key])
const now = () => new Date().Format('yyyy-MM-dd hh:mm:ss')

function putFirst(key: ListKey, task: TransferTask): TransferTask {
  transferLists[key].unshift(task)
  save(key)
  // The list's own, reactive view of the task, so that its progress shows.
  return transferLists[key][0]!
}

function remove(key: ListKey, task: TransferTask): void {
  const index = transferLists[key].indexOf(task)
  if (index >= 0) transferLists[key].splice(index, 1)
}

const newTask = (own: Pick<TransferTask, 'fileName' | 'folderId' | 'taskType'> & Partial<TransferTask>): TransferTask => ({
  status: TransferTaskStatus.waiting,
  compId: '',
  size: '',
  localUrl: '',
  fileUrl: '',
  createDate: '',
  progress: 0,
  appendixId: '',
  floatSize: 0,
  ...own,
})

export function addUploadTask(file: File, folderId: string): TransferTask {
  const compId = userInfo().compId ?? ''
  return putFirst('uploadTasks', newTask({ fileName: file.name, folderId, compId, taskType: '1' }))
}

/** Uploads the file, makes an attachment of it and files it in its folder. */
export async function startUploadTask(
  file: File,
  modelId: string,
  task: TransferTask,
  whenDone: (folderId: string, progress: number) => void = () => {},
): Promise<void> {
  const { compId, userId } = userInfo()
  task.status = TransferTaskStatus.running
  try {
    const { data: uploaded } = await uploadCloudDiskFilesRequest(file, modelId, task)
    task.progress = 80
    const entry = {
      ...uploaded,
      appendixType: 'B',
      fromTableName: 'common_appendix',
      uid: userId,
      url: uploaded?.appendixPath,
      name: file.name,
      status: 'success',
    }
    const { data: ids } = await saveFiles({ newAppendixs: [entry], oldAppendixIds: '' })
    task.progress = 90
    await dataManagerFileSaveFile({
      appendixIds: [ids![0]],
      folderId: task.folderId,
      compId,
      filePath: uploaded!.appendixPath,
    })
    Object.assign(task, {
      size: uploaded!.appendixSize,
      fileUrl: attachmentUrl(uploaded!.appendixPath),
      createDate: now(),
      progress: 100,
      status: TransferTaskStatus.done,
    })
  } catch {
    task.status = TransferTaskStatus.failed
    return
  }
  uploadTaskFinish(task)
  whenDone(task.folderId, 100)
}

export function uploadTaskFinish(task: TransferTask): void {
  if (task.status === TransferTaskStatus.done) {
    remove('uploadTasks', task)
    addUploadHistory(task)
  }
  save('uploadTasks')
}

export function addDownloadTask(appendixId: string, fileName: string, folderId: string): TransferTask {
  const task = putFirst('downloadTasks', newTask({ fileName, folderId, appendixId, size: 0, taskType: '0' }))
  void startDownloadTask(task)
  return task
}

/** Starts a download, or starts a failed one again. */
export async function startDownloadTask(task: TransferTask): Promise<void> {
  task.status = TransferTaskStatus.running
  try {
    if (!task.fileUrl) await findFile(task)
    const content = await apiClient.send<Blob>({
      method: 'get',
      path: `appendix/api/singleDownLoadFile?appendixId=${encodeURIComponent(task.appendixId)}`,
      answer: 'blob',
      transfer: true,
      onDownload: ({ loaded }) => showProgress(task, loaded),
    })
    task.status = TransferTaskStatus.done
    task.createDate = now()
    task.localUrl = keepOnDevice(content, task)
    remove('downloadTasks', task)
    addDownloadHistory(task)
  } catch {
    task.status = TransferTaskStatus.failed
  }
  save('downloadTasks')
}

async function findFile(task: TransferTask): Promise<void> {
  const { data } = await getFileList({ appendixIds: task.appendixId })
  const file = data![0]!
  Object.assign(task, {
    fileName: file.appendixName,
    fileUrl: attachmentUrl(file.appendixPath),
    compId: file.compId ?? '',
    size: file.appendixSize,
    floatSize: sizeTextToBytes(file.appendixSize),
    progress: 5,
  })
  save('downloadTasks')
}

/** From 5 % to 99 %, and never backwards. */
function showProgress(task: TransferTask, loaded: number): void {
  const share = loaded / task.floatSize
  const fraction = Math.min(0.95 * (Number.isNaN(share) ? 0 : share) + 0.05, 0.99)
  task.progress = Math.max(task.progress, Math.round(fraction * 10_000) / 100)
}

/** Hands the fetched file to the device under its name. */
function keepOnDevice(content: Blob, { fileName, fileUrl }: TransferTask): string {
  const address = URL.createObjectURL(content)
  const link = document.createElement('a')
  link.href = address
  link.download = isImageFile(fileName) ? fileUrl.replace(/\?.*$/, '').split('/').pop()! : fileName
  if (openableAddress(fileUrl)) link.click()
  setTimeout(() => URL.revokeObjectURL(address), 60_000)
  return address
}

export const addUploadHistory = (task: TransferTask): void => void putFirst('uploadHistorys', task)
export const addDownloadHistory = (task: TransferTask): void => void putFirst('downloadHistorys', task)

export function deleteTask(task: TransferTask, kind: TransferListKind | `${TransferListKind}`): void {
  const key = listKeys[Number(kind)]
  if (!key) return
  remove(key, task)
  save(key)
}

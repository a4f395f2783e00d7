import { dataManagerFileSaveFile } from '@/api/cloudDisk'
import { getTransferredFile, saveTransferredFiles, uploadCloudDiskFilesRequest } from '@/api/files'
import { idbStore } from '@/platform/database'
import { saveOnDevice } from '@/platform/download'
import { failureOf } from '@/shared/submit/failure'
import { formatDate } from '@/utils/dateFormat'
import { toast } from '@/utils/dialogs'
import { fullFileUrl, fileNameOf } from '@/utils/fileAddress'
import { apiClient } from '@/utils/request'
import { userInfo } from '@/utils/session'
import { whenSessionEnds } from '@/utils/sessionEnd'
import { trackWork } from '@/utils/unfinished'
import { isImageFile } from './fileKinds'
import { sizeTextToBytes } from './fileSize'
import { runningInThisPage } from './runningTransfers'
import {
  listNames,
  newId,
  addTask,
  saveTask,
  setStatus,
  removeTask,
  transferLists,
  TransferTaskStatus,
  type TransferListKind,
  type TransferTask,
} from './transferLists'

const now = () => formatDate(new Date(), 'yyyy-MM-dd hh:mm:ss')

type NewTask = Pick<TransferTask, 'fileName' | 'folderId' | 'taskType'> & Partial<TransferTask>

const newTask = (fields: NewTask): TransferTask => ({
  id: newId(),
  userId: userInfo().userId ?? '',
  status: TransferTaskStatus.waiting,
  compId: '',
  size: '',
  localUrl: '',
  fileUrl: '',
  createDate: '',
  progress: 0,
  appendixId: '',
  floatSize: 0,
  ...fields,
})

/** The files of unfinished uploads. They stay here after a failure or logout, so that the user can try again. */
const storedFiles = idbStore<File>('velmora-uploads', 'files')

export function addUploadTask(file: File, folderId: string): TransferTask {
  const compId = userInfo().compId ?? ''
  const task = newTask({ fileName: file.name, folderId, compId, taskType: '1' })
  // If the phone has no space for the file, the upload still starts, but can't be repeated.
  storedFiles.put(task.id, file).catch(() => {})
  return addTask('uploadTasks', task)
}

const dropFile = ({ id }: TransferTask): void => void storedFiles.delete(id).catch(() => {})

export async function startUploadAgain(task: TransferTask): Promise<void> {
  setStatus(task, TransferTaskStatus.running)
  const file = await storedFiles.get(task.id).catch(() => undefined)
  if (file) return startUploadTask(file, 'common', task)
  toast('fail')
  deleteTask(task, 2)
}

export async function startUploadTask(
  file: File,
  modelId: string,
  task: TransferTask,
  whenDone: (folderId: string, progress: number) => void = () => {},
): Promise<void> {
  setStatus(task, TransferTaskStatus.running)
  try {
    await trackWork(upload(file, modelId, task))
  } catch {
    setStatus(task, TransferTaskStatus.failed)
    return
  }
  dropFile(task)
  uploadTaskFinish(task)
  whenDone(task.folderId, 100)
}

/** Uploads the file, creates an attachment for it and adds the attachment to the folder. */
async function upload(file: File, modelId: string, task: TransferTask): Promise<void> {
  const { compId, userId } = userInfo()
  const { signal } = runningInThisPage.get(task.id)!
  const { data } = await uploadCloudDiskFilesRequest(file, modelId, task, signal)
  const { appendixName, appendixPath, appendixSize } = data!
  task.progress = 80
  const entry = {
    appendixName,
    appendixPath,
    appendixSize,
    appendixType: 'B',
    fromTableName: 'common_appendix',
    uid: userId,
    url: appendixPath,
    name: file.name,
    status: 'success',
  }
  const appendixId = (await saveTransferredFiles({ newAppendixs: [entry], oldAppendixIds: '' }, signal)).data?.[0]
  if (!appendixId) throw new Error('The server created no attachment for the file.')
  task.progress = 90
  const diskFile = { appendixIds: [appendixId], folderId: task.folderId, compId, filePath: appendixPath }
  await addToFolder(task, dataManagerFileSaveFile(diskFile, signal))
  Object.assign(task, {
    size: appendixSize,
    fileUrl: fullFileUrl(appendixPath),
    createDate: now(),
    progress: 100,
  })
  setStatus(task, TransferTaskStatus.done)
}

/** If the response gets lost, or the page is closed before it arrives, the file may still be in the folder. */
async function addToFolder(task: TransferTask, request: Promise<unknown>): Promise<void> {
  const { mayBeStored } = task
  task.mayBeStored = true
  saveTask(task)
  await request.catch((reason) => {
    if (failureOf(reason).type !== 'noResponse') task.mayBeStored = mayBeStored
    throw reason
  })
}

export function uploadTaskFinish(task: TransferTask): void {
  if (task.status !== TransferTaskStatus.done) return saveTask(task)
  removeTask('uploadTasks', task)
  addUploadHistory(task)
}

export function addDownloadTask(appendixId: string, fileName: string, folderId: string): TransferTask {
  const task = addTask('downloadTasks', newTask({ fileName, folderId, appendixId, size: 0, taskType: '0' }))
  void startDownloadTask(task)
  return task
}

/** Browsers open at most six connections to a server. Two stay free, so that screens can load during downloads. */
const maxDownloads = 4
let freeSlots = maxDownloads
let queue: (() => void)[] = []
whenSessionEnds(() => {
  freeSlots = maxDownloads
  queue = []
})

export const startDownloadTask = (task: TransferTask): Promise<void> => trackWork(queueDownload(task))

async function queueDownload(task: TransferTask): Promise<void> {
  setStatus(task, TransferTaskStatus.running)
  if (freeSlots) freeSlots--
  else await new Promise<void>((start) => queue.push(start))
  // The user may have deleted the task while it was queued.
  if (transferLists.downloadTasks.includes(task)) await download(task)
  const startNext = queue.shift()
  if (startNext) startNext()
  else freeSlots++
}

async function download(task: TransferTask): Promise<void> {
  try {
    const { signal } = runningInThisPage.get(task.id)!
    if (!task.fileUrl) await findFile(task, signal)
    const content = await fetchContent(task, signal)
    await saveOnDevice(task.fileUrl, nameOnDevice(task), content)
  } catch {
    return setStatus(task, TransferTaskStatus.failed)
  }
  task.createDate = now()
  setStatus(task, TransferTaskStatus.done)
  removeTask('downloadTasks', task)
  addDownloadHistory(task)
}

async function findFile(task: TransferTask, signal: AbortSignal): Promise<void> {
  const { appendixName, appendixPath, appendixSize, compId = '' } = await getTransferredFile(task.appendixId, signal)
  Object.assign(task, {
    fileName: appendixName || task.fileName,
    fileUrl: fullFileUrl(appendixPath),
    compId,
    size: appendixSize,
    floatSize: sizeTextToBytes(appendixSize),
    progress: 5,
  })
  saveTask(task)
}

async function fetchContent(task: TransferTask, signal: AbortSignal): Promise<Blob> {
  const content = await apiClient.send<Blob>({
    method: 'get',
    path: `appendix/api/singleDownLoadFile?appendixId=${encodeURIComponent(task.appendixId)}`,
    responseType: 'blob',
    transfer: true,
    signal,
    onDownload: ({ loaded }) => showProgress(task, loaded),
  })
  if (await isErrorResponse(content)) throw new Error('The server refused the file.')
  return content
}

/** If the server refuses the download, it sends JSON with an error code instead of the file. */
async function isErrorResponse(content: Blob): Promise<boolean> {
  if (!content.type.startsWith('application/json')) return false
  const response = await content.text().then(JSON.parse).catch(() => undefined)
  return !!response?.code && response.code !== '200'
}

/** Progress goes from 5 % to 99 % and never back. If the file's size is unknown, it stays at 5 %. */
function showProgress(task: TransferTask, loaded: number): void {
  // An unknown size is NaN. When the task is stored as JSON, it becomes null.
  const share = loaded / (task.floatSize ?? NaN)
  const fraction = Math.min(0.95 * (Number.isNaN(share) ? 0 : share) + 0.05, 0.99)
  task.progress = Math.max(task.progress, Math.round(fraction * 10_000) / 100)
}

/** Images are saved under their name on the file server. */
export const nameOnDevice = ({ fileName, fileUrl }: Pick<TransferTask, 'fileName' | 'fileUrl'>): string =>
  isImageFile(fileName) ? fileNameOf(fileUrl) : fileName

export const addUploadHistory = (task: TransferTask): void => void addTask('uploadHistorys', task)
export const addDownloadHistory = (task: TransferTask): void => void addTask('downloadHistorys', task)

export function deleteTask(task: TransferTask, kind: TransferListKind | `${TransferListKind}`): void {
  const name = listNames[Number(kind)]!
  removeTask(name, task)
  runningInThisPage.get(task.id)?.abort()
  if (name === 'uploadTasks') dropFile(task)
}

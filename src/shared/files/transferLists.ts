import { reactive } from 'vue'
import { readRecord, writeRecord } from '@/utils/deviceStore'
import { userInfo } from '@/utils/session'
import { whenSessionEnds } from '@/utils/sessionEnd'

export const TransferTaskStatus = { waiting: 0, done: 1, running: 2, failed: 3 } as const

/** A file on its way to or from the cloud disk. It outlives the screen that started it. */
export interface TransferTask {
  /** Who began it. It is there for nobody else. */
  userId: string
  status: number
  fileName: string
  folderId: string
  compId: string
  /** As the server writes it, such as 1.5MB. */
  size: string | number
  /** Kept for older records; nothing reads it. */
  localUrl: string
  fileUrl: string
  createDate: string
  /** "1" for an upload, "0" for a download. */
  taskType: '0' | '1'
  progress: number
  appendixId: string
  floatSize: number
  /** Under which the phone keeps the file of an upload. */
  fileKey?: string
}

/** The lists by the number under which `deleteTask` knows them; each is stored under its own name. */
export const listNames = ['downloadTasks', 'downloadHistorys', 'uploadTasks', 'uploadHistorys'] as const

export type TransferListName = (typeof listNames)[number]
export type TransferListKind = 0 | 1 | 2 | 3

/** What is unfinished when the application or its user's session ends goes no further by itself. */
function interrupt(task: TransferTask): void {
  if (task.status !== TransferTaskStatus.done) task.status = TransferTaskStatus.failed
}

function storedList(name: TransferListName): TransferTask[] {
  const stored = readRecord<TransferTask[]>(name)
  if (!Array.isArray(stored)) return []
  stored.forEach(interrupt)
  // Nobody can find one that doesn't say whose it is.
  return stored.filter(({ userId }) => userId)
}

/**
 * The four lists of transfers, newest first, of all who use the phone. They are read from the device before anything is written
 * to it, and their contents change while the lists stay the same, so that a running transfer always
 * saves into the list that is shown.
 */
export const transferLists = reactive(
  Object.fromEntries(listNames.map((name) => [name, storedList(name)])),
) as Record<TransferListName, TransferTask[]>

whenSessionEnds(() => listNames.forEach((name) => transferLists[name].forEach(interrupt)))

/** What a list holds for the user who is logged in. */
export const ownTransfers = (name: TransferListName): TransferTask[] =>
  transferLists[name].filter(({ userId }) => userId === userInfo().userId)

export const saveList = (name: TransferListName): void => writeRecord(name, transferLists[name])

/** Gives the list's own view of the task, so that its progress shows. */
export function putFirst(name: TransferListName, task: TransferTask): TransferTask {
  transferLists[name].unshift(task)
  saveList(name)
  return transferLists[name][0]!
}

export function takeOut(name: TransferListName, task: TransferTask): void {
  const index = transferLists[name].indexOf(task)
  if (index >= 0) transferLists[name].splice(index, 1)
  saveList(name)
}

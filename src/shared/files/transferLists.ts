import { reactive, shallowReactive } from 'vue'
import { listOf } from '@/api/call'
import { deviceStore, readRecord, writeRecord } from '@/utils/deviceStore'
import { userInfo } from '@/utils/session'
import { whenSessionEnds } from '@/utils/sessionEnd'
import { runningInOtherPages, runningInThisPage } from './runningTransfers'

export const TransferTaskStatus = { waiting: 0, done: 1, running: 2, failed: 3 } as const

/** An upload to the cloud disk or a download from there. The transfer goes on when the user leaves the screen. */
export interface TransferTask {
  /** Also the key under which the phone stores the file of an upload. */
  id: string
  /** Only this user sees the task. */
  userId: string
  status: number
  fileName: string
  folderId: string
  compId: string
  /** The server's text, such as "1.5MB". */
  size: string | number
  /** Unused, but part of the stored format. */
  localUrl: string
  fileUrl: string
  createDate: string
  /** "1" for an upload, "0" for a download. */
  taskType: '0' | '1'
  progress: number
  appendixId: string
  floatSize: number
  /** The request that adds an upload to its folder was sent, and the server hasn't refused it. */
  mayBeStored?: boolean
  /** Older versions stored the id of an upload here. */
  fileKey?: string
}

/** The device key of each list. `deleteTask` identifies a list by its index here. */
export const listNames = ['downloadTasks', 'downloadHistorys', 'uploadTasks', 'uploadHistorys'] as const

export type TransferListName = (typeof listNames)[number]
export type TransferListKind = 0 | 1 | 2 | 3

/** Not crypto.randomUUID(), because browsers offer it only over https. */
export const newId = () => `${Date.now()} ${Math.random()}`

function storedList(name: TransferListName): TransferTask[] {
  // No user would see a task without a user id.
  const stored: TransferTask[] = listOf(readRecord(name)).filter((task) => task?.userId)
  if (stored.every(({ id }) => id)) return stored
  // Older versions stored tasks without ids. Store the new ids at once, so that all open pages use the same ones.
  const withIds = stored.map((task) => ({ ...task, id: task.id ?? task.fileKey ?? newId() }))
  writeRecord(name, withIds)
  return withIds
}

/**
 * The transfers of all users of the phone, newest first. All open pages share them through the device store.
 * Each change replaces the whole array, because a thousand changes to a reactive array would take seconds on a phone.
 */
export const transferLists = shallowReactive(
  Object.fromEntries(listNames.map((name) => [name, storedList(name).map((task) => reactive(task))])),
) as Record<TransferListName, TransferTask[]>

/**
 * The ids of the tasks that this page has added, changed or removed, each with the text last written for it. If two
 * pages write at the same moment, one overwrites the other. So a change stays here until a later read finds it.
 */
const unconfirmedWrites = Object.fromEntries(listNames.map((name) => [name, new Map()])) as Record<
  TransferListName,
  Map<string, string>
>

const byId = (tasks: TransferTask[]) => new Map(tasks.map((task) => [task.id, task]))
const textOf = (task?: TransferTask): string => JSON.stringify(task) ?? 'removed'

/** The stored list with this page's changes in it. */
function mergedList(name: TransferListName, stored: TransferTask[]): TransferTask[] {
  const changed = byId(transferLists[name].filter(({ id }) => unconfirmedWrites[name].has(id)))
  const storedById = byId(stored)
  const added = [...changed.values()].filter(({ id }) => !storedById.has(id))
  const kept = stored.filter(({ id }) => changed.has(id) || !unconfirmedWrites[name].has(id))
  return [...added, ...kept.map((task) => changed.get(task.id) ?? task)]
}

const saveInterval = 1000
let savedAt = -saveInterval
let nextSave: ReturnType<typeof setTimeout> | undefined

/** Limits the writes, because each one stores a whole list: a write per file would block a phone for minutes. */
function saveSoon(): void {
  nextSave ??= setTimeout(save, savedAt + saveInterval - performance.now())
}

function save(): void {
  clearTimeout(nextSave)
  nextSave = undefined
  savedAt = performance.now()
  listNames.forEach(saveList)
}

function saveList(name: TransferListName): void {
  const pending = unconfirmedWrites[name]
  if (!pending.size) return
  const stored = storedList(name)
  const storedById = byId(stored)
  pending.forEach((text, id) => text === textOf(storedById.get(id)) && pending.delete(id))
  if (!pending.size) return
  // If the store is full, the old list stays, so that no waiting upload is lost. The next change tries again.
  if (!deviceStore.replace(name, JSON.stringify(mergedList(name, stored)))) return
  const current = byId(transferLists[name])
  for (const id of pending.keys()) pending.set(id, textOf(current.get(id)))
  saveSoon()
}

function markChanged(name: TransferListName, { id }: TransferTask): void {
  unconfirmedWrites[name].set(id, '')
  saveSoon()
}

// A hidden page may be closed without further notice.
document.addEventListener('visibilitychange', () => document.hidden && save())

/** Updates the existing task objects, because screens and running transfers refer to them. */
function loadStored(name: TransferListName): void {
  const existing = byId(transferLists[name])
  transferLists[name] = mergedList(name, storedList(name)).map((task) => {
    const current = existing.get(task.id)
    if (!current) return reactive(task)
    return runningInThisPage.has(task.id) ? current : Object.assign(current, task)
  })
}

window.addEventListener('storage', ({ key, newValue }) => {
  // Without a new value, the list was removed with the site's data. Keep this page's list.
  if (newValue) listNames.filter((name) => name === key).forEach(loadStored)
})

export function currentUserTransfers(name: TransferListName): TransferTask[] {
  const user = userInfo().userId
  return transferLists[name].filter(({ userId }) => userId === user)
}

/** Returns the reactive task: only changes to that object update the screen. */
export function addTask(name: TransferListName, task: TransferTask): TransferTask {
  const reactiveTask = reactive(task)
  transferLists[name] = [reactiveTask, ...transferLists[name]]
  markChanged(name, task)
  return reactiveTask
}

export function removeTask(name: TransferListName, task: TransferTask): void {
  transferLists[name] = transferLists[name].filter((other) => other !== task)
  markChanged(name, task)
}

/** Stores the changes of an unfinished task. */
export const saveTask = (task: TransferTask): void => markChanged(task.taskType === '1' ? 'uploadTasks' : 'downloadTasks', task)

export function setStatus(task: TransferTask, status: number): void {
  task.status = status
  if (status !== TransferTaskStatus.running) runningInThisPage.delete(task.id)
  else if (!runningInThisPage.has(task.id)) runningInThisPage.set(task.id, new AbortController())
  saveTask(task)
}

const unfinished = () => [...transferLists.downloadTasks, ...transferLists.uploadTasks]
const markFailed = (tasks: TransferTask[]) => tasks.forEach((task) => setStatus(task, TransferTaskStatus.failed))

whenSessionEnds(() => {
  runningInThisPage.forEach((controller) => controller.abort())
  markFailed(unfinished().filter(({ id }) => runningInThisPage.has(id)))
  runningInThisPage.clear()
})

/** A transfer stops when its page is closed. It is then marked as failed, so that the user can start it again. */
export async function failInterrupted(): Promise<void> {
  const { waiting, running } = TransferTaskStatus
  const isUnfinished = ({ id, status }: TransferTask) => (status === waiting || status === running) && !runningInThisPage.has(id)
  const tasks = unfinished().filter(isUnfinished)
  if (!tasks.length) return
  const elsewhere = await runningInOtherPages()
  markFailed(tasks.filter((task) => isUnfinished(task) && !elsewhere.has(task.id)))
}
void failInterrupted()

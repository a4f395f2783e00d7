import { reactive, shallowReactive } from 'vue'
import { listOf } from '@/api/call'
import { deviceStore, readRecord, writeRecord } from '@/utils/deviceStore'
import { userInfo } from '@/utils/session'
import { whenSessionEnds } from '@/utils/sessionEnd'
import { runningInOtherPages, runningInThisPage } from './runningTransfers'

export const TransferTaskStatus = { waiting: 0, done: 1, running: 2, failed: 3 } as const

/** A file on its way to or from the cloud disk. It outlives the screen that started it. */
export interface TransferTask {
  /** The phone keeps the file of an upload under this id, too. */
  id: string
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
  /** The id of an upload that an older version has stored. */
  fileKey?: string
}

/** The lists by the number under which `deleteTask` knows them; each is stored under its own name. */
export const listNames = ['downloadTasks', 'downloadHistorys', 'uploadTasks', 'uploadHistorys'] as const

export type TransferListName = (typeof listNames)[number]
export type TransferListKind = 0 | 1 | 2 | 3

/** Unlike a random UUID, this one also exists over plain http. */
export const newId = () => `${Date.now()} ${Math.random()}`

function storedList(name: TransferListName): TransferTask[] {
  // Nobody can find an entry that doesn't say whose it is.
  const stored: TransferTask[] = listOf(readRecord(name)).filter((task) => task?.userId)
  if (stored.every(({ id }) => id)) return stored
  // Written by an older version. All pages have to know these entries by the same ids.
  const withIds = stored.map((task) => ({ ...task, id: task.id ?? task.fileKey ?? newId() }))
  writeRecord(name, withIds)
  return withIds
}

/**
 * The four lists of transfers, newest first, of all who use the phone. Other open pages have the same lists: what one of
 * them changes is stored, and the others take it over from there. A list is replaced as a whole, because a thousand changes
 * of a watched list would take seconds on a phone.
 */
export const transferLists = shallowReactive(
  Object.fromEntries(listNames.map((name) => [name, storedList(name).map((task) => reactive(task))])),
) as Record<TransferListName, TransferTask[]>

/**
 * The entries that this page has added, changed or removed, by their ids, each with the text that was written for it. If
 * another page writes at the same moment, then one list replaces the other. So an entry stays here until it is found stored.
 */
const changes = Object.fromEntries(listNames.map((name) => [name, new Map()])) as Record<TransferListName, Map<string, string>>

const byId = (tasks: TransferTask[]) => new Map(tasks.map((task) => [task.id, task]))
const textOf = (task?: TransferTask): string => JSON.stringify(task) ?? 'removed'

/** The stored list with this page's changes in it. */
function mergedList(name: TransferListName, stored: TransferTask[]): TransferTask[] {
  const own = byId(transferLists[name].filter(({ id }) => changes[name].has(id)))
  const storedById = byId(stored)
  const added = [...own.values()].filter(({ id }) => !storedById.has(id))
  const kept = stored.filter(({ id }) => own.has(id) || !changes[name].has(id))
  return [...added, ...kept.map((task) => own.get(task.id) ?? task)]
}

const saveInterval = 1000
let savedAt = -saveInterval
let nextSave: ReturnType<typeof setTimeout> | undefined

/** Each write contains a whole list. If a thousand files arrived with a write each, they would keep a phone busy for minutes. */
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
  const pending = changes[name]
  if (!pending.size) return
  const stored = storedList(name)
  const storedById = byId(stored)
  pending.forEach((text, id) => text === textOf(storedById.get(id)) && pending.delete(id))
  if (!pending.size) return
  // If the store is full, then the former list stays, because it names files that wait for their upload. The next change
  // is another try.
  if (!deviceStore.replace(name, JSON.stringify(mergedList(name, stored)))) return
  const own = byId(transferLists[name])
  for (const id of pending.keys()) pending.set(id, textOf(own.get(id)))
  saveSoon()
}

function noteChange(name: TransferListName, { id }: TransferTask): void {
  changes[name].set(id, '')
  saveSoon()
}

// The last moment before the page may be closed.
document.addEventListener('visibilitychange', () => document.hidden && save())

/** Entries stay the same objects, because screens and running transfers hold them. */
function loadStored(name: TransferListName): void {
  const known = byId(transferLists[name])
  transferLists[name] = mergedList(name, storedList(name)).map((task) => {
    const own = known.get(task.id)
    if (!own) return reactive(task)
    return runningInThisPage.has(task.id) ? own : Object.assign(own, task)
  })
}

window.addEventListener('storage', ({ key, newValue }) => {
  // A list without a new value was removed with the site's data: this page keeps its own.
  if (newValue) listNames.filter((name) => name === key).forEach(loadStored)
})

/** What a list holds for the user who is logged in. */
export function currentUserTransfers(name: TransferListName): TransferTask[] {
  const user = userInfo().userId
  return transferLists[name].filter(({ userId }) => userId === user)
}

/** Gives the list's own view of the task, so that its progress shows. */
export function addTask(name: TransferListName, task: TransferTask): TransferTask {
  const shown = reactive(task)
  transferLists[name] = [shown, ...transferLists[name]]
  noteChange(name, task)
  return shown
}

export function removeTask(name: TransferListName, task: TransferTask): void {
  transferLists[name] = transferLists[name].filter((other) => other !== task)
  noteChange(name, task)
}

/** Stores a change of a task that isn't finished. */
export const saveTask = (task: TransferTask): void => noteChange(task.taskType === '1' ? 'uploadTasks' : 'downloadTasks', task)

export function setStatus(task: TransferTask, status: number): void {
  task.status = status
  if (status === TransferTaskStatus.running) runningInThisPage.add(task.id)
  else runningInThisPage.delete(task.id)
  saveTask(task)
}

const unfinished = () => [...transferLists.downloadTasks, ...transferLists.uploadTasks]
const fail = (tasks: TransferTask[]) => tasks.forEach((task) => setStatus(task, TransferTaskStatus.failed))

whenSessionEnds(() => {
  fail(unfinished().filter(({ id }) => runningInThisPage.has(id)))
  runningInThisPage.clear()
})

/** A transfer ends with its page. If no open page runs it, then it has failed, and its user can start it again. */
export async function failInterrupted(): Promise<void> {
  const { waiting, running } = TransferTaskStatus
  const isOpen = ({ id, status }: TransferTask) => (status === waiting || status === running) && !runningInThisPage.has(id)
  const tasks = unfinished().filter(isOpen)
  if (!tasks.length) return
  const elsewhere = await runningInOtherPages()
  fail(tasks.filter((task) => isOpen(task) && !elsewhere.has(task.id)))
}
void failInterrupted()

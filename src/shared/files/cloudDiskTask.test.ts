// jsdom's Blob has no text().
import { Blob } from 'node:buffer'
import { setMaxListeners } from 'node:events'
import axios, { AxiosError, type InternalAxiosRequestConfig } from 'axios'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { saveOnDevice } from '@/platform/download'
import { deviceStore, readRecord, writeRecord } from '@/utils/deviceStore'
import type { TransferTask } from './transferLists'

vi.mock('@/platform/download', () => ({ saveOnDevice: vi.fn() }))

/** The files in the phone's database. */
const keptFiles = vi.hoisted(() => new Map<string, unknown>())
// All stores share one map that `vi.resetModules()` doesn't touch, so the files survive a restart.
// `vi.mock` runs before the imports, which is why the map comes from `vi.hoisted`.
vi.mock('@/platform/database', () => ({
  idbStore: () => ({
    get: async (key: string) => keptFiles.get(key),
    put: async (key: string, file: unknown) => keptFiles.set(key, file),
    delete: async (key: string) => keptFiles.delete(key),
  }),
}))

/**
 * The name and the last part of the path differ, so that the tests can tell them apart. The query
 * in the path has to be kept in the file's address.
 */
const file = { appendixName: '船图.png', appendixPath: 'c/1.png?v=2', appendixSize: '1KB' }

/** The server's responses by the last part of the path. */
let responses: Record<string, (request: InternalAxiosRequestConfig) => unknown>
/**
 * What was last sent to each endpoint: the parsed JSON body, or else the parameters. The order of
 * the keys shows which step was reached last, as long as no step is repeated.
 */
let sent: Record<string, unknown>

// The application's HTTP client copies these defaults when `start()` imports it.
axios.defaults.adapter = async (request) => {
  // Takes the word right before the question mark, such as `singleDownLoadFile` in
  // "singleDownLoadFile?appendixId=A1". A request without a query would throw here.
  const name = request.url!.match(/(\w+)\?/)![1]!
  sent[name] = typeof request.data === 'string' ? JSON.parse(request.data) : request.params
  // The request has been noted before this line, so a test can wait for a step in `sent` while its
  // response is still pending.
  const response = await responses[name]!(request)
  // A file is passed on bare. Other responses get the code "200" unless they bring their own, and
  // an explicit `code: undefined` also replaces it.
  const data = response instanceof Blob ? response : { code: '200', ...(response as object) }
  return { data, status: 200, statusText: '', headers: {}, config: request }
}

/** Imports the modules again, as a restart of the application does. */
async function start() {
  // The new modules start with empty memory. What they know of earlier transfers has to come from
  // localStorage and `keptFiles`.
  vi.resetModules()
  // Both imports come after the same reset, so `cloudDiskTask` works on the very lists that are
  // returned here.
  const { transferLists } = await import('./transferLists')
  return { lists: transferLists, ...(await import('./cloudDiskTask')) }
}

/** A hidden page stores its changes immediately. */
function hidePage(): void {
  vi.spyOn(document, 'hidden', 'get').mockReturnValue(true)
  document.dispatchEvent(new Event('visibilitychange'))
}

/**
 * The file names in the four stored lists, after the page has written them. `undefined` means that
 * a list isn't stored, while [] means that it was stored empty.
 */
function stored() {
  hidePage()
  return (['downloadTasks', 'downloadHistorys', 'uploadTasks', 'uploadHistorys'] as const).map((key) =>
    readRecord<TransferTask[]>(key)?.map(({ fileName }) => fileName),
  )
}

/**
 * The request itself succeeds with HTTP status 200; the failure is only in the code of the body.
 */
const error = () => ({ code: '500' })

beforeEach(() => {
  localStorage.clear()
  keptFiles.clear()
  deviceStore.set('userInfo', JSON.stringify({ compId: 'C1', userId: 'U1' }))
  deviceStore.set('systemFileUrl', 'https://files.example/')
  sent = {}
  // By default every step succeeds. A test replaces the one response that it is about.
  responses = {
    uploadFiles: () => ({ data: file }),
    saveFiles: () => ({ data: ['A9'] }),
    saveFile: () => ({ code: '200' }),
    getFileList: () => ({ data: [file] }),
    singleDownLoadFile: () => new Blob(['picture']),
  }
})

afterEach(() => {
  // The first call writes the changes; the second finds them stored, so that no timer runs on into the next test.
  hidePage()
  hidePage()
})

test('an upload becomes an attachment in its folder and moves to the history', async () => {
  const { lists, addUploadTask, startUploadTask } = await start()
  addUploadTask(new File([], 'first.txt'), 'F1')
  const task = addUploadTask(new File([], '船图.png'), 'F1')
  expect(stored()).toEqual([undefined, undefined, ['船图.png', 'first.txt'], undefined])

  const progress: number[] = []
  // New tasks are put at the front, so index 0 is the upload under test and not first.txt.
  const note = () => void progress.push(lists.uploadTasks[0]!.progress)
  responses.uploadFiles = ({ onUploadProgress }) => {
    // Sending the file accounts for the first 80 percent, so one byte of three gives 26.67.
    // Progress is at 80 when `saveFiles` is requested and at 90 when `saveFile` is.
    onUploadProgress!({ loaded: 1, total: 3 } as never)
    note()
    return { data: file }
  }
  responses.saveFiles = () => (note(), { data: ['A9'] })
  responses.saveFile = () => (note(), {})
  const whenDone = vi.fn()
  await startUploadTask(new File([], '船图.png'), 'common', task, whenDone)

  expect(progress).toEqual([26.67, 80, 90])
  expect(sent.saveFiles).toEqual({
    newAppendixs: [
      {
        ...file,
        appendixType: 'B',
        fromTableName: 'common_appendix',
        uid: 'U1',
        url: file.appendixPath,
        name: '船图.png',
        status: 'success',
      },
    ],
    oldAppendixIds: '',
  })
  expect(sent.saveFile).toEqual({ appendixIds: ['A9'], folderId: 'F1', compId: 'C1', filePath: file.appendixPath })
  expect(stored()).toEqual([undefined, undefined, ['first.txt'], ['船图.png']])
  const fileUrl = 'https://files.example/c/1.png?v=2'
  expect(lists.uploadHistorys[0]).toMatchObject({ status: 1, progress: 100, size: '1KB', fileUrl })
  expect(whenDone).toHaveBeenCalledWith('F1', 100)
  // Two files were kept. The finished upload has given up its file, and the one that remains
  // belongs to first.txt, which is still waiting.
  expect(keptFiles.size).toBe(1)
})

test('a failed upload can be repeated after a restart, and no longer counts as unfinished work', async () => {
  const before = await start()
  const task = before.addUploadTask(new File([], 'a.txt'), 'F1')
  responses.saveFiles = error
  await before.startUploadTask(new File([], 'a.txt'), 'common', task)
  expect(task).toMatchObject({ status: 3, progress: 80 })
  // Has to be imported after `start()`, or it would belong to another set of modules and know
  // nothing of these tasks.
  const { hasUnfinishedWork } = await import('@/utils/unfinished')
  expect(hasUnfinishedWork()).toBe(false)

  // Writes the failed task to the store before the restart discards it from memory.
  hidePage()
  const { lists, startUploadAgain } = await start()
  expect(lists.uploadTasks).toMatchObject([{ fileName: 'a.txt', status: 3 }])
  responses.saveFiles = () => ({ data: ['A9'] })
  // No file is passed this time; it has to come from the phone's database.
  await startUploadAgain(lists.uploadTasks[0]!)
  expect([lists.uploadTasks, lists.uploadHistorys]).toMatchObject([[], [{ fileName: 'a.txt', status: 1 }]])
})

test('a full store keeps the uploads that it knows, and takes the others as soon as it has room', async () => {
  const { addUploadTask } = await start()
  addUploadTask(new File([], 'first.txt'), 'F1')
  expect(stored()[2]).toEqual(['first.txt'])
  const full = vi.spyOn(Storage.prototype, 'setItem').mockImplementation(() => {
    throw new DOMException('The quota has been exceeded.', 'QuotaExceededError')
  })
  addUploadTask(new File([], 'second.txt'), 'F1')
  hidePage()
  // The failed write leaves the earlier entry as it was, so first.txt is still stored while
  // second.txt exists in memory only.
  expect(localStorage.getItem('uploadTasks')).toContain('first.txt')
  full.mockRestore()
  expect(stored()[2]).toEqual(['second.txt', 'first.txt'])
})

// Two cases fail without an error code: `saveFiles` succeeds but names no attachment to put in the
// folder, and `saveFile` answers without any code, which must not pass for success.
test.each([
  ['uploadFiles', error],
  ['saveFiles', error],
  ['saveFiles', () => ({ data: [] })],
  ['saveFile', error],
  ['saveFile', () => ({ code: undefined })],
])('an upload fails if its step %s fails', async (step, response) => {
  const { lists, addUploadTask, startUploadTask } = await start()
  responses[step] = response
  const whenDone = vi.fn()
  await startUploadTask(new File([], 'a.txt'), 'common', addUploadTask(new File([], 'a.txt'), 'F1'), whenDone)
  expect([lists.uploadTasks, lists.uploadHistorys]).toMatchObject([[{ fileName: 'a.txt', status: 3 }], []])
  // The file is kept for another try, and the callback isn't told of a finished upload.
  expect([keptFiles.size, whenDone.mock.calls.length]).toEqual([1, 0])
})

test('if the last response of an upload is lost, the file may be in the folder, also after a second try fails', async () => {
  const { addUploadTask, startUploadTask } = await start()
  const task = addUploadTask(new File([], 'a.txt'), 'F1')
  vi.spyOn(console, 'warn').mockReturnValue()
  // The request has gone out but no answer arrives, so the client can't know whether the server
  // has carried it out.
  const lost = (request: InternalAxiosRequestConfig) => Promise.reject(new AxiosError('Network Error', 'ERR_NETWORK', request))
  const states = []
  // A refusal alone leaves no doubt, so the mark is false at first. The lost answer sets it, and
  // the refusal after that must not clear it, since the second try may have stored the file.
  for (const response of [error, lost, error]) {
    responses.saveFile = response
    await startUploadTask(new File([], 'a.txt'), 'common', task)
    states.push([task.status, !!task.mayBeStored])
  }
  expect(states).toEqual([[3, false], [3, true], [3, true]])
})

test('keeps the tasks of another page, and restores a task that the other page has overwritten', async () => {
  const { lists, addUploadTask } = await start()
  const own = addUploadTask(new File([], 'own.txt'), 'F1')
  hidePage()
  const other = { ...own, id: 'other', fileName: 'other.txt' }
  // Writes to the store directly, as another page would, and thereby drops own.txt from it.
  writeRecord('uploadTasks', [other])
  expect(stored()[2]).toEqual(['own.txt', 'other.txt'])
  // own.txt is now found in the store again. If it disappears after this, that counts as a removal
  // and it isn't restored.
  hidePage()

  // A task that the other page removes later stays removed.
  writeRecord('uploadTasks', [other])
  // Browsers send this event to the other pages only, so the test has to dispatch it itself. The
  // new value is no list, which shows that the tasks are read from the store.
  window.dispatchEvent(new StorageEvent('storage', { key: 'uploadTasks', newValue: 'changed' }))
  expect([lists.uploadTasks.map(({ fileName }) => fileName), stored()[2]]).toEqual([['other.txt'], ['other.txt']])
})

test('uploads of an older version can be sent, even if the stored list is partly invalid', async () => {
  // Such a task has no `id`; its file is found under the separate `fileKey`.
  const { id: _id, ...old } = (await start()).addUploadTask(new File([], 'a.txt'), 'F1')
  keptFiles.set('K1', new File([], 'a.txt'))
  // The five invalid entries are dropped one by one and the last is kept. A stored value that
  // isn't a list counts as an empty one.
  writeRecord('uploadTasks', [null, 5, 'text', [], {}, { ...old, fileKey: 'K1' }])
  writeRecord('downloadTasks', { not: 'a list' })
  writeRecord('uploadHistorys', [null])
  const { lists, startUploadAgain } = await start()
  expect(lists).toMatchObject({ downloadTasks: [], uploadTasks: [{ fileName: 'a.txt' }], uploadHistorys: [] })
  await startUploadAgain(lists.uploadTasks[0]!)
  expect(lists).toMatchObject({ uploadTasks: [], uploadHistorys: [{ fileName: 'a.txt', status: 1 }] })
})

test('removes an upload if its file is missing or the user deletes it', async () => {
  const { lists, addUploadTask, startUploadAgain, deleteTask } = await start()
  const [missing, other] = ['a.txt', 'b.txt'].map((name) => addUploadTask(new File([], name), 'F1')) as [TransferTask, TransferTask]
  // Files are kept under the id of their task, so this removes the file and leaves the task.
  keptFiles.delete(missing.id)
  await startUploadAgain(missing)
  // The number selects the list, counted as in `stored()`: 0 for running downloads, 1 for finished
  // ones and 2 for uploads.
  deleteTask(other, 2)
  expect([sent, lists.uploadTasks, keptFiles.size]).toEqual([{}, [], 0])
})

/** Responds only when the request is aborted. */
const untilAborted = ({ signal }: InternalAxiosRequestConfig) =>
  new Promise((_, reject) => signal!.addEventListener!('abort', () => reject(new AxiosError('canceled', 'ERR_CANCELED'))))

test.each(['uploadFiles', 'saveFiles', 'saveFile'])(
  'an upload that the user deletes during its step %s ends there, and is not listed as finished',
  async (step) => {
    vi.spyOn(console, 'warn').mockReturnValue()
    const { lists, addUploadTask, startUploadTask, deleteTask } = await start()
    responses[step] = untilAborted
    const task = addUploadTask(new File([], 'a.txt'), 'F1')
    const end = startUploadTask(new File([], 'a.txt'), 'common', task)
    // Deletes only once the step has been requested; an earlier deletion would not test that a
    // running request is aborted.
    await vi.waitFor(() => expect(sent).toHaveProperty(step))
    deleteTask(task, 2)
    // The promise has to resolve although the request was aborted, or the test would fail here.
    await end
    // The step that was aborted is the last one sent, so none of the later ones has started.
    expect(Object.keys(sent).at(-1)).toBe(step)
    expect([lists.uploadTasks, lists.uploadHistorys, stored()[2]]).toEqual([[], [], []])
  },
)

test('a deleted download frees its place for the next one', async () => {
  vi.spyOn(console, 'warn').mockReturnValue()
  const { lists, addDownloadTask, deleteTask } = await start()
  const requested: string[] = []
  responses.singleDownLoadFile = (request) => {
    requested.push(request.url!.match(/appendixId=(\w+)/)![1]!)
    // The first four downloads hang and take up all places. Later ones finish at once.
    return requested.length > 4 ? new Blob(['picture']) : untilAborted(request)
  }
  const tasks = ['A1', 'A2', 'A3', 'A4', 'A5', 'A6'].map((id) => addDownloadTask(id, id, 'F1'))
  await vi.waitFor(() => expect(requested).toHaveLength(4))
  deleteTask(tasks[0]!, 0)
  // Deleting A1 frees a single place. A5 takes it and finishes, and A6 follows, while A2 to A4
  // still wait.
  await vi.waitFor(() => expect(requested).toEqual(['A1', 'A2', 'A3', 'A4', 'A5', 'A6']))
  expect(lists.downloadHistorys.map(({ appendixId }) => appendixId)).toEqual(['A6', 'A5'])
  expect(saveOnDevice).toHaveBeenCalledTimes(2)
})

test('stores two files with the same name separately', async () => {
  const { addUploadTask } = await start()
  // With the clock standing still and equal names, neither the time nor the name is enough to tell
  // the two ids apart.
  vi.spyOn(Date, 'now').mockReturnValue(0)
  const files = [new File(['front'], 'image.jpg'), new File(['back'], 'image.jpg')]
  const tasks = files.map((file) => addUploadTask(file, 'F1'))
  expect(tasks.map(({ id }) => keptFiles.get(id))).toEqual(files)
  expect(keptFiles.size).toBe(2)
})

test('transfers stop when the session ends, and only their own user can see them', async () => {
  const { addUploadTask, startUploadTask, startUploadAgain, addDownloadTask } = await start()
  const { listNames, currentUserTransfers } = await import('./transferLists')
  const { endSession } = await import('@/utils/sessionEnd')
  const transfers = () => listNames.flatMap((name) => currentUserTransfers(name).map(({ fileName, status }) => [fileName, status]))
  const upload = addUploadTask(new File([], 'a.txt'), 'F1')
  let signal: AbortSignal | undefined
  responses.saveFiles = (request) => {
    signal = request.signal as AbortSignal
    // This request doesn't react to its abort, so the state of the upload after the end of the
    // session can't depend on a response.
    return new Promise(() => {})
  }
  void startUploadTask(new File([], 'a.txt'), 'common', upload)
  addDownloadTask('A1', '船图', 'F1')
  await vi.waitFor(() => expect(transfers()).toEqual([['船图.png', 1], ['a.txt', 2]]))

  endSession()
  expect(signal?.aborted).toBe(true)
  // Another user of the same company: the company alone doesn't give access to the transfers.
  deviceStore.set('userInfo', JSON.stringify({ compId: 'C1', userId: 'U2' }))
  expect(transfers()).toEqual([])
  deviceStore.set('userInfo', JSON.stringify({ compId: 'C1', userId: 'U1' }))
  // The finished download is unchanged. The upload that was running, status 2, now counts as
  // failed, status 3, and can be repeated.
  expect(transfers()).toEqual([['船图.png', 1], ['a.txt', 3]])
  responses.saveFiles = () => ({ data: ['A9'] })
  // The signal of the ended session stays aborted, so this works only if the new try uses another
  // one.
  await startUploadAgain(upload)
  expect(transfers()).toEqual([['船图.png', 1], ['a.txt', 1]])
})

test('the progress of a download never decreases, and the file is saved under its name', async () => {
  const { lists, addDownloadTask } = await start()
  const progress: number[] = []
  responses.singleDownLoadFile = ({ onDownloadProgress }) => {
    // The size "1KB" is 1024 bytes and progress starts at 5: 512 bytes give 5 + 95 / 2 = 52.5. The
    // 100 bytes after that would lower it and are ignored, and 5000 bytes are more than the whole
    // file, so progress stops at 99.
    for (const loaded of [0, 512, 100, 5000]) {
      onDownloadProgress!({ loaded } as never)
      progress.push(lists.downloadTasks[0]!.progress)
    }
    return new Blob(['picture'])
  }
  addDownloadTask('A1', '船图', 'F1')
  // The task was added without an extension; the name in the history has the one from the server.
  // Nothing was uploaded, so those two lists aren't stored.
  await vi.waitFor(() => expect(stored()).toEqual([[], ['船图.png'], undefined, undefined]))
  expect(progress).toEqual([5, 52.5, 52.5, 99])
  expect(sent.getFileList).toEqual({ appendixIds: 'A1' })
  expect(saveOnDevice).toHaveBeenCalledWith('https://files.example/c/1.png?v=2', '1.png', expect.any(Blob))
})

test('downloads a folder four files at a time with few writes, and skips deleted tasks', async () => {
  const { lists, addDownloadTask, deleteTask } = await start()
  const { hasUnfinishedWork } = await import('@/utils/unfinished')
  const { sessionSignal } = await import('@/utils/sessionEnd')
  // Each waiting download listens for the end of the session. Node.js warns of more than ten listeners.
  setMaxListeners(50, sessionSignal())
  const write = vi.spyOn(Storage.prototype, 'setItem')
  let running = 0
  const counts = new Set<number>()
  responses.getFileList = async () => {
    // A download counts as running from the lookup of its file until the server sends it, so the
    // limit has to cover both requests.
    counts.add(++running)
    // Waits for a timer, which gives further downloads the chance to start if nothing holds them
    // back.
    await new Promise((resolve) => setTimeout(resolve))
    return { data: [file] }
  }
  responses.singleDownLoadFile = () => (running--, new Blob(['picture']))
  const tasks = Array.from({ length: 50 }, (_, index) => addDownloadTask(`A${index}`, '船图', 'F1'))
  // This task is still waiting for a place. It must be skipped when its turn comes, which leaves
  // 49 finished downloads.
  deleteTask(tasks[49]!, 0)
  await vi.waitFor(() => expect(hasUnfinishedWork()).toBe(false))
  expect([lists.downloadTasks.length, lists.downloadHistorys.length, Math.max(...counts)]).toEqual([0, 49, 4])
  // Fifty tasks change several times each, so the changes have to be gathered into a few writes.
  expect(write.mock.calls.length).toBeLessThan(10)
})

// Sizes are expected as texts such as "1KB", so the bare number 2048 counts as unknown just as
// null does.
test.each([null, 2048])('without a known size (%j) the progress stays at 5 %%, and without a name the file keeps the name of its task', async (size) => {
  const { lists, addDownloadTask } = await start()
  let progress = 0
  responses.getFileList = () => ({ data: [{ appendixName: null, appendixPath: 'c/9', appendixSize: size }] })
  responses.singleDownLoadFile = ({ onDownloadProgress }) => {
    // If 2048 were taken as bytes, these 1500 would move the progress to about 75.
    onDownloadProgress!({ loaded: 1500 } as never)
    progress = lists.downloadTasks[0]!.progress
    return new Blob(['drawing'])
  }
  addDownloadTask('A1', '船图.dwg', 'F1')
  await vi.waitFor(() => expect(stored()[1]).toEqual(['船图.dwg']))
  expect(progress).toBe(5)
  expect(saveOnDevice).toHaveBeenLastCalledWith('https://files.example/c/9', '船图.dwg', expect.any(Blob))
})

test('a network error while looking up the file fails the download without a dialog or logout', async () => {
  const { addDownloadTask } = await start()
  const warn = vi.spyOn(console, 'warn').mockReturnValue()
  const { onLoginRequired } = await import('@/utils/request')
  const toLogin = vi.fn()
  onLoginRequired(toLogin)
  deviceStore.set('isOnline', 'true')
  responses.getFileList = (config) => {
    // The error carries a request but no response, which is how axios reports that no answer came.
    throw new AxiosError('Network Error', 'ERR_NETWORK', config, {})
  }
  const task = addDownloadTask('A1', '船图', 'F1')
  await vi.waitFor(() => expect(task.status).toBe(3))
  expect([toLogin.mock.calls.length, document.querySelector('.van-dialog')]).toEqual([0, null])
  expect(warn.mock.calls).toEqual([['request failed:', 'ERR_NETWORK', 'no answer']])
})

test('an error response instead of the file fails the download, which can then be repeated', async () => {
  const { lists, addDownloadTask, startDownloadTask, deleteTask } = await start()
  // The download asks for a blob, so even an error message arrives as one and has to be recognised
  // by its content.
  responses.singleDownLoadFile = () => new Blob(['{"code":"500"}'], { type: 'application/json' })
  const task = addDownloadTask('A1', '船图', 'F1')
  await vi.waitFor(() => expect(task).toMatchObject({ status: 3, progress: 5 }))

  // A real JSON file has the same type as an error message but no error code, and has to be saved
  // like other files.
  responses.singleDownLoadFile = () => new Blob(['{"sheets": []}'], { type: 'application/json' })
  // The lookup would fail now, so the second try has to manage with what the first one found out
  // about the file.
  responses.getFileList = error
  await startDownloadTask(task)
  expect(lists.downloadHistorys).toMatchObject([{ status: 1 }])
  // The number of the list may also be given as a text.
  deleteTask(lists.downloadHistorys[0]!, '1')
  expect(stored()).toEqual([[], [], undefined, undefined])
})

/*
 * Runs useFeedbackFiles in a component that renders nothing, against a tiny server made of mocks.
 * The server's memory is serverList: open() fills it, noticeGetLatest reads it and
 * noticeBindFeedbackFile overwrites it. A test can therefore play a colleague by changing
 * serverList after open(). Most checks compare the complete id lists that were sent, in the order
 * of the calls.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { defineComponent, shallowRef } from 'vue'
import { createMemoryHistory, createRouter } from 'vue-router'
import { beforeEach, expect, test, vi } from 'vitest'
import type { Data } from '@/api/call'
import * as fileCalls from '@/api/files'
import { noticeBindFeedbackFile, noticeGetLatest } from '@/api/notice'
import { deviceStore, writeRecord } from '@/utils/deviceStore'
import { alert, confirm } from '@/utils/dialogs'
import { useFeedbackFiles } from './useFeedbackFiles'

vi.mock('@/api/files')
vi.mock('@/api/notice')
// Only alert and confirm are replaced, so that no test waits for a user and errors can be counted.
vi.mock('@/utils/dialogs', async (original) => ({ ...(await original<object>()), alert: vi.fn(), confirm: vi.fn() }))

const { getFileList, saveFiles, uploadFilesRequest } = vi.mocked(fileCalls)
const bound = vi.mocked(noticeBindFeedbackFile)
const response = <Data>(data: Data) => ({ code: '200', data })
/**
 * The id also serves as name and path, which keeps the expected values short.
 */
const storedFile = (appendixId: string) => ({ appendixId, appendixName: appendixId, appendixPath: appendixId, appendixSize: '1KB' })
const sentLists = () => bound.mock.calls.map(([body]) => (body as Data).receiveAttachmentPath)

/** The file ids that the server has for the notice. */
let serverList: string | null

/** Opens the feedback of a notice with these file ids. */
async function open(stored: string | null, id: string | number = 'N1') {
  // Each call replaces the server's list, so a second open() in a test starts from its own ids.
  serverList = stored
  // Empty at first, as on a screen whose notice is still loading. The value is set after the mount
  // and reaches the composable through its watcher.
  const notice = shallowRef<Data>()
  const component = defineComponent({ setup: () => useFeedbackFiles(notice), render: () => null })
  const router = createRouter({ history: createMemoryHistory(), routes: [{ path: '/', component }] })
  // The instance unwraps refs, so shown taken out of it is the value of that moment. To follow
  // changes, a test has to read feedback.shown again.
  const feedback = mount(component, { global: { plugins: [router] } }).vm
  notice.value = { id, receiveAttachmentPath: stored }
  await flushPromises()
  return feedback
}

beforeEach(() => {
  vi.clearAllMocks()
  writeRecord('isOnline', true)
  deviceStore.set('systemFileUrl', 'http://files/')
  // clearAllMocks forgets only the calls. The reset here also drops an implementation that an
  // earlier test has set.
  bound.mockReset().mockImplementation(async (body) => {
    serverList = (body as Data).receiveAttachmentPath
    return response(null)
  })
  // Reads serverList at the time of the call, so each change builds on the one saved before. The
  // id in the answer is N1 whatever was asked.
  vi.mocked(noticeGetLatest).mockImplementation(async () => response({ id: 'N1', receiveAttachmentPath: serverList }))
  vi.mocked(confirm).mockResolvedValue(true)
  getFileList.mockImplementation(async (query) =>
    response((query as { appendixIds: string }).appendixIds.split(',').map(storedFile)),
  )
  // The upload answers with an id too, but the notice must get the one from saveFiles. If the
  // wrong one were used, 'not ours' would appear in the sent lists.
  uploadFilesRequest.mockImplementation(async ({ name }) => response({ ...storedFile(name), appendixId: 'not ours' }))
  saveFiles.mockResolvedValue(response(['C']))
})

test('a new file is added to the ids in the notice, even if its files failed to load', async () => {
  // The ids in the notice are known even so, and they must not be lost because their details are
  // missing.
  getFileList.mockRejectedValue(new Error('502'))
  const { add, shown } = await open('A,B')
  expect(shown).toMatchObject({ data: undefined, failed: true })
  // Two taps at once: the second is ignored while the first is being sent, so C is added only
  // once.
  await Promise.all([add(new File([''], 'c')), add(new File([''], 'c'))])
  // A notice without files: the list has to become 'C', with no empty id or comma before it.
  await (await open(null)).add(new File([''], 'c'))
  expect(sentLists()).toEqual(['A,B,C', 'C'])
  const uploaded = { appendixName: 'c', appendixPath: 'c', appendixSize: '1KB', appendixType: 'B' }
  const attachment = { ...uploaded, fromTableName: 'ism_circular_management_info', name: 'c', vesselId: 'null' }
  expect(saveFiles.mock.calls[0]).toEqual([
    { newAppendixs: [{ ...attachment, status: 'success', url: 'http://files/c' }], oldAppendixIds: '' },
  ])
})

test('each change includes the earlier ones, even before the notice has reloaded', async () => {
  // The first file gets the id B, the next one C from beforeEach.
  saveFiles.mockResolvedValueOnce(response(['B']))
  const { add, remove } = await open('A')
  for (const name of ['b', 'c']) await add(new File([''], name))
  await remove(storedFile('A'))
  // The notice in the component still says 'A' all the time. The list grows from A to A,B and
  // A,B,C, and then loses A.
  expect(sentLists()).toEqual(['A,B', 'A,B,C', 'B,C'])
})

test('what a colleague has added stays, what he has removed is gone, and two changes at the same time are both saved', async () => {
  // The server sends some ids as numbers.
  const [first, second] = [await open('A,B', 7), await open('A,B', '7')]
  // Both screens show A and B, but a colleague has meanwhile removed A and added X.
  serverList = 'B,X'
  saveFiles.mockResolvedValueOnce(response(['D']))
  // If both changes read 'B,X' before either was saved, the later one would overwrite the other's
  // file. The ids 7 and '7' have to count as the same notice for this.
  await Promise.all([first.add(new File([''], 'd')), second.add(new File([''], 'c'))])
  // Sorted, because the order of the two changes doesn't matter here.
  expect(serverList!.split(',').sort()).toEqual(['B', 'C', 'D', 'X'])
})

test.each<[string, () => unknown]>([
  ['the notice can not be read again', () => vi.mocked(noticeGetLatest).mockRejectedValue(new Error('502'))],
  ['the notice is gone', () => vi.mocked(noticeGetLatest).mockResolvedValue(response(null))],
  ['the server creates no attachment', () => saveFiles.mockResolvedValue(response([]))],
])('if %s, nothing is saved and an error appears', async (_, fail) => {
  vi.spyOn(console, 'warn').mockReturnValue()
  const { add } = await open('A')
  // Only after open(), so that the notice itself loads normally and just the change meets the
  // failure.
  fail()
  await add(new File([''], 'c'))
  expect([bound.mock.calls, vi.mocked(alert).mock.calls.length]).toEqual([[], 1])
})

test('if a file can not be saved, the notice stays unchanged and an error appears', async () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue()
  saveFiles.mockRejectedValue({ code: 'FULL' })
  await (await open('A')).add(new File([''], 'c'))
  expect(bound).not.toHaveBeenCalled()
  expect(alert).toHaveBeenCalledTimes(1)
  expect(warn.mock.calls).toEqual([['保存文件信息出错, error =', 'FULL', '']])
})

test('a file that the user agrees to remove disappears at once, and comes back if the server fails to remove it', async () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue()
  const feedback = await open('A,B,C')
  // Reads the current value at each call, since the list changes several times below.
  const shown = () => feedback.shown.data?.map(({ appendixId }) => appendixId)
  // The user declines once. The later questions get the yes from beforeEach.
  vi.mocked(confirm).mockResolvedValueOnce(false)
  await feedback.remove(storedFile('B'))
  expect([shown(), bound.mock.calls]).toEqual([['A', 'B', 'C'], []])
  let refuse = () => {}
  // Keeps the request open until refuse() is called, so the test can look at the list in between.
  bound.mockReturnValueOnce(new Promise((_, reject) => (refuse = () => reject({ code: 'BUSY' }))))
  const removing = feedback.remove(storedFile('B'))
  await vi.waitFor(() => expect(shown()).toEqual(['A', 'C']))
  refuse()
  await removing
  // B returns to its old place, because it was only hidden and the loaded list was left alone.
  expect([shown(), vi.mocked(alert).mock.calls.length]).toEqual([['A', 'B', 'C'], 1])
  expect(warn.mock.calls).toEqual([['绑定学习反馈文件失败，error =', 'BUSY', '']])
  for (const id of ['A', 'B', 'C']) await feedback.remove(storedFile(id))
  // The first entry is the refused attempt, which left serverList at A,B,C. The removals then
  // start from there and end with an empty text.
  expect(sentLists()).toEqual(['A,C', 'B,C', 'C', ''])
})

test('a file is removed also if the server sends its id as a number', async () => {
  const { remove } = await open('7,8')
  // The ids of the notice are texts, so a strict comparison with the number 7 would remove
  // nothing.
  await remove({ ...storedFile('7'), appendixId: 7 as unknown as string })
  expect(sentLists()).toEqual(['8'])
})

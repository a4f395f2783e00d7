// @vitest-environment jsdom
import { flushPromises, mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { beforeEach, expect, test, vi } from 'vitest'
import { dataManagerFolderRemoveFolderFile } from '@/api/cloudDisk'
import { writeRecord } from '@/utils/deviceStore'
import { confirm, toast, toastFailure, toastSuccess } from '@/utils/dialogs'
import FileActions from './FileActions.vue'
import { transferLists, type TransferTask } from './transferLists'

vi.mock('@/api/cloudDisk')
// Replaces four functions and keeps the rest of the module as it is, for other code that imports
// it.
vi.mock('@/utils/dialogs', async (original) => ({
  ...(await original<object>()),
  confirm: vi.fn(),
  toast: vi.fn(),
  toastFailure: vi.fn(),
  toastSuccess: vi.fn(),
}))

const transfer = (fileUrl: string) => ({ fileUrl, fileName: fileUrl }) as TransferTask

/**
 * Opens a file with `query` in the address and `handedOver` in the history state of the window,
 * which the router's memory history leaves alone. The returned function taps the third button; if
 * there is none, it does nothing.
 */
async function show(query: Record<string, string>, handedOver = {}) {
  history.replaceState({ handedOver }, '')
  const component = { render: () => null }
  const router = createRouter({ history: createMemoryHistory(), routes: [{ path: '/:any(.*)', component }] })
  await router.push({ path: '/', query })
  const actions = mount(FileActions, { global: { plugins: [router] } })
  return async () => {
    await actions.findAll('button')[2]?.trigger('click')
    await flushPromises()
  }
}
const uploads = () => transferLists.uploadHistorys.map(({ fileUrl }) => fileUrl)

beforeEach(() => {
  vi.clearAllMocks()
  writeRecord('rules', { resourceIds: [] })
  vi.mocked(confirm).mockResolvedValue(true)
  // Replaces the entries in place, so that everything that holds this array sees the new ones.
  transferLists.uploadHistorys.splice(0, Infinity, transfer('a'), transfer('b'))
})

test('deletes the opened transfer even if newer ones have been added before it', async () => {
  const remove = await show({ url: 'b', type: '3', index: '1' })
  // The address still says index 1, but that is now "a". The entry has to be found by its url.
  transferLists.uploadHistorys.unshift(transfer('c'))
  vi.mocked(confirm).mockResolvedValueOnce(false)
  await remove()
  expect([uploads(), vi.mocked(toastFailure).mock.calls.length]).toEqual([['c', 'a', 'b'], 1])
  await remove()
  expect(uploads()).toEqual(['c', 'a'])
  // The entry is already gone, so this tap must not report a second success.
  await remove()
  expect([uploads(), vi.mocked(toastSuccess).mock.calls.length]).toEqual([['c', 'a'], 1])
})

test('deletes a file of the cloud disk on the server, if the user has the permission', async () => {
  // The two ids differ to show which one counts: the server is sent D1 from the history state, not
  // D2 from the address.
  const remove = await show({ url: 'a', fileId: 'D2' }, { fileId: 'D1' })
  await remove()
  expect([vi.mocked(toast).mock.calls.length, vi.mocked(confirm).mock.calls.length]).toEqual([1, 0])
  writeRecord('rules', { resourceIds: ['DataManager-Manage'] })
  await remove()
  expect(dataManagerFolderRemoveFolderFile).toHaveBeenCalledWith([{ id: 'D1', type: 'FILE' }])
  // The transfer "a" has the same url as the deleted file, and still stays in the list.
  expect(uploads()).toEqual(['a', 'b'])
})

test('a file id in the address deletes nothing', async () => {
  writeRecord('rules', { resourceIds: ['DataManager-Manage'] })
  // The permission is there and the address even claims `canEdit`, so the missing id in the
  // history state is what prevents the deletion.
  const remove = await show({ url: 'c', fileId: 'D1', canEdit: '1' })
  await remove()
  expect(confirm).not.toHaveBeenCalled()
  expect(dataManagerFolderRemoveFolderFile).not.toHaveBeenCalled()
})

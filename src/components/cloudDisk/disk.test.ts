/*
 * Tests the cloud disk's parts on mocked server calls: paging through a folder, selecting rows,
 * downloading, the actions a permission allows, and the choice of a target folder. By default the
 * server has one folder and a file on each page, and a test overrides this where it needs a
 * failure or an empty answer. `show` mounts the screens that need a router.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { effectScope, nextTick, shallowReactive, type Component } from 'vue'
import { createMemoryHistory, createRouter } from 'vue-router'
import { beforeEach, expect, test, vi } from 'vitest'
import { dataManagerFileFindFileUnderFolder, dataManagerFolderGetDataManagerFolderList } from '@/api/cloudDisk'
import type { Data } from '@/api/call'
import { addDownloadTask } from '@/shared/files/cloudDiskTask'
import { writeRecord } from '@/utils/deviceStore'
import { toast, toastFailure } from '@/utils/dialogs'
import CloudDiskMove from './CloudDiskMove.vue'
import { fileEntry, folderEntry, fullName, type DiskEntry } from './diskEntry'
import { download } from './download'
import { fetchFolderPage } from './fetchFolderPage'
import SelectionBar from './SelectionBar.vue'
import { useSelection } from './useSelection'

vi.mock('@/api/cloudDisk')
vi.mock('@/shared/files/cloudDiskTask')
vi.mock('@/utils/dialogs')

const findFiles = vi.mocked(dataManagerFileFindFileUnderFolder)
const findFolders = vi.mocked(dataManagerFolderGetDataManagerFolderList)
const folder = folderEntry({ folderId: 'F1', name: '图纸' })
const file = fileEntry({ fileId: 'D1', fileName: '总图', fileInfoType: '.pdf文件', appendixId: 'A1' })

// Clearing the mocks removes their recorded calls but not their implementations, so the defaults
// are set again to replace what the previous test has set.
beforeEach(() => {
  vi.clearAllMocks()
  findFolders.mockResolvedValue({ data: [{ folderId: 'F1', name: '图纸' }] })
  findFiles.mockImplementation(async (query) => {
    const { currentPage } = query as Data
    return { data: { records: [{ fileId: `D${currentPage}`, fileName: '总图', fileInfoType: '.pdf文件' }], total: 23 } }
  })
})

test('the first page of a folder starts with its subfolders; files follow until the last page', async () => {
  const page = async (currentPage: number, folderId = 'F9') => {
    const { data } = await fetchFolderPage({ folderId, fileName: '图', sortedBy: 'fileName', currentPage, pageSize: 10 })
    return [data!.records!.map(fullName), data!.total]
  }
  // With 23 files and ten to a page, pages 1 and 2 end at 10 and 20, so more follow and the total
  // is Infinity. Page 3 reaches 30, which makes it the last, with a total of 0.
  expect([await page(1), await page(2), await page(3)]).toEqual([
    [['图纸', '总图.pdf'], Infinity],
    [['总图.pdf'], Infinity],
    [['总图.pdf'], 0],
  ])
  // Three pages were read, but the subfolders were requested only for the first.
  expect(findFolders.mock.calls).toEqual([[{ fileName: '图', orderColumn: 'fileName', orderBy: 'ASC', parentFolderId: 'F9' }]])
  // Without a folder id no files are requested, so the first page is also the last.
  expect(await page(1, '')).toEqual([['图纸'], 0])
})

test('a response without a list counts as an empty folder', async () => {
  findFolders.mockResolvedValue({ data: {} })
  findFiles.mockResolvedValue({ data: { records: 'none', total: 0 } })
  const query = { folderId: 'F9', fileName: '', sortedBy: 'fileName', currentPage: 1, pageSize: 10 } as const
  expect(await fetchFolderPage(query)).toEqual({ data: { records: [], total: 0 } })
})

test('a row that leaves the list is deselected, but a reloaded row stays selected', async () => {
  const rows: DiskEntry[] = shallowReactive([folder, file])
  const selection = effectScope().run(() => useSelection(() => rows, ({ fileId }) => fileId))!
  rows.forEach(selection.toggle)
  // Takes out both rows and puts back a copy of the file. The copy is a new object with the same
  // `fileId`, so it stays selected, while the folder's key is dropped.
  rows.splice(0, 2, { ...file })
  // The watcher that deselects missing rows runs only after the current code, so the test has to
  // wait for it.
  await nextTick()
  expect(selection.rows.value).toEqual([file])
  rows.push(folder)
  await nextTick()
  expect(selection.has(folder)).toBe(false)
})

test.each<[string, DiskEntry[], () => unknown, names: string[], fails?: boolean]>([
  ['files, and the files of a folder', [folder, file], () => {}, ['总图.pdf', '总图.pdf']],
  ['nothing if a folder can’t be read', [file, folder], () => findFiles.mockRejectedValue({ code: '500' }), [], true],
  ['nothing from an empty folder', [folder], () => findFiles.mockResolvedValue({ data: {} }), [], true],
])('downloads %s', async (_, entries, prepare, names, fails = false) => {
  prepare()
  expect(await download(entries, 'F9')).toBe(!fails)
  // A folder that can't be read stops even the file selected beside it, because tasks are added
  // only after all folders have been read.
  expect(vi.mocked(addDownloadTask).mock.calls.map(([, name]) => name)).toEqual(names)
  expect(vi.mocked(toastFailure)).toHaveBeenCalledTimes(Number(fails))
})

function show(screen: Component, props = {}) {
  // Navigating to an unknown route name throws in vue-router, so both names exist here with empty
  // components.
  const routes = ['CloudDiskMove', 'CloudDiskList'].map((name) => ({ name, path: `/${name}`, component: {} }))
  const router = createRouter({ history: createMemoryHistory(), routes: [{ path: '/', component: {} }, ...routes] })
  return mount(screen, { props, global: { plugins: [router] } })
}

test.each([
  ['DataManager-Manage', ['移动', '重命名', '删除']],
  ['DataManager-Download', ['下载']],
])('the permission %s allows these actions: %j', async (key, allowed) => {
  writeRecord('rules', { resourceIds: [key] })
  const possible: string[] = []
  for (const button of show(SelectionBar, { selected: [file], folderId: 'F9' }).findAll('.action-bar button')) {
    // A button counts as allowed if its click shows no toast, so toasts from the buttons before it
    // must not count.
    vi.mocked(toast).mockClear()
    await button.trigger('click')
    if (!vi.mocked(toast).mock.calls.length) possible.push(button.text())
  }
  expect(possible).toEqual(allowed)
})

test('a folder can be moved into any folder except itself', async () => {
  writeRecord('isOnline', true)
  // The folder D1 has the same id as the moved file. It must still be offered, since only a moved
  // folder rules itself out as a target.
  findFolders.mockResolvedValue({ data: ['F1', 'F2', 'D1'].map((folderId) => ({ folderId, name: folderId })) })
  const items = [
    { id: 'F1', type: 'FOLDER' },
    { id: 'D1', type: 'FILE' },
  ]
  history.replaceState({ handedOver: { items } }, '')
  const move = show(CloudDiskMove)
  await flushPromises()
  expect(move.findAll('.file-row').map((row) => row.text())).toEqual(['F2', 'D1'])
})

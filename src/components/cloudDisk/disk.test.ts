import { effectScope, nextTick, shallowReactive } from 'vue'
import { beforeEach, expect, test, vi } from 'vitest'
import { dataManagerFileFindFileUnderFolder, dataManagerFolderGetDataManagerFolderList } from '@/api/cloudDisk'
import type { Data } from '@/api/call'
import { addDownloadTask } from '@/shared/files/cloudDiskTask'
import { toastFailure } from '@/utils/dialogs'
import { fileEntry, folderEntry, fullName, type DiskEntry } from './diskEntry'
import { download } from './download'
import { folderContents } from './folderContents'
import { useSelection } from './useSelection'

vi.mock('@/api/cloudDisk')
vi.mock('@/shared/files/cloudDiskTask')
vi.mock('@/utils/dialogs')

const findFiles = vi.mocked(dataManagerFileFindFileUnderFolder)
const findFolders = vi.mocked(dataManagerFolderGetDataManagerFolderList)
const folder = folderEntry({ folderId: 'F1', name: '图纸' })
const file = fileEntry({ fileId: 'D1', fileName: '总图', fileInfoType: '.pdf文件', appendixId: 'A1' })

beforeEach(() => {
  vi.clearAllMocks()
  findFolders.mockResolvedValue({ data: [{ folderId: 'F1', name: '图纸' }] })
  findFiles.mockImplementation(async (asked) => {
    const { currentPage } = asked as Data
    return { data: { records: [{ fileId: `D${currentPage}`, fileName: '总图', fileInfoType: '.pdf文件' }], total: 23 } }
  })
})

test('a folder shows its folders once, then its files until the last page', async () => {
  const page = async (currentPage: number, folderId = 'F9') => {
    const { data } = await folderContents({ folderId, fileName: '图', sortedBy: 'fileName', currentPage, pageSize: 10 })
    return [data!.records!.map(fullName), data!.total]
  }
  expect([await page(1), await page(2), await page(3)]).toEqual([
    [['图纸', '总图.pdf'], Infinity],
    [['总图.pdf'], Infinity],
    [['总图.pdf'], 0],
  ])
  expect(findFolders.mock.calls).toEqual([[{ fileName: '图', orderColumn: 'fileName', orderBy: 'ASC', parentFolderId: 'F9' }]])
  expect(await page(1, '')).toEqual([['图纸'], 0])
})

test('what leaves the list leaves the selection; what is only listed anew stays', async () => {
  const rows: DiskEntry[] = shallowReactive([folder, file])
  const selection = effectScope().run(() => useSelection(() => rows, ({ fileId }) => fileId))!
  rows.forEach(selection.toggle)
  rows.splice(0, 2, { ...file })
  await nextTick()
  expect(selection.rows.value).toEqual([file])
  rows.push(folder)
  await nextTick()
  expect(selection.has(folder)).toBe(false)
})

test.each<[string, DiskEntry[], () => unknown, names: string[], fails?: boolean]>([
  ['files, and those in a folder', [folder, file], () => {}, ['总图.pdf', '总图.pdf']],
  ['nothing if a folder can’t be read', [file, folder], () => findFiles.mockRejectedValue({ code: '500' }), [], true],
  ['nothing out of an empty folder', [folder], () => findFiles.mockResolvedValue({ data: {} }), [], true],
])('downloads %s', async (_, entries, prepare, names, fails = false) => {
  prepare()
  expect(await download(entries, 'F9')).toBe(!fails)
  expect(vi.mocked(addDownloadTask).mock.calls.map(([, name]) => name)).toEqual(names)
  expect(vi.mocked(toastFailure)).toHaveBeenCalledTimes(Number(fails))
})

import { afterEach, expect, test, vi } from 'vitest'
import { fileIconPath, isImageFile } from './fileKinds'
import { sizeTextToBytes } from './fileSize'
import { getModelId, getUploadPath } from './storagePaths'

afterEach(() => vi.useRealTimers())

test('a file shows the icon of its kind', () => {
  const kinds = {
    'photo.JPG': 'image',
    'song.ram': 'audio',
    'film.rm': 'video',
    'note.rtf': 'txt',
    'all.z': 'zip',
    'index.html': 'html',
    'plan.xmind': 'xmind',
    'isolation.docx': 'mirror',
    'deck.vsdx': 'visio',
    'report_pdf.docx': 'pdf',
    'Report.PDF': 'default',
    'figures.XLS': 'excel',
    'letter.docx': 'word',
    'talk.pptx': 'ppt',
    png: 'image',
    '': 'default',
  }
  const shown = Object.keys(kinds).map((name) => [name, fileIconPath(name).match(/^icon\/file\/(\w+)\.png$/)?.[1]])
  expect(Object.fromEntries(shown)).toEqual(kinds)
  expect(['a.gif', 'a.BMP', 'a.webp', null].map(isImageFile)).toEqual([true, true, false, false])
  expect(fileIconPath(null)).toBe(fileIconPath(''))
})

test('a size text gives its bytes', () => {
  const texts = ['512B', '2KB', '1.5MB', '1GB', '1TB', 'B', '', 'muchMB', null, 2048]
  expect(texts.map(sizeTextToBytes)).toEqual([512, 2048, 1_572_864, 1024 ** 3, 1024 ** 4, 0, 0, NaN, NaN, NaN])
})

test('an upload is filed under its company, its business and the day', () => {
  vi.useFakeTimers({ now: new Date(2025, 9, 5) })
  const warn = vi.spyOn(console, 'warn').mockReturnValue()
  expect(getUploadPath('certificate', 'C1')).toBe('saas/C1/crew/certificate/20251005/appendix/')
  expect(getUploadPath('test', 'C1')).toBe('saas/C1/home/map/flag/20251005/')
  expect(getUploadPath('cloudDisk', 'C1')).toBe('saas/C1/common/appendix/')
  expect(getUploadPath('procurement.procurementSpare.applDetail', 'C1')).toBe(
    'saas/C1/procurement/procurementSpare/applDetail/20251005/appendix/',
  )
  expect(getModelId('cloudDisk')).toBe('common')
  expect(warn).not.toHaveBeenCalled()

  expect(getUploadPath('constructor', 'C1')).toBeUndefined()
  expect(getUploadPath('certificate')).toBeUndefined()
  expect(getModelId('toString')).toBeUndefined()
  expect(warn.mock.calls).toEqual([
    ['OSS-Key不存在!', 'constructor'],
    ['OSS-Key需要传入compId', 'certificate'],
    ['model不存在!', 'toString'],
  ])
})

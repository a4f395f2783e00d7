import { afterEach, expect, test, vi } from 'vitest'
import { deviceStore } from '@/utils/deviceStore'
import { hasAppUpdate } from './appUpdate'
import { createUuid } from './createUuid'
import { attachmentUrl, fullFileUrl, lastPartOf, openableAddress } from './fileAddress'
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

test.each([
  ['http://files/saas/F1/%E8%AF%81%E4%B9%A6.png?token=1', '证书.png'],
  ['saas/F1/100%.png', '100%.png'],
  ['saas/F1/..%2Fsettings.js', 'settings.js'],
  [undefined, ''],
])('the file at %s is called %s', (address, name) => {
  expect(lastPartOf(address)).toBe(name)
})

test('only web addresses are opened', () => {
  deviceStore.set('systemFileUrl', 'https://files.example/')
  expect(['a/b.pdf', 'https://files.example/a/b.pdf', null].map(attachmentUrl)).toEqual([
    'https://files.example/a/b.pdf',
    'https://files.example/a/b.pdf',
    'https://files.example/',
  ])
  expect(fullFileUrl('a/b.pdf')).toBe('https://files.example//a/b.pdf')
  expect(fullFileUrl('http://other.example/b.pdf')).toBe('http://other.example/b.pdf')
  expect(openableAddress('https://files.example/船 1.pdf')).toBe('https://files.example/%E8%88%B9%201.pdf')
  const others = [' JavaScript:alert(1)', 'data:text/html,x', 'file:///etc/passwd', '', undefined]
  expect(others.map(openableAddress)).toEqual(others.map(() => undefined))
})

test('a random id has the form of a version 4 UUID', () => {
  expect(createUuid()).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/)
  expect(createUuid()).not.toBe(createUuid())
})

test.each([
  ['1.1.9', '1.2.0', true],
  ['1.1.9', '1.1.10', false],
  ['1.1.9', undefined, false],
])('installed %s, offered %s: an update is there: %s', (installed, offered, isThere) => {
  localStorage.clear()
  deviceStore.set('appVersion', installed)
  if (offered) deviceStore.set('cancelInstallAppVersion', offered)
  expect(hasAppUpdate()).toBe(isThere)
})

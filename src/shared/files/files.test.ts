/*
 * Checks the icon chosen for a file name and the conversion of size texts to bytes, each against a
 * table of expected results.
 */
import { expect, test } from 'vitest'
import { fileIconPath, isImageFile } from './fileKinds'
import { sizeTextToBytes } from './fileSize'

test('each file type has its icon', () => {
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
  // Takes the kind out of each path. A path of any other form gives undefined, which fails the
  // comparison below.
  const shown = Object.keys(kinds).map((name) => [name, fileIconPath(name).match(/^icon\/file\/(\w+)\.png$/)?.[1]])
  expect(Object.fromEntries(shown)).toEqual(kinds)
  expect(['a.gif', 'a.BMP', 'a.webp', null].map(isImageFile)).toEqual([true, true, false, false])
  expect(fileIconPath(null)).toBe(fileIconPath(''))
})

test('converts a size text to bytes', () => {
  const texts = ['512B', '2KB', '1.5MB', '1GB', '1TB', 'B', '', 'muchMB', null, 2048]
  // "1.5MB" is 1.5 * 1024 * 1024 = 1,572,864. toEqual treats NaN as equal to NaN.
  expect(texts.map(sizeTextToBytes)).toEqual([512, 2048, 1_572_864, 1024 ** 3, 1024 ** 4, 0, 0, NaN, NaN, NaN])
})

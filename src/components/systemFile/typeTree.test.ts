import { expect, test } from 'vitest'
import { pathTo } from './typeTree'

const tree = [
  { folderId: 1, fileName: '手册', childList: [] },
  {
    folderId: '2',
    fileName: '程序',
    childList: [],
    children: [{ folderId: '21', fileName: '操作', childList: [{ folderId: '211', fileName: '货油' }] }],
  },
]

test.each([
  ['1', '手册'],
  ['21', '程序/操作'],
  ['211', '程序/操作/货油'],
  ['9', ''],
])('the path to folder %s is "%s"', (folderId, path) => expect(pathTo(folderId, tree).join('/')).toBe(path))

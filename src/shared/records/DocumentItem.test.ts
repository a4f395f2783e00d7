/*
 * Mounts a document entry with a record and a map that names the record's fields, then compares
 * the address of the picture shown. The first table covers pictures that are requested by file id,
 * through a fake server that holds one response and remembers the request. The second covers
 * records with a field for an address of their own.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { fakeServer } from '@/api/fakeServer'
import { deviceStore } from '@/utils/deviceStore'
import DocumentItem from './DocumentItem.vue'

vi.mock('vue-router', () => ({ useRouter: () => ({}) }))

const fileRequest = 'GET /pb/appendix/query/getFileList?appendixIds=F7'
const response = (appendixPath: string) => ({ code: '200', data: [{ appendixPath }] })

test.each<[document: string, templateName: string | number | undefined, response: object, picture: string, request: string]>([
  ['an image', 'Seal.JPG', response('/a/1.jpg'), 'https://files.example/a/1.jpg', fileRequest],
  ['an image with a whole address', 'Seal.png', response('https://files.example/1.png'), 'https://files.example/1.png', fileRequest],
  ['an image whose file is gone', 'Seal.png', { code: '200', data: [] }, 'sent.png', fileRequest],
  ['an image whose file request fails', 'Seal.png', new Error('timeout'), 'sent.png', fileRequest],
  ['another file', 'Invoice.pdf', {}, 'icon/file/pdf.png', ''],
  ['a document whose name is a number', 2024, {}, 'icon/file/default.png', ''],
  ['a document without a name', undefined, {}, 'icon/file/default.png', ''],
])('%s shows its picture', async (_, templateName, response, picture, request) => {
  deviceStore.set('systemFileUrl', 'https://files.example')
  // The rows share this server object. Clearing the request first makes an expected '' prove that
  // the row sent nothing, as for Invoice.pdf.
  Object.assign(fakeServer, { request: '', response })
  const warn = vi.spyOn(console, 'warn').mockReturnValue()
  const fields = { name: 'templateName', fallbackPicture: 'templatePath', file: 'billId' }
  const record = { id: '1', templateName, templatePath: 'sent.png', billId: 'F7' }
  const item = mount(DocumentItem, { props: { record, fields } })
  await flushPromises()
  expect([item.find('img').attributes('src'), fakeServer.request]).toEqual([picture, request])
  // Only a failed request is logged; an empty file list falls back to sent.png without a warning.
  expect(warn.mock.calls).toEqual(response instanceof Error ? [['request failed:', 'Error', 'no answer']] : [])
})

// The address is shown only if it is a picture, recognised even in capitals and before a query.
// With .xlsx or no address, the icon follows from the name Plan.xlsx.
test.each([
  ['of a picture', '/files/1/page%201.PNG?size=small', '/files/1/page%201.PNG?size=small'],
  ['of the document', '/files/1/Plan.xlsx', 'icon/file/excel.png'],
  ['that is missing', undefined, 'icon/file/excel.png'],
])('a document with an address %s', (_, address, picture) => {
  const fields = { name: 'name', picture: 'address', file: 'id' }
  const item = mount(DocumentItem, { props: { record: { id: '1', name: 'Plan.xlsx', address }, fields } })
  expect(item.find('img').attributes('src')).toBe(picture)
})

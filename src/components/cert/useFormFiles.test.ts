/*
 * Tests the attachment state of a certificate form against spied file requests. Each test fills
 * the list through `load` or by pushing picked files, then saves in the order the form uses:
 * `upload` gives the picked files their ids, and `applyTo` merges these into the certificate's id
 * string. The tests cover a failed list, a failed upload and responses that arrive in the wrong
 * order.
 */
import { expect, test, vi } from 'vitest'
import * as calls from '@/api/files'
import { useFormFiles } from './useFormFiles'

const response = <Data>(data: Data) => ({ code: '200', data })
const fileNamed = (name: string) => new File(['x'], name)
const toAttachment = ({ appendixName }: calls.UploadedFile) => ({ appendixName })

/** Saves the files as a certificate form does, and returns the ids that the certificate has from then on. */
async function saveAttachments({ upload, applyTo }: ReturnType<typeof useFormFiles>, ids: string): Promise<string> {
  await upload(toAttachment)
  return applyTo(ids)
}

function mockServer() {
  const upload = vi.spyOn(calls, 'uploadFilesRequest').mockImplementation(async ({ name }) => {
    // The first file takes longest.
    await new Promise((resolve) => setTimeout(resolve, name === 'one' ? 20 : 0))
    return response({ appendixName: name, appendixPath: name, appendixSize: '1KB' })
  })
  // The ids follow the position in the request, so N0 belongs to "one" although "two" finishes
  // uploading first.
  const save = vi
    .spyOn(calls, 'saveFiles')
    .mockImplementation(async (body) =>
      response((body as { newAppendixs: object[] }).newAppendixs.map((_, index) => `N${index}`)),
    )
  return { upload, save }
}

test('keeps stored files even if their list failed to load, and adds new files in their order', async () => {
  const { save } = mockServer()
  const request = vi.spyOn(calls, 'getFileList').mockRejectedValue(new Error())
  const form = useFormFiles()
  const { files, failed, reload, load, remove } = form
  await load('A,B,C')
  expect(failed.value).toBe(true)
  // `remove` works without a loaded list, because it only notes the id, which `applyTo` then
  // filters out of "A,B,C".
  remove({ appendixId: 'B' })
  expect(await saveAttachments(form, 'A,B,C')).toBe('A,C')
  expect(save).not.toHaveBeenCalled()

  files.value.push({ file: fileNamed('one') }, { file: fileNamed('two') })
  const stored = { appendixId: 'A', appendixName: 'a.pdf', appendixPath: 'a.pdf', appendixSize: '1KB', appendixType: 'B' }
  // The list names only A, yet C stays attached below: `applyTo` starts from the certificate's
  // ids, not from the rows shown.
  request.mockResolvedValue(response([stored]))
  await reload()
  expect([failed.value, files.value.map(({ name, file }) => name ?? file?.name)]).toEqual([false, ['a.pdf', 'one', 'two']])
  expect(await saveAttachments(form, 'A,B,C')).toBe('A,C,N0,N1')
  expect(save).toHaveBeenCalledExactlyOnceWith({
    newAppendixs: [{ appendixName: 'one' }, { appendixName: 'two' }],
    // The server would delete B now, even if saving the certificate failed afterwards.
    oldAppendixIds: '',
  })
})

test('saves nothing if an upload fails, and uploads no file twice', async () => {
  const { upload, save } = mockServer()
  const form = useFormFiles()
  const { files } = form
  files.value.push({ file: fileNamed('one') }, { file: fileNamed('two') })
  // Only the first upload, that of "one", is rejected. "two" succeeds and is remembered, so the
  // second attempt requests "one" alone.
  upload.mockRejectedValueOnce(new Error())
  await expect(saveAttachments(form, '')).rejects.toThrow()
  expect(save).not.toHaveBeenCalled()

  expect(await saveAttachments(form, '')).toBe('N0,N1')
  // Both files have their ids by now, so a third attempt sends nothing and returns the same ids.
  expect(await saveAttachments(form, '')).toBe('N0,N1')
  expect(upload.mock.calls.map(([{ name }]) => name)).toEqual(['one', 'two', 'one'])
  expect(save).toHaveBeenCalledTimes(1)
})

test('ignores a late response with the files of another certificate', async () => {
  const lists: Record<string, () => void> = {}
  vi.spyOn(calls, 'getFileList').mockImplementation((query) => {
    const { appendixIds } = query as { appendixIds: string }
    const stored = { appendixId: appendixIds, appendixName: appendixIds, appendixPath: '', appendixSize: '', appendixType: 'B' }
    // Keeps each request open under its ids, so that the test decides which response comes first.
    return new Promise((resolve) => (lists[appendixIds] = () => resolve(response([stored]))))
  })
  const { files, load } = useFormFiles()
  const loading = ['first', 'second'].map(load)
  for (const ids of ['second', 'first']) lists[ids]!()
  await Promise.all(loading)
  expect(files.value.map(({ name }) => name)).toEqual(['second'])
})

import { expect, test, vi } from 'vitest'
import * as calls from '@/api/files'
import { useFormFiles } from './useFormFiles'

const answer = <Data>(data: Data) => ({ code: '200', data })
const named = (name: string) => new File(['x'], name)
const entry = ({ appendixName }: calls.UploadedFile) => ({ appendixName })

function mockServer() {
  const upload = vi.spyOn(calls, 'uploadFilesRequest').mockImplementation(async ({ name }) => {
    // The first file takes longest.
    await new Promise((resolve) => setTimeout(resolve, name === 'one' ? 20 : 0))
    return answer({ appendixName: name, appendixPath: name, appendixSize: '1KB' })
  })
  const save = vi
    .spyOn(calls, 'saveFiles')
    .mockImplementation(async (body) => answer((body as { newAppendixs: object[] }).newAppendixs.map((_, index) => `N${index}`)))
  return { upload, save }
}

test('stored files stay, without their list too, and new ones follow in the order in which they were picked', async () => {
  const { save } = mockServer()
  const ask = vi.spyOn(calls, 'getFileList').mockRejectedValue(new Error())
  const { files, failed, list, show, remove, save: saveAttachments } = useFormFiles()
  await show('A,B,C')
  expect(failed.value).toBe(true)
  remove({ appendixId: 'B' })
  expect(await saveAttachments('A,B,C', entry)).toBe('A,C')
  expect(save).not.toHaveBeenCalled()

  files.value.push({ file: named('one') }, { file: named('two') })
  const stored = { appendixId: 'A', appendixName: 'a.pdf', appendixPath: 'a.pdf', appendixSize: '1KB', appendixType: 'B' }
  ask.mockResolvedValue(answer([stored]))
  await list()
  expect([failed.value, files.value.map(({ name, file }) => name ?? file?.name)]).toEqual([false, ['a.pdf', 'one', 'two']])
  expect(await saveAttachments('A,B,C', entry)).toBe('A,C,N0,N1')
  expect(save).toHaveBeenCalledExactlyOnceWith({
    newAppendixs: [{ appendixName: 'one' }, { appendixName: 'two' }],
    oldAppendixIds: 'B',
  })
})

test('a failed upload saves nothing; what has been uploaded is not uploaded again', async () => {
  const { upload, save } = mockServer()
  const { files, save: saveAttachments } = useFormFiles()
  files.value.push({ file: named('one') }, { file: named('two') })
  upload.mockRejectedValueOnce(new Error())
  await expect(saveAttachments('', entry)).rejects.toThrow()
  expect(save).not.toHaveBeenCalled()

  expect(await saveAttachments('', entry)).toBe('N0,N1')
  expect(await saveAttachments('', entry)).toBe('N0,N1')
  expect(upload.mock.calls.map(([{ name }]) => name)).toEqual(['one', 'two', 'one'])
  expect(save).toHaveBeenCalledTimes(1)
})

test('a late list never brings the files of another certificate', async () => {
  const lists: Record<string, () => void> = {}
  vi.spyOn(calls, 'getFileList').mockImplementation((query) => {
    const { appendixIds } = query as { appendixIds: string }
    const stored = { appendixId: appendixIds, appendixName: appendixIds, appendixPath: '', appendixSize: '', appendixType: 'B' }
    return new Promise((resolve) => (lists[appendixIds] = () => resolve(answer([stored]))))
  })
  const { files, show } = useFormFiles()
  const showing = ['first', 'second'].map(show)
  for (const ids of ['second', 'first']) lists[ids]!()
  await Promise.all(showing)
  expect(files.value.map(({ name }) => name)).toEqual(['second'])
})

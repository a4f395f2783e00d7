/*
 * Sends one upload through a stub adapter that keeps the request config, then checks the timeout,
 * the form fields and the progress arithmetic.
 */
import axios, { type InternalAxiosRequestConfig } from 'axios'
import { expect, test } from 'vitest'
import { writeRecord } from '@/utils/deviceStore'

test('an upload sends its file without a time limit, and counts as 80 % of its task', async () => {
  let sent!: InternalAxiosRequestConfig
  const data = { appendixName: 'plan.pdf', appendixPath: 'C1/plan.pdf', appendixSize: '4B' }
  axios.defaults.adapter = async (config) => {
    sent = config
    return { data: { code: '200', data }, status: 200, statusText: '', headers: {}, config }
  }
  // Imported only now, since the HTTP client takes over axios's defaults on loading and would miss
  // the adapter set above.
  const { uploadCloudDiskFilesRequest } = await import('./files')
  writeRecord('userInfo', { compId: 'C1' })
  const task = { progress: 0 }
  const file = new File(['plan'], 'plan.pdf')

  expect(await uploadCloudDiskFilesRequest(file, 'common', task, new AbortController().signal)).toEqual({ code: '200', data })
  expect(sent).toMatchObject({ method: 'post', timeout: 0 })
  expect([...sent.data]).toEqual([
    ['fileName', file],
    ['companyId', 'C1'],
    ['modelId', 'common'],
  ])

  const progressAfter = (loaded: number, total?: number) => {
    sent.onUploadProgress!({ loaded, total, bytes: loaded, lengthComputable: !!total })
    return task.progress
  }
  // 80 * 1 * 100 / 3 rounds to 2667, which gives 26.67; three of three gives 80; an unknown total
  // gives 0.
  expect([progressAfter(1, 3), progressAfter(3, 3), progressAfter(3)]).toEqual([26.67, 80, 0])
})

/*
 * Tests `codeRow` with `apiClient.send` replaced, so that the cache behind it can be watched. A
 * first lookup gives undefined and starts a request, `flushPromises` lets it settle, and the next
 * lookup sees the result. The cache belongs to the module and outlives a test, so `endSession` is
 * what empties it.
 */
import { flushPromises } from '@vue/test-utils'
import { computed } from 'vue'
import { expect, test, vi } from 'vitest'
import { writeRecord } from '@/utils/deviceStore'
import { apiClient } from '@/utils/request'
import { endSession } from '@/utils/sessionEnd'
import { codeRow } from './codes'

test('a code list is requested once in each session, and again after a failure', async () => {
  writeRecord('userInfo', { compId: 'C1' })
  const data = [{ parameterKey: '2', parameterValue: '美元' }]
  // The first request fails and the later ones succeed, all with the same `data` array.
  const send = vi.spyOn(apiClient, 'send').mockRejectedValueOnce(new Error('502')).mockResolvedValue({ data } as never)
  codeRow('CURRENCY', 2)
  await flushPromises()
  // Without a company in the record, the list of the user's company is used.
  const show = () => computed(() => [2, '2', 3, undefined].map((code) => codeRow('CURRENCY', code, null)?.parameterValue))
  const names = show()
  expect(names.value).toEqual([undefined, undefined, undefined, undefined])
  await flushPromises()
  expect(names.value).toEqual(['美元', '美元', undefined, undefined])
  // One failed request plus one more: the three lookups with a code share a key, and the undefined
  // code asks for nothing.
  expect(send).toHaveBeenCalledTimes(2)
  expect(send.mock.calls[1]![0]).toMatchObject({ query: { compId: 'C1', constCode: 'CURRENCY' } })

  endSession()
  // The old computed still watches the old map, so it keeps its name.
  expect(names.value[0]).toBe('美元')
  data[0]!.parameterValue = '欧元'
  const namesForNextUser = show()
  expect(namesForNextUser.value[0]).toBeUndefined()
  await flushPromises()
  expect(namesForNextUser.value[0]).toBe('欧元')
})

test('a company without a code list of its own uses that of the user’s company, once the server has said so', async () => {
  endSession()
  writeRecord('userInfo', { compId: 'C1' })
  // C2 and C3 both count as having no list, since `listOf` turns null into an empty one. C4 is
  // absent, so its request fails and nothing falls back.
  const lists: Record<string, unknown> = { C1: [{ parameterKey: '2', parameterValue: '美元' }], C2: [], C3: null }
  vi.spyOn(apiClient, 'send').mockImplementation(async ({ query }) => {
    const { compId } = query as { compId: string }
    if (compId in lists) return { data: lists[compId] } as never
    throw new Error('502')
  })
  const names = () => ['C1', 'C2', 'C3', 'C4'].map((compId) => codeRow('CURRENCY', 2, compId)?.parameterValue)
  codeRow('CURRENCY', 2)
  await flushPromises()
  expect(names()).toEqual(['美元', undefined, undefined, undefined])
  await flushPromises()
  expect(names()).toEqual(['美元', '美元', '美元', undefined])
})

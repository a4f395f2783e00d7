/*
 * Mounts the real list with a mocked server answer, to check which of two scores a card shows.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { expect, test, vi } from 'vitest'
import { loadTexts } from '@/lang'
import { writeRecord } from '@/utils/deviceStore'
import { apiClient } from '@/utils/request'
import { SystemRecordsList } from './SystemRecordsList'

test('a card shows the score of the repeated test, if there was one', async () => {
  await loadTexts()
  writeRecord('isOnline', true)
  // Only 88 and '88' count as a repeated test; the other four fall back to 76.
  const records = [88, '88', 0, '0', '', null].map((testScoreLast) => ({ testScore: 76, testScoreLast }))
  vi.spyOn(apiClient, 'send').mockResolvedValue({ data: { records, total: records.length } })
  const router = createRouter({ history: createMemoryHistory(), routes: [{ path: '/', component: SystemRecordsList }] })
  const list = mount(SystemRecordsList, { global: { plugins: [router] } })
  // Lets the mocked answer arrive and the cards render before they are read.
  await flushPromises()
  // A card without a score yields undefined, so the comparison fails instead of this line.
  const scores = list.findAll('.record-card').map((card) => /成绩：(\d+)/.exec(card.text())?.[1])
  expect(scores).toEqual(['88', '88', '76', '76', '76', '76'])
})

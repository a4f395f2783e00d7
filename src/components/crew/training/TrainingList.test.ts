/*
 * Mounts the detail screen with a faked server response and checks that each seafarer's result
 * shows exactly once, whether the training has one seafarer or two.
 */
import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { afterEach, expect, test } from 'vitest'
import { fakeServer } from '@/api/fakeServer'
import { writeRecord } from '@/utils/deviceStore'
import { TrainingDetail } from './TrainingList'

enableAutoUnmount(afterEach)

test.each([
  ['a single seafarer', ['李强'], 0],
  ['several seafarers', ['李强', '王海'], 2],
])('a training of %s shows everybody’s result', async (_, names, cards) => {
  writeRecord('isOnline', true)
  const applyDetailInfos = names.map((seafarerName) => ({ seafarerName, trainResult: `${seafarerName}合格` }))
  fakeServer.response = { data: { applyInfo: { id: '7' }, applyDetailInfos } }
  const router = createRouter({ history: createMemoryHistory(), routes: [{ name: 'TrainingDetail', path: '/', component: {} }] })
  // The route needs its `id` before the mount, so the push is awaited first.
  await router.push('/?id=7')
  const screen = mount(TrainingDetail, { global: { plugins: [router] } })
  await flushPromises()
  expect(screen.findAll('.record-card')).toHaveLength(cards)
  // Splitting a text at something it contains once gives two parts, so 2 means that the result is
  // neither missing nor repeated.
  for (const name of names) expect(screen.text().split(`${name}合格`)).toHaveLength(2)
  // For two seafarers, three parts mean two result labels, so the application itself adds none.
  expect(screen.text().split('培训结果')).toHaveLength(names.length + 1)
})

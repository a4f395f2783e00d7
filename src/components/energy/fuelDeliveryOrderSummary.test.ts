/*
 * Mounts the list with a faked response and compares its headings in order. The response has
 * sections at the indexes 1 and 3, once as an object and once as an array, so nothing may appear
 * for section 2.
 */
import { fakeServer } from '@/api/fakeServer'
import { flushPromises, mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { expect, test } from 'vitest'
import { setLanguage } from '@/lang'
import { deviceStore } from '@/utils/deviceStore'
import { fuelDeliveryOrderSummary } from './fuelDeliveryOrderSummary'

/**
 * The second text is longer than the six characters that are compared, and its title is cut to
 * them.
 */
const bunkered = [{ refuelingDate: '2026-03-05' }, { refuelingDate: '年度加油总量（吨）' }]
/**
 * Section 3 has another mark, so 年度加油总量 keeps its prefix here and 年度其他修正 stands alone.
 */
const burnt = [{ refuelingDate: '2026年度' }, { refuelingDate: '年度加油总量' }, { refuelingDate: '年度其他修正' }]

test.each([
  ['an object', { 1: bunkered, 3: burnt }],
  ['an array with nulls', [null, bunkered, null, burnt]],
])('shows each section of %s under its heading', async (_, data) => {
  setLanguage('zh')
  deviceStore.set('isOnline', 'true')
  fakeServer.response = { code: '200', data }
  const router = createRouter({ history: createMemoryHistory(), routes: [{ path: '/', component: fuelDeliveryOrderSummary }] })
  const screen = mount(fuelDeliveryOrderSummary, { global: { plugins: [router] } })
  await flushPromises()
  expect(screen.findAll('h4, h3').map((title) => title.text())).toEqual([
    '燃油交付单',
    '加油日期: 2026-03-05',
    '年度加油总量',
    '年度油耗',
    '年度油耗: 2026年度',
    '年度油耗: 年度加油总量',
    '年度其他修正',
  ])
})

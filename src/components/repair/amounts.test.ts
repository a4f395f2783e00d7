import { flushPromises, mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { beforeEach, expect, test } from 'vitest'
import { fakeServer } from '@/api/fakeServer'
import { writeRecord } from '@/utils/deviceStore'
import { amountUnlessZero, totalOf } from './amounts'
import { singleProjectDetail } from './selfRepair/singleProject'

beforeEach(() => localStorage.clear())

test('nothing charged is no amount', () => {
  const shown = [1234567.5, '250.5', 0, '0.00', '', undefined].map((cost) => amountUnlessZero('cost', '元')({ cost }))
  expect(shown).toEqual(['1,234,567.50元', '250.50元', undefined, undefined, undefined, undefined])
})

test('a total leaves out the lines without an amount and ends in the currency of the company', () => {
  const bill = { lines: [{ money: 1000 }, { money: '250.5' }, { money: '' }, {}] }
  expect(totalOf('lines', 'money')(bill)).toBe('1,250.50')
  writeRecord('user', { company: { organizationMonetaryValue: 'CNY' } })
  expect(totalOf('lines', 'money')(bill)).toBe('1,250.50CNY')
  expect(totalOf('lines', 'money')({})).toBe('0.00CNY')
})

test.each([
  ['whoever decides', { taskId: 'T1', info: { statusFlag: 1 } }, true],
  ['everybody once it is approved', { info: { statusFlag: 11 } }, true],
  ['nobody else', { info: { statusFlag: 1 } }, false],
])('the amounts of an own repair are for %s', async (_, answer, areShown) => {
  writeRecord('isOnline', true)
  writeRecord('user', { company: { organizationMonetaryValue: 'CNY' } })
  fakeServer.answer = { data: { ...answer, info: { ...answer.info, spAmount: '700' }, details: [{ spCost: 700 }] } }
  const router = createRouter({ history: createMemoryHistory(), routes: [{ name: 'Bill', path: '/', component: {} }] })
  await router.push('/?id=7')
  const bill = mount(singleProjectDetail, { global: { plugins: [router] } })
  await flushPromises()
  await bill.findAll('.van-tab')[1]!.trigger('click')
  await flushPromises()
  expect(['700.00', '700CNY'].map((shown) => bill.text().includes(shown))).toEqual([areShown, areShown])
  bill.unmount()
})

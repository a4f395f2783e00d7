/*
 * Checks how repair amounts are formatted and who gets to see them. The first two tests call the
 * formatters directly; the last one mounts a whole bill with a fake response and a router in
 * memory. The company's currency comes from the stored user record, so the tests write that record
 * when they need it.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { beforeEach, expect, test } from 'vitest'
import { fakeServer } from '@/api/fakeServer'
import { writeRecord } from '@/utils/deviceStore'
import { amountUnlessZero, totalOf } from './amounts'
import { singleProjectDetail } from './selfRepair/singleProject'

// A user left over from another test would add a currency where none is expected.
beforeEach(() => localStorage.clear())

test('an amount of 0 counts as missing', () => {
  const shown = [1234567.5, '250.5', 0, '0.00', '', undefined].map((cost) => amountUnlessZero('cost', '元')({ cost }))
  expect(shown).toEqual(['1,234,567.50元', '250.50元', undefined, undefined, undefined, undefined])
})

test('a total skips the lines without an amount, ends with the currency, and is missing if an amount is no number', () => {
  const bill = { lines: [{ money: 1000 }, { money: '250.5' }, { money: '' }, {}] }
  expect(totalOf('lines', 'money')(bill)).toBe('1,250.50')
  // The same call now ends with the currency, because totalOf looks it up each time and not once
  // at import.
  writeRecord('user', { company: { organizationMonetaryValue: 'CNY' } })
  expect(totalOf('lines', 'money')(bill)).toBe('1,250.50CNY')
  expect(totalOf('lines', 'money')({})).toBe('0.00CNY')
  // One amount that is no number makes the whole sum NaN, and the total is left out instead of
  // being shown without that line.
  expect(totalOf('lines', 'money')({ lines: [{ money: '12,000.00' }, { money: 'n/a' }] })).toBeUndefined()
})

test.each([
  ['a user who approves it', { taskId: 'T1', info: { statusFlag: 1 } }, true],
  ['everybody after the approval', { info: { statusFlag: 11 } }, true],
  ['nobody else before the approval', { info: { statusFlag: 1 } }, false],
])('the granted amounts of a repair without a yard are shown to %s', async (_, data, areShown) => {
  writeRecord('isOnline', true)
  writeRecord('user', { company: { organizationMonetaryValue: 'CNY' } })
  // The info of the case is spread again, so that adding spAmount doesn't drop its statusFlag.
  fakeServer.response = { data: { ...data, info: { ...data.info, spAmount: '700' }, details: [{ spCost: 700 }] } }
  const router = createRouter({ history: createMemoryHistory(), routes: [{ name: 'Bill', path: '/', component: {} }] })
  // The bill's id has to be in the address before the screen is mounted.
  await router.push('/?id=7')
  const bill = mount(singleProjectDetail, { global: { plugins: [router] } })
  await flushPromises()
  await bill.findAll('.van-tab')[1]!.trigger('click')
  await flushPromises()
  // The amount appears once with two decimals and once with the currency, and both must be shown
  // or hidden together.
  expect(['700.00', '700CNY'].map((shown) => bill.text().includes(shown))).toEqual([areShown, areShown])
  bill.unmount()
})

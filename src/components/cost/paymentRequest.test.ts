/*
 * Opens a payment request from a fake server and reads the amounts on its payment tab.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { expect, test } from 'vitest'
import { fakeServer } from '@/api/fakeServer'
import { writeRecord } from '@/utils/deviceStore'
import { paymentRequestDetail } from './paymentRequest'

test('shows each payment in its original currency and in that of the company', async () => {
  writeRecord('isOnline', true)
  // The company's currency comes from the stored user, not from the bill.
  writeRecord('user', { company: { organizationMonetaryValue: 'CNY' } })
  const total = { originalCurrencyTotal: 100, currentCurrencyTotal: 700, currentCurrencyRate: 7 }
  const payment = { originalCurrencyAmount: 100, currentCurrencyAmount: 700 }
  // Only applyInfo names the original currency, so "USD" on the payment shows that the bill's
  // currency reaches its lines.
  fakeServer.response = { data: { applyInfo: { originalCurrencyValue: 'USD', ...total }, applyDetailInfos: [payment] } }
  const router = createRouter({ history: createMemoryHistory(), routes: [{ name: 'Bill', path: '/', component: {} }] })
  await router.push('/?id=7')
  const request = mount(paymentRequestDetail, { global: { plugins: [router] } })
  await flushPromises()
  // The amounts are on the second tab.
  await request.findAll('.van-tab')[1]!.trigger('click')
  await flushPromises()
  const amounts = request.text().match(/\d+\.\d\d[A-Z]{3}/g)
  // The payment's two amounts come first, then the two totals below them.
  expect(amounts).toEqual(['100.00USD', '700.00CNY', '100.00USD', '700.00CNY'])
})

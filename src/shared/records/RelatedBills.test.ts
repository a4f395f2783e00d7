/*
 * Opens the list of related bills from its button and checks where a tap on a bill leads. The
 * bills come either with the record or from a call, and the screens map turns a bill's kind into a
 * route and the name of its id parameter. The helper starts at /Home, so an unchanged address
 * means that a tap did nothing.
 */
import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { afterEach, expect, test, vi } from 'vitest'
import type { Data } from '@/api/call'
import type { RelatedBills as Related } from './relatedBills'
import RelatedBills from './RelatedBills.vue'

// The tests search the whole document, where elements left by an earlier test could be found as
// well.
enableAutoUnmount(afterEach)

const routes = ['SpareInquiryDetail', 'temporaryStatementDetail', 'Home'].map((name) => ({ path: `/${name}`, name, component: {} }))

async function show(related: Related, record: Data) {
  const router = createRouter({ history: createMemoryHistory(), routes })
  await router.push('/Home')
  const control = mount(RelatedBills, { props: { record, related }, global: { plugins: [router] } })
  await flushPromises()
  const open = async () => {
    await control.find('button').trigger('click')
    // The control is mounted outside the document, so its wrapper cannot be used to find cells
    // that are rendered into the document itself.
    return [...document.querySelectorAll<HTMLElement>('.van-cell')]
  }
  const tap = async (element: HTMLElement) => {
    element.click()
    await flushPromises()
    return router.currentRoute.value.fullPath
  }
  return { control, open, tap }
}

test('related bills in the record open their screen, and unknown kinds do nothing', async () => {
  const group = (billType: string, billId: string) => ({ billType, billName: 'Bill', billList: [{ billId, billNO: 'A1' }] })
  const relevantBillList = [group('3', '7'), group('9', '8')]
  const { open, tap } = await show({ screens: { '3': ['SpareInquiryDetail', 'enquiryId'] } }, { relevantBillList })
  const [known, unknown] = await open()
  // The unknown kind '9' is tapped first, while the address is still /Home; afterwards, '3' with
  // id 7 gives enquiryId=7.
  expect(await tap(unknown!)).toBe('/Home')
  expect(await tap(known!)).toBe('/SpareInquiryDetail?enquiryId=7')
})

test('after a failed request, a tap loads the related bills again', async () => {
  const call = vi.fn().mockRejectedValueOnce(new Error('502')).mockResolvedValue({ data: [{ billName: '结算单', billId: '9' }] })
  // These bills have no billType, so the screen is found by billName.
  const screens = { 结算单: ['temporaryStatementDetail', 'id'] } as const
  const { control, open, tap } = await show({ call, screens }, { id: '5' })
  expect(await open()).toEqual([])
  await tap(document.querySelector<HTMLElement>('.failure-page')!)
  expect(call.mock.calls).toEqual([[{ id: '5' }], [{ id: '5' }]])
  expect(await tap(document.querySelector<HTMLElement>('.van-cell')!)).toBe('/temporaryStatementDetail?id=9')

  // With neither a call nor bills in the record, there is nothing to open and no button.
  await control.setProps({ record: { id: '6' }, related: { screens } })
  expect(control.find('button').exists()).toBe(false)
})

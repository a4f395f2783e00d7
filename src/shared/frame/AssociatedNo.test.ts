/*
 * Opens the list of associated bills by its button, compares the entries and chooses the last one.
 * The three cases feed differently shaped bills into the same component and expect the same kind
 * of entry. A last test makes sure that an open list doesn't reappear with a kept screen.
 */
import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { Popup } from 'vant'
import { defineComponent, h, KeepAlive, nextTick, ref } from 'vue'
import { afterEach, expect, test } from 'vitest'
import type { Data } from '@/api/call'
import AssociatedNo from './AssociatedNo.vue'

enableAutoUnmount(afterEach)

/**
 * Searches the whole document, so entries are found even where the popup renders outside the
 * mounted component.
 */
const entries = () => [...document.querySelectorAll<HTMLElement>('.van-cell')]

// A bill without a number is shown as `--`, and a kind with an empty `billList` gives no entry, so
// the first case has three. `chosen` holds the arguments of the `change` event for the last entry.
test.each<[kind: string, props: Data, texts: string[], chosen: string[]]>([
  [
    'bills by kind',
    {
      option: [
        { billName: '申请', billType: '0', billList: [{ billNO: 'A1', billId: '1' }, { billId: '2' }] },
        { billName: '询价', billType: '1', billList: [] },
        { billName: '报价', billType: '2', billList: [{ billNO: 'Q1', billId: '3' }] },
      ],
    },
    ['申请：A1', '申请：--', '报价：Q1'],
    ['3', '2', '报价'],
  ],
  [
    'repair bills',
    { firstTierData: true, repair: true, option: [{ billName: '结算', billNo: 'S1', billId: '4', billType: 'X' }] },
    ['结算：S1'],
    ['4', 'X', '结算'],
  ],
  [
    'other flat bills',
    { firstTierData: true, option: [{ bill_type: '采购', bill_no: 'P1', bill_id: '5' }] },
    ['采购：P1'],
    ['5', '采购', '采购'],
  ],
])('lists %s and emits the chosen one', async (_, props, texts, chosen) => {
  const list = mount(AssociatedNo, { props })
  await list.find('button').trigger('click')
  expect(entries().map((entry) => entry.textContent)).toEqual(texts)
  entries().at(-1)!.click()
  expect(list.emitted('change')).toEqual([chosen])
  // The overlay is hidden by a style, which Vue applies only with the next update.
  await nextTick()
  expect(document.querySelector('.van-overlay')?.getAttribute('style')).toContain('display: none')
})

test('the list is closed when the kept screen is shown again', async () => {
  const shown = ref(true)
  const screen = defineComponent({ render: () => h(AssociatedNo) })
  const app = mount(() => h(KeepAlive, null, [shown.value ? h(screen) : h('p')]))
  const isOpen = () => app.findComponent(Popup).props('show')
  await app.find('button').trigger('click')
  expect(isOpen()).toBe(true)
  // Hiding and showing again keeps the same instance, so its open state would survive if nothing
  // reset it.
  for (const visible of [false, true]) {
    shown.value = visible
    await flushPromises()
  }
  expect(isOpen()).toBe(false)
})

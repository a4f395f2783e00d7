import { mount } from '@vue/test-utils'
import { DropdownItem, DropdownMenu, type DropdownItemInstance } from 'vant'
import { h, nextTick, reactive } from 'vue'
import { expect, test, vi } from 'vitest'
import { chips, type Query } from './filters'
import FilterSheet from './FilterSheet.vue'

test('an opened sheet shows what holds, without asking for its options again', async () => {
  const options = vi.fn(() => [{ text: 'Sailing', value: 'S' }])
  const query: Query = reactive({ status: '' })
  const filters = [chips('status', 'common.status', options)]
  const list = mount(() => h(DropdownMenu, () => h(FilterSheet, { filters, query, afterReset: { status: '' } })), {
    attachTo: document.body,
    global: { stubs: { teleport: true } },
  })
  const sheet = list.findComponent(DropdownItem).vm as unknown as DropdownItemInstance
  sheet.toggle(true)
  await nextTick()
  const chip = () => list.find('.chip')
  await chip().trigger('click')
  expect(chip().classes()).toContain('chosen')

  // Closed without being confirmed: the choice is forgotten.
  sheet.toggle(false)
  await nextTick()
  sheet.toggle(true)
  await nextTick()
  expect(chip().classes()).not.toContain('chosen')
  expect(options).toHaveBeenCalledTimes(1)
})

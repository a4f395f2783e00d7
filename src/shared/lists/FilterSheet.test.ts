import { enableAutoUnmount, mount } from '@vue/test-utils'
import { DropdownItem, DropdownMenu, type DropdownItemInstance } from 'vant'
import { h, nextTick, reactive } from 'vue'
import { afterEach, expect, test, vi } from 'vitest'
import { chips, type Query } from './filters'
import FilterSheet from './FilterSheet.vue'

enableAutoUnmount(afterEach)

/** A sheet of one group of chips, with what it reports. */
function openSheet(query: Query) {
  const options = vi.fn(() => [{ text: 'Sailing', value: 'S' }])
  const filters = [chips('status', 'common.status', options)]
  const onChange = vi.fn((fields: Query) => Object.assign(query, fields))
  const list = mount(() => h(DropdownMenu, () => h(FilterSheet, { filters, query, afterReset: { status: '' }, onChange })), {
    attachTo: document.body,
    global: { stubs: { teleport: true } },
  })
  const sheet = list.findComponent(DropdownItem).vm as unknown as DropdownItemInstance
  const toggle = (open: boolean) => (sheet.toggle(open), nextTick())
  const isOpen = () => list.find('.van-dropdown-menu__title--active').exists()
  return { list, options, onChange, toggle, isOpen }
}

test('an opened sheet shows what holds, without asking for its options again', async () => {
  const { list, options, toggle } = openSheet(reactive({ status: '' }))
  await toggle(true)
  const chip = () => list.find('.chip')
  await chip().trigger('click')
  expect(chip().classes()).toContain('chosen')

  // Closed without being confirmed: the choice is forgotten.
  await toggle(false)
  await toggle(true)
  expect(chip().classes()).not.toContain('chosen')
  expect(options).toHaveBeenCalledTimes(1)
})

test('a reset is reported only if it changes something, and closes the sheet either way', async () => {
  const { list, onChange, toggle, isOpen } = openSheet(reactive({ status: 'S' }))
  for (const _ of ['changes', 'changes nothing']) {
    await toggle(true)
    expect(isOpen()).toBe(true)
    await list.find('footer button').trigger('click')
    expect(isOpen()).toBe(false)
  }
  expect(onChange.mock.calls).toEqual([[{ status: '' }]])
})

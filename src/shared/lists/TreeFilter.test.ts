/*
 * Mounts the filter bar with a single tree menu and plays the parent that owns the query. The test
 * makes the first load of the nodes fail, retries it in the popup, then cancels one choice and
 * confirms another. Only the confirmed choice may reach the query.
 */
import { DOMWrapper, enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { h, reactive } from 'vue'
import { afterEach, beforeAll, expect, test, vi } from 'vitest'
import { setLanguage } from '@/lang'
import { optionsOf, treeMenu, type Query } from './filters'
import ListFilters from './ListFilters.vue'

enableAutoUnmount(afterEach)
beforeAll(() => setLanguage('en'))

const engine = { name: 'Engine', typeId: 'T1', children: [{ name: 'Pump', typeId: 'T1', deviceId: 'D1' }] }

test('a tree that failed to load can be reloaded, and a node is applied when it is confirmed', async () => {
  const nodes = vi.fn(async (_ship: string) => [engine]).mockRejectedValueOnce(new Error('502'))
  const filter = treeMenu(
    { deviceId: 'deviceId', deviceTypeId: 'typeId' },
    { title: 'common.select', all: 'common.all', text: 'name', nodes: optionsOf('vesselId', nodes) },
  )
  const query: Query = reactive({ vesselId: 'V1', deviceId: '', deviceTypeId: '' })
  // Writes the emitted fields back into the reactive query, as the title of the menu is read from
  // there.
  const onChange = vi.fn((fields: Query) => Object.assign(query, fields))
  const bar = mount(() => h(ListFilters, { filters: [filter], query, onChange }))
  // The popup is searched from the document body, as it isn't rendered inside `bar`.
  const tree = new DOMWrapper(document.body)
  const title = () => bar.find('.van-dropdown-menu__title').text()
  const open = async () => {
    await bar.find('.van-dropdown-menu__item').trigger('click')
    await flushPromises()
  }
  const tap = (text: string) => tree.findAll('.tree-popup button').find((button) => button.text() === text)!.trigger('click')
  await flushPromises()
  await open()
  await tree.find('.retry-line').trigger('click')
  await flushPromises()
  // The retry passes the same ship as the failed attempt.
  expect(nodes.mock.calls).toEqual([['V1'], ['V1']])

  await tree.find('.fold').trigger('click')
  await tap('Pump')
  await tree.find('[aria-label=Cancel]').trigger('click')
  // Cancelling discards the tapped node, so the title still shows the entry for everything.
  expect(title()).toBe('All')
  expect(onChange).not.toHaveBeenCalled()

  await open()
  await tap('Pump')
  await tap('OK')
  // One choice fills both mapped fields: `deviceId` from Pump's `deviceId` and `deviceTypeId` from
  // its `typeId`. Engine has no `deviceId`, so choosing it would write an empty text there.
  expect(onChange.mock.calls).toEqual([[{ deviceId: 'D1', deviceTypeId: 'T1' }]])
  expect(title()).toBe('Pump')
  expect(bar.find('.van-dropdown-menu__title').classes()).toContain('narrows')
})

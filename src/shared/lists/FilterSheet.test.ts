import { enableAutoUnmount, mount } from '@vue/test-utils'
import { DropdownItem, type DropdownItemInstance } from 'vant'
import { h, nextTick, reactive } from 'vue'
import { afterEach, expect, test, vi } from 'vitest'
import { writeRecord } from '@/utils/deviceStore'
import DatesFilter from './DatesFilter.vue'
import { chips, dateRange, dates, departments, type Filter, type Query } from './filters'
import ListFilters from './ListFilters.vue'

enableAutoUnmount(afterEach)

/** A sheet with what it reports. */
function openSheet(filters: Filter[], query: Query) {
  const onChange = vi.fn((fields: Query) => Object.assign(query, fields))
  const list = mount(() => h(ListFilters, { filters, query, onChange }), {
    attachTo: document.body,
    global: { stubs: { teleport: true } },
  })
  const sheet = list.findComponent(DropdownItem).vm as unknown as DropdownItemInstance
  const toggle = (open: boolean) => (sheet.toggle(open), nextTick())
  const isOpen = () => list.find('.van-dropdown-menu__title--active').exists()
  const [reset, confirm] = [0, 1].map((place) => () => list.findAll('footer button')[place]!.trigger('click'))
  return { list, onChange, toggle, isOpen, reset: reset!, confirm: confirm! }
}

const states = () => [{ text: 'Sailing', value: 'S' }]

test('an opened sheet shows what holds, without asking for its options again', async () => {
  const options = vi.fn(states)
  const { list, toggle } = openSheet([chips('status', 'common.status', options)], reactive({ status: '' }))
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

test('the title of the sheet shows whether it narrows the list', async () => {
  const { list, toggle, confirm, reset } = openSheet([chips('status', 'common.status', states)], reactive({}))
  const isMarked = () => list.find('.van-dropdown-menu__title.narrows').exists()
  expect(isMarked()).toBe(false)
  await toggle(true)
  await list.find('.chip').trigger('click')
  expect(isMarked(), 'not before it is confirmed').toBe(false)
  await confirm()
  expect(isMarked()).toBe(true)
  await reset()
  expect(isMarked()).toBe(false)
})

test('a reset is reported, also when there is nothing to reset, and closes the sheet', async () => {
  const { onChange, toggle, isOpen, reset } = openSheet([chips('status', 'common.status', states)], reactive({ status: 'S' }))
  for (const _ of ['changes', 'changes nothing']) {
    await toggle(true)
    expect(isOpen()).toBe(true)
    await reset()
    expect(isOpen()).toBe(false)
  }
  expect(onChange.mock.calls).toEqual([[{ status: '' }], [{ status: '' }]])
})

test('what was chosen is written, also where the reset leaves it', async () => {
  const lasting = chips('status', 'common.status', states, { resetTo: {} })
  const { list, onChange, toggle, confirm, reset } = openSheet([lasting], reactive({ status: '' }))
  await toggle(true)
  await list.find('.chip').trigger('click')
  await confirm()
  await toggle(true)
  await reset()
  expect(onChange.mock.calls).toEqual([[{ status: 'S' }], [{}]])
})

test('an officer stays in his department; a captain after him is asked for one', async () => {
  const filters = [departments('common.status', 'deptId', () => [{ text: 'Deck', value: 'D2' }]), dateRange('from', 'to')]
  const signIn = (roleName: string) => {
    writeRecord('userInfo', { vesselBankFlag: 'V', deptId: 'D1' })
    writeRecord('user', { roleName })
  }
  signIn('大副')
  const officer = openSheet(filters, reactive({ deptId: 'D1', from: '2024-05-01', to: '' }))
  await officer.toggle(true)
  expect(officer.list.find('.chip').exists()).toBe(false)
  await officer.reset()
  expect(officer.onChange.mock.calls).toEqual([[{ deptId: 'D1', from: '', to: '' }]])

  signIn('船长')
  const captain = openSheet(filters, reactive({ deptId: 'D2', from: '', to: '' }))
  await captain.toggle(true)
  expect(captain.list.find('.chip').text()).toBe('Deck')
  await captain.reset()
  expect(captain.onChange.mock.calls).toEqual([[{ deptId: '', from: '', to: '' }]])
})

test.each<[what: string, chosen: Query, sent: Query | undefined, range?: Filter]>([
  ['a start behind its end is refused', { from: '2024-06-02', to: '2024-06-01' }, undefined],
  ['one day is a range', { from: '2024-06-01', to: '2024-06-01' }, { from: '2024-06-01', to: '2024-06-01' }],
  ['an end before the start in force is refused', { to: '2024-04-01' }, undefined],
  ['an emptied start stays in force', { from: '', to: '2024-06-01' }, { to: '2024-06-01' }],
  ['an emptied start that stays in force counts too', { from: '', to: '2024-04-01' }, undefined],
  ['an emptied start is cleared', { from: '', to: '2024-04-01' }, { from: '', to: '2024-04-01' }, dates('from', 'to')],
])('with a start in force, %s', async (_, chosen, sent, range = dateRange('from', 'to')) => {
  const query = reactive({ from: '2024-05-01', to: '' })
  const { list, onChange, toggle, confirm, isOpen } = openSheet([range], query)
  await toggle(true)
  const fields = list.findComponent(DatesFilter)
  fields.vm.$emit('change', chosen)
  await confirm()
  expect(onChange.mock.calls).toEqual(sent ? [[sent]] : [])
  expect(isOpen()).toBe(!sent)
  // Whoever is refused sees both dates that would be sent.
  if (!sent) expect(fields.props('query')).toMatchObject({ from: chosen.from || '2024-05-01', to: chosen.to })
})

test('dates that are not sent at first are both sent from the first confirmed sheet on', async () => {
  const { onChange, toggle, confirm } = openSheet([dates('from', 'to', 'common.time', { initial: {} })], reactive({}))
  await toggle(true)
  await confirm()
  expect(onChange.mock.calls).toEqual([[{ from: '', to: '' }]])
})

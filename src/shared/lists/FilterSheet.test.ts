/*
 * Drives the filter sheet of a list through its buttons and checks what reaches the query. Choices
 * stay a draft within the sheet until they are confirmed; a confirmation or reset calls
 * `onChange`, which writes the fields into the reactive query, and the sheet gets them back from
 * there. The tests read both sides: the recorded calls and the state of the sheet.
 */
import { enableAutoUnmount, mount } from '@vue/test-utils'
import { DropdownItem, type DropdownItemInstance } from 'vant'
import { h, nextTick, reactive } from 'vue'
import { afterEach, expect, test, vi } from 'vitest'
import { writeRecord } from '@/utils/deviceStore'
import DatesFilter from './DatesFilter.vue'
import { chips, dateRange, departments, type Filter, type Query } from './filters'
import ListFilters from './ListFilters.vue'

enableAutoUnmount(afterEach)

/**
 * Mounts the filters as a list would. `query` has to be reactive, because `onChange` changes it in
 * place and the title and the chips must follow.
 */
function openSheet(filters: Filter[], query: Query) {
  const onChange = vi.fn((fields: Query) => Object.assign(query, fields))
  const list = mount(() => h(ListFilters, { filters, query, onChange }), {
    attachTo: document.body,
    global: { stubs: { teleport: true } },
  })
  const sheet = list.findComponent(DropdownItem).vm as unknown as DropdownItemInstance
  // The comma expression toggles first and then returns the promise of the next tick, so a caller
  // can await the rendered result.
  const toggle = (open: boolean) => (sheet.toggle(open), nextTick())
  const isOpen = () => list.find('.van-dropdown-menu__title--active').exists()
  // The buttons are told apart by their place in the footer: 0 resets and 1 confirms. They are
  // looked up at each click, so the functions can be made before the sheet has been opened.
  const [reset, confirm] = [0, 1].map((place) => () => list.findAll('footer button')[place]!.trigger('click'))
  return { list, onChange, toggle, isOpen, reset: reset!, confirm: confirm! }
}

const states = () => [{ text: 'Sailing', value: 'S' }]

test('reopening the sheet discards unconfirmed changes and doesn’t load the options again', async () => {
  // Wrapped in a mock to count how often the options are requested over both openings.
  const options = vi.fn(states)
  const { list, toggle } = openSheet([chips('status', 'common.status', options)], reactive({ status: '' }))
  await toggle(true)
  const chip = () => list.find('.chip')
  await chip().trigger('click')
  expect(chip().classes()).toContain('chosen')

  // Close the sheet without confirming it.
  await toggle(false)
  await toggle(true)
  expect(chip().classes()).not.toContain('chosen')
  expect(options).toHaveBeenCalledTimes(1)
})

test('the title of the sheet is highlighted while one of its filters is set', async () => {
  const { list, toggle, confirm, reset } = openSheet([chips('status', 'common.status', states)], reactive({}))
  // The mark follows the query and not the draft, so a tap on a chip alone doesn't set it.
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

test('a reset closes the sheet and emits a change, even if there is nothing to reset', async () => {
  const { onChange, toggle, isOpen, reset } = openSheet([chips('status', 'common.status', states)], reactive({ status: 'S' }))
  // The first round changes 'S' to an empty status. The second finds it empty already and must
  // still close the sheet and emit the same fields.
  for (const _ of ['changes', 'changes nothing']) {
    await toggle(true)
    expect(isOpen()).toBe(true)
    await reset()
    expect(isOpen()).toBe(false)
  }
  expect(onChange.mock.calls).toEqual([[{ status: '' }], [{ status: '' }]])
})

test('a filter without `resetTo` fields keeps its value after a reset', async () => {
  // With an empty `resetTo`, a reset emits `{}`. Assigning that to the query changes nothing, so
  // 'S' remains.
  const lasting = chips('status', 'common.status', states, { resetTo: {} })
  const { list, onChange, toggle, confirm, reset } = openSheet([lasting], reactive({ status: '' }))
  await toggle(true)
  await list.find('.chip').trigger('click')
  await confirm()
  await toggle(true)
  await reset()
  expect(onChange.mock.calls).toEqual([[{ status: 'S' }], [{}]])
})

test('an officer is limited to his department, and a captain can choose one', async () => {
  // Created once, before either sign-in, so the same filters must find out the role later and not
  // when they are made.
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
  // For the officer, a reset clears the dates but puts back 'D1', the department of the stored
  // user, instead of an empty value.
  expect(officer.onChange.mock.calls).toEqual([[{ deptId: 'D1', from: '', to: '' }]])

  // The stored `deptId` is 'D1' again and only the role differs, so the role decides that the chip
  // appears and that a reset empties the department.
  signIn('船长')
  const captain = openSheet(filters, reactive({ deptId: 'D2', from: '', to: '' }))
  await captain.toggle(true)
  expect(captain.list.find('.chip').text()).toBe('Deck')
  await captain.reset()
  expect(captain.onChange.mock.calls).toEqual([[{ deptId: '', from: '', to: '' }]])
})

// `chosen` is laid over a query that starts on 2024-05-01. In the third row the end, 2024-04-01,
// is therefore compared with a start that wasn't touched in the sheet; in the fourth the empty
// start replaces it, and no limit is left.
test.each<[what: string, chosen: Query, isSent: boolean]>([
  ['a start after the end is refused', { from: '2024-06-02', to: '2024-06-01' }, false],
  ['the same day as start and end is accepted', { from: '2024-06-01', to: '2024-06-01' }, true],
  ['an end before the current start is refused', { to: '2024-04-01' }, false],
  ['a cleared start no longer limits the end', { from: '', to: '2024-04-01' }, true],
])('with a start date in the query, %s', async (_, chosen, isSent) => {
  const query = reactive({ from: '2024-05-01', to: '' })
  const { list, onChange, toggle, confirm, isOpen } = openSheet([dateRange('from', 'to')], query)
  await toggle(true)
  // Emits the dates directly, because the pickers may not offer an invalid range.
  list.findComponent(DatesFilter).vm.$emit('change', chosen)
  await confirm()
  expect(onChange.mock.calls).toEqual(isSent ? [[chosen]] : [])
  // A refused range leaves the sheet open, with nothing emitted.
  expect(isOpen()).toBe(!isSent)
})

test('dates that aren’t sent at first are both sent after the sheet is confirmed', async () => {
  // An empty `initial` keeps both fields out of the first query. Confirming without a choice still
  // has to write them, as empty strings.
  const { onChange, toggle, confirm } = openSheet([dateRange('from', 'to', 'common.time', { initial: {} })], reactive({}))
  await toggle(true)
  await confirm()
  expect(onChange.mock.calls).toEqual([[{ from: '', to: '' }]])
})

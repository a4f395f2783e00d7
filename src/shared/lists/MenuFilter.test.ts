/*
 * Tests the dropdown menu that filters a list by one field: its title, its highlight, and when it
 * loads its options. `showMenu` places the menu on a screen inside `KeepAlive`, feeds changes back
 * into the query and can hide the screen and show it again. Options come from plain functions,
 * from `optionList` or from `optionsOf`, and the tests settle or reject them to see what the title
 * shows in between.
 */
import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { DropdownMenu } from 'vant'
import { h, KeepAlive, nextTick, reactive, ref } from 'vue'
import { afterEach, expect, test, vi } from 'vitest'
import { optionList } from '@/api/optionList'
import { setLanguage, t } from '@/lang'
import { menu, optionsOf, type MenuOptions, type Query } from './filters'
import { workQueue } from './queues'
import type { Options } from './useOptions'

enableAutoUnmount(afterEach)

/**
 * `as const` keeps the literal type, which both the menu options and `t` need for a message key.
 */
const label = 'navigation.shipSupply.shipName' as const
const ships = () => [
  { text: 'Starfish', value: 'V1' },
  { text: 'Voyager', value: 'V2' },
]

/**
 * `query` must be reactive wherever a test changes it or expects a choice to show. The returned
 * `title` and `open` look up their elements anew at each call.
 */
function showMenu(query: Query, options: Options = ships, more: MenuOptions = {}) {
  const { control, props } = menu('vesselId', options, more)
  const onChange = vi.fn((fields: Query) => Object.assign(query, fields))
  const away = ref(false)
  // Made once, outside the render function. `KeepAlive` recognises a screen by its component, so
  // an object made at each render would be mounted anew instead of being activated.
  const screen = { render: () => h(DropdownMenu, () => h(control!, { ...props, query, onChange })) }
  // While `away` is true the slot is empty, which deactivates the screen but keeps its state.
  const bar = mount(() => h(KeepAlive, () => (away.value ? [] : [h(screen)])))
  const title = () => bar.find('.van-dropdown-menu__title').text()
  const open = async () => {
    await nextTick()
    await bar.find('.van-dropdown-menu__item').trigger('click')
  }
  return { bar, onChange, title, open, away }
}

// A title wins over any choice, whereas a caption gives way to one. In the last row the empty
// value matches neither ship, and the first option, 'Starfish', stands in.
test.each<[when: string, vesselId: string, more: MenuOptions, title: () => string]>([
  ['with a caption, when nothing is chosen', '', { caption: label }, () => t(label)],
  ['with a caption, when the list starts with a choice', 'V2', { caption: label }, () => 'Voyager'],
  ['with a title, whatever is chosen', 'V2', { title: label }, () => t(label)],
  ['without either, when nothing is chosen', '', {}, () => 'Starfish'],
])('the title of a menu %s', async (_, vesselId, more, shown) => {
  const { title } = showMenu({ vesselId }, ships, more)
  await nextTick()
  expect(title()).toBe(shown())
})

// Three values count as no filter: the first option, the initial value and an empty one. With 'V2'
// as the initial value, a change to 'all' therefore leaves the title plain.
test.each<[what: string, initial: string, chosen: string, isMarked: boolean]>([
  ['another option than the initial one', '', 'V2', true],
  ['the first option, which means all', 'V2', 'all', false],
  ['the initial option', 'V2', 'V2', false],
  ['nothing', 'V2', '', false],
])('the title of a menu is highlighted while it filters the list: %s', async (_, vesselId, chosen, isMarked) => {
  const query: Query = reactive({ vesselId })
  const { bar } = showMenu(query, () => [{ text: 'All ships', value: 'all' }, ...ships()])
  const mark = () => bar.find('.van-dropdown-menu__title.narrows').exists()
  await nextTick()
  expect(mark()).toBe(false)
  query.vesselId = chosen
  await nextTick()
  expect(mark()).toBe(isMarked)
})

test('the title isn’t "all" while the initially chosen option is loading', async () => {
  // Does nothing until the request starts and puts its `resolve` here, so the test has to wait for
  // that before it responds.
  let respond = (_response: object) => {}
  const statuses = optionList(() => new Promise((resolve) => (respond = resolve)), { text: 'text', value: 'value', first: label })
  const { title } = showMenu({ vesselId: 'V2' }, statuses)
  await flushPromises()
  // 'V2' isn't among the options yet. Falling back to the first one would claim that the list is
  // unfiltered.
  expect(title()).toBe('--')
  respond({ data: ships() })
  await flushPromises()
  expect(title()).toBe('Voyager')
})

test('an option shows its count once it has loaded', async () => {
  const { control, props } = workQueue()
  // Counts belong to options by position, and an undefined one hasn't loaded.
  const counts: (number | undefined)[] = reactive([])
  const bar = mount(() => h(DropdownMenu, () => h(control!, { ...props, query: { queryType: '1' }, counts })))
  const title = () => bar.find('.van-dropdown-menu__title').text()
  await nextTick()
  expect(title()).toBe(t('route.pending'))
  // Zero is a loaded count and must be shown, so a check for a truthy number would fail here.
  counts[0] = 0
  await nextTick()
  expect(title()).toBe(`${t('route.pending')} (0)`)
})

// The title already shows the first ship while the field is empty, but a tap on it must still
// write 'V1'. `writes` then replaces the single field by the fields it returns.
test('the first option can be chosen, and a choice can write several fields', async () => {
  const query = reactive({ vesselId: '' })
  const { bar, onChange, open } = showMenu(query, ships, { writes: (vesselId) => ({ vesselId, queryType: vesselId }) })
  await open()
  await bar.find('.van-dropdown-item__option').trigger('click')
  expect(onChange.mock.calls).toEqual([[{ vesselId: 'V1', queryType: 'V1' }]])
})

test('options load once, again after a failure, and again when the field that they depend on changes', async () => {
  const offer = vi.fn(async (company: string) => (company === 'lost' ? Promise.reject(new Error('502')) : ships()))
  const query: Query = reactive({ vesselId: '', company: 'lost', keyword: '' })
  const { bar, open, title } = showMenu(query, optionsOf('company', offer))
  await open()
  await flushPromises()
  expect(title()).toBe('--')
  await bar.find('.retry-line').trigger('click')
  // `keyword` isn't the field that the options depend on, so the calls stay at two: the failed
  // load and the failed retry.
  query.keyword = 'pearl'
  await flushPromises()
  expect(offer.mock.calls).toEqual([['lost'], ['lost']])

  // The third call succeeds without a tap on retry, and the line that offered it disappears.
  query.company = 'own'
  await flushPromises()
  expect(offer).toHaveBeenCalledTimes(3)
  expect(title()).toBe('Starfish')
  expect(bar.find('.retry-line').exists()).toBe(false)
})

test('a menu with `reloadOnReturn` loads its options on each visit, and keeps the old ones if that fails', async () => {
  const years = (...names: string[]) => names.map((year) => ({ text: year, value: year }))
  const offer = vi.fn(async () => years('2027', '2026'))
  // The mocked results are used in order: the first load gets 2026, the second fails, and later
  // ones get both years from the default.
  offer.mockResolvedValueOnce(years('2026')).mockRejectedValueOnce(new Error('502'))
  const { bar, away, open, title } = showMenu({ vesselId: '2026' }, offer, { reloadOnReturn: true })
  const comeBack = async () => {
    away.value = true
    // Without this wait, both changes of `away` would end up in one render and the screen would
    // never be deactivated.
    await nextTick()
    away.value = false
    await flushPromises()
  }
  const offered = () => [title(), ...bar.findAll('.van-dropdown-item__option').map((option) => option.text())]
  await open()
  await comeBack()
  // The title comes first, then the options: the failed second load has left the single old year
  // in place.
  expect(offered()).toEqual(['2026', '2026'])
  await comeBack()
  expect(offered()).toEqual(['2026', '2027', '2026'])
})

test('a menu on a kept screen changes its language', async () => {
  // `t` runs inside the function, so the text can change only if the menu calls the function again
  // after the language has changed.
  const { title } = showMenu({ vesselId: '' }, () => [{ text: t('wb.common.allShips'), value: '' }])
  for (const [language, text] of [['en', 'All ships'], ['zh', '全部船舶']] as const) {
    await setLanguage(language)
    await flushPromises()
    expect(title()).toBe(text)
  }
})

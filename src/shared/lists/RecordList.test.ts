/*
 * Runs record lists inside the real app and a router with stub screens, and checks when a list
 * requests rows, which query it sends and where a tap leads. `openList` builds the whole setup
 * around one mocked request. The tests then navigate, tap or change the date, and read the outcome
 * from the calls of that mock, the current route or the rendered cards. Kept screens outlive a
 * navigation, so they are dropped after each test.
 */
import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { List as VanList } from 'vant'
import { h, type Component } from 'vue'
import { createRouter, createWebHashHistory } from 'vue-router'
import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest'
import type { Data } from '@/api/call'
import App from '@/App.vue'
import { dropAllScreens, markOutdated, watchKeptScreens } from '@/router/keptScreens'
import type { Target } from '@/router/navigation'
import type { Card } from '@/shared/cells/card'
import { fileLink } from '@/shared/cells/fileLink'
import { dateText } from '@/shared/forms/dates'
import { writeRecord } from '@/utils/deviceStore'
import { today, watchDate } from '@/utils/today'
import { dateRange, menu, search } from './filters'
import ListFilters from './ListFilters.vue'
import { recordList, type ListDescription } from './recordList'

beforeEach(() => writeRecord('isOnline', true))
enableAutoUnmount(afterEach)
afterEach(dropAllScreens)

const card: Card = { title: 'name', lines: [fileLink()] }

/**
 * Mounts the app with one list at `otherReport`; `description` overrides the defaults, including
 * the filters and the card. The mock answers every query with the same rows and a total equal to
 * their number, so the first page is already the whole list. Nothing is requested until a test
 * goes to `otherReport`, because the start route renders nothing.
 */
function openList(rows: Data[], description: Partial<ListDescription> = {}) {
  const page = vi.fn(async (_query?: object | string) => ({ data: { records: rows, total: rows.length } }))
  const list = recordList({ title: 'common.status', fetchPage: page, filters: [search('common.search')], card, ...description })
  const screen = (name: string, component: Component) => ({ path: `/${name}`, name, component: { name, render: () => h(component) } })
  const router = createRouter({
    history: createWebHashHistory(),
    routes: [
      { path: '/', component: { render: () => null } },
      screen('otherReport', list),
      ...['home', 'FilePage', 'CertDetail'].map((name) => screen(name, { render: () => name })),
    ],
  })
  watchKeptScreens(router)
  const app = mount(App, { global: { plugins: [router] } })
  const go = async (name: string) => {
    await router.push(`/${name}`)
    await flushPromises()
  }
  const shown = () => router.currentRoute.value.name
  const back = async () => {
    const name = shown()
    router.back()
    // `router.back()` returns no promise, so the route name is polled until it differs from the
    // one before. Calling this on the first history entry would time out.
    await vi.waitFor(() => expect(shown()).not.toBe(name))
    await flushPromises()
  }
  return { app, page, router, go, back, shown }
}

test('a list without `reloadOnReturn` reloads on return only if it is marked as outdated', async () => {
  const { page, go, back } = openList([], { opens: 'FilePage', reloadOnReturn: false })
  await go('otherReport')
  await go('FilePage')
  await back()
  expect(page).toHaveBeenCalledTimes(1)

  await go('FilePage')
  markOutdated('otherReport')
  await back()
  expect(page).toHaveBeenCalledTimes(2)
  await go('FilePage')
  await back()
  // The reload uses up the mark: the counts go 1 after opening, 1 after a plain return, 2 after
  // the marked return, and stay at 2 on the next one.
  expect(page).toHaveBeenCalledTimes(2)
})

test('the buttons of a card are disabled until an outdated list has reloaded', async () => {
  const send = { text: () => 'Send', tap: () => {} }
  const { app, page, go } = openList([{ name: 'Pearl' }], { card: { ...card, buttons: [send] } })
  await go('otherReport')
  const isEnabled = () => !app.get<HTMLButtonElement>('footer button').element.disabled
  expect(isEnabled()).toBe(true)
  // The first reload fails.
  page.mockRejectedValueOnce(new Error('502'))
  // The list is on screen here, so the mark has to trigger the reload without any navigation.
  markOutdated('otherReport')
  await flushPromises()
  // The failed reload leaves the old card visible, but its rows may be outdated, so its button has
  // to stay disabled.
  expect(isEnabled()).toBe(false)
  // Vant's list emits `load` to ask for rows. The single rejection is used up by now, so this
  // request succeeds.
  await app.findComponent(VanList).vm.$emit('load')
  await flushPromises()
  expect(isEnabled()).toBe(true)
})

test('a list keeps its filters while the user is on a record or its attachments, and resets them when he goes back', async () => {
  const { app, page, router, go, shown } = openList([{ id: '7', name: 'Pearl', appendixIds: 'F1' }], {
    opens: ({ id }) => ({ name: 'CertDetail', query: { id } }),
  })
  // Waits until both follow-up screens are left, not merely until the route name changes.
  const back = async () => {
    router.back()
    await vi.waitFor(() => expect(shown()).not.toMatch(/FilePage|CertDetail/))
    await flushPromises()
  }
  const keyword = () => (page.mock.lastCall![0] as Data).searchKeyword
  // Visiting `home` first gives the list a history entry to go back to at the end of the test.
  await go('home')
  await go('otherReport')
  await app.find('input').setValue('Pearl')
  await app.find('input').trigger('blur')
  await flushPromises()

  for (const [target, screen] of [
    ['.file-link', 'FilePage'],
    ['.record-card', 'CertDetail'],
  ]) {
    await app.find(target!).trigger('click')
    await vi.waitFor(() => expect(shown()).toBe(screen))
    await back()
    expect(keyword()).toBe('Pearl')
  }

  router.back()
  await vi.waitFor(() => expect(shown()).toBe('home'))
  await go('otherReport')
  // Going back from the list discards its filters, so opening it again sends the empty initial
  // text of `search`.
  expect(keyword()).toBe('')
})

test('while a tap waits for the server, further taps are ignored, and no screen opens if the user has left', async () => {
  // Collects the resolvers, so that the test decides when the server answers each tap.
  const responses: ((target: Target) => void)[] = []
  const ask = vi.fn((_name: string) => new Promise<Target>((resolve) => responses.push(resolve)))
  const { app, go, shown } = openList([{ name: 'A' }, { name: 'B' }], { opens: ({ name }) => () => ask(name) })
  await go('otherReport')
  for (const record of app.findAll('.record-card')) await record.trigger('click')
  // The tap on B comes while A is still waiting, so it never reaches `ask`.
  expect(ask.mock.calls).toEqual([['A']])
  await go('home')
  responses[0]!({ name: 'CertDetail' })
  await flushPromises()
  // The answer arrives after the user has gone to `home`, and must not pull him away from there.
  expect(shown()).toBe('home')

  await go('otherReport')
  await app.find('.record-card').trigger('click')
  // The ignored tap on B added no resolver, so index 1 belongs to this second request. The earlier
  // tap no longer blocks new ones.
  responses[1]!({ name: 'CertDetail' })
  await vi.waitFor(() => expect(shown()).toBe('CertDetail'))
})

test('only cards that open something are links', async () => {
  const { app, go } = openList([{ name: 'A', id: '7' }, { name: 'B' }], {
    opens: ({ id }) => (id ? { name: 'CertDetail', query: { id } } : undefined),
  })
  await go('otherReport')
  expect(app.findAll('.record-card').map((record) => record.find('[role=link]').exists())).toEqual([true, false])
})

test('cards can combine the rows of all pages', async () => {
  const rows = [{ bill: 'A' }, { bill: 'B' }, { bill: 'A' }]
  const { app, go } = openList(rows, {
    // The three rows share two bills, and a set keeps the order of first appearance, so A, B, A
    // becomes the cards A and B.
    cards: (quotations) => [...new Set(quotations.map(({ bill }) => bill))].map((name) => ({ name })),
  })
  await go('otherReport')
  expect(app.findAll('h3').map((title) => title.text())).toEqual(['A', 'B'])
})

test('after midnight, a list switches to the new month but keeps dates that the user has changed', async () => {
  // Months count from 0, so this is 31 December 2026 at 23:00. Only `Date` is faked; timers stay
  // real, so waiting for promises still works.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 11, 31, 23) })
  onTestFinished(() => void vi.useRealTimers())
  watchDate()
  const thisMonth = () => ({ from: dateText(today(), 'month') + '-01', to: dateText(today()) })
  const month = menu('month', () => [], { initial: () => dateText(today(), 'month') })
  const filters = [month, dateRange('from', 'to', 'common.time', { initial: thisMonth })]
  const { app, page, go } = openList([], { filters })
  await go('otherReport')
  // Changes only `to`, while `from` still has its initial value of 2026-12-01.
  app.findComponent(ListFilters).vm.$emit('change', { to: '2026-12-24' })
  await flushPromises()

  vi.setSystemTime(new Date(2027, 0, 1, 1))
  window.dispatchEvent(new Event('focus'))
  await flushPromises()
  // The untouched month moves on to 2027-01. The range counts as one filter: changing `to` also
  // keeps `from`, which would otherwise become 2027-01-01.
  expect(page.mock.lastCall![0]).toMatchObject({ month: '2027-01', from: '2026-12-01', to: '2026-12-24' })

  // On the same day, the list doesn't reload again.
  window.dispatchEvent(new Event('focus'))
  await flushPromises()
  // The three requests are the opening, the changed date and the new day.
  expect(page).toHaveBeenCalledTimes(3)
})

/*
 * Mounts a screen built by `figuresTable` in a memory router and checks when it asks for figures
 * and which of its panels are open. A fixed menu of ships stands beside a menu of years that waits
 * for a request, so the figures can't be requested before a year is known. Each test decides how
 * the request for the years ends, then reads the outcome from the mocked `fetchPage` and the
 * rendered panels.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { beforeEach, expect, test, vi } from 'vitest'
import { setLanguage } from '@/lang'
import { unpaged } from '@/shared/lists/unpaged'
import { asyncMenu } from '@/shared/lists/asyncFilters'
import { menu } from '@/shared/lists/filters'
import { deviceStore } from '@/utils/deviceStore'
import { figuresTable } from './figuresTable'

const ships = ['', 'V1'].map((value) => ({ text: `ship ${value}`, value }))

const response = { data: [{ name: 'A' }, { name: 'B' }] }

function openTable(years: () => Promise<string[]>) {
  // The unused parameter gives the mock a signature with a query, so that its recorded calls can
  // be compared with one.
  const fetchPage = vi.fn(async (_query?: object | string) => response)
  const table = figuresTable({
    title: 'common.status',
    fetchPage: unpaged(fetchPage),
    filters: [
      menu('vesselId', () => ships),
      asyncMenu('year', async () => (await years()).map((year) => ({ text: year, value: year }))),
    ],
    panels: [{ title: 'name', sections: [] }],
    open: 1,
  })
  const router = createRouter({ history: createMemoryHistory(), routes: [{ path: '/', component: table }] })
  return { fetchPage, screen: mount(table, { global: { plugins: [router] } }) }
}

beforeEach(() => {
  setLanguage('en')
  deviceStore.set('isOnline', 'true')
})

test('after a failed request, a tap loads the years again, and then the figures of the first year', async () => {
  const years = vi.fn().mockRejectedValueOnce(new Error('502')).mockResolvedValue(['2026', '2025'])
  const { fetchPage, screen } = openTable(years)
  await flushPromises()
  expect(fetchPage).not.toHaveBeenCalled()

  await screen.find('.failure-page').trigger('click')
  await flushPromises()
  expect(fetchPage.mock.calls).toEqual([[{ compId: '', vesselId: '', year: '2026' }]])
  expect(screen.findAll('.figures-panel')).toHaveLength(2)
})

test('without any year, the screen shows "no data" and requests nothing', async () => {
  const { fetchPage, screen } = openTable(async () => [])
  await flushPromises()
  expect(fetchPage).not.toHaveBeenCalled()
  expect(screen.find('.failure-page').text()).toBe('Nothing here yet')
})

test('panels stay open or closed when other figures are loaded', async () => {
  const { fetchPage, screen } = openTable(async () => ['2026'])
  await flushPromises()
  // Searches again on each call, because the panels are removed and rendered anew during the test.
  const opened = () => screen.findAll('.figures-panel [aria-expanded]').map((title) => title.attributes('aria-expanded'))
  expect(opened()).toEqual(['true', 'false'])

  // Closes the first panel and opens the second. The result is the opposite of the initial state,
  // so a reset to `open: 1` would show.
  for (const title of screen.findAll('.figures-panel [aria-expanded]')) await title.trigger('click')
  let respond = (_: typeof response) => {}
  // Holds the answer back until `respond` is called, which leaves time to look at the screen while
  // it loads.
  fetchPage.mockReturnValueOnce(new Promise((resolve) => (respond = resolve)))
  await screen.findAll('.van-dropdown-menu__title')[0]!.trigger('click')
  await screen.findAll('.van-dropdown-item__option')[1]!.trigger('click')
  expect(opened()).toEqual([])
  respond(response)
  await flushPromises()
  expect(opened()).toEqual(['false', 'true'])
})

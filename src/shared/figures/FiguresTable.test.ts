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

const answer = { data: [{ name: 'A' }, { name: 'B' }] }

function openTable(years: () => Promise<string[]>) {
  const ask = vi.fn(async (_query?: object | string) => answer)
  const table = figuresTable({
    title: 'common.status',
    fetchPage: unpaged(ask),
    filters: [
      menu('vesselId', () => ships),
      asyncMenu('year', async () => (await years()).map((year) => ({ text: year, value: year }))),
    ],
    panels: [{ title: 'name', sections: [] }],
    open: 1,
  })
  const router = createRouter({ history: createMemoryHistory(), routes: [{ path: '/', component: table }] })
  return { ask, screen: mount(table, { global: { plugins: [router] } }) }
}

beforeEach(() => {
  setLanguage('en')
  deviceStore.set('isOnline', 'true')
})

test('after a failed request, a tap loads the years again, and then the figures of the first year', async () => {
  const years = vi.fn().mockRejectedValueOnce(new Error('502')).mockResolvedValue(['2026', '2025'])
  const { ask, screen } = openTable(years)
  await flushPromises()
  expect(ask).not.toHaveBeenCalled()

  await screen.find('.failure-page').trigger('click')
  await flushPromises()
  expect(ask.mock.calls).toEqual([[{ compId: '', vesselId: '', year: '2026' }]])
  expect(screen.findAll('.figures-panel')).toHaveLength(2)
})

test('without any year, the screen shows "no data" and requests nothing', async () => {
  const { ask, screen } = openTable(async () => [])
  await flushPromises()
  expect(ask).not.toHaveBeenCalled()
  expect(screen.find('.failure-page').text()).toBe('Nothing here yet')
})

test('panels stay open or closed when other figures are loaded', async () => {
  const { ask, screen } = openTable(async () => ['2026'])
  await flushPromises()
  const opened = () => screen.findAll('.figures-panel [aria-expanded]').map((title) => title.attributes('aria-expanded'))
  expect(opened()).toEqual(['true', 'false'])

  for (const title of screen.findAll('.figures-panel [aria-expanded]')) await title.trigger('click')
  let arrive = (_: typeof answer) => {}
  ask.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)))
  await screen.findAll('.van-dropdown-menu__title')[0]!.trigger('click')
  await screen.findAll('.van-dropdown-item__option')[1]!.trigger('click')
  expect(opened()).toEqual([])
  arrive(answer)
  await flushPromises()
  expect(opened()).toEqual(['false', 'true'])
})

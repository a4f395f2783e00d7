import { flushPromises, mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { expect, test, vi } from 'vitest'
import { loadTexts, t } from '@/lang'
import { markOutdated } from '@/router/keptScreens'
import { recordDetail } from './recordDetail'
import { cells } from './sections'

test('a record opens on its first tab, also when that one depends on what the user may see', async () => {
  await loadTexts()
  Element.prototype.scrollTo = () => {}
  const detail = recordDetail({
    title: 'common.status',
    record: async () => ({ data: { rows: [1] } }),
    histories: {},
    tabs: [
      { title: 'common.all', shown: () => true, sections: [cells([])] },
      { title: 'common.time', sections: [] },
      { title: 'common.file', shown: ({ rows }) => !!rows, sections: [] },
    ],
  })
  const router = createRouter({ history: createMemoryHistory(), routes: [{ path: '/', component: detail }] })
  await router.push('/?id=1')
  const screen = mount(detail, { global: { plugins: [router] } })
  await flushPromises()
  expect(screen.findAll('.van-tab').map((tab) => tab.text())).toEqual([t('common.all'), t('common.time'), t('common.file')])
  expect(screen.get('.van-tab--active').text()).toBe(t('common.all'))
})

test('a record that turns out to be decided while it is shown offers no second decision', async () => {
  const find = vi.fn().mockResolvedValueOnce({ data: { taskId: 'T1' } }).mockResolvedValue({ data: {} })
  const detail = recordDetail({ title: 'common.status', record: find, histories: {}, tabs: [] })
  const routes = [{ path: '/', name: 'otherReport', component: detail }]
  const router = createRouter({ history: createMemoryHistory(), routes })
  await router.push('/?id=1')
  const screen = mount(detail, { global: { plugins: [router] } })
  await flushPromises()
  expect(screen.find('.decision-buttons').exists()).toBe(true)
  markOutdated('otherReport')
  await flushPromises()
  expect(screen.find('.decision-buttons').exists()).toBe(false)
})

import { flushPromises, mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { beforeAll, expect, test, vi } from 'vitest'
import { loadTexts, t } from '@/lang'
import { markOutdated } from '@/router/keptScreens'
import { recordDetail } from './recordDetail'
import { cells } from './sections'

beforeAll(async () => {
  await loadTexts()
  Element.prototype.scrollTo = () => {}
})

test('a record opens on its first tab, also when that one depends on what the user may see', async () => {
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

test.each([
  ['arrives when the user is back on the record', '/?id=1'],
  ['was told of as failed', '/audit'],
])('a decision that %s takes its buttons away', async (_, at) => {
  const record = vi.fn().mockResolvedValueOnce({ data: { taskId: 'T1' } }).mockResolvedValue({ data: {} })
  const detail = recordDetail({ title: 'common.status', record, histories: {}, tabs: [{ title: 'common.all', sections: [] }] })
  const routes = [
    { path: '/', name: 'otherReport', component: detail },
    { path: '/audit', component: detail },
  ]
  const router = createRouter({ history: createMemoryHistory(), routes })
  await router.push('/?id=1')
  const screen = mount(detail, { global: { plugins: [router] } })
  await flushPromises()
  expect(screen.find('.decision-buttons').exists()).toBe(true)

  await router.push(at)
  markOutdated('otherReport')
  await router.push('/?id=1')
  await flushPromises()
  expect(screen.find('.decision-buttons').exists()).toBe(false)
  screen.unmount()
})

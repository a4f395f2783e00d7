import { flushPromises, mount } from '@vue/test-utils'
import { h } from 'vue'
import { createWebHashHistory, createRouter } from 'vue-router'
import { beforeAll, expect, test, vi } from 'vitest'
import App from '@/App.vue'
import { markOutdated, watchKeptScreens } from '@/router/keptScreens'
import { recordList } from './recordList'

// jsdom doesn't scroll.
beforeAll(() => void (Element.prototype.scrollTo = () => {}))

test('a list that comes back unchanged asks again only if its rows are said to have changed', async () => {
  const page = vi.fn(async () => ({ data: { records: [], total: 0 } }))
  const list = recordList({
    title: 'common.status',
    page,
    filters: [],
    card: { title: 'name', lines: [] },
    opens: 'FilePage',
    comesBack: 'unchanged',
  })
  const router = createRouter({
    history: createWebHashHistory(),
    routes: [
      { path: '/', name: 'otherReport', component: { name: 'otherReport', render: () => h(list) } },
      { path: '/file', name: 'FilePage', component: { render: () => 'a file' } },
    ],
  })
  watchKeptScreens(router)
  mount(App, { global: { plugins: [router] } })
  const go = async (path: string) => {
    await router.push(path)
    await flushPromises()
  }

  await go('/')
  await go('/file')
  await go('/')
  expect(page).toHaveBeenCalledTimes(1)

  await go('/file')
  markOutdated('otherReport')
  await go('/')
  expect(page).toHaveBeenCalledTimes(2)
  await go('/file')
  await go('/')
  expect(page).toHaveBeenCalledTimes(2)
})

import { flushPromises, mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { expect, test, vi } from 'vitest'
import { apiClient } from '@/utils/request'
import newsShow from './newsShow.vue'

test.each([
  ['https://news.example/7?from=app', 'https://news.example/7?from=app'],
  ['http://news.example/7', 'http://news.example/7'],
  ['news.example/7', 'http://news.example/7'],
  ['javascript:alert(1)', undefined],
  [`${location.host}/#/public/audit?taskId=T99`, undefined],
  ['', undefined],
])('the link to the source "%s" opens %s', async (websiteUrl, address) => {
  vi.spyOn(apiClient, 'send').mockResolvedValue({ data: { id: '7', websiteUrl } })
  const router = createRouter({
    history: createMemoryHistory(),
    routes: [{ path: '/', name: 'newsShow', component: newsShow }],
  })
  await router.push('/?id=7')
  const screen = mount(newsShow, { global: { plugins: [router] } })
  // The record arrives through promises, so the link is read only after them.
  await flushPromises()
  expect(screen.get('.source a').attributes('href')).toBe(address)
})

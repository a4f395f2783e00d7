import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { showImagePreview } from 'vant'
import { createMemoryHistory, createRouter } from 'vue-router'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { deviceStore, writeRecord } from '@/utils/deviceStore'
import { apiClient } from '@/utils/request'
import FilePage from './FilePage.vue'
import FileShowPage from './FileShowPage.vue'

vi.mock('vant', async (original) => ({ ...(await original<object>()), showImagePreview: vi.fn() }))
enableAutoUnmount(afterEach)

beforeEach(() => {
  vi.clearAllMocks()
  writeRecord('isOnline', true)
  deviceStore.set('systemFileUrl', 'https://files.example/')
})

async function open(name: 'FilePage' | 'FileShowPage', query: Record<string, string>) {
  const router = createRouter({
    history: createMemoryHistory(),
    routes: [
      { path: '/file', name: 'FilePage', component: FilePage },
      { path: '/show', name: 'FileShowPage', component: FileShowPage },
    ],
  })
  await router.push({ name, query })
  const screen = mount(name === 'FilePage' ? FilePage : FileShowPage, { global: { plugins: [router] } })
  await flushPromises()
  return { screen, router }
}

test.each([
  ['photo.png', 'https://files.example/photo.png', 'preview'],
  ['PHOTO.PNG', 'https://files.example/PHOTO.PNG', 'viewer'],
  ['photo.gif', 'https://files.example/photo.gif', 'viewer'],
  ['plan.docx', 'icon/file/word.png', 'viewer'],
])('%s shows %s and opens in the %s', async (appendixName, picture, opener) => {
  vi.spyOn(apiClient, 'send').mockResolvedValue({ data: [{ appendixName, appendixPath: appendixName }] })
  const { screen, router } = await open('FilePage', { appendixIds: 'F1' })
  expect(screen.find('.files img').attributes('src')).toBe(picture)
  await screen.find('.files button').trigger('click')
  await flushPromises()
  const url = `https://files.example/${appendixName}`
  const opened = router.currentRoute.value
  expect(vi.mocked(showImagePreview).mock.calls.length).toBe(opener === 'preview' ? 1 : 0)
  expect([opened.name, opened.query]).toEqual(
    opener === 'preview' ? ['FilePage', { appendixIds: 'F1' }] : ['FileShowPage', { url, title: appendixName }],
  )
})

test.each([
  ['no ids', '', { data: [] }, 0, true],
  ['no files', 'F1', { data: null }, 1, true],
  ['a refusal', 'F1', undefined, 1, false],
])('the attachments of a record: %s', async (_, appendixIds, answer, requests, saysSo) => {
  const send = vi.spyOn(apiClient, 'send')
  if (answer) send.mockResolvedValue(answer)
  else send.mockRejectedValue({ code: '500' })
  const { screen } = await open('FilePage', { appendixIds })
  expect(send).toHaveBeenCalledTimes(requests)
  expect(screen.find('.van-empty').exists()).toBe(saysSo)
})

test('a file that can not be shown is offered for download, but no address that could run is opened', async () => {
  const offered = async (url: string) =>
    (await open('FileShowPage', { url, title: 'plan.docx' })).screen.find('.van-button').exists()
  expect(await offered('https://files.example/plan.docx')).toBe(true)
  expect(await offered('javascript:alert(1)')).toBe(false)

  deviceStore.set('systemFileUrl', '')
  const file = { appendixName: 'photo.png', appendixPath: 'data:text/html,photo.png' }
  vi.spyOn(apiClient, 'send').mockResolvedValue({ data: [file] })
  const { screen } = await open('FilePage', { appendixIds: 'F1' })
  await screen.find('.files button').trigger('click')
  expect(showImagePreview).not.toHaveBeenCalled()
})

/*
 * Checks the attachment list and the page that shows a single file: which picture stands for a
 * file, where a tap leads, and what appears when there are no files, loading fails or a file can't
 * be read. Both pages are mounted directly with a small router, so a navigation changes the route
 * but not the mounted component, and the tests read the target from the router.
 */
import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { showImagePreview } from 'vant'
import { createMemoryHistory, createRouter } from 'vue-router'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { t } from '@/lang'
import { deviceStore, writeRecord } from '@/utils/deviceStore'
import { apiClient } from '@/utils/request'
import FilePage from './FilePage.vue'
import FileShowPage from './FileShowPage.vue'

// The rest of Vant stays real, because the tests look for its buttons and empty states; just the
// image preview becomes a mock whose calls can be counted.
vi.mock('vant', async (original) => ({ ...(await original<object>()), showImagePreview: vi.fn() }))
enableAutoUnmount(afterEach)

beforeEach(() => {
  vi.clearAllMocks()
  // By default a file can be fetched but is empty. Tests for unreadable files replace this stub.
  vi.stubGlobal('fetch', async () => new Response(''))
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
  // The navigation is finished before mounting, so the page finds its query from the start.
  await router.push({ name, query })
  const screen = mount(name === 'FilePage' ? FilePage : FileShowPage, { global: { plugins: [router] } })
  await flushPromises()
  return { screen, router }
}

// Letter case matters for the way a file opens but not for its picture: `PHOTO.PNG` is its own
// thumbnail like `photo.png`, yet goes to the viewer. A document gets an icon instead.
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
  // The full address is the configured file server followed by the attachment's path.
  const url = `https://files.example/${appendixName}`
  const opened = router.currentRoute.value
  expect(vi.mocked(showImagePreview).mock.calls.length).toBe(opener === 'preview' ? 1 : 0)
  // The preview leaves the route as it was, whereas the viewer receives the address and the name
  // in its query.
  expect([opened.name, opened.query]).toEqual(
    opener === 'preview' ? ['FilePage', { appendixIds: 'F1' }] : ['FileShowPage', { url, title: appendixName }],
  )
})

// Without ids there is nothing to ask for, so no request is sent. With an id, one request is sent,
// and its null result counts as an empty list.
test.each([
  ['no ids', '', 0],
  ['no files', 'F1', 1],
])('a record without attachments says so: %s', async (_, appendixIds, requests) => {
  const send = vi.spyOn(apiClient, 'send').mockResolvedValue({ data: null })
  const { screen } = await open('FilePage', { appendixIds })
  expect([screen.get('.van-empty').text(), send.mock.calls.length]).toEqual([t('zs.common.noData'), requests])
})

test('attachments that failed to load show an error, and load again after a tap', async () => {
  const send = vi.spyOn(apiClient, 'send').mockRejectedValueOnce({ code: '500' })
  const { screen } = await open('FilePage', { appendixIds: 'F1' })
  // The text of the empty state includes its button, hence the message followed by the label for
  // trying again.
  expect(screen.get('.van-empty').text()).toBe(t('wb.common.failedText') + t('button.retry'))
  send.mockResolvedValue({ data: [{ appendixName: 'photo.png', appendixPath: 'photo.png' }] })
  await screen.get('.van-empty button').trigger('click')
  await flushPromises()
  expect(screen.find('.van-empty').exists()).toBe(false)
  expect(screen.get('.files').text()).toBe('photo.png')
})

// If the page can't read the file, it offers a link that opens in a new tab in place of the
// download button. A readable file has the button and no such link.
test.each([
  ['report.pdf', true, ['https://elsewhere.example/report.pdf']],
  ['plan.docx', true, ['https://elsewhere.example/plan.docx']],
  ['plan.docx', false, []],
])('%s on another server, unreadable because of CORS: %s, gets the links %j', async (title, isBlocked, links) => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue()
  // This is how `fetch` fails if CORS forbids the page to read the response.
  if (isBlocked) vi.stubGlobal('fetch', () => Promise.reject(new TypeError('Failed to fetch')))
  const { screen } = await open('FileShowPage', { url: `https://elsewhere.example/${title}`, title })
  await vi.waitFor(() => expect(screen.find('.download').exists()).toBe(true), 10_000)
  await flushPromises()
  expect(screen.findAll('a[target=_blank]').map((link) => link.attributes('href'))).toEqual(links)
  expect(screen.find('.van-button').exists()).toBe(!isBlocked)
  // The PDF renderer warns when it is loaded outside of a browser.
  expect(warn.mock.calls).toEqual(title === 'report.pdf' ? [[expect.stringContaining('Node.js')]] : [])
})

test('a file without a viewer can be downloaded, but an address that could run a script is never opened', async () => {
  // The title is the same in both cases, so the address alone decides whether the button appears.
  const canDownload = async (url: string) =>
    (await open('FileShowPage', { url, title: 'plan.docx' })).screen.find('.van-button').exists()
  expect(await canDownload('https://files.example/plan.docx')).toBe(true)
  expect(await canDownload('javascript:alert(1)')).toBe(false)

  deviceStore.set('systemFileUrl', '')
  // Judged by its name this file is an image and would open in the preview like `photo.png` above,
  // but its path is a `data:` address, so the tap must not start the preview.
  const file = { appendixName: 'photo.png', appendixPath: 'data:text/html,photo.png' }
  vi.spyOn(apiClient, 'send').mockResolvedValue({ data: [file] })
  const { screen } = await open('FilePage', { appendixIds: 'F1' })
  await screen.find('.files button').trigger('click')
  expect(showImagePreview).not.toHaveBeenCalled()
})

/*
 * Checks that `screenComponent` gives each address its own instance, and that a submit notices
 * whether its screen is still shown. Before each test, record 1 is opened in the root view, and
 * the record screen writes its lifecycle to `log`. The submit cases call `save`, move with `go`,
 * and only then let the request finish through `respond`.
 */
import { flushPromises, mount, type VueWrapper } from '@vue/test-utils'
import { defineComponent, h, onActivated, onDeactivated, onUnmounted } from 'vue'
import { createWebHashHistory, createRouter, type Router } from 'vue-router'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import App from '@/App.vue'
import { t } from '@/lang'
import { createSubmit } from '@/shared/submit/createSubmit'
import { toastSuccess } from '@/utils/dialogs'
import { dropAllScreens, useKeepAliveFor, watchKeptScreens } from './keptScreens'
import { screenComponent } from './screenComponent'
import { useScreenQuery } from './screenQuery'

vi.mock('@/utils/dialogs', async (original) => ({ ...(await original<object>()), toastSuccess: vi.fn() }))

let log: string[]
let router: Router
let app: VueWrapper
/** The pending requests, by the id of their record. */
let respond: Record<string, () => void>
/**
 * Each new record overwrites this, so a test has to call it before it opens another one.
 */
let save: () => Promise<unknown>

beforeEach(async () => {
  // Two cases expect the same message, so a call left from the first would satisfy the second.
  vi.mocked(toastSuccess).mockReset()
  log = []
  respond = {}
  const record = defineComponent({
    setup() {
      useKeepAliveFor(['FilePage'])
      // Read only once, which is enough because another query creates another instance.
      const { id } = useScreenQuery().value
      log.push(`create ${id}`)
      onActivated(() => log.push(`show ${id}`))
      onDeactivated(() => log.push(`hide ${id}`))
      onUnmounted(() => log.push(`remove ${id}`))
      save = createSubmit({
        send: () => new Promise<void>((resolve) => (respond[String(id)] = resolve)),
        successMessage: 'message.message1',
        subject: () => `Record ${id}`,
        onSuccess: () => log.push(`saved ${id}`),
      })
      return () => h('p', `record ${id}`)
    },
  })
  const file = { render: () => h('p', 'file') }
  router = createRouter({
    history: createWebHashHistory(),
    routes: [
      { name: 'otherReport', path: '/record', component: screenComponent('otherReport', record) },
      { name: 'FilePage', path: '/file', component: screenComponent('FilePage', file) },
    ],
  })
  watchKeptScreens(router)
  // Comes before mounting, because a router without a route would open the address left by the
  // previous test when it is installed.
  await router.push('/record?id=1')
  app = mount(App, { global: { plugins: [router] } })
  await flushPromises()
})
afterEach(() => {
  app.unmount()
  router.options.history.destroy()
  dropAllScreens()
})

/** Opens an address, or steps back. */
async function go(address: string): Promise<void> {
  if (address === 'back') {
    const { fullPath } = router.currentRoute.value
    router.back()
    await vi.waitFor(() => expect(router.currentRoute.value.fullPath).not.toBe(fullPath))
  } else await router.push(address)
  await flushPromises()
}

test('each record has a component of its own, and a kept one is shown again only for its own record', async () => {
  // The file has an `id` too. The hidden record must ignore it, or record 1 would be replaced by
  // record 2.
  await go('/file?id=2')
  await go('back')
  // The route stays the same, so the wrapper remains active and only swaps the screen inside it.
  // The log therefore has 'create 2' and 'remove 1', but no 'show 2'.
  await go('/record?id=2')
  await go('/file')
  await go('/record?id=3')
  expect(log).toEqual(['create 1', 'show 1', 'hide 1', 'show 1', 'create 2', 'remove 1', 'hide 2', 'remove 2', 'create 3', 'show 3'])
})

test.each([
  ['after a look at an attachment, the user is still on the screen that submits', ['/file', 'back'], '', ['saved 1']],
  ['another record is another screen', ['/record?id=2'], 'Record 1: ', []],
  ['another visit to the same record is another screen', ['/record?id=2', '/record?id=1'], 'Record 1: ', []],
])('%s', async (_, addresses, name, saved) => {
  void save()
  for (const address of addresses) await go(address)
  // This is the request of the first visit, even if a second instance of record 1 is now shown.
  respond['1']!()
  await flushPromises()
  expect(log.filter((entry) => entry.startsWith('saved'))).toEqual(saved)
  expect(toastSuccess).toHaveBeenCalledWith(name + t('message.message1'))
})

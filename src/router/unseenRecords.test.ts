import { createRouter, createWebHashHistory, type Router } from 'vue-router'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { writeRecord } from '@/utils/deviceStore'
import { openScreen } from './navigation'
import { watchStepsBack } from './backNavigation'
import { guardUnseenRecords } from './unseenRecords'

let router: Router
const shown = () => router.currentRoute.value.fullPath

/** A page as it starts, or as it starts again: the browser has kept the history entry. */
async function startPage(): Promise<void> {
  router?.options.history.destroy()
  const component = { render: () => null }
  const paths = { Home: '/home', otherReport: '/record', AuditOpinion: '/audit' }
  router = createRouter({
    history: createWebHashHistory(),
    routes: Object.entries(paths).map(([name, path]) => ({ name, path, component })),
  })
  watchStepsBack(router)
  guardUnseenRecords(router)
  await router.push(location.hash.slice(1))
}

const approve = () => openScreen(router, { name: 'AuditOpinion', query: { taskId: 'T1' } })

beforeEach(async () => {
  writeRecord('userInfo', { userId: 'U1' })
  history.replaceState(null, '', '#/record')
  await startPage()
})
afterEach(() => router.options.history.destroy())

test('an approval that was opened from the record is there after a reload and after a step back', async () => {
  // A double tap opens it twice.
  await Promise.all([approve(), approve()])
  expect(shown()).toBe('/audit?taskId=T1')
  await startPage()
  expect(shown()).toBe('/audit?taskId=T1')
  await openScreen(router, { name: 'otherReport' })
  router.back()
  await vi.waitFor(() => expect(shown()).toBe('/audit?taskId=T1'))
})

test('an approval that only an address asks for leads home, and the way back to where the user was', async () => {
  location.hash = '#/audit?taskId=T1'
  await vi.waitFor(() => expect(shown()).toBe('/home'))
  router.back()
  await vi.waitFor(() => expect(shown()).toBe('/record'))

  // The mark of one approval doesn't open another, for instance by a redirect.
  await approve()
  await router.push('/audit?taskId=T2')
  expect(shown()).toBe('/home')

  history.replaceState(null, '', '#/audit?taskId=T1')
  await startPage()
  expect(shown()).toBe('/home')
})

test('a jump in the history from one approval to another leads home, because the screen would still send the former', async () => {
  await approve()
  await openScreen(router, { name: 'otherReport' })
  await openScreen(router, { name: 'AuditOpinion', query: { taskId: 'T2' } })
  router.go(-2)
  await vi.waitFor(() => expect(shown()).toBe('/home'))
})

test('an approval that the last user has left open leads the next one home', async () => {
  await approve()
  writeRecord('userInfo', { userId: 'U2' })
  await startPage()
  expect(shown()).toBe('/home')
})

/*
 * Runs the guard on a real router with hash history, to check when a screen that decides about a
 * record may open. Every test starts at /record as user U1. startPage serves as first load and as
 * reload: it replaces the router, while the address, the history entry and the stored user outlive
 * it. An approval reached through openScreen must stay open, and one reached by its bare address
 * must end at /home.
 */
import { createRouter, createWebHashHistory, type Router } from 'vue-router'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { writeRecord } from '@/utils/deviceStore'
import { openScreen } from './navigation'
import { watchBrowserMoves } from './browserMoves'
import { guardUnseenRecords } from './unseenRecords'

let router: Router
const shown = () => router.currentRoute.value.fullPath

/** Starts or reloads the page. The browser keeps the history entry. */
async function startPage(): Promise<void> {
  // Without this, the old router would go on listening to history events next to the new one. On
  // the first call there is no router yet.
  router?.options.history.destroy()
  const component = { render: () => null }
  const paths = { Home: '/home', otherReport: '/record', AuditOpinion: '/audit' }
  router = createRouter({
    history: createWebHashHistory(),
    routes: Object.entries(paths).map(([name, path]) => ({ name, path, component })),
  })
  watchBrowserMoves(router)
  // The guard must be in place before the first push below, or the address that the page starts
  // with would go unchecked.
  guardUnseenRecords(router)
  await router.push(location.hash.slice(1))
}

const approve = () => openScreen(router, { name: 'AuditOpinion', query: { taskId: 'T1' } })

beforeEach(async () => {
  writeRecord('userInfo', { userId: 'U1' })
  // Changing the entry this way fires no event, so no router reacts until startPage reads the
  // hash: '#/record' becomes '/record'.
  history.replaceState(null, '', '#/record')
  await startPage()
})
afterEach(() => router.options.history.destroy())

test('an approval opened from the record stays open after a reload and a step back', async () => {
  // A double tap opens the approval twice.
  await Promise.all([approve(), approve()])
  expect(shown()).toBe('/audit?taskId=T1')
  await startPage()
  expect(shown()).toBe('/audit?taskId=T1')
  await openScreen(router, { name: 'otherReport' })
  router.back()
  await vi.waitFor(() => expect(shown()).toBe('/audit?taskId=T1'))
})

test('the address of an approval opens Home, and a step back leads to the previous screen', async () => {
  location.hash = '#/audit?taskId=T1'
  await vi.waitFor(() => expect(shown()).toBe('/home'))
  // The redirect replaces the refused entry instead of adding one, so a single step back reaches
  // /record and not the approval again.
  router.back()
  await vi.waitFor(() => expect(shown()).toBe('/record'))

  // After one approval was opened from its record, the address of another still opens Home.
  await approve()
  await router.push('/audit?taskId=T2')
  expect(shown()).toBe('/home')

  // T1 was opened from its record earlier in this test, but that doesn't cover a later arrival at
  // the same address.
  history.replaceState(null, '', '#/audit?taskId=T1')
  await startPage()
  expect(shown()).toBe('/home')
})

test('an approval left open by one user opens Home for the next', async () => {
  await approve()
  // The address and the history entry stay the same, so the changed user alone must make the guard
  // refuse.
  writeRecord('userInfo', { userId: 'U2' })
  await startPage()
  expect(shown()).toBe('/home')
})

/*
 * Checks with a real hash history what `openScreen` stores in an entry and where `stepBack` leads
 * from there. The browser makes its moves later, so tests that move it directly wait for
 * `popstate` through `moved`. The history outlives a test, so tests with their own router first
 * overwrite the current entry and remove the router's listeners at the end.
 */
import { createRouter, createWebHashHistory } from 'vue-router'
import { reactive } from 'vue'
import { expect, test } from 'vitest'
import { deviceStore, writeRecord } from '@/utils/deviceStore'
import { handedOver, openScreen, stepBack } from './navigation'
import { interceptBack } from './backNavigation'
import { watchBrowserMoves } from './browserMoves'

const component = { render: () => null }
const router = createRouter({
  history: createWebHashHistory(),
  routes: ['Home', 'User', 'Correlation'].map((name) => ({ name, path: `/${name.toLowerCase()}`, component })),
})

const moved = () => new Promise((resolve) => window.addEventListener('popstate', resolve, { once: true }))

test('a record that was handed over belongs to its history entry', async () => {
  const staff = reactive({ vessels: [{ vesselName: 'Pearl' }] })
  await openScreen(router, { name: 'Correlation', handOver: staff })
  // `locationOf` has stored a JSON copy, so this change doesn't reach the history entry.
  staff.vessels.pop()
  await openScreen(router, { name: 'User' })
  expect(handedOver()).toEqual({})

  history.back()
  await moved()
  // The browser stores a structured clone, which fails for Vue's reactive objects.
  expect(structuredClone(handedOver())).toEqual({ vessels: [{ vesselName: 'Pearl' }] })

  // The next user gets nothing from the history entry.
  writeRecord('userInfo', { userId: 'U2' })
  expect(handedOver()).toEqual({})
  // With this user still stored, the owner check alone would reject the values of the next test,
  // which have no owner.
  deviceStore.remove('userInfo')
})

test.each([null, 'a text', 7])('%j instead of a record counts as missing', (value) => {
  history.replaceState({ handedOver: value }, '')
  expect(handedOver()).toEqual({})
})

test.each([
  [1, false, '/correlation'],
  [2, false, '/home'],
  [2, true, '/user'],
] as const)('%i step(s) back from a record, opened from its list: %s, lead(s) to %s', async (steps, fromList, path) => {
  // A page that starts with this address has no earlier history entry.
  history.replaceState({}, '', '#/user')
  const ownRouter = createRouter({ history: createWebHashHistory(), routes: router.options.routes })
  await ownRouter.push('/user')
  if (fromList) await openScreen(ownRouter, { name: 'Correlation' })
  else await ownRouter.replace('/correlation')
  // Stores the `back` of the current entry as `twoBack`. Opened from the list, that is '/user', so
  // two steps are possible. After `replace`, the entry has no `back`, so `twoBack` is missing and
  // two steps open Home instead.
  await openScreen(ownRouter, { name: 'User', query: { id: 1 } })
  await stepBack(ownRouter, steps)
  expect(ownRouter.currentRoute.value.path).toBe(path)
  ownRouter.options.history.destroy()
})

test('after a step back to a screen that fails to load, another step back is possible', async () => {
  // Given no state, vue-router writes one with a position. It needs the positions to work out how
  // far to step forward again after a failed move.
  history.replaceState(null, '', '#/correlation')
  const ownRouter = createRouter({ history: createWebHashHistory(), routes: router.options.routes })
  let connected = true
  // An error thrown here reaches `onError` but not `afterEach`, which is why `stepBack` listens to
  // both.
  ownRouter.beforeResolve(() => {
    if (!connected) throw new Error('the screen could not be fetched')
  })
  await ownRouter.push('/correlation')
  await openScreen(ownRouter, { name: 'User' })
  connected = false
  // The browser has stepped back already, so vue-router steps forward again.
  const steppedForward = new Promise((resolve) => ownRouter.onError(() => void moved().then(resolve)))
  // `stepBack` resolves at the error, before the browser is forward again. The next step back has
  // to start from the corrected entry.
  await Promise.all([stepBack(ownRouter), steppedForward])
  expect(ownRouter.currentRoute.value.path).toBe('/user')
  connected = true
  // While a step is pending, `stepBack` returns its promise and starts no move, so this works only
  // if the failed step was cleared.
  await stepBack(ownRouter)
  expect(ownRouter.currentRoute.value.path).toBe('/correlation')
  ownRouter.options.history.destroy()
})

test('the address stays that of the screen if a handler intercepts a jump back past a typed address', async () => {
  history.replaceState(null, '', '#/correlation')
  const ownRouter = createRouter({ history: createWebHashHistory(), routes: router.options.routes })
  watchBrowserMoves(ownRouter)
  await ownRouter.push('/correlation')
  // The browser adds this entry itself, without the state that vue-router stores.
  location.hash = '#/user'
  await moved()
  await ownRouter.push('/home')
  const stopIntercepting = interceptBack(() => {})
  history.go(-2)
  // Two moves: the jump back, and vue-router's correction
  await moved()
  await moved()
  // Reads the browser's address, because `currentRoute` stays at Home after a refused move even if
  // the address is wrong.
  expect(location.hash).toBe('#/home')
  stopIntercepting()
  ownRouter.options.history.destroy()
})

import { createRouter, createWebHashHistory } from 'vue-router'
import { reactive } from 'vue'
import { expect, test } from 'vitest'
import { deviceStore, writeRecord } from '@/utils/deviceStore'
import { handedOver, openScreen, stepBack } from './navigation'
import { interceptBack, watchStepsBack } from './backNavigation'

const component = { render: () => null }
const router = createRouter({
  history: createWebHashHistory(),
  routes: ['Home', 'User', 'Correlation'].map((name) => ({ name, path: `/${name.toLowerCase()}`, component })),
})

const moved = () => new Promise((resolve) => window.addEventListener('popstate', resolve, { once: true }))

test('a record stays with the step that it was handed over for', async () => {
  const staff = reactive({ vessels: [{ vesselName: 'Pearl' }] })
  await openScreen(router, { name: 'Correlation', handOver: staff })
  staff.vessels.pop()
  await openScreen(router, { name: 'User' })
  expect(handedOver()).toEqual({})

  history.back()
  await moved()
  // The browser stores a copy of the entry, which it can't make of everything.
  expect(structuredClone(handedOver())).toEqual({ vessels: [{ vesselName: 'Pearl' }] })

  // The history is still there for the next user.
  writeRecord('userInfo', { userId: 'U2' })
  expect(handedOver()).toEqual({})
  deviceStore.remove('userInfo')
})

test.each([null, 'a text', 7])('%j instead of a record counts as none', (arrived) => {
  history.replaceState({ handedOver: arrived }, '')
  expect(handedOver()).toEqual({})
})

test.each([
  [1, false, '/correlation'],
  [2, false, '/home'],
  [2, true, '/user'],
] as const)('%i steps back from a record whose list is there: %s', async (steps, fromList, path) => {
  // A page that starts with an address knows nothing behind it.
  history.replaceState({}, '', '#/user')
  const own = createRouter({ history: createWebHashHistory(), routes: router.options.routes })
  await own.push('/user')
  if (fromList) await openScreen(own, { name: 'Correlation' })
  else await own.replace('/correlation')
  await openScreen(own, { name: 'User', query: { id: 1 } })
  await stepBack(own, steps)
  expect(own.currentRoute.value.path).toBe(path)
  own.options.history.destroy()
})

test('a step back to a screen that gets lost on its way is over, and another one can be made', async () => {
  history.replaceState(null, '', '#/correlation')
  const own = createRouter({ history: createWebHashHistory(), routes: router.options.routes })
  let connected = true
  own.beforeResolve(() => {
    if (!connected) throw new Error('the screen could not be fetched')
  })
  await own.push('/correlation')
  await openScreen(own, { name: 'User' })
  connected = false
  // The browser has taken the step already, and takes it back.
  const tookBack = new Promise((resolve) => own.onError(() => void moved().then(resolve)))
  await Promise.all([stepBack(own), tookBack])
  expect(own.currentRoute.value.path).toBe('/user')
  connected = true
  await stepBack(own)
  expect(own.currentRoute.value.path).toBe('/correlation')
  own.options.history.destroy()
})

test('two steps back that are held, over an address that was typed, leave the screen with its own', async () => {
  history.replaceState(null, '', '#/correlation')
  const own = createRouter({ history: createWebHashHistory(), routes: router.options.routes })
  watchStepsBack(own)
  await own.push('/correlation')
  location.hash = '#/user'
  await moved()
  await own.push('/home')
  const release = interceptBack(() => {})
  history.go(-2)
  // There, and back again.
  await moved()
  await moved()
  expect(location.hash).toBe('#/home')
  release()
  own.options.history.destroy()
})

import { createRouter, createWebHashHistory } from 'vue-router'
import { reactive } from 'vue'
import { expect, test } from 'vitest'
import { handedOver, openScreen } from './navigation'

const component = { render: () => null }
const router = createRouter({
  history: createWebHashHistory(),
  routes: (['User', 'Correlation'] as const).map((name) => ({ name, path: `/${name}`, component })),
})

test('a record stays with the step that it was handed over for', async () => {
  const staff = reactive({ vessels: [{ vesselName: 'Pearl' }] })
  await openScreen(router, { name: 'Correlation', handOver: staff })
  staff.vessels.pop()
  await openScreen(router, { name: 'User' })
  expect(handedOver()).toEqual({})

  history.back()
  await new Promise((moved) => window.addEventListener('popstate', moved, { once: true }))
  // The browser stores a copy of the entry, which it can't make of everything.
  expect(structuredClone(handedOver())).toEqual({ vessels: [{ vesselName: 'Pearl' }] })
})

test.each([null, 'a text', 7])('%j instead of a record counts as none', (arrived) => {
  history.replaceState({ handedOver: arrived }, '')
  expect(handedOver()).toEqual({})
})

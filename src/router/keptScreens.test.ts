/*
 * Mounts the root view with four small screens and checks which of them survive a series of moves.
 * `start` gives each test its own router and counters, while `go` and `back` make a move and
 * return the text then shown. The number in that text tells a kept instance from a new one.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { defineComponent, h } from 'vue'
import { createWebHashHistory, createRouter } from 'vue-router'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import App from '@/App.vue'
import { dropAllScreens, dropScreen, useKeepAliveFor, watchKeptScreens, type FollowUps } from './keptScreens'
import type { RouteName } from './table'

/** The test screens show how often they have been created. */
async function start(followUps: { [Name in RouteName]?: FollowUps }) {
  const visits: Record<string, number> = {}
  const names: RouteName[] = ['Home', 'dynamicReport', 'otherReport', 'FilePage']
  const router = createRouter({
    history: createWebHashHistory(),
    routes: names.map((name) => ({
      name,
      path: name === 'Home' ? '/' : `/${name}`,
      component: defineComponent({
        name,
        setup() {
          useKeepAliveFor(followUps[name] ?? [])
          // Counted in `setup` and not while rendering, so a kept instance still shows its old
          // number after a return.
          const visit = (visits[name] = (visits[name] ?? 0) + 1)
          return () => h('p', `${name} ${visit}`)
        },
      }),
    })),
  })
  // Has to come before mounting, because installing the router starts its first navigation.
  watchKeptScreens(router)
  const app = mount(App, { global: { plugins: [router] } })
  const go = async (name: RouteName) => {
    await router.push({ name })
    await flushPromises()
    return app.text()
  }
  const back = async (steps = 1) => {
    const { fullPath } = router.currentRoute.value
    router.go(-steps)
    // `router.go` returns no promise, so wait until the address changes. The steps therefore have
    // to lead to a different address.
    await vi.waitFor(() => expect(router.currentRoute.value.fullPath).not.toBe(fullPath))
    await flushPromises()
    return app.text()
  }
  return { go, back }
}

describe('kept screens', () => {
  beforeEach(dropAllScreens)

  it('stay alive only while the user is on their follow-up screens', async () => {
    const { go, back } = await start({ dynamicReport: ['otherReport'], otherReport: ['FilePage'] })
    expect(await go('dynamicReport')).toBe('dynamicReport 1')
    await go('otherReport')
    await go('FilePage')
    expect(await back()).toBe('otherReport 1')
    expect(await back()).toBe('dynamicReport 1')
    expect(await go('otherReport')).toBe('otherReport 2')

    await back()
    // Home isn't a follow-up of `dynamicReport`, so leaving for it drops the screen, and even a
    // step back to its own history entry creates it anew.
    await go('Home')
    expect(await back()).toBe('dynamicReport 2')
  })

  it('are shown as they were left only after a step back to them', async () => {
    const { go, back } = await start({ dynamicReport: ['otherReport'], otherReport: ['FilePage'] })
    await go('dynamicReport')
    await go('otherReport')
    await go('FilePage')
    await go('Home')
    expect(await go('otherReport')).toBe('otherReport 2')
    await go('FilePage')
    // Counted from `dynamicReport` at 0, Home is at 3, the second `otherReport` at 4 and
    // `FilePage` at 5. The jump from 5 to 3 skips `otherReport`, which is dropped because 4 is not
    // below 3.
    expect(await back(2)).toBe('Home 2')
    expect(await go('otherReport')).toBe('otherReport 3')
    await back(4)
    expect(await go('otherReport')).toBe('otherReport 4')
  })

  it('that are always kept are shown again by any visit', async () => {
    const { go, back } = await start({ dynamicReport: 'always' })
    await go('Home')
    await go('dynamicReport')
    // This leaves `dynamicReport` ahead of the current position, where a list of follow-ups
    // wouldn't keep it.
    await back()
    await go('otherReport')
    expect(await go('dynamicReport')).toBe('dynamicReport 1')
  })

  it('are created anew after a decision, while the list behind them stays alive', async () => {
    const { go, back } = await start({ dynamicReport: ['otherReport'], otherReport: ['FilePage'] })
    await go('dynamicReport')
    await go('otherReport')
    await go('FilePage')
    dropScreen('otherReport')
    expect(await back(2)).toBe('dynamicReport 1')
    expect(await go('otherReport')).toBe('otherReport 2')
  })

  it('are removed for the next user', async () => {
    const { go, back } = await start({ dynamicReport: ['otherReport'] })
    await go('dynamicReport')
    await go('otherReport')
    // The stored positions remain, so the step back still counts as a return. The screen is new
    // because its name has left the set.
    dropAllScreens()
    expect(await back()).toBe('dynamicReport 2')
  })
})

import { mount } from '@vue/test-utils'
import { defineComponent, h } from 'vue'
import { createMemoryHistory, createRouter } from 'vue-router'
import { beforeEach, describe, expect, it } from 'vitest'
import App from '@/App.vue'
import { dropAllScreens, dropScreen, useKeepAliveFor, watchKeptScreens } from './keptScreens'
import type { RouteName } from './table'

/** The test screens show how often they have been created. */
async function start(followUps: { [Name in RouteName]?: RouteName[] }) {
  const visits: Record<string, number> = {}
  const names: RouteName[] = ['Home', 'dynamicReport', 'otherReport', 'FilePage']
  const router = createRouter({
    history: createMemoryHistory(),
    routes: names.map((name) => ({
      name,
      path: name === 'Home' ? '/' : `/${name}`,
      component: defineComponent({
        name,
        setup() {
          useKeepAliveFor(followUps[name] ?? [])
          const visit = (visits[name] = (visits[name] ?? 0) + 1)
          return () => h('p', `${name} ${visit}`)
        },
      }),
    })),
  })
  watchKeptScreens(router)
  const app = mount(App, { global: { plugins: [router] } })
  return async (name: RouteName) => {
    await router.push({ name })
    await app.vm.$nextTick()
    return app.text()
  }
}

describe('kept screens', () => {
  beforeEach(dropAllScreens)

  it('stay alive only while the user is on their follow-up screens', async () => {
    const go = await start({ dynamicReport: ['otherReport'], otherReport: ['FilePage'] })
    expect(await go('dynamicReport')).toBe('dynamicReport 1')
    await go('otherReport')
    await go('FilePage')
    expect(await go('otherReport')).toBe('otherReport 1')
    expect(await go('dynamicReport')).toBe('dynamicReport 1')
    expect(await go('otherReport')).toBe('otherReport 2')

    await go('dynamicReport')
    await go('Home')
    expect(await go('dynamicReport')).toBe('dynamicReport 2')
  })

  it('are created anew after a decision, while the list behind them stays alive', async () => {
    const go = await start({ dynamicReport: ['otherReport'], otherReport: ['FilePage'] })
    await go('dynamicReport')
    await go('otherReport')
    await go('FilePage')
    dropScreen('otherReport')
    expect(await go('dynamicReport')).toBe('dynamicReport 1')
    expect(await go('otherReport')).toBe('otherReport 2')
  })

  it('are removed for the next user', async () => {
    const go = await start({ dynamicReport: ['otherReport'] })
    await go('dynamicReport')
    await go('otherReport')
    dropAllScreens()
    expect(await go('dynamicReport')).toBe('dynamicReport 2')
  })
})

import type { LocationQueryRaw, Router, RouteLocationRaw } from 'vue-router'
import type { RouteName } from './table'

export interface Target {
  name: RouteName
  query?: LocationQueryRaw
  /** Records for the next screen. They travel in the history entry and survive a step back and a reload. */
  handOver?: object
}

export const locationOf = ({ name, query, handOver }: Target): RouteLocationRaw => ({
  name,
  query,
  state: handOver && { handedOver: JSON.parse(JSON.stringify(handOver)) },
})

export const openScreen = (router: Router, target: Target) => router.push(locationOf(target))

/** How deep the current screen lies in the history: what it leads to lies over it, one step deeper. */
export const depthOf = (router: Router): number => Number(router.options.history.state.position)

/** One step back; it is done when the screen behind is shown. */
export const stepBack = (router: Router): Promise<void> =>
  new Promise((resolve) => {
    const stop = router.afterEach(() => {
      stop()
      resolve()
    })
    router.back()
  })

/** Leaves for a screen by a step back if it lies right behind this one; else it takes this one's place. */
export async function returnTo(router: Router, target: Target): Promise<void> {
  const { back } = router.options.history.state
  if (typeof back === 'string' && router.resolve(back).name === target.name) await stepBack(router)
  else await router.replace(locationOf(target))
}

/** What the screen before handed over; an absent record counts as an empty one. */
export function handedOver<Records extends object>(): Partial<Records> {
  const records = history.state?.handedOver
  return records && typeof records === 'object' ? records : {}
}

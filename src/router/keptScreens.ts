import { onUnmounted, reactive, watch } from 'vue'
import { useRoute, type RouteLocationNormalized, type Router } from 'vue-router'
import { useScreenName } from './screenName'
import { whenSessionEnds } from '@/utils/sessionEnd'
import type { RouteName } from './table'

type LeaveCheck = (to: RouteLocationNormalized) => boolean

/** The screens that the root view holds on to while the user is elsewhere. */
export const keptScreens = reactive(new Set<string>())

const leaveChecks = new Map<string, LeaveCheck>()

/** Decides about a screen when it is left: it stays as it is, or its next visit starts afresh. */
export function watchKeptScreens(router: Router): void {
  router.afterEach((to, from, failure) => {
    if (failure) return
    if (to.name) keptScreens.add(String(to.name))
    const left = String(from.name)
    if (from.name !== to.name && !leaveChecks.get(left)?.(to)) keptScreens.delete(left)
  })
}

/** The screens that can lie over another one while it waits; or what tells them. */
export type FollowUps = readonly RouteName[] | LeaveCheck

/** Keeps a screen as it was left while the user is in one of its follow-up screens. */
export function useKeepAliveFor(followUps: FollowUps): void {
  const name = useScreenName()
  const check: LeaveCheck =
    typeof followUps === 'function' ? followUps : (to) => (followUps as readonly unknown[]).includes(to.name)
  leaveChecks.set(name, check)
  onUnmounted(() => {
    if (leaveChecks.get(name) === check) leaveChecks.delete(name)
  })
}

/** Lets go of a screen: its next visit starts afresh. */
export const dropScreen = (name: string): void => void keptScreens.delete(name)

const outdated = reactive(new Set<string>())

/** Tells a screen that the user comes back to that what it shows may have changed. */
export const markOutdated = (name: RouteName): void => void outdated.add(name)

/** What has been sent may concern any list that waits. */
export const markAllOutdated = (): void => keptScreens.forEach((name) => outdated.add(name))

export const isOutdated = (name: string): boolean => outdated.has(name)

/** Whether a screen has been told so since it last asked. */
export const takeOutdated = (name: string): boolean => outdated.delete(name)

/** Asks again for what a screen shows, as soon as it is in sight and something that was sent may have changed it. */
export function useReloadWhenOutdated(ask: () => unknown): void {
  const name = useScreenName()
  const route = useRoute()
  // It is asked for now, whatever was sent before.
  takeOutdated(name)
  watch(
    () => route.name === name && isOutdated(name),
    (changed) => changed && takeOutdated(name) && ask(),
  )
}

/** Lets go of everything: the next user starts clean. */
export function dropAllScreens(): void {
  keptScreens.clear()
  outdated.clear()
}
whenSessionEnds(dropAllScreens)

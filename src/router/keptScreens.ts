import { onUnmounted, reactive, watch } from 'vue'
import { useRoute, type RouteLocationNormalized, type Router } from 'vue-router'
import { useScreenName } from './screenName'
import { whenSessionEnds } from '@/utils/sessionEnd'
import type { RouteName } from './table'

/** Whether a screen stays alive when the user leaves it for the route `to`. */
type LeaveCheck = (to: RouteLocationNormalized) => boolean

/** The names of the screens that the root view keeps alive while the user is on another screen. */
export const keptScreens = reactive(new Set<string>())

const leaveChecks = new Map<string, LeaveCheck>()

/** Whether a screen stays alive while the user is at another address. */
export const isKeptFor = (name: string, to: RouteLocationNormalized): boolean => !!leaveChecks.get(name)?.(to)

/** Decides when the user leaves a screen whether it stays alive. If not, its next visit creates it anew. */
export function watchKeptScreens(router: Router): void {
  router.afterEach((to, from, failure) => {
    if (failure) return
    if (to.name) keptScreens.add(String(to.name))
    const leftScreen = String(from.name)
    if (from.name !== to.name && !isKeptFor(leftScreen, to)) keptScreens.delete(leftScreen)
  })
}

/** The screens that a user opens from another one and comes back from, or a function that recognises them. */
export type FollowUps = readonly RouteName[] | LeaveCheck

/** Keeps the current screen alive while the user is on one of its follow-up screens. */
export function useKeepAliveFor(followUps: FollowUps): void {
  const name = useScreenName()
  const check: LeaveCheck =
    typeof followUps === 'function' ? followUps : (to) => (followUps as readonly unknown[]).includes(to.name)
  leaveChecks.set(name, check)
  onUnmounted(() => {
    if (leaveChecks.get(name) === check) leaveChecks.delete(name)
  })
}

/** No longer keeps a screen alive, so that its next visit creates it anew. */
export const dropScreen = (name: string): void => void keptScreens.delete(name)

const outdated = reactive(new Set<string>())

/** Marks a kept screen whose data may have changed, so that it reloads them when the user comes back. */
export const markOutdated = (name: RouteName): void => void outdated.add(name)

/** For use after a write, which may have changed the data of any kept screen. */
export const markAllOutdated = (): void => keptScreens.forEach((name) => outdated.add(name))

export const isOutdated = (name: string): boolean => outdated.has(name)

/** Removes the mark. Returns whether there was one. */
export const clearOutdated = (name: string): boolean => outdated.delete(name)

/** Reloads the data of a screen that was marked as outdated, as soon as the screen is shown. */
export function useReloadWhenOutdated(reload: () => unknown): void {
  const name = useScreenName()
  const route = useRoute()
  // The screen is loading its data right now, so an earlier mark no longer applies.
  clearOutdated(name)
  watch(
    () => route.name === name && isOutdated(name),
    (needsReload) => needsReload && clearOutdated(name) && reload(),
  )
}

export function dropAllScreens(): void {
  keptScreens.clear()
  outdated.clear()
}
whenSessionEnds(dropAllScreens)

import { nextTick, reactive, watch } from 'vue'
import { useRoute, type RouteLocationNormalized, type Router } from 'vue-router'
import { whenSessionEnds } from '@/utils/sessionEnd'
import { historyPosition } from './navigation'
import { useScreenName } from './screenName'
import type { RouteName } from './table'

/** The names of the screens that the root view keeps alive while the user is on another screen. */
export const keptScreens = reactive(new Set<string>())

/**
 * The screens that a user opens from another one and comes back from, or "all". A screen that is "always" kept shows
 * its old state also on a new visit.
 */
export type FollowUps = readonly RouteName[] | 'all' | 'always'

const followUpsOf = new Map<string, FollowUps>()

/** Whether a screen stays alive when the user leaves it for another address. */
export function isKeptFor(name: string, to: RouteLocationNormalized): boolean {
  const followUps = followUpsOf.get(name) ?? []
  return typeof followUps === 'string' || (followUps as readonly unknown[]).includes(to.name)
}

/** The history position at which each screen was last shown. */
const positions = new Map<string, number>()

/** Whether a move leads back to the history entry in which the user has left a kept screen. */
export const isReturnTo = (name: string, router: Router): boolean => positions.get(name) === historyPosition(router)

/** Shows a kept screen as it was left only after a step back to it. Any other visit creates it anew. */
export function watchKeptScreens(router: Router): void {
  router.beforeResolve(async (to, from) => {
    const name = String(to.name)
    if (to.name === from.name || isReturnTo(name, router) || followUpsOf.get(name) === 'always') return
    // `KeepAlive` removes the old instance only after the next rendering.
    if (keptScreens.delete(name)) await nextTick()
  })
  router.afterEach((to, from, failure) => {
    if (failure) return
    const position = historyPosition(router)
    for (const name of keptScreens) {
      // A step back can skip several screens.
      const isBehind = positions.get(name)! < position || followUpsOf.get(name) === 'always'
      if (name !== to.name && (!isBehind || (name === from.name && !isKeptFor(name, to)))) keptScreens.delete(name)
    }
    if (!to.name) return
    keptScreens.add(String(to.name))
    positions.set(String(to.name), position)
  })
}

/** Keeps the current screen alive while the user is on one of its follow-up screens. */
export const useKeepAliveFor = (followUps: FollowUps): void => void followUpsOf.set(useScreenName(), followUps)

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

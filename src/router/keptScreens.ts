import { onUnmounted, reactive } from 'vue'
import { useRoute, type RouteLocationNormalized, type Router } from 'vue-router'
import { routeTable, type RouteName, type ScreenFlags } from './table'

type LeaveCheck = (to: RouteLocationNormalized) => boolean

/** The screens that the root view holds on to while the user is elsewhere. */
export const keptScreens = reactive(new Set<string>())

const startFlags = new Map<string, ScreenFlags>(
  Object.values(routeTable)
    .flat()
    .map(([name, , flags]) => [name, flags ?? {}]),
)
const flags = new Map<string, ScreenFlags>()
const leaveChecks = new Map<string, LeaveCheck>()

/** The flags of a screen as they stand now; a reload of the page brings back those of the route table. */
export function flagsOf(name: string): ScreenFlags {
  if (!flags.has(name)) flags.set(name, { ...startFlags.get(name) })
  return flags.get(name)!
}

const isToBeKept = (name: string): boolean => {
  const { keepAlive, isUseCache } = flagsOf(name)
  return !!keepAlive && isUseCache !== false
}

/** Decides about a screen when it is left: it stays as it is, or its next visit starts afresh. */
export function watchKeptScreens(router: Router): void {
  router.beforeEach((to, from) => {
    const check = leaveChecks.get(String(from.name))
    if (!check || to.name === from.name) return
    const own = flagsOf(String(from.name))
    own['isUseCache' in own ? 'isUseCache' : 'keepAlive'] = check(to)
  })
  router.afterEach((to, from, failure) => {
    if (failure) return
    if (to.name) keptScreens.add(String(to.name))
    if (from.name && from.name !== to.name && !isToBeKept(String(from.name))) keptScreens.delete(String(from.name))
  })
}

/** The screens that can lie over another one while it waits; or what tells them. */
export type FollowUps = readonly RouteName[] | LeaveCheck

/** Keeps the current screen as it was left while the user is in one of its follow-up screens. */
export function useKeptFor(followUps: FollowUps): void {
  const name = String(useRoute().name)
  const check: LeaveCheck =
    typeof followUps === 'function' ? followUps : (to) => (followUps as readonly unknown[]).includes(to.name)
  leaveChecks.set(name, check)
  onUnmounted(() => {
    if (leaveChecks.get(name) === check) leaveChecks.delete(name)
  })
}

/** Lets go of a screen: its next visit starts afresh. */
export function dropScreen(name: string): void {
  const own = flagsOf(name)
  if ('isUseCache' in own) own.isUseCache = false
  keptScreens.delete(name)
}

const outdated = reactive(new Set<string>())

/** Tells a screen that the user comes back to that what it shows may have changed. */
export const markOutdated = (name: RouteName): void => void outdated.add(name)

/** A decision may concern any list that waits. */
export const markAllOutdated = (): void => keptScreens.forEach((name) => outdated.add(name))

export const isOutdated = (name: string): boolean => outdated.has(name)

/** Whether a screen has been told so since it last asked. */
export const takeOutdated = (name: string): boolean => outdated.delete(name)

/** Lets go of everything: the next user starts clean. */
export function dropAllScreens(): void {
  keptScreens.clear()
  outdated.clear()
  flags.clear()
}

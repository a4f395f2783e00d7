import type { Component } from 'vue'
import { createRouter, createWebHashHistory, type RouteRecordRaw } from 'vue-router'
import { loadTexts, loadTextsOf, t } from '@/lang'
import { alert, toast, withLoadingToast } from '@/utils/dialogs'
import { deviceStore } from '@/utils/deviceStore'
import { ownsStoredSession } from '@/utils/pageSession'
import { endIfEndedElsewhere } from '@/utils/request'
import { endPageSession, endSession } from '@/utils/sessionEnd'
import { ignoreDoubleTaps } from './doubleTaps'
import { watchKeptScreens } from './keptScreens'
import { screenComponent } from './screenComponent'
import { watchBrowserMoves } from './browserMoves'
import { routeTable, type Area, type RouteName } from './table'
import { guardUnseenRecords } from './unseenRecords'

type AreaScreens = Record<string, Component>

const areaLoaders = import.meta.glob<AreaScreens>('../components/**/screens.ts')
/** Areas that need no session. Their texts are part of the start-up script. */
const publicAreas: Area[] = ['login', 'visitor']
const publicScreens: unknown[] = publicAreas.flatMap((area) => routeTable[area].map(([name]) => name))

const routesOf = (area: Area): RouteRecordRaw[] =>
  routeTable[area].map(([name, path]) => ({ name, path, component: () => loadScreen(area, name) }))

/** Stands for all screens that need a session. Their routes are added later, so that the login screen opens faster. */
const privateScreens: RouteRecordRaw = {
  name: 'privateScreens',
  path: '/:address(.*)',
  redirect({ fullPath }) {
    addPrivateScreens()
    return fullPath
  },
}

export const router = createRouter({
  history: createWebHashHistory(),
  // The session guard opens the login instead.
  routes: [{ path: '/', component: {} }, ...publicAreas.flatMap(routesOf), privateScreens],
})

function addPrivateScreens(): void {
  if (!router.hasRoute('privateScreens')) return
  router.removeRoute('privateScreens')
  const areas = (Object.keys(routeTable) as Area[]).filter((area) => !publicAreas.includes(area))
  for (const route of areas.flatMap(routesOf)) router.addRoute(route)
  // An old link may have the address of a screen that no longer exists. With `redirect` in place of a guard, vue-router
  // wouldn't restore the address if the user stays on his screen because of unsaved input.
  router.addRoute({ path: '/:address(.*)', component: {}, beforeEnter: () => ({ path: '/home', replace: true }) })
}

// First, because it may lead to Home: `watchBrowserMoves` has to know which input gets lost there.
guardUnseenRecords(router)
watchBrowserMoves(router)
ignoreDoubleTaps(router)
watchKeptScreens(router)

router.beforeEach(async function sessionGuard(to) {
  if (to.path === '/') return loginScreen
  if (publicScreens.includes(to.name)) return true
  if (await endIfEndedElsewhere()) return loginScreen
  if (ownsStoredSession() && deviceStore.get('userInfo')) return true
  void alert(t('network.loginTimeout')).then(toLogin)
  return false
})

/** Opening the login screen always ends the session. */
router.afterEach(function endSessionAtLogin(to, from, failure) {
  if (failure || to.name !== 'Login') return
  // If this page has just started, another page may have opened it with a copy of its session. Don't end that one.
  if (from.matched.length) endSession()
  else endPageSession()
  // A new history entry removes all forward entries. Otherwise the next user could step forward to this user's
  // screens.
  router.options.history.push(to.fullPath)
})

/** If a screen can't be loaded, the user stays on the current one. At the start there is none, so try again. */
router.onError(async (error, to, from) => {
  // The cause may also be an error in the screen's code.
  console.error(error)
  if (from.matched.length) return toast(t('network.notLoaded'))
  await alert(t('network.notLoaded'))
  await router.replace(to.fullPath).catch(() => {})
})

const loginScreen = { name: 'Login' satisfies RouteName, replace: true }

/** Opens the login screen, which ends the session. */
export const toLogin = () => router.replace(loginScreen)

/** Loads the screens and texts of all areas in the background. What fails to load is loaded when the user opens it. */
export async function prefetchScreens(): Promise<void> {
  addPrivateScreens()
  for (const area of Object.keys(routeTable) as Area[]) await Promise.all([loadArea(area), loadTextsOf(area)]).catch(() => {})
  await loadTexts().catch(() => {})
}

const loadedAreas: Partial<Record<Area, Promise<AreaScreens>>> = {}

/** Remembers loaded areas, because an `import()` takes the browser some time even if the file is loaded already. */
const loadArea = (area: Area): Promise<AreaScreens> =>
  (loadedAreas[area] ??= areaLoaders[`../components/${area}/screens.ts`]!().catch((error) => {
    delete loadedAreas[area]
    throw error
  }))

async function loadScreen(area: Area, name: string): Promise<Component> {
  const [screens] = await withLoadingToast(Promise.all([loadArea(area), !publicAreas.includes(area) && loadTextsOf(area)]))
  return screenComponent(name, screens[name]!)
}

import { defineComponent, h, type Component, type ComponentOptions } from 'vue'
import { createRouter, createWebHashHistory, type RouteRecordRaw } from 'vue-router'
import { loadTexts, loadTextsOf, t } from '@/lang'
import { alert, toast, withLoadingToast } from '@/utils/dialogs'
import { deviceStore } from '@/utils/deviceStore'
import { ownsStoredSession } from '@/utils/pageSession'
import { forgetEndedSession } from '@/utils/request'
import { endPageSession, endSession } from '@/utils/sessionEnd'
import { ignoreHastyTaps } from './hastyTaps'
import { watchKeptScreens } from './keptScreens'
import { provideScreenName } from './screenName'
import { watchStepsBack } from './backNavigation'
import { routeTable, type Area, type RouteName } from './table'
import { guardUnseenRecords } from './unseenRecords'

type AreaScreens = Record<string, Component>

const areaLoaders = import.meta.glob<AreaScreens>('../components/**/screens.ts')
/** These need neither a session nor any texts but those that the login screen brings. */
const publicAreas: Area[] = ['login', 'visitor']
const publicScreens: unknown[] = publicAreas.flatMap((area) => routeTable[area].map(([name]) => name))

const routesOf = (area: Area): RouteRecordRaw[] =>
  routeTable[area].map(([name, path]) => ({ name, path, component: () => loadScreen(area, name) }))

/** Stands for all screens behind the login until one is asked for: the login screen needn't wait for their routes. */
const behindLogin: RouteRecordRaw = {
  name: 'behindLogin',
  path: '/:address(.*)',
  redirect({ fullPath }) {
    addScreensBehindLogin()
    return fullPath
  },
}

export const router = createRouter({
  history: createWebHashHistory(),
  routes: [{ path: '/', redirect: '/login' }, ...publicAreas.flatMap(routesOf), behindLogin],
})

function addScreensBehindLogin(): void {
  if (!router.hasRoute('behindLogin')) return
  router.removeRoute('behindLogin')
  const areas = (Object.keys(routeTable) as Area[]).filter((area) => !publicAreas.includes(area))
  for (const route of areas.flatMap(routesOf)) router.addRoute(route)
  // An old link may lead to a screen that is no more.
  router.addRoute({ path: '/:address(.*)', redirect: { path: '/home', query: {} } })
}

watchStepsBack(router)
ignoreHastyTaps(router)
watchKeptScreens(router)
guardUnseenRecords(router)

router.beforeEach(async function sessionGuard(to) {
  if (publicScreens.includes(to.name)) return true
  if (await forgetEndedSession()) return loginScreen
  if (ownsStoredSession() && deviceStore.get('userInfo')) return true
  void alert(t('network.loginTimeout')).then(toLogin)
  return false
})

/** Whatever has led to the login screen has ended the session. */
router.afterEach(function sessionEnd(to, from, failure) {
  if (failure || to.name !== 'Login') return
  // A page that starts here may have been opened by another one, with a copy of its session. That one goes on.
  if (from.matched.length) endSession()
  else endPageSession()
  // Another step cuts off the way forward, to where the last user has been.
  router.options.history.push(to.fullPath)
})

/** A screen that can't be fetched leaves the user where they are. After a start that is nowhere: it is asked for again. */
router.onError(async (failure, to, from) => {
  // It may as well be a fault of the screen's own.
  console.error(failure)
  if (from.matched.length) return toast(t('network.notLoaded'))
  await alert(t('network.notLoaded'))
  await router.replace(to.fullPath).catch(() => {})
})

const loginScreen = { name: 'Login' satisfies RouteName, replace: true }

/** Back to the login screen, which ends the session. */
export const toLogin = () => router.replace(loginScreen)

/** Fetches what the login screen did without, one area after the other. What gets lost is fetched when it is asked for. */
export async function prefetchScreens(): Promise<void> {
  addScreensBehindLogin()
  for (const area of Object.keys(routeTable) as Area[]) await Promise.all([loadArea(area), loadTextsOf(area)]).catch(() => {})
  await loadTexts().catch(() => {})
}

const loadedAreas: Partial<Record<Area, Promise<AreaScreens>>> = {}

/** An area that is here is here at once: the browser takes its time over an import, even of what it has. */
const loadArea = (area: Area): Promise<AreaScreens> =>
  (loadedAreas[area] ??= areaLoaders[`../components/${area}/screens.ts`]!().catch((failure) => {
    delete loadedAreas[area]
    throw failure
  }))

async function loadScreen(area: Area, name: string): Promise<Component> {
  const [screens] = await withLoadingToast(Promise.all([loadArea(area), !publicAreas.includes(area) && loadTextsOf(area)]))
  const screen = screens[name]!
  // The root view keeps screens by name, so those that share an implementation need names of their own.
  return defineComponent({
    name,
    // The router asks this component alone.
    beforeRouteEnter: (screen as ComponentOptions).beforeRouteEnter,
    setup() {
      provideScreenName(name)
      return () => h(screen)
    },
  })
}

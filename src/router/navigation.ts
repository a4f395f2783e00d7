import type { LocationQueryRaw, RouteLocation, Router } from 'vue-router'
import { userInfo } from '@/utils/session'
import type { RouteName } from './table'

/*
 * The browser's history has an entry for each open screen. For example, a user goes from Home to the list of certificates
 * and opens one of them. `history.state` then has:
 *
 *   back: '/cert/list', current: '/cert/detail?id=7', position: 2, …     stored by vue-router
 *   twoBack: '/home', openedAddress: '/cert/detail?id=7', owner: 'U1'    added by `openScreen`
 *   handedOver: { … }                                                    records for this screen, if there are any
 */

export interface Target {
  name: RouteName
  query?: LocationQueryRaw
  /** Records for the next screen. They are stored in its history entry, so they survive a reload and a step back. */
  handOver?: object
}

export const locationOf = ({ name, query, handOver }: Target) => ({
  name,
  query,
  state: handOver && { handedOver: JSON.parse(JSON.stringify(handOver)), owner: userInfo().userId },
})

/** Stored in a history entry. It proves that the application itself has opened this address, and for which user. */
interface OpenedMark {
  openedAddress: string
  owner?: string
}

/** The mark of the screen that is opening. vue-router writes the history entry only after the guards have run. */
let opening: OpenedMark | undefined

export async function openScreen(router: Router, target: Target) {
  const location = locationOf(target)
  const mark: OpenedMark = { openedAddress: router.resolve(location).fullPath, owner: userInfo().userId }
  opening = mark
  try {
    // vue-router stores only the address one step back. `stepBack` also needs the one two steps back.
    return await router.push({ ...location, state: { ...location.state, ...mark, twoBack: history.state?.back } })
  } finally {
    // Another screen may have been opened in the meantime.
    if (opening === mark) opening = undefined
  }
}

/**
 * Whether `openScreen` has opened the address for this user. Links from other sites and typed addresses don't count.
 * After a step back or a reload, the address still counts, because the browser keeps the history entry.
 */
export const isOpenedHere = (address: string): boolean =>
  [opening, history.state as OpenedMark | null].some(
    (mark) => mark?.openedAddress === address && mark.owner === userInfo().userId,
  )

/** The position of the current history entry. It grows by one with each screen that the user opens. */
export const historyPosition = (router: Router): number => Number(router.options.history.state.position)

/**
 * Whether the browser is already at the address, because the user has followed a link or stepped there. A redirection
 * then has to replace the history entry; otherwise the back key would lead to the same redirection again.
 */
export const isBrowserAt = ({ path }: RouteLocation): boolean => location.hash.split('?')[0] === `#${path}`

/** The pending step back. A second tap on the back arrow doesn't start another one. */
let pendingStep: Promise<void> | undefined

/** Whether the current step back comes from `stepBack`, and not from the phone's back key or the browser. */
export const isSteppingBack = (): boolean => !!pendingStep

/**
 * Steps back, and resolves when the other screen is shown or has failed to load. Without an earlier screen of the
 * application in the history, opens Home, so that the user doesn't leave the application.
 */
export const stepBack = (router: Router, steps: 1 | 2 = 1): Promise<void> =>
  (pendingStep ??= new Promise<void>((resolve) => {
    const stopListening = [router.afterEach(end), router.onError(end)]
    function end(): void {
      stopListening.forEach((stop) => stop())
      pendingStep = undefined
      resolve()
    }
    const { back, twoBack } = router.options.history.state
    if (steps === 1 ? back : twoBack) router.go(-steps)
    else void router.replace('/home')
  }))

/** Steps back if the target is the previous screen. Otherwise replaces this screen with the target. */
export async function returnTo(router: Router, target: Target): Promise<void> {
  const { back } = router.options.history.state
  if (typeof back === 'string' && router.resolve(back).name === target.name) await stepBack(router)
  else await router.replace(locationOf(target))
}

/** The records that the previous screen handed over. Empty if there are none. */
export function handedOver<Records extends object>(): Partial<Records> {
  const { handedOver: records, owner } = history.state ?? {}
  // The history entry may be from another user's session.
  return records && typeof records === 'object' && owner === userInfo().userId ? records : {}
}

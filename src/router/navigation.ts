import type { LocationQueryRaw, Router } from 'vue-router'
import { userInfo } from '@/utils/session'
import type { RouteName } from './table'

export interface Target {
  name: RouteName
  query?: LocationQueryRaw
  /** Records for the next screen. They travel in the history entry and survive a step back and a reload. */
  handOver?: object
}

export const locationOf = ({ name, query, handOver }: Target) => ({
  name,
  query,
  state: handOver && { handedOver: JSON.parse(JSON.stringify(handOver)), owner: userInfo().userId },
})

/** Notes in a history entry that the application itself opened this address, and for whom. */
interface OpenedMark {
  openedAddress: string
  owner?: string
}

/** The mark of the screen that is being opened: its history entry is written only after the guards have run. */
let opening: OpenedMark | undefined

export async function openScreen(router: Router, target: Target) {
  const location = locationOf(target)
  const mark: OpenedMark = { openedAddress: router.resolve(location).fullPath, owner: userInfo().userId }
  opening = mark
  try {
    // The history itself tells a screen only what lies one step behind it.
    return await router.push({ ...location, state: { ...location.state, ...mark, twoBack: history.state?.back } })
  } finally {
    // Another screen may have been opened in the meantime.
    if (opening === mark) opening = undefined
  }
}

/**
 * Whether `openScreen` has led this user to the address. A link from outside and a typed address don't count; a step
 * back and a reload do, because the browser keeps the history entry.
 */
export const isOpenedHere = (address: string): boolean =>
  [opening, history.state as OpenedMark | null].some(
    (mark) => mark?.openedAddress === address && mark.owner === userInfo().userId,
  )

/** How deep the current screen lies in the history: what it leads to lies over it, one step deeper. */
export const historyPosition = (router: Router): number => Number(router.options.history.state.position)

/** The step that the browser has still to make: a second tap on the arrow means no other. */
let underWay: Promise<void> | undefined

/** Whether the application steps back, and not the user with the phone's key. */
export const isSteppingBack = (): boolean => !!underWay

/**
 * Steps back, and is done when the screen there is shown or has got lost on its way. It never leads out of the
 * application: who has opened a screen by its address comes home.
 */
export const stepBack = (router: Router, steps: 1 | 2 = 1): Promise<void> =>
  (underWay ??= new Promise<void>((resolve) => {
    const watches = [router.afterEach(end), router.onError(end)]
    function end(): void {
      watches.forEach((stop) => stop())
      underWay = undefined
      resolve()
    }
    const { back, twoBack } = router.options.history.state
    if (steps === 1 ? back : twoBack) router.go(-steps)
    else void router.replace('/home')
  }))

/** Leaves for a screen by a step back if it lies right behind this one; else it takes this one's place. */
export async function returnTo(router: Router, target: Target): Promise<void> {
  const { back } = router.options.history.state
  if (typeof back === 'string' && router.resolve(back).name === target.name) await stepBack(router)
  else await router.replace(locationOf(target))
}

/** What the screen before handed over; an absent record counts as an empty one. */
export function handedOver<Records extends object>(): Partial<Records> {
  const { handedOver: records, owner } = history.state ?? {}
  // The history outlives a session.
  return records && typeof records === 'object' && owner === userInfo().userId ? records : {}
}

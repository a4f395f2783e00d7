import { inject, provide, type InjectionKey } from 'vue'

const closers: InjectionKey<Set<() => void>> = Symbol('closed by the arrow')

/** For a frame with an arrow in its title: gives what closes all that lies open beside it. */
export function provideClosing(): () => void {
  const all = new Set<() => void>()
  provide(closers, all)
  return () => all.forEach((close) => close())
}

/** For what leaves the arrow in sight: one tap there closes it and goes back. */
export const closeOnBackArrow = (close: () => void): void => void inject(closers, undefined)?.add(close)

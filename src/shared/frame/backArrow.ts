import { inject, provide, type InjectionKey } from 'vue'

const closersKey: InjectionKey<Set<() => void>> = Symbol('closers')

/** For a page frame with a back arrow. Returns a function that closes all menus registered by `closeOnBackArrow`. */
export function provideClosing(): () => void {
  const closers = new Set<() => void>()
  provide(closersKey, closers)
  return () => closers.forEach((close) => close())
}

/**
 * For menus that leave the back arrow visible: a tap on the arrow closes the menu and goes back at once, while the
 * back key only closes it.
 */
export const closeOnBackArrow = (close: () => void): void => void inject(closersKey, undefined)?.add(close)

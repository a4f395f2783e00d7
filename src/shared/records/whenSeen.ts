import { inject, provide, watch, type InjectionKey } from 'vue'

const isOpenTab: InjectionKey<() => boolean> = Symbol('open tab')

export const provideTab = (isOpen: () => boolean): void => provide(isOpenTab, isOpen)

/** Does something once the tab that a component stands in is first seen; outside of tabs that is at once. */
export function whenSeen(react: () => unknown): void {
  const isOpen = inject(isOpenTab, () => () => true, true)
  if (isOpen()) react()
  else watch(isOpen, react, { once: true })
}

import { inject, provide, type InjectionKey } from 'vue'
import { useRoute } from 'vue-router'

const nameKey: InjectionKey<string> = Symbol('screen name')

/** Called by the component that wraps a screen. */
export const provideScreenName = (name: string): void => provide(nameKey, name)

/**
 * The route name of the screen that contains a component. `useRoute()` is not enough, because the user may already
 * have opened another screen while this one was loading.
 */
export const useScreenName = (): string => inject(nameKey, () => String(useRoute().name), true)

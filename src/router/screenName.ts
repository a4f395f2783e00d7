import { inject, provide, type InjectionKey } from 'vue'
import { useRoute } from 'vue-router'

const ownName: InjectionKey<string> = Symbol('own name')

/** For the component around a screen: says its name to all that is in it. */
export const provideScreenName = (name: string): void => provide(ownName, name)

/**
 * The route name of the screen that a component belongs to. The current address may already be that of
 * another one, if the user has gone on while the screen was being fetched.
 */
export const useScreenName = (): string => inject(ownName, () => String(useRoute().name), true)

import { inject, provide, shallowRef, toRef, watch, type InjectionKey, type Ref } from 'vue'
import { useRoute, type LocationQuery } from 'vue-router'

type ScreenQuery = Readonly<Ref<LocationQuery>>

const queryKey: InjectionKey<ScreenQuery> = Symbol('screen query')

/** Called by the component that wraps a screen. The query of another screen doesn't change the value. */
export function provideScreenQuery(name: string): ScreenQuery {
  const route = useRoute()
  const query = shallowRef(route.query)
  watch(
    () => route.name === name && route.query,
    (current) => current && (query.value = current),
  )
  provide(queryKey, query)
  return query
}

/**
 * The query in the address of the screen that contains a component. `useRoute()` is not enough, because a part of a
 * screen may be created when the user has already opened another one.
 */
export function useScreenQuery(): ScreenQuery {
  return inject(
    queryKey,
    () => {
      const route = useRoute()
      return toRef(() => route.query)
    },
    true,
  )
}

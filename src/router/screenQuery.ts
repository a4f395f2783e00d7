import { shallowRef, watch, type ShallowRef } from 'vue'
import { useRoute, type LocationQuery } from 'vue-router'
import { useScreenName } from './screenName'

/**
 * What the address asks of the own screen, for one that shows a folder after the other. It stays while the user is
 * on another screen.
 */
export function useScreenQuery(): Readonly<ShallowRef<LocationQuery>> {
  const route = useRoute()
  const ownName = useScreenName()
  const query = shallowRef(route.query)
  watch(
    () => route.name === ownName && route.query,
    (asked) => asked && (query.value = asked),
  )
  return query
}

import { shallowRef, watch, type ShallowRef } from 'vue'
import { useRoute, type LocationQuery } from 'vue-router'
import { useScreenName } from './screenName'

/**
 * The query of this screen's address, for a screen that shows another folder when its query changes. The query of
 * another screen doesn't change the value.
 */
export function useScreenQuery(): Readonly<ShallowRef<LocationQuery>> {
  const route = useRoute()
  const name = useScreenName()
  const query = shallowRef(route.query)
  watch(
    () => route.name === name && route.query,
    (current) => current && (query.value = current),
  )
  return query
}

import type { PickerOption } from '@/api/optionList'
import { useAsyncData } from '@/utils/useAsyncData'
import { menu, type Filter } from './filters'

/** A filter that loads its options first. It returns undefined if there are none. */
export type AsyncFilter = () => Promise<Filter | undefined>

/** A menu that starts with the first of the options that the server returns. Without any, the list doesn't load. */
export const asyncMenu =
  (field: string, options: () => Promise<PickerOption[]>): AsyncFilter =>
  async () => {
    const list = await options()
    return list.length ? menu(field, () => list, { initial: () => list[0]!.value }) : undefined
  }

/** Loads the filters of a list. The data is null if one of them has no options. */
export function useAsyncFilters(described: readonly (Filter | AsyncFilter)[] = []) {
  const asyncFilters = useAsyncData(async () => {
    const filters = await Promise.all(described.map((filter) => (typeof filter === 'function' ? filter() : filter)))
    return filters.every((filter) => !!filter) ? filters : null
  })
  const syncFilters = described.filter((filter) => typeof filter !== 'function')
  // If no filter has to load, set the data at once, so that the list can request its rows immediately.
  if (syncFilters.length === described.length) asyncFilters.data = syncFilters
  else void asyncFilters.load()
  return asyncFilters
}

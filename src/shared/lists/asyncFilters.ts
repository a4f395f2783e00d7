import type { PickerOption } from '@/api/optionList'
import { useAsyncData } from '@/utils/useAsyncData'
import { menu, type Filter } from './filters'

/** A filter that has to ask the server first; it comes to nothing if there is nothing to choose from. */
export type AsyncFilter = () => Promise<Filter | undefined>

/** A menu whose options the server names. The first one is chosen, and nothing is asked for without any. */
export const asyncMenu =
  (field: string, options: () => Promise<PickerOption[]>): AsyncFilter =>
  async () => {
    const list = await options()
    return list.length ? menu(field, () => list, { initial: () => list[0]!.value }) : undefined
  }

/** The filters once all of them are there; null if one of them offers no choice. */
export function useAsyncFilters(described: readonly (Filter | AsyncFilter)[] = []) {
  const arriving = useAsyncData(async () => {
    const filters = await Promise.all(described.map((filter) => (typeof filter === 'function' ? filter() : filter)))
    return filters.every((filter) => !!filter) ? filters : null
  })
  const present = described.filter((filter) => typeof filter !== 'function')
  // Nothing to wait for: the screen asks for its figures at once.
  if (present.length === described.length) arriving.data = present
  else void arriving.load()
  return arriving
}

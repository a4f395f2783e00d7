import type { PickerOption } from '@/api/optionList'
import { useAnswer } from '@/utils/useAnswer'
import { menu, type Filter } from './filters'

/** A filter that has to ask the server first; it comes to nothing if there is nothing to choose from. */
export type AwaitedFilter = () => Promise<Filter | undefined>

/** A menu whose options the server names. The first one is chosen, and nothing is asked for without any. */
export const awaitedMenu =
  (field: string, options: () => Promise<PickerOption[]>): AwaitedFilter =>
  async () => {
    const list = await options()
    return list.length ? menu(field, () => list, { start: () => list[0]!.value }) : undefined
  }

/** The filters once all of them are there; null if one of them offers no choice. */
export function useAwaitedFilters(described: readonly (Filter | AwaitedFilter)[] = []) {
  const arriving = useAnswer(async () => {
    const filters = await Promise.all(described.map((filter) => (typeof filter === 'function' ? filter() : filter)))
    return filters.every((filter) => !!filter) ? filters : null
  })
  const present = described.filter((filter) => typeof filter !== 'function')
  // Nothing to wait for: the screen asks for its figures at once.
  if (present.length === described.length) arriving.answer = present
  else void arriving.ask()
  return arriving
}

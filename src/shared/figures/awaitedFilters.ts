import { ref, shallowRef } from 'vue'
import type { PickerOption } from '@/api/optionList'
import { menu, type Filter } from '@/shared/lists/filters'

/** A filter that has to ask the server first; it comes to nothing if there is nothing to choose from. */
export type AwaitedFilter = () => Promise<Filter | undefined>

/** A menu whose options the server names. The first one is chosen, and nothing is asked for without any. */
export const awaitedMenu =
  (field: string, options: () => Promise<PickerOption[]>): AwaitedFilter =>
  async () => {
    const list = await options()
    return list.length ? menu(field, () => list, { start: () => list[0]!.value }) : undefined
  }

/** The filters once all of them are there, and until then what the screen shows in place of its figures. */
export function useAwaitedFilters(described: readonly (Filter | AwaitedFilter)[]) {
  const filters = shallowRef<Filter[]>()
  const standIn = ref<'1' | '0' | 'failed'>('1')

  async function ask(): Promise<void> {
    standIn.value = '1'
    try {
      const arrived = await Promise.all(described.map((filter) => (typeof filter === 'function' ? filter() : filter)))
      const present = arrived.filter((filter) => !!filter)
      if (present.length === described.length) filters.value = present
      else standIn.value = '0'
    } catch {
      standIn.value = 'failed'
    }
  }

  const present = described.filter((filter) => typeof filter !== 'function')
  // Nothing to wait for: the screen asks for its figures at once.
  if (present.length === described.length) filters.value = present
  else void ask()

  return { filters, standIn, ask }
}

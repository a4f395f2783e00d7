import { ref, shallowRef, watch } from 'vue'
import { completed, type PickerOption } from '@/api/optionList'
import { language } from '@/lang'
import { onShown } from '@/shared/frame/onShown'
import { latestOnly } from '@/utils/latest'
import type { Query } from './filters'

/** Gives what a filter offers: at once, row by row, or as a whole. */
type Offer<Option, Argument extends unknown[] = []> = (...argument: Argument) => Option[] | Promise<Option[]>

export type Options<Option = PickerOption> = Offer<Option> | { of: string; offer: Offer<Option, [chosen: string]> }

/**
 * Options that follow another choice: `optionsOf('vesselId', (ship) => …)` offers what belongs to the chosen ship.
 * Another ship empties what was chosen among them.
 */
export const optionsOf = <Option = PickerOption>(
  field: string,
  offer: Offer<Option, [chosen: string]>,
): Options<Option> => ({ of: field, offer })

/**
 * Asks for the options once, and again when the choice that they follow changes or the user wants another try; on
 * each visit, if they are to be renewed.
 */
export function useOptions<Option = PickerOption>(options: Options<Option>, query: () => Query, renewed = false) {
  const list = shallowRef<Option[]>([])
  const state = ref<'arriving' | 'complete' | 'failed'>('arriving')
  const questions = latestOnly()

  async function ask(): Promise<void> {
    const isLatest = questions.ask()
    const offered = typeof options === 'function' ? options() : options.offer(String(query()[options.of] ?? ''))
    state.value = 'arriving'
    // Those at hand stay until the new ones are complete.
    if (!list.value.length && Array.isArray(offered)) list.value = offered
    try {
      const arrived = Array.isArray(offered) ? await completed(offered) : await offered
      if (!isLatest()) return
      list.value = arrived
      state.value = 'complete'
    } catch {
      if (isLatest()) state.value = 'failed'
    }
  }
  watch(
    () => typeof options === 'object' && query()[options.of],
    () => {
      list.value = []
      void ask()
    },
  )
  // A list may be kept while the user chooses another language.
  watch(language, ask)
  if (renewed) onShown(ask)
  else void ask()

  return { list, state, ask }
}

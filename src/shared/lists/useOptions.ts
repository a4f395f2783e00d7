import { watch } from 'vue'
import { completed, type PickerOption } from '@/api/optionList'
import { language } from '@/lang'
import { onShown } from '@/shared/frame/onShown'
import { useAnswer, type Asked } from '@/utils/useAnswer'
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
export function useOptions<Option = PickerOption>(
  options: Options<Option>,
  query: () => Query,
  renewed = false,
): Asked<Option[]> {
  const offered = useAnswer((): Option[] | Promise<Option[]> => {
    const list = typeof options === 'function' ? options() : options.offer(String(query()[options.of] ?? ''))
    if (!Array.isArray(list)) return list
    // Those at hand stay until the new ones are complete.
    if (!offered.answer?.length) offered.answer = list
    return completed(list)
  })
  watch(
    () => typeof options === 'object' && query()[options.of],
    () => {
      offered.forget()
      void offered.ask()
    },
  )
  // A list may be kept while the user chooses another language.
  watch(language, offered.ask)
  if (renewed) onShown(offered.ask)
  else void offered.ask()

  return offered
}

import { watch } from 'vue'
import { whenLoaded, type PickerOption } from '@/api/optionList'
import { language } from '@/lang'
import { onShown } from '@/shared/frame/onShown'
import { useAsyncData, type AsyncData } from '@/utils/useAsyncData'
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
): AsyncData<Option[]> {
  const offered = useAsyncData((): Option[] | Promise<Option[]> => {
    const list = typeof options === 'function' ? options() : options.offer(String(query()[options.of] ?? ''))
    if (!Array.isArray(list)) return list
    // Those at hand stay until the new ones are complete.
    if (!offered.data?.length) offered.data = list
    return whenLoaded(list)
  })
  watch(
    () => typeof options === 'object' && query()[options.of],
    () => {
      offered.reset()
      void offered.load()
    },
  )
  // A list may be kept while the user chooses another language.
  watch(language, offered.load)
  if (renewed) onShown(offered.load)
  else void offered.load()

  return offered
}

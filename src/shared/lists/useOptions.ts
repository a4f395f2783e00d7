import { watch } from 'vue'
import { whenLoaded, type PickerOption } from '@/api/optionList'
import { language } from '@/lang'
import { onShown } from '@/shared/frame/onShown'
import { useAsyncData, type AsyncData } from '@/utils/useAsyncData'
import type { Query } from './filters'

/** Returns the options of a filter: a list that may still be filled by the server, or a promise of the whole list. */
type LoadOptions<Option, Argument extends unknown[] = []> = (...argument: Argument) => Option[] | Promise<Option[]>

interface DependentOptions<Option> {
  dependsOn: string
  load: LoadOptions<Option, [value: string]>
}

export type Options<Option = PickerOption> = LoadOptions<Option> | DependentOptions<Option>

/**
 * Options that depend on another field: `optionsOf('vesselId', (ship) => …)` loads those of the chosen ship. If
 * the user chooses another ship, the filter is reset.
 */
export const optionsOf = <Option = PickerOption>(
  field: string,
  load: LoadOptions<Option, [value: string]>,
): Options<Option> => ({ dependsOn: field, load })

/** Loads options, and loads them again when the field that they depend on or the language changes. */
export function useOptions<Option = PickerOption>(
  options: Options<Option>,
  query: () => Query,
  reloadOnReturn = false,
): AsyncData<Option[]> {
  const asyncOptions = useAsyncData((): Option[] | Promise<Option[]> => {
    const list = typeof options === 'function' ? options() : options.load(String(query()[options.dependsOn] ?? ''))
    if (!Array.isArray(list)) return list
    // Show the list while the server fills it, unless there are old options to show until then.
    if (!asyncOptions.data?.length) asyncOptions.data = list
    return whenLoaded(list)
  })
  watch(
    () => typeof options === 'object' && query()[options.dependsOn],
    () => {
      asyncOptions.reset()
      void asyncOptions.load()
    },
  )
  watch(language, asyncOptions.load)
  if (reloadOnReturn) onShown(asyncOptions.load)
  else void asyncOptions.load()

  return asyncOptions
}

import { shallowReactive } from 'vue'
import { t, type MessageKey } from '@/lang'
import { userInfo } from '@/utils/session'
import type { Call, Data } from './call'

/** An option of a picker. In a filter, the empty value means "all". */
export interface PickerOption {
  text: string
  value: string | number
}

/** The name of a field, or a function that computes the value from the row. */
type Field = string | ((row: Data) => unknown)

interface OptionFields {
  text: Field
  value: Field
}

interface OptionSource<Argument extends unknown[] = []> extends OptionFields {
  /** The text of a first option with the empty value. */
  first?: MessageKey | (() => string)
  /** Like `first`, but the option appears only together with the server's. */
  firstWhenLoaded?: MessageKey
  /** The query of the call. By default, it has the user's company. */
  params?: (...argument: Argument) => object
}

/** The parameters of most option calls. */
export const companyParams = () => ({ compId: userInfo().compId })

/** The first option of many filters, such as "All ships". */
export const allOption = (text: MessageKey | (() => string)): PickerOption => ({
  text: typeof text === 'function' ? text() : t(text),
  value: '',
})

const valueOf = (row: Data, field: Field) => (typeof field === 'function' ? field(row) : row[field])

/** Makes an option of each row. The data is a list, or a page with `records`. */
export function optionsFrom(data: Data, { text, value }: OptionFields): PickerOption[] {
  const rows = Array.isArray(data) ? data : (data?.records ?? [])
  return rows.map((row: Data) => ({ text: String(valueOf(row, text) ?? ''), value: valueOf(row, value) }))
}

/** For each list, a promise that settles with the response. */
const responses = new WeakMap<readonly unknown[], Promise<void>>()

/** Waits until the options have loaded. Fails if they can't be loaded. */
export async function whenLoaded<List extends readonly unknown[]>(list: List): Promise<List> {
  await responses.get(list)
  return list
}

/**
 * Returns a reactive list at once, so that a filter can already show its first option, such as "All ships". The server's
 * options are added when they have loaded.
 */
export const optionList =
  <Argument extends unknown[] = []>(call: Call, source: OptionSource<Argument>) =>
  (...argument: Argument): PickerOption[] => {
    const { first, firstWhenLoaded, params = companyParams } = source
    const list: PickerOption[] = shallowReactive(first ? [allOption(first)] : [])
    const response = call(params(...argument)).then(({ data }) => {
      if (firstWhenLoaded) list.push(allOption(firstWhenLoaded))
      list.push(...optionsFrom(data, source))
    })
    // Not every caller uses `whenLoaded`, and the HTTP client has shown the error already.
    response.catch(() => {})
    responses.set(list, response)
    return list
  }

/** Like `optionList`, but returns a promise that fails if the options can't be loaded. */
export const asyncOptionList =
  <Argument extends unknown[] = []>(call: Call, source: OptionSource<Argument>) =>
  (...argument: Argument): Promise<PickerOption[]> =>
    whenLoaded(optionList(call, source)(...argument))

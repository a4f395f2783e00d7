import { shallowReactive } from 'vue'
import { t, type MessageKey } from '@/lang'
import { userInfo } from '@/utils/session'
import type { Call, Data } from './call'

/** An entry of a picker; the empty value filters nothing. */
export interface PickerOption {
  text: string
  value: string | number
}

/** The name of a row's field, or what makes the value out of the row. */
type Field = string | ((row: Data) => unknown)

interface OptionFields {
  text: Field
  value: Field
}

interface OptionSource<Argument extends unknown[] = []> extends OptionFields {
  /** The entry before the server's own, with the empty value. */
  first?: MessageKey | (() => string)
  /** The same, for a list that stays empty until the server answers. */
  firstWhenLoaded?: MessageKey
  /** What the call is asked with; by default the user's company. */
  params?: (...argument: Argument) => object
}

export const ownCompany = () => ({ compId: userInfo().compId })

export const allEntry = (text: MessageKey | (() => string)): PickerOption => ({
  text: typeof text === 'function' ? text() : t(text),
  value: '',
})

const read = (row: Data, field: Field) => (typeof field === 'function' ? field(row) : row[field])

/** One option for each row of an answer's data, be it a list or a page. */
export function optionsFrom(data: Data, { text, value }: OptionFields): PickerOption[] {
  const rows = Array.isArray(data) ? data : (data?.records ?? [])
  return rows.map((row: Data) => ({ text: String(read(row, text) ?? ''), value: read(row, value) }))
}

/** When the server's part of each list is there. */
const arrivals = new WeakMap<readonly unknown[], Promise<void>>()

/** The list once it is complete; fails when the server's part of it can't be had. */
export async function whenLoaded<List extends readonly unknown[]>(list: List): Promise<List> {
  await arrivals.get(list)
  return list
}

/** Options that are there at once and grow when the server answers. */
export const optionList =
  <Argument extends unknown[] = []>(call: Call, source: OptionSource<Argument>) =>
  (...argument: Argument): PickerOption[] => {
    const { first, firstWhenLoaded, params = ownCompany } = source
    const list: PickerOption[] = shallowReactive(first ? [allEntry(first)] : [])
    const arrival = call(params(...argument)).then(({ data }) => {
      if (firstWhenLoaded) list.push(allEntry(firstWhenLoaded))
      list.push(...optionsFrom(data, source))
    })
    // Whoever doesn't wait for it goes on with the list as it is; the user has been told of the failure.
    arrival.catch(() => {})
    arrivals.set(list, arrival)
    return list
  }

/** Options for a screen that waits until they are complete, and says so when they can't be had. */
export const asyncOptionList =
  <Argument extends unknown[] = []>(call: Call, source: OptionSource<Argument>) =>
  (...argument: Argument): Promise<PickerOption[]> =>
    whenLoaded(optionList(call, source)(...argument))

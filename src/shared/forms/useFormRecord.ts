import { ref, type Ref } from 'vue'
import type { Data } from '@/api/call'
import { failureOf } from '@/shared/submit/failure'
import { useUnsavedInput } from './useUnsavedInput'

/** For comparing records. Input fields turn numbers and null into texts, so 5 equals "5", and null equals "". */
const serialize = (record: Data): string =>
  JSON.stringify(record, (_, value) => (typeof value === 'object' ? value : String(value ?? '')) || undefined)
const isSame = (value: unknown, other: unknown): boolean => serialize({ value }) === serialize({ value: other })

/** The record that the user edits in a form. While it differs from the loaded record, it counts as unsaved input. */
export function useFormRecord<Form extends object = Data>(initial: Form) {
  const record = ref(initial) as Ref<Form>
  const loaded = ref(serialize(initial))
  /** What saves without a response have sent. The server may have stored it. */
  const unconfirmed = ref<Data>({})
  // If the user has set back what the server may have stored, he still has to save that.
  useUnsavedInput(() => serialize(record.value) !== loaded.value || Object.keys(unconfirmed.value).length > 0)

  /** Replaces the form's record, including the user's changes. */
  function load(data: Form): void {
    record.value = data
    loaded.value = serialize(data)
    unconfirmed.value = {}
  }

  /** The fields that the user has changed. An unconfirmed one counts even if he has set it back since. */
  function changes(): Partial<Form> {
    const previous: Data = JSON.parse(loaded.value)
    const changed = Object.entries(record.value).filter(
      ([field, value]) => field in unconfirmed.value || !isSame(value, previous[field]),
    )
    return Object.fromEntries(changed) as Partial<Form>
  }

  /** Loads a newer record from the server, but keeps the fields that the user has changed. */
  function update(data: Form): void {
    const changed = changes()
    const stillUnconfirmed = Object.entries(unconfirmed.value).filter(
      ([field, value]) => !isSame(value, (data as Data)[field]),
    )
    load(data)
    Object.assign(record.value, changed)
    unconfirmed.value = Object.fromEntries(stillUnconfirmed)
  }

  /** Sends the record. If no response arrives, the changes stay the user's until a newer record confirms them. */
  async function send<Result>(request: () => Promise<Result>): Promise<Result> {
    const sent = changes()
    try {
      return await request()
    } catch (reason) {
      if (failureOf(reason).type === 'noResponse') Object.assign(unconfirmed.value, sent)
      throw reason
    }
  }

  return { record, load, update, changes, send }
}

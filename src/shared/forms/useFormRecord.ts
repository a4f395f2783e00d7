import { ref, type Ref } from 'vue'
import type { Data } from '@/api/call'
import { useUnsavedInput } from './useUnsavedInput'

/** For comparing records. Input fields turn numbers and null into texts, so 5 equals "5", and null equals "". */
const serialize = (record: Data): string =>
  JSON.stringify(record, (_, value) => (typeof value === 'object' ? value : String(value ?? '')) || undefined)

/** The record that the user edits in a form. While it differs from the loaded record, it counts as unsaved input. */
export function useFormRecord<Form extends object = Data>(initial: Form) {
  const record = ref(initial) as Ref<Form>
  const loaded = ref(serialize(initial))
  useUnsavedInput(() => serialize(record.value) !== loaded.value)

  /** Replaces the form's record, including the user's changes. */
  function load(data: Form): void {
    record.value = data
    loaded.value = serialize(data)
  }

  /** Loads a newer record from the server, but keeps the fields that the user has changed. */
  function update(data: Form): void {
    const previous: Data = JSON.parse(loaded.value)
    const changes = Object.entries(record.value).filter(
      ([field, value]) => serialize({ value }) !== serialize({ value: previous[field] }),
    )
    load(data)
    Object.assign(record.value, Object.fromEntries(changes))
  }

  return { record, load, update }
}

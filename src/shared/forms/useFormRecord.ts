import { ref, type Ref } from 'vue'
import type { Data } from '@/api/call'
import { useUnsavedInput } from './useUnsavedInput'

/** What the record says. Entry fields turn numbers into texts, and make an empty text of what is absent. */
const written = (record: Data): string =>
  JSON.stringify(record, (_, value) => (typeof value === 'object' ? value : String(value ?? '')) || undefined)

/** The record that a form fills in. As long as it differs from what was loaded, the user has something to lose. */
export function useFormRecord<Form extends object = Data>(start: Form) {
  const record = ref(start) as Ref<Form>
  const loaded = ref(written(start))
  useUnsavedInput(() => written(record.value) !== loaded.value)

  /** Puts a record from the server in place of what the form held. */
  function load(data: Form): void {
    record.value = data
    loaded.value = written(data)
  }

  /** Takes over what has changed on the server, and leaves what the user has changed. */
  function update(data: Form): void {
    const before: Data = JSON.parse(loaded.value)
    const entered = Object.entries(record.value).filter(
      ([field, value]) => written({ value }) !== written({ value: before[field] }),
    )
    load(data)
    Object.assign(record.value, Object.fromEntries(entered))
  }

  return { record, load, update }
}

import { ref, type Ref } from 'vue'
import type { Data } from '@/api/call'
import { useUnsavedInput } from './useUnsavedInput'

/** The record that a form fills in. As long as it differs from what was loaded, the page isn't reloaded by itself. */
export function useFormRecord<Form = Data>(start: Form) {
  const record = ref(start) as Ref<Form>
  const loaded = ref(JSON.stringify(start))
  useUnsavedInput(() => JSON.stringify(record.value) !== loaded.value)

  /** Puts a record from the server in place of what the form held. */
  function load(data: Form): void {
    record.value = data
    loaded.value = JSON.stringify(data)
  }

  return { record, load }
}

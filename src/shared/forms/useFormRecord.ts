import { ref } from 'vue'
import type { Data } from '@/api/call'
import { useUnsavedInput } from './useUnsavedInput'

/** The record that a form fills in. As long as it differs from what was loaded, the page isn't reloaded by itself. */
export function useFormRecord(start: Data) {
  const record = ref<Data>(start)
  const loaded = ref(JSON.stringify(start))
  useUnsavedInput(() => JSON.stringify(record.value) !== loaded.value)

  /** Puts a record from the server in place of what the form held. */
  function load(data: Data): void {
    record.value = data
    loaded.value = JSON.stringify(data)
  }

  return { record, load }
}

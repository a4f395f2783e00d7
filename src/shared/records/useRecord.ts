import { ref, shallowRef, watch } from 'vue'
import { useRoute } from 'vue-router'
import type { Data } from '@/api/call'
import type { DetailDescription } from './recordDetail'

/**
 * The record that the address asks for. A kept screen shows it again as it was left; another id
 * clears everything first, so that nobody decides the wrong bill.
 */
export function useRecord({
  record: find,
  unpack = (data) => data,
  id = ({ id }) => id,
}: Pick<DetailDescription, 'record' | 'unpack' | 'id'>) {
  const route = useRoute()
  const ownName = route.name
  const record = shallowRef<Data>()
  const failed = ref(false)
  const recordId = ref('')
  let load = 0

  function show(asked: string): Promise<void> {
    record.value = undefined
    recordId.value = asked
    return reload()
  }

  /** Asks for the same record again. What is shown stays until it arrives, and if it doesn't. */
  async function reload(): Promise<void> {
    const own = ++load
    failed.value = false
    try {
      // An address without an id shows an empty record.
      const { data } = recordId.value ? await find({ id: recordId.value }) : {}
      if (own === load) record.value = unpack(data ?? {})
    } catch {
      if (own === load) failed.value = !record.value
    }
  }

  watch(
    () => (route.name === ownName ? String(id(route.query) ?? '') : undefined),
    (asked) => {
      const isThere = asked === recordId.value && !failed.value && load > 0
      if (asked !== undefined && !isThere) void show(asked)
    },
    { immediate: true },
  )

  return { record, recordId, failed, reload }
}

import { ref, shallowRef, watch } from 'vue'
import { useRoute } from 'vue-router'
import type { Data } from '@/api/call'
import type { DetailDescription } from './recordDetail'

/**
 * The record that the address asks for. A kept screen shows it again as it was left; another id
 * clears everything first, so that nobody decides the wrong bill.
 */
export function useRecord({ record: find, unpack = (data) => data, id = ({ id }) => id }: DetailDescription) {
  const route = useRoute()
  const ownName = route.name
  const record = shallowRef<Data>()
  const failed = ref(false)
  const recordId = ref('')
  let load = 0

  async function show(asked: string): Promise<void> {
    const own = ++load
    record.value = undefined
    failed.value = false
    recordId.value = asked
    try {
      const { data } = await find({ id: asked })
      if (own === load) record.value = unpack(data ?? {})
    } catch {
      if (own === load) failed.value = true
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

  return { record, recordId, failed, retry: () => show(recordId.value) }
}

import { ref, shallowRef, watch } from 'vue'
import { useRoute } from 'vue-router'
import type { Data } from '@/api/call'
import { ownScreenName } from '@/router/ownName'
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
  const ownName = ownScreenName()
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
    // An address without an id shows an empty record.
    const answer = recordId.value ? await find({ id: recordId.value }).catch(() => undefined) : {}
    if (own !== load) return
    failed.value = !record.value
    if (!answer) return
    // A fault in here is one of ours: it must come to light, and still leave the user a way on.
    record.value = unpack(answer.data ?? {})
    failed.value = false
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

import { computed, ref, shallowRef, watch } from 'vue'
import { useRoute } from 'vue-router'
import type { Data } from '@/api/call'
import { ownScreenName } from '@/router/ownName'
import { latestOnly } from '@/utils/latest'
import type { DetailDescription } from './recordDetail'

/**
 * The record that the address asks for. A kept screen shows it again as it was left; another id
 * clears everything first, so that nobody decides the wrong bill.
 */
export function useRecord({
  record: find,
  unpack = (data) => data,
  asks = ({ id }) => ({ id }),
}: Pick<DetailDescription, 'record' | 'unpack' | 'asks'>) {
  const route = useRoute()
  const ownName = ownScreenName()
  const record = shallowRef<Data>()
  const failed = ref(false)
  /** What was asked for the record that is shown, or on its way. */
  const question = shallowRef<Record<string, unknown>>()
  const recordId = computed(() => String(Object.values(question.value ?? {})[0] ?? ''))
  /** The id in the record itself. Those that are asked for by another name may have an "id" that is not their own. */
  const ownId = computed(() => String((question.value && 'id' in question.value && record.value?.id) || recordId.value))
  const questions = latestOnly()

  function show(asked: Record<string, unknown>): Promise<void> {
    question.value = asked
    record.value = undefined
    return reload()
  }

  /** Asks for the same record again. What is shown stays until it arrives, and if it doesn't. */
  async function reload(): Promise<void> {
    const isLatest = questions.ask()
    failed.value = false
    // An address without an id shows an empty record.
    const answer = recordId.value ? await find(question.value).catch(() => undefined) : {}
    if (!isLatest()) return
    failed.value = !record.value
    if (!answer) return
    // A fault in here is one of ours: it must come to light, and still leave the user a way on.
    record.value = unpack(answer.data ?? {})
    failed.value = false
  }

  watch(
    () => route.name === ownName && route.query,
    (query) => {
      const asked = query && asks(query)
      const isThere = JSON.stringify(asked) === JSON.stringify(question.value) && !failed.value
      if (asked && !isThere) void show(asked)
    },
    { immediate: true },
  )

  return { record, recordId, ownId, failed, reload }
}

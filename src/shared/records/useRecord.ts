import { computed, shallowRef, toRef, watch } from 'vue'
import { useRoute } from 'vue-router'
import type { Data } from '@/api/call'
import { ownScreenName } from '@/router/ownName'
import { useAnswer } from '@/utils/useAnswer'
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
  /** What was asked for the record that is shown, or on its way. */
  const question = shallowRef<Record<string, unknown>>()
  const recordId = computed(() => String(Object.values(question.value ?? {})[0] ?? ''))
  /** What is shown stays while it is asked for again. An address without an id shows an empty record. */
  const found = useAnswer(
    async (): Promise<Data> => unpack((recordId.value && (await find(question.value!)).data) || {}),
  )
  const record = toRef(() => found.answer)
  /** The id in the record itself. Those that are asked for by another name may have an "id" that is not their own. */
  const ownId = computed(() => String((question.value && 'id' in question.value && record.value?.id) || recordId.value))

  function show(asked: Record<string, unknown>): void {
    question.value = asked
    found.forget()
    void found.ask()
  }

  watch(
    () => route.name === ownName && route.query,
    (query) => {
      const asked = query && asks(query)
      const isThere = JSON.stringify(asked) === JSON.stringify(question.value) && !(found.failed && !record.value)
      if (asked && !isThere) show(asked)
    },
    { immediate: true },
  )

  return { found, record, recordId, ownId }
}

import { computed, shallowRef, toRef, watch } from 'vue'
import { useRoute } from 'vue-router'
import type { Data } from '@/api/call'
import { useScreenName } from '@/router/screenName'
import { useAsyncData } from '@/utils/useAsyncData'
import type { DetailDescription } from './recordDetail'

/**
 * The record that the address asks for. A kept screen shows it again as it was left; another id
 * clears everything first, so that nobody decides the wrong bill.
 */
export function useRecord({
  fetchRecord: find,
  transform = (data) => data,
  params = ({ id }) => ({ id }),
}: Pick<DetailDescription, 'fetchRecord' | 'transform' | 'params'>) {
  const route = useRoute()
  const ownName = useScreenName()
  /** What was asked for the record that is shown, or on its way. */
  const question = shallowRef<Record<string, unknown>>()
  const recordId = computed(() => String(Object.values(question.value ?? {})[0] ?? ''))
  /** What is shown stays while it is asked for again. An address without an id shows an empty record. */
  const found = useAsyncData(
    async (): Promise<Data> => transform((recordId.value && (await find(question.value!)).data) || {}),
  )
  const record = toRef(() => found.data)
  /** The id in the record itself. Those that are asked for by another name may have an "id" that is not their own. */
  const ownId = computed(() => String((question.value && 'id' in question.value && record.value?.id) || recordId.value))

  function show(asked: Record<string, unknown>): void {
    question.value = asked
    found.reset()
    void found.load()
  }

  watch(
    () => route.name === ownName && route.query,
    (query) => {
      const asked = query && params(query)
      const isThere = JSON.stringify(asked) === JSON.stringify(question.value) && !(found.failed && !record.value)
      if (asked && !isThere) show(asked)
    },
    { immediate: true },
  )

  return { found, record, recordId, ownId }
}

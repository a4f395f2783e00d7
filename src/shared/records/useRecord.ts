import { computed, shallowRef, toRef, watch } from 'vue'
import { useRoute } from 'vue-router'
import type { Data } from '@/api/call'
import { useScreenName } from '@/router/screenName'
import { useAsyncData } from '@/utils/useAsyncData'
import type { DetailDescription } from './recordDetail'

/** Loads the record in the address. If the id changes, the old record is cleared, so that nobody decides on it. */
export function useRecord({
  fetchRecord,
  transform = (data) => data,
  params: paramsOf = ({ id }) => ({ id }),
}: Pick<DetailDescription, 'fetchRecord' | 'transform' | 'params'>) {
  const route = useRoute()
  const screenName = useScreenName()
  /** The parameters of the record that is shown or loading. */
  const params = shallowRef<Record<string, unknown>>()
  const recordId = computed(() => String(Object.values(params.value ?? {})[0] ?? ''))
  /** An address without an id shows an empty record. */
  const asyncRecord = useAsyncData(
    async (): Promise<Data> => transform((recordId.value && (await fetchRecord(params.value!)).data) || {}),
  )
  const record = toRef(() => asyncRecord.data)
  /** Usually the "id" in the record. If the parameter has another name, then "id" may belong to something else. */
  const businessKey = computed(() => String((params.value && 'id' in params.value && record.value?.id) || recordId.value))

  watch(
    () => route.name === screenName && route.query,
    (query) => {
      if (!query) return
      const newParams = paramsOf(query)
      const needsRetry = asyncRecord.failed && !record.value
      if (JSON.stringify(newParams) === JSON.stringify(params.value) && !needsRetry) return
      params.value = newParams
      asyncRecord.reset()
      void asyncRecord.load()
    },
    { immediate: true },
  )

  return { asyncRecord, record, recordId, businessKey }
}

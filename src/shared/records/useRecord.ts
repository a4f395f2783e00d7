import { computed, toRef } from 'vue'
import type { Data } from '@/api/call'
import { useScreenQuery } from '@/router/screenQuery'
import { onShown } from '@/shared/frame/onShown'
import { useAsyncData } from '@/utils/useAsyncData'
import type { DetailDescription } from './recordDetail'

/** Loads the record in the address of the screen. If that fails, the user's next visit tries again. */
export function useRecord({
  fetchRecord,
  transform = (data) => data,
  params: paramsOf = ({ id }) => ({ id }),
}: Pick<DetailDescription, 'fetchRecord' | 'transform' | 'params'>) {
  const params = paramsOf(useScreenQuery().value)
  const recordId = String(Object.values(params)[0] ?? '')
  /** An address without an id shows an empty record. */
  const asyncRecord = useAsyncData(async (): Promise<Data> => transform((recordId && (await fetchRecord(params)).data) || {}))
  const record = toRef(() => asyncRecord.data)
  /** Usually the "id" in the record. If the parameter has another name, then "id" may belong to something else. */
  const businessKey = computed(() => String(('id' in params && record.value?.id) || recordId))

  onShown(() => {
    if (!record.value && !asyncRecord.loading) void asyncRecord.load()
  })

  return { asyncRecord, record, recordId, businessKey }
}

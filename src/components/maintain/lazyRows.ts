import { h, type VNode } from 'vue'
import { listOf, type Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import DataPlaceholder from '@/shared/frame/DataPlaceholder.vue'
import type { RecordTab } from '@/shared/records/sections'
import { useAsyncData, type AsyncData } from '@/utils/useAsyncData'

/** Starts to load rows that are shown with a record but come from a call of their own. */
export function lazyRows(fetchRows: () => Promise<unknown>): AsyncData<Data[]> {
  const rows = useAsyncData(async () => listOf(await fetchRows()))
  void rows.load()
  return rows
}

/**
 * A tab that appears when lazy rows have arrived or failed to load. The record holds them in `field`, because a section
 * could load them only after its tab has appeared.
 */
export const lazyTab = (title: MessageKey, field: string, showRows: (rows: Data[]) => VNode): RecordTab => ({
  title,
  shown: ({ [field]: rows }) => !!(rows?.failed || rows?.data?.length),
  sections: [
    {
      component({ record }: { record: Data }) {
        const rows: AsyncData<Data[]> = record[field]
        return rows.failed ? h(DataPlaceholder, { source: rows }) : showRows(rows.data ?? [])
      },
    },
  ],
})

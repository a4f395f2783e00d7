import { h } from 'vue'
import { listOf, type Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import DataPlaceholder from '@/shared/frame/DataPlaceholder.vue'
import { when, within, type RecordTab, type Section } from '@/shared/records/sections'
import type { ApiResponse } from '@/utils/request'
import { useAsyncData, type AsyncData } from '@/utils/useAsyncData'

/** Rows that belong to a record and arrive after it. */
export type LazyRows = AsyncData<Data[]>

/** Asks for them at once. */
export function lazyRows(ask: () => Promise<ApiResponse<Data[]>>): LazyRows {
  const later = useAsyncData(async () => listOf((await ask()).data))
  void later.load()
  return later
}

const missing: Section = { component: ({ record }: { record: LazyRows }) => h(DataPlaceholder, { source: record }) }

/** The tab of such rows, which comes with them. The sections get them as `answer`. */
export function lazyTab(title: MessageKey, field: string, sections: Section[]): RecordTab {
  const later = (record: Data): LazyRows | undefined => record[field]
  const failed = (record: Data) => later(record)?.failed
  return {
    title,
    shown: (record) => !!failed(record) || !!later(record)?.data?.length,
    sections: within(later as (record: Data) => Data, [
      ...when(failed, [missing]),
      ...when((record) => !failed(record), sections),
    ]),
  }
}

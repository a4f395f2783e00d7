import { h, shallowReactive } from 'vue'
import type { Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import FailurePage from '@/shared/frame/FailurePage.vue'
import { when, within, type RecordTab, type Section } from '@/shared/records/sections'
import type { ApiResponse } from '@/utils/request'

/** Rows that belong to a record and arrive after it. */
export interface LaterRows {
  rows: Data[]
  failed: boolean
  load(): Promise<void>
}

/** Asks for them at once. */
export function laterRows(ask: () => Promise<ApiResponse<Data[]>>): LaterRows {
  const later: LaterRows = shallowReactive({
    rows: [],
    failed: false,
    async load() {
      const outcome = await ask().then(
        ({ data }) => ({ rows: data ?? [], failed: false }),
        () => ({ failed: true }),
      )
      Object.assign(later, outcome)
    },
  })
  void later.load()
  return later
}

const missing: Section = {
  component: ({ record }: { record: LaterRows }) => h(FailurePage, { type: 'failed', onClick: record.load }),
}

/** The tab of such rows, which comes with them. The sections get them as `rows`. */
export function laterTab(title: MessageKey, field: string, sections: Section[]): RecordTab {
  const later = (record: Data): LaterRows | undefined => record[field]
  const failed = (record: Data) => later(record)?.failed
  return {
    title,
    shown: (record) => !!failed(record) || !!later(record)?.rows.length,
    sections: within(later as (record: Data) => Data, [
      ...when(failed, [missing]),
      ...when((record) => !failed(record), sections),
    ]),
  }
}

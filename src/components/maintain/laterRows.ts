import { h } from 'vue'
import { listOf, type Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import AbsentAnswer from '@/shared/frame/AbsentAnswer.vue'
import { when, within, type RecordTab, type Section } from '@/shared/records/sections'
import type { ApiResponse } from '@/utils/request'
import { useAnswer, type Asked } from '@/utils/useAnswer'

/** Rows that belong to a record and arrive after it. */
export type LaterRows = Asked<Data[]>

/** Asks for them at once. */
export function laterRows(ask: () => Promise<ApiResponse<Data[]>>): LaterRows {
  const later = useAnswer(async () => listOf((await ask()).data))
  void later.ask()
  return later
}

const missing: Section = { component: ({ record }: { record: LaterRows }) => h(AbsentAnswer, { asked: record }) }

/** The tab of such rows, which comes with them. The sections get them as `answer`. */
export function laterTab(title: MessageKey, field: string, sections: Section[]): RecordTab {
  const later = (record: Data): LaterRows | undefined => record[field]
  const failed = (record: Data) => later(record)?.failed
  return {
    title,
    shown: (record) => !!failed(record) || !!later(record)?.answer?.length,
    sections: within(later as (record: Data) => Data, [
      ...when(failed, [missing]),
      ...when((record) => !failed(record), sections),
    ]),
  }
}

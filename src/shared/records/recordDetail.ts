import { defineComponent, h, type Component } from 'vue'
import type { LocationQuery } from 'vue-router'
import type { Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import type { ApprovalQuery } from '@/shared/approval/kinds'
import type { ApiResponse } from '@/utils/request'
import type { HistorySource } from './histories'
import RecordDetail from './RecordDetail.vue'
import type { RecordTab } from './sections'

/** What is particular to a kind of record; how a record's screen behaves stands in RecordDetail. */
export interface DetailDescription {
  title: MessageKey
  /** The call that finds the record. */
  record: (asked: { id: string }) => Promise<ApiResponse<Data>>
  /** The record out of the answer's data, with what is worked out from it. */
  unpack?: (data: Data) => Data
  /** The id in the address; by default the query's "id". */
  id?: (query: LocationQuery) => unknown
  tabs: readonly RecordTab[]
  histories?: HistorySource
  /** What the approval and return screens get beside the task: the kind of the decision and its ids. */
  decision?: (record: Data) => ApprovalQuery
  /** On the right of the title. Gets the record. */
  action?: Component
  /** Further screens from which the record comes back as it was left. */
  followUps?: readonly RouteName[]
}

/** The screen of one record. */
export const recordDetail = (description: DetailDescription): Component =>
  defineComponent({ render: () => h(RecordDetail, { description }) })

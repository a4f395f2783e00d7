import type { Component } from 'vue'
import type { LocationQuery } from 'vue-router'
import type { Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import type { Value } from '@/shared/cells/values'
import { describedScreen, type Described } from '@/shared/frame/describedScreen'
import type { ApiResponse } from '@/utils/request'
import type { HistorySource } from './histories'
import RecordDetail from './RecordDetail.vue'
import type { RelatedBills } from './relatedBills'
import type { RecordTab } from './sections'

/** What the component gets with which a record is decided. */
export interface ApprovalButtonsProps {
  record: Data
  /** What the user knows the record by. */
  about: string
}

/** What is particular to a kind of record; how a record's screen behaves stands in RecordDetail. */
export interface DetailDescription {
  title: MessageKey
  /** The call that finds the record. */
  fetchRecord: (asked: Data) => Promise<ApiResponse<Data>>
  /** What the call gets out of the address, the record's own id first; by default its "id". */
  params?: (query: LocationQuery) => Record<string, unknown>
  /** The record out of the answer's data, with what is worked out from it. */
  transform?: (data: Data) => Data
  /** What tells the record from others of its kind; by default the first two values on its page. */
  namedBy?: readonly Value[]
  tabs: readonly RecordTab[]
  /** By default what was done to the record, and the steps of its approval. */
  histories?: HistorySource
  /**
   * What whoever holds a task on the record decides with: `onApprovalScreens`, which is the default, `inDialog`,
   * `onlyRead`, or a component of its own.
   */
  approvalButtons?: Component
  /** The bills before and after this one. They lie over it: it comes back as it was left. */
  related?: RelatedBills
  /** On the right of the title. Gets the record. */
  action?: Component
  /** Further screens from which the record comes back as it was left. */
  followUps?: readonly RouteName[]
  /** Those from which it comes back and is asked for again. */
  reloadAfter?: readonly RouteName[]
}

/** The screen of one record. */
export const recordDetail = (described: Described<DetailDescription>): Component => describedScreen(RecordDetail, described)

/** For answers that hold a record, its lines and the user's task side by side. */
export const withLines = ({ info, details, taskId }: Data): Data => ({ ...info, details, taskId })

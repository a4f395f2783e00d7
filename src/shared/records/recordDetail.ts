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

/** The props of the component with the approval buttons. */
export interface ApprovalButtonsProps {
  record: Data
  /** The record's name in messages. */
  subject: string
}

/** Describes the screen of a kind of record. RecordDetail has the common behaviour. */
export interface DetailDescription {
  title: MessageKey
  fetchRecord: (params: Data) => Promise<ApiResponse<Data>>
  /** Returns the parameters of `fetchRecord`, the record's id first. By default, that is "id" in the address. */
  params?: (query: LocationQuery) => Record<string, unknown>
  /** Turns the data of the response into the record. */
  transform?: (data: Data) => Data
  /** The values that identify the record in messages; by default the first two on its page. */
  namedBy?: readonly Value[]
  tabs: readonly RecordTab[]
  /** By default `commonHistory`. */
  histories?: HistorySource
  /** Shown if the user has a task for the record: `screenButtons()` by default, `dialogButtons()` or `noButtons`. */
  approvalButtons?: Component
  /** The related bills. While the user looks at one, this screen keeps its state. */
  related?: RelatedBills
  /** Shown on the right of the title bar. Gets the prop `record`. */
  action?: Component
  /** Further screens during which this screen keeps its state. */
  followUps?: readonly RouteName[]
  /** Screens after which this screen loads the record again. */
  reloadAfter?: readonly RouteName[]
}

export const recordDetail = (described: Described<DetailDescription>): Component => describedScreen(RecordDetail, described)

/** For responses with the record, its lines and the user's task in separate fields. */
export const withLines = ({ info, details, taskId }: Data): Data => ({ ...info, details, taskId })

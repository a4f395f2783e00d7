import type { Component } from 'vue'
import type { Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import type { FollowUps } from '@/router/keptScreens'
import type { RouteName } from '@/router/table'
import type { Card } from '@/shared/cells/card'
import { describedScreen, type Described } from '@/shared/frame/describedScreen'
import type { AsyncFilter } from './asyncFilters'
import type { Filter } from './filters'
import RecordList from './RecordList.vue'
import type { Opens } from './useOpenRecord'
import type { ListSource } from './useRecordList'

/** What is particular to a list of records; how a list behaves stands in RecordList. */
export interface ListDescription extends Omit<ListSource, 'filters'> {
  title: MessageKey
  /** The list begins when all of them are there. If one can't be had, it says so and offers another try. */
  filters?: readonly (Filter | AsyncFilter)[]
  /** What each record shows, or a component that draws it. It gets the record, the list, and `onOpen` for a tap. */
  card?: Card
  ownCard?: Component
  /** The cards, where they are made from the rows of all pages at hand; by default each row is one. */
  cards?: (rows: Data[]) => Data[]
  opens?: Opens
  /** The screen to which the arrow in the title leads, wherever the user came from; by default one step back. */
  backTo?: RouteName
  /** The screens from which the list comes back with its filters; by default all to which it leads. */
  followUps?: FollowUps
  /** Coming back, it asks for its rows again, or only if it has been told that they have changed. */
  comesBack?: 'refreshed' | 'unchanged'
  /** On the right of the title, under the filters, and under the rows. Each gets the list's state. */
  action?: Component
  above?: Component
  below?: Component
}

/** The screen of a list of records. */
export const recordList = (described: Described<ListDescription>): Component => describedScreen(RecordList, described)

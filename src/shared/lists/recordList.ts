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

/** Describes one kind of list. The behaviour that all lists share is in RecordList.vue. */
export interface ListDescription extends Omit<ListSource, 'filters'> {
  title: MessageKey
  /** The list loads after its filters. If one of them fails to load, the screen shows an error with a retry button. */
  filters?: readonly (Filter | AsyncFilter)[]
  card?: Card
  /** A component in place of the card. Its props are `record`, `list` and `onOpen`, the listener for taps. */
  cardComponent?: Component
  /** Returns the records to show as cards, made from all fetched rows; by default the rows themselves. */
  cards?: (rows: Data[]) => Data[]
  opens?: Opens
  /** The screen that the back arrow opens; by default the previous one. */
  backTo?: RouteName
  /** The screens from which the user comes back to the same filters; by default all that were opened from the list. */
  followUps?: FollowUps
  /** By default true. If false, the rows reload only if they have changed while the user was away. */
  reloadOnReturn?: boolean
  /** Components beside the title, below the filters and below the rows. Their prop `list` is the list's state. */
  action?: Component
  above?: Component
  below?: Component
}

export const recordList = (described: Described<ListDescription>): Component => describedScreen(RecordList, described)

import type { Component } from 'vue'
import type { LocationQuery } from 'vue-router'
import type { Call, Data } from '@/api/call'
import type { CardOfRows } from '@/shared/cells/card'
import type { Section } from '@/shared/records/sections'
import type { PageResult } from '@/utils/request'
import type { Query } from './filters'
import RowsInTab from './RowsInTab.vue'

export interface TabList {
  fetchPage: Call<PageResult>
  /** The fields to send. The user's company is added, as in any list. */
  query: (record: Data, address: LocationQuery) => Query
  card?: CardOfRows
  /** A component in place of the card. */
  cardComponent?: Component
}

/** A list that fills a tab of a record. It loads when the tab is first opened. */
export const rowsInTab = (description: TabList): Section => ({ component: RowsInTab, props: { description } })

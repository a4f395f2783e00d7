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
  /** What is asked for the record, or for its address; the user's company goes along, as with any list. */
  query: (record: Data, address: LocationQuery) => Query
  /** What each row shows, or a component that draws it. */
  card?: CardOfRows
  ownCard?: Component
}

/** A list that has a tab of a record to itself. Its rows are asked for when the tab is first seen. */
export const rowsInTab = (description: TabList): Section => ({ component: RowsInTab, props: { description } })

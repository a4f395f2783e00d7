import type { Component } from 'vue'
import { purchaseShipOptions } from '@/api/shared'
import type { MessageKey } from '@/lang'
import type { Card } from '@/shared/cells/card'
import { dateRange, menu, search, type Query } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList, type ListDescription } from '@/shared/lists/recordList'
import { deptId } from '@/utils/session'

interface PurchaseList extends Omit<ListDescription, 'query'> {
  /** What the search box asks for. */
  search: MessageKey
  query?: Query
  card: Card
}

/** The bills of one kind in one chain, the latest first. */
export const purchaseList = ({ search: placeholder, filters = [], query, card, ...description }: PurchaseList): Component =>
  recordList({
    ...description,
    card: { colon: '：', ...card },
    query: () => ({ deptId: deptId(), ...query, orderColunm: 'makeDate', order: 'desc' }),
    filters: [
      search(placeholder, { field: 'title' }),
      ...filters,
      dateRange('bdate', 'edate', 'cg.sparePurchase.makeDate'),
    ],
  })

/** The ship stays when the filters are reset. */
export const shipMenu = menu('vesselId', purchaseShipOptions)

export const purchaseQueue = workQueue('queryType', '3')

/** Sent with the bills that the office keeps. */
export const officeQuery = { isLandBased: '1', searchSource: '' }

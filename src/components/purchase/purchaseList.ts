import type { Component } from 'vue'
import { purchaseShipOptions } from '@/api/shared'
import type { MessageKey } from '@/lang'
import type { Card } from '@/shared/cells/card'
import { dateRange, menu, search, type Query } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { recordList, type ListDescription } from '@/shared/lists/recordList'
import { deptId } from '@/utils/session'

interface PurchaseList extends Omit<ListDescription, 'query'> {
  /** The placeholder of the search box. */
  search: MessageKey
  query?: Query
  card: Card
}

/** A list of bills of one kind, the latest first. */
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

/** A reset of the filters keeps the ship. */
export const shipMenu = menu('vesselId', purchaseShipOptions)

export const purchaseQueue = workQueue('queryType', '3')

/** Constant fields that the server expects from some lists. */
export const officeQuery = { isLandBased: '1', searchSource: '' }

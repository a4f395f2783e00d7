import type { Component } from 'vue'
import type { Call, Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import type { Card } from '@/shared/cells/card'
import type { Value } from '@/shared/cells/values'
import type { Filter, Query } from '@/shared/lists/filters'
import type { Opens } from '@/shared/lists/useOpening'
import { emptyTxt } from '@/utils/numbers'
import type { PageResult } from '@/utils/request'
import { amount, currencyOf } from '../amounts'
import { purchaseList } from '../purchaseList'

interface OrderList {
  title: MessageKey
  page: Call<PageResult>
  filters: Filter[]
  query: Query
  contact?: Value
  opens: Opens
}

const contactOrNone = ({ linkMan, telNumber }: Data) => `${linkMan || emptyTxt} ${telNumber ?? ''}`.trim()

/** What was ordered from whom. */
export const orderList = ({ contact = contactOrNone, ...list }: OrderList): Component =>
  purchaseList({
    ...list,
    search: 'cg.querytitle6',
    card: {
      title: 'vesselName',
      colon: '：',
      lines: [
        ['cg.materialPurchase.purchasingOrderNo', 'purchaseNo'],
        ['cg.materialPurchase.purchasingContent', 'deviceName'],
        ['cg.materialPurchase.supplier', 'vendorName'],
        ['cg.sparePurchase.linkman', contact],
        [
          ['cg.materialPurchase.makeUserName', 'makeUserName'],
          ['cg.materialPurchase.makeDate', 'makeDate'],
        ],
      ],
      status: 'statusName',
    },
  })

/** A heading with the sum of the lines below it. */
export const withTotal = (heading: Omit<Card, 'status'>, label: MessageKey): Card => ({
  ...heading,
  status: [label, (group) => amount(group.total, currencyOf(group))],
})

export const subtotal = (line: Data) => (line.subtotal ? amount(line.subtotal) : undefined)

import type { Component } from 'vue'
import type { Call, Data } from '@/api/call'
import { codeRow } from '@/api/codes'
import { inLanguage, type MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import type { Card } from '@/shared/cells/card'
import type { Cell } from '@/shared/cells/lines'
import { asSent, money, type Value } from '@/shared/cells/values'
import type { Filter, Query } from '@/shared/lists/filters'
import { onlyRead } from '@/shared/records/decisions'
import type { HistorySource } from '@/shared/records/histories'
import { recordDetail } from '@/shared/records/recordDetail'
import type { RelatedBills } from '@/shared/records/relatedBills'
import { attachments, basics, childCards, remark } from '@/shared/records/sections'
import type { PageResult } from '@/utils/request'
import { goods, hasGoods } from '../goods'
import { purchaseList } from '../purchaseList'

interface InquiryList {
  title: MessageKey
  search: MessageKey
  page: Call<PageResult>
  filters: Filter[]
  query?: Query
  content?: Value
  statusLabel?: MessageKey
  detail: RouteName
}

/** What suppliers are asked to quote for. */
export const inquiryList = ({
  content = asSent('deviceName'),
  statusLabel = 'cg.sparePurchase.status',
  detail,
  ...list
}: InquiryList): Component =>
  purchaseList({
    ...list,
    card: {
      title: asSent('title'),
      colon: '：',
      lines: [
        ['cg.oilPurchase.vesselName', asSent('vesselName')],
        ['cg.oilPurchase.enquiryNo', asSent('enquiryNo')],
        ['cg.sparePurchase.enquiryDetail', content],
        [
          ['cg.oilPurchase.makeUserName', asSent('makeUserName')],
          ['cg.oilPurchase.makeDate', asSent('makeDate')],
        ],
      ],
      status: [statusLabel, asSent('statusName')],
    },
    opens: ({ enquiryId }) => ({ name: detail, query: { id: enquiryId } }),
  })

/** From when to when quotations are taken. */
export const openPeriod = ({ inquiryEffectiveStart: start, inquiryEffectiveEnd: end }: Data) =>
  start ? `${start}~${end ?? ''}` : undefined

/** How the quotations are opened for comparison. */
export const openingWay = ({ openParityWay }: Data) =>
  inLanguage(codeRow('OPEN_PARITY_WAY', openParityWay), 'parameterValue') || undefined

const supplier: Card = {
  title: ['cg.supplier.supplier', 'vendorName'],
  lines: [
    [
      ['cg.oilPurchase.totalPrice', money('afterDiscountLower')],
      ['cg.oilPurchase.status', 'statusName'],
    ],
    ['cg.oilPurchase.remark', 'remark'],
  ],
}

interface Inquiry {
  title: MessageKey
  record: Call<Data>
  histories: HistorySource
  bills: RelatedBills['screens']
  cells: Cell[]
  attachmentsLabel?: MessageKey
  suppliers?: MessageKey
  heading: Card
  line: Card
}

/** What was asked of whom, and what they want for it. */
export const inquiry = ({
  bills,
  cells,
  attachmentsLabel = 'cg.oilPurchase.appendix',
  suppliers = 'cg.materialPurchase.supplier',
  heading,
  line,
  ...record
}: Inquiry): Component =>
  recordDetail({
    ...record,
    asks: ({ id }) => ({ enquiryId: id }),
    decided: onlyRead,
    related: { screens: bills },
    tabs: [
      basics(cells, {
        title: 'common.basicInfo',
        after: [remark('remark'), attachments('appendixId', attachmentsLabel)],
      }),
      {
        title: suppliers,
        shown: ({ vendorList }) => !!vendorList?.length,
        sections: [childCards('vendorList', supplier)],
      },
      { title: 'cg.sparePurchase.enquiryDetail', shown: hasGoods, sections: [goods(heading, line)] },
    ],
  })

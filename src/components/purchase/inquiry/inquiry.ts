import type { Component } from 'vue'
import type { Call, Data } from '@/api/call'
import { codeRow } from '@/api/codes'
import { purchaseStatusOptions } from '@/api/purchase'
import { inLanguage, type MessageKey } from '@/lang'
import type { Card } from '@/shared/cells/card'
import type { Cell } from '@/shared/cells/lines'
import { asSent, money } from '@/shared/cells/values'
import { maker } from '@/shared/cells/whoAndWhen'
import { statuses, type Filter, type Query } from '@/shared/lists/filters'
import { onlyRead } from '@/shared/records/decisions'
import { recordDetail } from '@/shared/records/recordDetail'
import { filesCell, basics, childCards, remark } from '@/shared/records/sections'
import type { PageResult } from '@/utils/request'
import { toBill, type Chain } from '../chains'
import { goods, hasGoods } from '../goods'
import { purchaseList, queue, ship } from '../purchaseList'

interface InquiryList {
  title: MessageKey
  page: Call<PageResult>
  filters?: Filter[]
  query?: Query
}

/** What suppliers are asked to quote for. */
export const inquiryList = (chain: Chain, list: InquiryList): Component =>
  purchaseList({
    filters: [queue, ship, statuses(() => purchaseStatusOptions('', 'enquiry'), 'status')],
    ...list,
    search: 'cg.shipOrInquiryNo',
    card: {
      title: asSent('title'),
      lines: [
        ['word.ship', asSent('vesselName')],
        ['cg.oilPurchase.enquiryNo', asSent('enquiryNo')],
        ['cg.sparePurchase.enquiryDetail', asSent('deviceName')],
        maker(asSent('makeUserName'), asSent('makeDate')),
      ],
      status: ['common.status', asSent('statusName')],
    },
    opens: toBill(chain, '1', 'enquiryId'),
  })

/** From when to when quotations are taken. */
export const openPeriod = ({ inquiryEffectiveStart: start, inquiryEffectiveEnd: end }: Data) =>
  start ? `${start}~${end ?? ''}` : undefined

/** How the quotations are opened for comparison. */
export const openingWay = ({ openParityWay }: Data) =>
  inLanguage(codeRow('OPEN_PARITY_WAY', openParityWay), 'parameterValue') || undefined

/** What suppliers are told of an inquiry for spare parts or materials. */
const terms: Cell[] = [
  ['cg.oilPurchase.enquiryNo', 'enquiryNo'],
  ['word.ship', 'vesselName'],
  ['word.responsibleDepartment', 'responsibilityDeptName'],
  ...maker('makeUserName', 'makeDate'),
  ['word.title', 'title'],
  ['cg.oilPurchase.purchaseType', 'purchaseTypeName'],
  ['word.comparisonMethod', openingWay],
  ['cg.naviInquiry.inquiryDate', openPeriod],
  ['word.requiredAt', 'demandPlace'],
  ['cg.leadTime', 'deliveryTerm'],
]

const supplier: Card = {
  title: ['word.supplier', 'vendorName'],
  lines: [
    [
      ['word.totalQuoted', money('afterDiscountLower')],
      ['common.status', 'statusName'],
    ],
    ['word.remarks', 'remark'],
  ],
}

interface Inquiry {
  title: MessageKey
  record: Call<Data>
  cells?: Cell[]
  attachmentsLabel?: MessageKey
  line: Card
}

/** What was asked of whom, and what they want for it. */
export const inquiry = (
  chain: Chain,
  { cells = terms, attachmentsLabel = 'word.files', line, ...record }: Inquiry,
): Component =>
  recordDetail({
    ...record,
    asks: ({ id }) => ({ enquiryId: id }),
    histories: chain.history('enquiry'),
    decided: onlyRead,
    related: { screens: chain.bills },
    tabs: [
      basics(cells, {
        title: 'common.basicInfo',
        after: [remark('remark'), filesCell('appendixId', attachmentsLabel)],
      }),
      {
        title: 'word.supplier',
        shown: ({ vendorList }) => !!vendorList?.length,
        sections: [childCards('vendorList', supplier)],
      },
      { title: 'cg.sparePurchase.enquiryDetail', shown: hasGoods, sections: [goods(chain.heading, line)] },
    ],
  })

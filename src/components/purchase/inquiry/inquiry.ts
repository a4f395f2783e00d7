/*
 * Builds the list and detail screens of inquiries for any purchasing chain. A caller passes a
 * chain and a description; the chain supplies the links, the history and the heading of the goods,
 * and the description supplies the calls, titles and lines. A tapped row leads to the bill of kind
 * '1', found by its `enquiryId`. The detail has no approval buttons, and its tabs for suppliers
 * and goods depend on what the record holds.
 */
import type { Component } from 'vue'
import type { Call, Data } from '@/api/call'
import { codeRow } from '@/api/codes'
import { purchaseStatusOptions } from '@/api/purchase'
import { localizedField, type MessageKey } from '@/lang'
import type { Card } from '@/shared/cells/card'
import { createdBy } from '@/shared/cells/createdBy'
import { beside, type Cell } from '@/shared/cells/lines'
import { raw, money, type Value } from '@/shared/cells/values'
import { statuses, type Filter, type Query } from '@/shared/lists/filters'
import { noButtons } from '@/shared/records/screenButtons'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, childCards, filesCell, remark } from '@/shared/records/sections'
import type { PageResult } from '@/utils/request'
import { toBill, type Chain } from '../chains'
import { goods, hasGoods } from '../goods'
import { purchaseList, purchaseQueue, shipMenu } from '../purchaseList'

/**
 * What a list of inquiries may vary. The search text, the card and the target of a tap are set
 * after the caller's part is spread, so they are the same for all chains.
 */
interface InquiryList {
  title: MessageKey
  fetchPage: Call<PageResult>
  /** A summary of the requested goods. */
  contents?: Value
  /**
   * Replaces the default filters as a whole. Nothing is merged, so a caller that wants the ship
   * menu as well has to list it again.
   */
  filters?: Filter[]
  query?: Query
}

/** The list of inquiries to suppliers. */
export const inquiryList = (chain: Chain, { contents = raw('deviceName'), ...list }: InquiryList): Component =>
  purchaseList({
    filters: [purchaseQueue, shipMenu, statuses(() => purchaseStatusOptions('', 'enquiry'), 'status')],
    ...list,
    search: 'cg.querytitle3',
    card: {
      title: raw('title'),
      lines: [
        ['cg.oilPurchase.vesselName', raw('vesselName')],
        ['cg.oilPurchase.enquiryNo', raw('enquiryNo')],
        ['cg.sparePurchase.enquiryDetail', contents],
        beside(...createdBy(raw('makeUserName'), raw('makeDate'))),
      ],
      status: ['cg.sparePurchase.status', raw('statusName')],
    },
    opens: toBill(chain, '1', 'enquiryId'),
  })

/** The period in which suppliers can send quotations. */
export const openPeriod = ({ inquiryEffectiveStart: start, inquiryEffectiveEnd: end }: Data) =>
  start ? `${start}~${end ?? ''}` : undefined

/** How the quotations are opened for comparison. */
export const openingWay = ({ openParityWay }: Data) =>
  localizedField(codeRow('OPEN_PARITY_WAY', openParityWay), 'parameterValue') || undefined

/** The terms of an inquiry for spare parts or materials. */
const terms: Cell[] = [
  ['cg.pSparepart.sparepartList.enquiryNo', 'enquiryNo'],
  ['wb.plan.vesselName', 'vesselName'],
  ['zs.common.responsibleDepartment', 'responsibilityDeptName'],
  ...createdBy('makeUserName', 'makeDate'),
  ['cg.sparePurchase.title', 'title'],
  ['cg.oilPurchase.purchaseType', 'purchaseTypeName'],
  ['cg.sparePurchase.openWay', openingWay],
  ['cg.naviInquiry.inquiryDate', openPeriod],
  ['cg.sparePurchase.demandPlace', 'demandPlace'],
  ['cg.leadTime', 'deliveryTerm'],
]

/**
 * One card for each entry of `vendorList`, with the supplier's total after discount beside its
 * status.
 */
const supplier: Card = {
  title: ['cg.supplier.supplier', 'vendorName'],
  lines: [
    beside(['cg.oilPurchase.totalPrice', money('afterDiscountLower')], ['cg.oilPurchase.status', 'statusName']),
    ['cg.oilPurchase.remark', 'remark'],
  ],
}

interface Inquiry {
  title: MessageKey
  fetchRecord: Call<Data>
  /**
   * Takes the place of the shared `terms` completely, so a caller has to repeat the rows it wants
   * to keep.
   */
  cells?: Cell[]
  attachmentsLabel?: MessageKey
  line: Card
}

/** An inquiry: its terms, the suppliers with their totals, and the goods. */
export const inquiry = (
  chain: Chain,
  { cells = terms, attachmentsLabel = 'cg.oilPurchase.appendix', line, ...description }: Inquiry,
): Component =>
  recordDetail({
    ...description,
    // The screen is opened with the inquiry's id under the name `id`, while the request calls it
    // `enquiryId`.
    params: ({ id }) => ({ enquiryId: id }),
    histories: chain.history('enquiry'),
    approvalButtons: noButtons,
    related: { screens: chain.bills },
    tabs: [
      basicsTab(cells, {
        title: 'common.basicInfo',
        after: [remark('remark'), filesCell('appendixId', attachmentsLabel)],
      }),
      {
        title: 'cg.supplier.supplier',
        // A missing list and an empty one both hide the tab, so no blank page of suppliers
        // appears.
        shown: ({ vendorList }) => !!vendorList?.length,
        sections: [childCards('vendorList', supplier)],
      },
      { title: 'cg.sparePurchase.enquiryDetail', shown: hasGoods, sections: [goods(chain.heading, line)] },
    ],
  })

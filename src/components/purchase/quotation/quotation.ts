/*
 * Builds the list and detail screens that the kinds of quotations share. quotationList shows one
 * card per inquiry, with the received quotations as entries that open the detail screen. quotation
 * loads one of them, runs it through a transform that adds subtotals, and puts the tabs of terms
 * before a tab with the goods and totals. Each kind passes a chain and a description, whose
 * optional parts replace the defaults here.
 */
import type { Component } from 'vue'
import type { Call, Data } from '@/api/call'
import { purchaseStatusOptions } from '@/api/purchase'
import type { MessageKey } from '@/lang'
import type { Card } from '@/shared/cells/card'
import { cardEntries } from '@/shared/cells/cardEntries'
import type { Cell } from '@/shared/cells/lines'
import { codeText, raw, type Value } from '@/shared/cells/values'
import { statuses, type Filter, type Query } from '@/shared/lists/filters'
import { pendingQueue } from '@/shared/lists/queues'
import { readOnly } from '@/shared/records/screenButtons'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, cells, filesCell, remark, totals, type RecordTab } from '@/shared/records/sections'
import { remainingDaysText } from '@/utils/deadline'
import type { PageResult } from '@/utils/request'
import { formatAmount, freight, taxRate } from '../amounts'
import { toBill, type Chain } from '../chains'
import { goods } from '../goods'
import { openPeriod } from '../inquiry/inquiry'
import { purchaseList, shipMenu } from '../purchaseList'
import { discounted, withQuotedSubtotals } from './quotationAmounts'

/**
 * What a kind of quotation can set for its list. The search text and the card are fixed, because
 * quotationList writes them after the fields given here.
 */
interface QuotationList {
  title: MessageKey
  fetchPage: Call<PageResult>
  /**
   * Replaces the three default filters as a whole; a list that wants to keep the ship menu has to
   * name it again.
   */
  filters?: Filter[]
  /**
   * Extra request fields. They can override the department in purchaseList, but not its sort
   * order, which is written after them.
   */
  query?: Query
}

/** The list of inquiries with the quotations that were received. */
export const quotationList = (chain: Chain, list: QuotationList): Component =>
  purchaseList({
    filters: [pendingQueue('queryType', '3'), shipMenu, statuses(() => purchaseStatusOptions('', 'quotes'), 'status')],
    ...list,
    search: 'cg.querytitle4',
    card: {
      title: raw('vesselName'),
      lines: [
        ['cg.oilPurchase.enquiryNo', raw('enquiryNo')],
        ['cg.sparePurchase.title', raw('title')],
        ['cg.oilPurchase.inquiryEnd2', raw('inquiryEffectiveEnd')],
        ['cg.sparePurchase.surplusDay', ({ inquiryEffectiveEnd }) => remainingDaysText(inquiryEffectiveEnd)],
      ],
      more: cardEntries({
        field: 'quotesVendorList',
        icon: 'shop-o',
        title: ['cg.sparePurchase.supplier', raw('vendorName')],
        lines: [
          ['cg.oilPurchase.quotationNo', raw('quotesNo')],
          ['cg.sparePurchase.status', raw('statusName')],
        ],
        opens: toBill(chain, '2', 'quotesId'),
      }),
    },
  })

/**
 * The text of the currency's code comes first and the name stored in the quotation second. An
 * empty text would not fall through, since ?? skips just null and undefined. The last step turns a
 * null name into undefined.
 */
export const currencyName = (quotation: Data): string | undefined =>
  codeText('CURRENCY', 'currencyId')(quotation) ?? quotation.currencyName ?? undefined
/**
 * Falls back on the stored name in the same way, but passes a null on as it is.
 */
export const paymentTerms = (quotation: Data) =>
  codeText('SETTLEMENT_FLAG', 'settlementFlag')(quotation) ?? quotation.settlementFlagName
/**
 * The fallback is the field invoice, which has no name ending like the other two.
 */
export const invoiceType = (quotation: Data) => codeText('INVOICE_FLAG', 'invoiceFlag')(quotation) ?? quotation.invoice

/** The first two tabs for spare parts and materials: the inquiry and the supplier's terms. */
export const inquiryAndTerms = (taxRateOf: Value): RecordTab[] => [
  basicsTab(
    [
      ['cg.naviQuotation.quotationNo', 'quotesNo'],
      ['cg.parity.vesselName', 'vesselName'],
      ['cg.naviInquiry.inquiryDate', openPeriod],
      ['cg.leadTime', 'deliveryTerm'],
      ['cg.sparePurchase.deliveryPlace', 'deliveryPlace'],
    ],
    { title: 'common.basicInfo', after: [filesCell('appendixId', 'cg.oilPurchase.appendix')] },
  ),
  {
    title: 'cg.spareParity.quotationInformation',
    sections: [
      cells([
        ['cg.sparePurchase.supplier', 'vendorName'],
        ['cg.supplierLinkMan', 'linkName'],
        ['cg.oilPurchase.contactWay', 'linkPhone'],
        ['cg.leadTime', 'stockingTime'],
        ['cg.sparePurchase.deliveryPlace', 'quotesDeliveryPlace'],
        ['cg.sparePurchase.deliveryType', 'deliveryType'],
        ['cg.sparePurchase.originalCurrency', currencyName],
        ['cg.parity.payTypeFlag', paymentTerms],
        ['cg.sparePurchase.validPeriod', 'quotesValid'],
        ['cg.sparePurchase.freight', freight],
        ['cg.sparePurchase.InvoiceType', invoiceType],
        [taxRate, taxRateOf],
      ]),
      remark('remark'),
    ],
  },
]

/** The totals of materials and navigation supplies, without the freight. */
const goodsTotals: Cell[] = [
  ['cg.oilPurchase.totalQuotation', (quotation) => formatAmount(quotation.totalAmountLower, currencyName(quotation))],
  ['cg.oilPurchase.discount', ({ discount }) => discount || '100.00'],
  ['cg.oilPurchase.discountTotal', (quotation) => formatAmount(discounted(quotation), currencyName(quotation))],
]

/**
 * What a kind of quotation can set for its detail screen. Fields that quotation doesn't take out
 * by name go straight to recordDetail, but those of readOnly are written later and win.
 */
interface Quotation {
  title: MessageKey
  /**
   * Called for one record; the parameters are built from the screen's id in quotation.
   */
  fetchRecord: Call<Data>
  /** Adds the subtotals of the lines. */
  transform?: (quotation: Data) => Data
  /**
   * These tabs stand before the goods, in the given order.
   */
  terms: RecordTab[]
  /**
   * The card for one line of goods. Its subtotal cell relies on the transform having run.
   */
  line: Card
  /**
   * Replaces goodsTotals completely, so a kind that adds one total has to list the others too.
   */
  amounts?: Cell[]
}

/** A supplier's quotation. It can only be read, because the buyers choose in the comparison. */
export const quotation = (
  { bills, heading }: Chain,
  { transform = withQuotedSubtotals(), terms, line, amounts = goodsTotals, ...description }: Quotation,
): Component =>
  recordDetail({
    ...description,
    // The screen knows the quotation as id, while the server call expects quotesId, the same field
    // by which the list opens an entry.
    params: ({ id }) => ({ quotesId: id }),
    transform,
    ...readOnly,
    related: { screens: bills },
    tabs: [...terms, { title: 'cg.applydetails.applInfo', sections: [goods(heading, line)], foot: totals(amounts) }],
  })

/*
 * Builds the list and detail screens of orders for any purchasing chain. The list opens a bill of
 * kind '4' by its `purchaseId`; the detail fetches that order and shows its terms, then the goods
 * with the totals at the foot. In the related bills, kind '4' is replaced by the chain's
 * statement, which is found by `billId`. The exchange rates are state shared with `orderAmounts`
 * and are emptied before each fetch.
 */
import type { Component } from 'vue'
import type { Call, Data } from '@/api/call'
import type { MessageKey } from '@/lang'
import type { Card } from '@/shared/cells/card'
import { createdBy } from '@/shared/cells/createdBy'
import { beside, type Cell, type Cells, type Label } from '@/shared/cells/lines'
import { codeText, joined, type Value } from '@/shared/cells/values'
import type { Filter, Query } from '@/shared/lists/filters'
import { recordDetail, type DetailDescription } from '@/shared/records/recordDetail'
import { basicsTab, filesCell, remark, totals } from '@/shared/records/sections'
import type { PageResult } from '@/utils/request'
import { formatAmount, currencyOf, taxOrNone, taxRate } from '../amounts'
import { toBill, type Chain } from '../chains'
import { goods } from '../goods'
import { purchaseList } from '../purchaseList'
import { exchangeRateOf, exchangeRates } from './orderAmounts'

/**
 * `filters` and `query` are required, as there are no defaults to fall back on. The search text,
 * card and target can't be changed by a caller, since they are set after the spread.
 */
interface OrderList {
  title: MessageKey
  fetchPage: Call<PageResult>
  filters: Filter[]
  query: Query
}

/** The list of orders to suppliers. */
export const orderList = (chain: Chain, list: OrderList): Component =>
  purchaseList({
    ...list,
    search: 'cg.querytitle6',
    card: {
      title: 'vesselName',
      lines: [
        ['cg.materialPurchase.purchasingOrderNo', 'purchaseNo'],
        ['cg.materialPurchase.purchasingContent', 'deviceName'],
        ['cg.materialPurchase.supplier', 'vendorName'],
        ['cg.sparePurchase.linkman', joined(' ', 'linkMan', 'telNumber')],
        beside(...createdBy('makeUserName', 'makeDate')),
      ],
      status: 'statusName',
    },
    opens: toBill(chain, '4', 'purchaseId'),
  })

/**
 * The parts in which the orders for spare parts and materials differ.
 */
interface Terms {
  freight: Value
  invoiceType: Value
  /**
   * Only the label varies; the value is `exchangeRateOf` in both cases.
   */
  exchangeRate: Label
}

/** The terms of an order for spare parts or materials. */
export const orderTerms = ({ freight, invoiceType, exchangeRate }: Terms): Cell[] => [
  ['cg.materialPurchase.purchasingOrderNo', 'purchaseNo'],
  ['cg.parity.vesselName', 'vesselName'],
  ['cg.materialPurchase.supplier', 'vendorName'],
  ['cg.applydetails.applExpectedDeliveryLocation', 'quotesDeliveryPlace'],
  ['cg.materialPurchase.validPeriod', 'quotesValid'],
  ['cg.sparePurchase.freight', freight],
  ['cg.oilPurchase.purchaseType', 'purchaseTypeName'],
  ['cg.materialPurchase.originalCurrency', codeText('CURRENCY', 'currencyId')],
  ['cg.leadTime', 'deliveryTerm'],
  ['cg.applydetails.payTypeFlag', codeText('SETTLEMENT_FLAG', 'settlementFlag')],
  ['cg.materialPurchase.deliveryType', 'deliveryType'],
  ['cg.materialPurchase.InvoiceType', invoiceType],
  [taxRate, taxOrNone],
  [exchangeRate, exchangeRateOf],
]

/**
 * The picked fields belong to `recordDetail`. Apart from `fetchRecord`, which is wrapped, they are
 * passed on unchanged.
 */
interface Order extends Pick<DetailDescription, 'title' | 'fetchRecord' | 'transform' | 'approvalButtons' | 'reloadAfter'> {
  /**
   * The titles come as a pair: the defaults apply only if the whole pair is left out.
   */
  tabTitles?: [terms: MessageKey, goods: MessageKey]
  terms: Cell[]
  line: Card
  /**
   * Either a fixed list of cells or a function of the order, for totals that depend on the record.
   */
  amounts: Cells
}

/** An order to a supplier: its terms, the goods and what they cost. */
export const order = (
  { bills, statement, history, heading }: Chain,
  {
    tabTitles: [termsTitle, goodsTitle] = ['common.basicInfo', 'cg.materialPurchase.purchaseDetails'],
    terms,
    line,
    amounts,
    fetchRecord,
    ...description
  }: Order,
): Component =>
  recordDetail({
    ...description,
    // Wraps the caller's call. `fetchRecord` is taken out of the description, so the spread above
    // can't bring back the bare one. Clearing has to come before the request, so that rates kept
    // from an earlier order aren't used for this one.
    fetchRecord(params) {
      // The rate of the month may have been corrected since the last order was opened.
      exchangeRates.clear()
      // The promise is returned, so the result and any failure reach `recordDetail`.
      return fetchRecord(params)
    },
    // Some links pass `purchaseId`, others just `id`. If both are present, `purchaseId` wins.
    params: ({ purchaseId, id }) => ({ purchaseId: purchaseId ?? id }),
    histories: history('purchas'),
    related: { screens: { ...bills, '4': [statement, 'billId'] } },
    tabs: [
      basicsTab(terms, { title: termsTitle, after: [remark('remark'), filesCell('appendixId', 'cg.sparePurchase.appendix')] }),
      {
        title: goodsTitle,
        sections: [
          goods(
            { ...heading, status: ['cg.sparePurchase.total', (group) => formatAmount(group.total, currencyOf(group))] },
            line,
          ),
        ],
        foot: totals(amounts),
      },
    ],
  })

/**
 * The subtotal of a line, formatted without a currency. An absent one, or the number 0, gives
 * undefined.
 */
export const subtotal = (line: Data) => (line.subtotal ? formatAmount(line.subtotal) : undefined)

/*
 * Holds what the comparisons of quotations share across the chains: a builder for the list of
 * inquiries and one for the detail screen. When a comparison is loaded, `withMarks` adds a mark
 * and a purchase amount to each of its quotations. The quotation cards then read the mark to pick
 * their badge and to hide the total of a quotation that was left out.
 */
import { h, type Component } from 'vue'
import type { Call, Data } from '@/api/call'
import { purchaseStatusOptions } from '@/api/purchase'
import { t, type MessageKey } from '@/lang'
import type { Card } from '@/shared/cells/card'
import { createdBy } from '@/shared/cells/createdBy'
import { beside, LabelledValue } from '@/shared/cells/lines'
import { withUnit } from '@/shared/cells/values'
import { optionsOf, statuses, type Query } from '@/shared/lists/filters'
import type { Opens } from '@/shared/lists/useOpenRecord'
import { recordDetail, type DetailDescription } from '@/shared/records/recordDetail'
import { basicsTab, childCards, filesCell, heading, remark } from '@/shared/records/sections'
import { toNumber } from '@/utils/numbers'
import type { PageResult } from '@/utils/request'
import { formatAmount, companyCurrencyOf, freightNote, taxRate } from '../amounts'
import { toBill, type Chain } from '../chains'
import { purchaseList, purchaseQueue, shipMenu } from '../purchaseList'
import { withMarks, type Mark } from './comparisonMarks'
import QuotedPrices from './QuotedPrices.vue'

/**
 * `allStatusesCode` replaces only the queue code '3' when the status options are requested. Other
 * queue codes are sent unchanged, and without a value of its own a list sends '3' too.
 */
interface ComparisonList {
  title: MessageKey
  fetchPage: Call<PageResult>
  /** The queue code with which the server sends the status options of all comparisons. */
  allStatusesCode?: string
  query: Query
  /**
   * Replaces the default, which opens the comparison by the row's `enquiryId`. Materials use this
   * to hold back comparisons that are not opened yet.
   */
  opens?: Opens
}

/** The list of inquiries whose quotations are compared. */
export const comparisonList = (chain: Chain, { allStatusesCode = '3', ...list }: ComparisonList): Component =>
  purchaseList({
    opens: toBill(chain, '3', 'enquiryId'),
    ...list,
    search: 'cg.querytitle5',
    filters: [
      purchaseQueue,
      shipMenu,
      statuses(
        optionsOf('queryType', (queueCode) =>
          purchaseStatusOptions(queueCode === '3' ? allStatusesCode : queueCode, 'parity'),
        ),
        'status',
      ),
    ],
    card: {
      title: 'vesselName',
      lines: [
        ['cg.spareParity.parityNo', 'enquiryNo'],
        ['cg.spareParity.purchaseContent', 'deviceName'],
        ['cg.spareParity.openComparison', 'openParityWay'],
        beside(...createdBy('makeUserName', 'makeDate')),
      ],
      status: 'statusName',
    },
  })

/**
 * `open` has no entry because a quotation gets no badge while the buyers are still choosing. The
 * type demands an entry here for any other mark that is added.
 */
const marks: Record<Exclude<Mark, 'open'>, { text: MessageKey; color: string }> = {
  proposed: { text: 'cg.spareParity.proposed', color: '#1766c2' },
  chosen: { text: 'cg.spareParity.chosen', color: '#2f8545' },
  notChosen: { text: 'cg.spareParity.notChosen', color: '#6b7480' },
  leftOut: { text: 'cg.spareParity.leftOut', color: '#a4620b' },
}

/**
 * The card of one quotation. Freight that is missing or zero shows as 0.00 without the note about
 * the discount. The prices can open the quotation itself, by its `quotesId`.
 */
const quotation = (chain: Chain): Card => ({
  title: 'vendorName',
  // A mark without an entry, such as `open`, falls back to an empty object, so `text` is undefined
  // and no badge is returned.
  badge({ mark }) {
    const { text, color } = marks[mark as keyof typeof marks] ?? {}
    return text && { text: t(text), color }
  },
  lines: [
    ({ record }: Data) => h(QuotedPrices, { quotation: record, open: toBill(chain, '2', 'quotesId') }),
    [
      'cg.naviParity.tranfeeAndOther',
      (quotation) =>
        toNumber(quotation.transFee)
          ? formatAmount(quotation.transFee, quotation.currencyName) + freightNote(quotation)
          : '0.00',
    ],
    beside(
      ['cg.spareParity.discount', 'discount'],
      ({ record: { mark, afterDiscountLower, currencyName } }: Data) =>
        mark === 'leftOut'
          ? ''
          : LabelledValue({
              record: {},
              cell: [
                'cg.naviParity.discountTotalAmount',
                () => (afterDiscountLower ? formatAmount(afterDiscountLower, currencyName) : undefined),
              ],
            }),
    ),
    beside(['cg.leadTime', 'deliveryTerm'], ['cg.sparePurchase.demandPlace', 'deliveryPlace']),
    beside(['cg.sparePurchase.deliveryType', 'deliveryType'], ['cg.applydetails.payTypeFlag', 'settlementFlagName']),
    beside(['cg.applydetails.quotesValid', 'quotesValid'], ['cg.applydetails.invoiceFlag', 'invoice']),
    beside([taxRate, withUnit('taxRate', '%')], ['cg.spareParity.organizationCurrencyExchange', 'currencyRates']),
  ],
})

/**
 * `params` and `approvalButtons` are handed on to `recordDetail`, so a kind of goods can set its
 * own.
 */
interface Comparison extends Pick<DetailDescription, 'params' | 'approvalButtons'> {
  title: MessageKey
  fetchRecord: Call<Data>
  /** The field with the comparison's number. */
  number: string
  /** Shown in place of the amount of a quotation that was left out; by default "--". */
  amountLeftOut?: string
}

/** The quotations for an inquiry, with the buyer's choice among them. */
export const comparison = (chain: Chain, { number, amountLeftOut, ...description }: Comparison): Component =>
  recordDetail({
    // Stands before `description` so that a caller's `params` replace it. The transform, histories
    // and related bills come after it and cannot be replaced. The default fits `toBill`, which
    // passes a comparison's id as `enquiryId` in each chain.
    params: ({ enquiryId }) => ({ enquiryId }),
    ...description,
    transform: withMarks(amountLeftOut),
    histories: chain.history('parity'),
    related: { screens: chain.bills },
    tabs: [
      basicsTab(
        [
          ['cg.spareParity.parityNo', number],
          ['wb.plan.vesselName', 'vesselName'],
          ['cg.spareParity.organizeCurrency', companyCurrencyOf],
        ],
        {
          title: 'cg.spareParity.ParityInfo',
          after: [
            remark('remark', 'cg.spareParity.comparisonResults'),
            filesCell('appendixId'),
            heading('cg.materialParity.quotationInformation'),
            childCards('quotesList', quotation(chain)),
          ],
        },
      ),
    ],
  })

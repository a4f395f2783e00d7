import { h, type Component } from 'vue'
import type { Call, Data } from '@/api/call'
import { t, type MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import type { Card } from '@/shared/cells/card'
import { LabelledValue } from '@/shared/cells/lines'
import { withUnit } from '@/shared/cells/values'
import type { Filter, Query } from '@/shared/lists/filters'
import type { Opens } from '@/shared/lists/useOpening'
import type { HistorySource } from '@/shared/records/histories'
import { recordDetail, type DetailDescription } from '@/shared/records/recordDetail'
import type { RelatedBills } from '@/shared/records/relatedBills'
import { attachments, basics, childCards, heading, remark } from '@/shared/records/sections'
import type { PageResult } from '@/utils/request'
import { amount, companyCurrencyOf, freightNote, taxRate } from '../amounts'
import { purchaseList, queue, ship } from '../purchaseList'
import { withMarks, type Mark } from './comparisonMarks'
import QuotedPrices from './QuotedPrices.vue'

interface ComparisonList {
  title: MessageKey
  page: Call<PageResult>
  /** The statuses follow the queue. */
  statuses: Filter
  query: Query
  labels: Record<'number' | 'opening' | 'maker' | 'date', MessageKey>
  opens: Opens
}

/** The inquiries whose quotations are compared. */
export const comparisonList = ({ statuses, labels, ...list }: ComparisonList): Component =>
  purchaseList({
    ...list,
    search: 'cg.querytitle5',
    filters: [queue, ship, statuses],
    card: {
      title: 'vesselName',
      colon: '：',
      lines: [
        [labels.number, 'enquiryNo'],
        ['cg.spareParity.purchaseContent', 'deviceName'],
        [labels.opening, 'openParityWay'],
        [
          [labels.maker, 'makeUserName'],
          [labels.date, 'makeDate'],
        ],
      ],
      status: 'statusName',
    },
  })

/** The words of materials, which navigation supplies use too. */
export const materialLabels: ComparisonList['labels'] = {
  number: 'cg.materialParity.parityNo',
  opening: 'cg.materialParity.openComparison',
  maker: 'cg.materialParity.makeUserName',
  date: 'cg.materialParity.makeDate',
}

const marks: Record<Exclude<Mark, 'open'>, { text: MessageKey; color: string }> = {
  proposed: { text: 'cg.spareParity.proposed', color: '#1766c2' },
  chosen: { text: 'cg.spareParity.chosen', color: '#2f8545' },
  notChosen: { text: 'cg.spareParity.notChosen', color: '#6b7480' },
  leftOut: { text: 'cg.spareParity.leftOut', color: '#a4620b' },
}

const quotation = (detail: RouteName): Card => ({
  title: 'vendorName',
  badge({ mark }) {
    const { text, color } = marks[mark as keyof typeof marks] ?? {}
    return text && { text: t(text), color }
  },
  lines: [
    ({ record }: Data) => h(QuotedPrices, { quotation: record, detail }),
    [
      'cg.naviParity.tranfeeAndOther',
      (quotation) =>
        Number(quotation.transFee)
          ? amount(quotation.transFee, quotation.currencyName) + freightNote(quotation)
          : '0.00',
    ],
    [
      ['cg.spareParity.discount', 'discount'],
      ({ record: { mark, afterDiscountLower, currencyName } }: Data) =>
        mark === 'leftOut'
          ? ''
          : LabelledValue({
              record: {},
              cell: [
                'cg.naviParity.discountTotalAmount',
                () => (afterDiscountLower ? amount(afterDiscountLower, currencyName) : undefined),
              ],
            }),
    ],
    [
      ['cg.leadTime', 'deliveryTerm'],
      ['cg.sparePurchase.demandPlace', 'deliveryPlace'],
    ],
    [
      ['cg.sparePurchase.deliveryType', 'deliveryType'],
      ['cg.applydetails.payTypeFlag', 'settlementFlagName'],
    ],
    [
      ['cg.applydetails.quotesValid', 'quotesValid'],
      ['cg.applydetails.invoiceFlag', 'invoice'],
    ],
    [
      [taxRate, withUnit('taxRate', '%')],
      ['cg.spareParity.organizationCurrencyExchange', 'currencyRates'],
    ],
  ],
})

interface Comparison extends Pick<DetailDescription, 'asks' | 'decided'> {
  title: MessageKey
  record: Call<Data>
  histories: HistorySource
  bills: RelatedBills['screens']
  /** The field with the comparison's number. */
  number: string
  labels: Record<'tab' | 'currency' | 'quotations', MessageKey>
  /** What stands for the amount of a quotation that was left out; by default "--". */
  amountLeftOut?: string
}

/** The quotations for an inquiry side by side, with the buyer's choice among them. */
export const comparison = ({ bills, number, labels, amountLeftOut, ...record }: Comparison): Component =>
  recordDetail({
    asks: ({ enquiryId }) => ({ enquiryId }),
    ...record,
    unpack: withMarks(amountLeftOut),
    related: { screens: bills },
    tabs: [
      basics(
        [
          ['cg.spareParity.parityNo', number],
          ['wb.plan.vesselName', 'vesselName'],
          [labels.currency, companyCurrencyOf],
        ],
        {
          title: labels.tab,
          after: [
            remark('remark', 'cg.spareParity.comparisonResults'),
            attachments('appendixId'),
            heading(labels.quotations),
            childCards('quotesList', quotation(bills['2']![0])),
          ],
        },
      ),
    ],
  })

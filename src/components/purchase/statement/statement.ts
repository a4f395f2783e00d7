/*
 * Builds the list and the detail screen of suppliers' statements from a chain and a description of
 * what differs between kinds of goods. The list hands only a billId to the route named by the
 * chain, and the detail screen fetches the bill with it. The bill then passes through withTotals,
 * whose subtotals, group totals and goodsTotal are what the amount formatters read. Options that a
 * description leaves out fall back to the defaults in the parameter lists.
 */
import type { Component } from 'vue'
import type { Call, Data } from '@/api/call'
import { hasCodes } from '@/api/codes'
import { purchaseStatusOptions } from '@/api/purchase'
import { purchaseShipOptions } from '@/api/shared'
import type { MessageKey } from '@/lang'
import type { ApprovalMethod } from '@/shared/approval/approvalMethods'
import { approvalState } from '@/shared/cells/approvalState'
import type { Card } from '@/shared/cells/card'
import { createdBy } from '@/shared/cells/createdBy'
import { beside, type Cell, LabelledValue } from '@/shared/cells/lines'
import { codeText, dateOnly, type Value } from '@/shared/cells/values'
import { firstShip, optionsOf, statuses, type Query } from '@/shared/lists/filters'
import { reviewQueue } from '@/shared/lists/queues'
import { screenButtons } from '@/shared/records/screenButtons'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, filesCell, remark, totals } from '@/shared/records/sections'
import { sum, toNumber, type Amount } from '@/utils/numbers'
import type { PageResult } from '@/utils/request'
import { currencyOf, formatAmount } from '../amounts'
import type { Chain } from '../chains'
import { goods } from '../goods'
import { officeQuery, purchaseList } from '../purchaseList'
import {
  goodsConverted,
  goodsOwed,
  groupTotal,
  hasValue,
  totalConverted,
  totalOwed,
  withTotals,
} from './statementAmounts'

/**
 * What a kind of goods sets for its list. The title and fetchPage go on to purchaseList unchanged,
 * while the optional members replace defaults of statementList.
 */
interface StatementList {
  title: MessageKey
  fetchPage: Call<PageResult>
  /** The queue's value for all statements. */
  all?: string
  /**
   * Spread after officeQuery, so a key given here wins over the same key there.
   */
  query?: Query
  /**
   * Called only for a row that has a currencyId and a totalAmountLower. The default adds the
   * freight: a totalAmountLower of 100 and a transFee of 5 give 105.
   */
  total?: (row: Data) => Amount
  status?: Value
}

/** The list of suppliers' statements. */
export const statementList = (
  { statement }: Chain,
  {
    all = '',
    query,
    total = ({ totalAmountLower, transFee }) => sum([totalAmountLower, transFee]),
    status = approvalState('statusName'),
    ...list
  }: StatementList,
): Component => {
  // The check looks at totalAmountLower even when the total also includes transFee, so a row with
  // nothing but a freight shows no amount. A totalAmountLower of 0 counts as a value and is shown;
  // null, undefined and an empty string don't.
  const inCurrency = (row: Data) =>
    row.currencyId && hasValue(row.totalAmountLower) ? formatAmount(total(row), currencyOf(row)) : undefined
  // Show no amount until the names of the currencies have loaded.
  const totalLine = ({ record }: { record: Data }) =>
    hasCodes('CURRENCY', record.compId) ? LabelledValue({ record, cell: ['cg.sparePurchase.totalAmountOriginal', inCurrency] }) : ''
  return purchaseList({
    ...list,
    search: 'cg.querytitle7',
    filters: [
      reviewQueue('queryType', all),
      firstShip(purchaseShipOptions),
      // The queue code for pending reviews is '5', but the server knows their status options by the code '1'.
      statuses(
        optionsOf('queryType', (queueCode) => purchaseStatusOptions(queueCode === '5' ? '1' : '', 'bill')),
        'status',
      ),
    ],
    query: { ...officeQuery, ...query },
    card: {
      title: 'vesselName',
      lines: [
        ['cg.pSparepart.sparepartList.sparepartNo1', 'billNo'],
        beside(...createdBy('makeUserName', dateOnly('makeDate'))),
        ['cg.pSparepart.sparepartList.sparepartContent1', 'deviceName'],
        totalLine,
      ],
      status: ['cg.materialPurchase.status', status],
    },
    // The key has to match the one that the detail screen's params pick out, or the bill is
    // requested without its id.
    opens: ({ billId }) => ({ name: statement, query: { billId } }),
  })
}

/**
 * What a kind of goods sets for its detail screen. The title and fetchRecord go straight to
 * recordDetail; the other members are taken out and placed in the tabs and the approval buttons.
 */
interface Statement {
  title: MessageKey
  fetchRecord: Call<Data>
  approvalMethod: ApprovalMethod
  attachmentsLabel?: MessageKey
  /** The cells after the currency. */
  amounts?: Cell[]
  /** The total of a group's lines; by default "--" for a group without lines. */
  total?: Value
  /**
   * The card for one line of a group. Its cells can also read subtotal, currencyId and compId,
   * which the transform puts on each line, so they can format an amount without access to the
   * bill.
   */
  line: Card
  /**
   * Replaces the default amounts as a whole, so a description that sets it must list every cell
   * wanted at the foot.
   */
  atFoot?: Cell[]
}

/** The totals of spare parts and materials with the freight, in both currencies. */
export const amountsWithFreight: Cell[] = [
  ['cg.spareParity.organizationCurrencyExchange', 'exchangeRate'],
  ['cg.spareParity.amountOriginalCurrency', totalOwed],
  ['cg.spareParity.amountHomeCurrencyOrganization', totalConverted],
]

/** The totals without the freight, in both currencies. */
const amountsOfGoods: Cell[] = [
  ['cg.cgsmadetail.currencysettlement', goodsOwed],
  ['cg.cgsmadetail.localsettlement', goodsConverted],
]

/** A supplier's statement: the goods received, their prices and the amount to pay. */
export const statement = (
  { history, heading }: Chain,
  {
    approvalMethod,
    attachmentsLabel = 'common.appends',
    amounts = [],
    total = groupTotal,
    line,
    atFoot = amountsOfGoods,
    ...description
  }: Statement,
): Component =>
  recordDetail({
    ...description,
    // Other keys of the address don't reach the request. The transform that follows returns a new
    // bill with goodsTotal; without that field, the cells for the goods and for the sums with
    // freight would all stay empty.
    params: ({ billId }) => ({ billId }),
    transform: withTotals,
    histories: history('bill'),
    approvalButtons: screenButtons(approvalMethod),
    tabs: [
      basicsTab(
        [
          ['wb.plan.vesselName', 'vesselName'],
          ['cg.applydetails.vendorName', 'vendorName'],
          ['cg.applydetails.applExpectedDeliveryLocation', 'supplyPlace'],
          ['cg.applydetails.purchaseType', 'purchaseTypeName'],
          [
            'cg.applydetails.transFee',
            (bill) => (toNumber(bill.transFee) ? formatAmount(bill.transFee, currencyOf(bill)) : undefined),
          ],
          ['cg.sparePurchase.originalCurrency', codeText('CURRENCY', 'currencyId')],
          ...amounts,
          ['cg.applydetails.invoiceFlag', codeText('INVOICE_FLAG', 'invoiceFlag')],
          ['cg.applydetails.settlementFlag', codeText('SETTLEMENT_FLAG', 'settlementFlag')],
          ['cg.applydetails.deliveryType', 'deliveryType'],
        ],
        { status: false, after: [remark('remark'), filesCell('appendixId', attachmentsLabel)] },
      ),
      {
        title: 'cg.materialPurchase.settlementDetails',
        sections: [goods({ ...heading, status: ['cg.sparePurchase.total', total] }, line)],
        foot: totals(atFoot),
      },
    ],
  })

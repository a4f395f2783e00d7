/*
 * Describes the list and the detail screen of spare part orders as data for the shared builders
 * orderList and order. A fetched order passes through sortByDevice, which arranges its device
 * groups and adds rounded subtotals to the lines. The totals below the goods are not recalculated
 * here: they are read from the order as the server sent it, and inCompanyCurrency divides the
 * server's discounted total by the exchange rate.
 */
import type { Data } from '@/api/call'
import { purchaseStatusOptions, purSpPurchasInfoSelectDetail, purSpPurchasInfoSelectPage } from '@/api/purchase'
import { t } from '@/lang'
import { spareOrder } from '@/shared/approval/approvalMethods'
import { inCurrency } from '@/shared/cells/amounts'
import { beside } from '@/shared/cells/lines'
import { codeText } from '@/shared/cells/values'
import { statuses } from '@/shared/lists/filters'
import { screenButtons } from '@/shared/records/screenButtons'
import { moneyFormat, toNumber } from '@/utils/numbers'
import { formatAmount, freightNote, price, taxOrNone, taxRate } from '../amounts'
import { spareParts } from '../chains'
import { files, sparePart } from '../goods'
import { purchaseQueue, shipMenu } from '../purchaseList'
import { order, orderList, subtotal, orderTerms } from './order'
import { inCompanyCurrency, withOrderSubtotals } from './orderAmounts'

/**
 * The status options are wrapped in a function, so they are requested when the filter asks for
 * them and not when this module is imported.
 */
export const sparePurchaseList = orderList(spareParts, {
  title: 'cg.sparePurchase.sparePurchaseList',
  fetchPage: purSpPurchasInfoSelectPage,
  filters: [purchaseQueue, shipMenu, statuses(() => purchaseStatusOptions('', 'purchas'), 'status')],
  query: { appType: 'app' },
})

/** Sorts the goods by the devices' ids. */
function sortByDevice(order: Data): Data {
  // Numeric collation puts device 9 before device 10; a plain text comparison would put 10 first.
  const collator = new Intl.Collator(undefined, { numeric: true })
  // The list is copied because sort works in place and would otherwise reorder the array of the
  // record passed in. An order without a list gets an empty one.
  const deviceList = [...(order.deviceList ?? [])].sort((a, b) =>
    collator.compare(a.deviceId ?? '', b.deviceId ?? ''),
  )
  // withAmounts would replace the server's totals and discount with calculated ones, so just the
  // subtotals are added.
  return withOrderSubtotals({ ...order, deviceList })
}

/**
 * Zero or unreadable totals give undefined instead of an amount, and toNumber makes that test
 * because a text such as '0.00' is truthy. The local total needs a usable rate: inCompanyCurrency
 * returns undefined until exchangeRateOf finds one. The label of the exchange rate is a function,
 * so it is translated when it is called and not at import.
 */
export const sparePurchaseDetail = order(spareParts, {
  title: 'cg.sparePurchase.sparePurchaseDetail',
  fetchRecord: purSpPurchasInfoSelectDetail,
  transform: sortByDevice,
  approvalButtons: screenButtons(spareOrder, 'notice.noticeMainXXVal.btn4'),
  reloadAfter: ['spareStatementDetail'],
  tabTitles: ['cg.sparePurchase.basicInfo', 'cg.sparePurchase.purchaseDetails'],
  terms: orderTerms({
    // The note is added to a freight that isn't zero; otherwise the whole cell is undefined, so a
    // note never stands without an amount.
    freight: (order) => (toNumber(order.transFee) ? moneyFormat(order.transFee) + freightNote(order) : undefined),
    invoiceType: codeText('INVOICE_FLAG', 'invoiceFlag'),
    exchangeRate: { label: () => `${t('cg.materialPurchase.organizationCurrencyExchange')} (%)` },
  }),
  line: {
    title: ['cg.cgsparedetail.spName', 'spName'],
    lines: [
      ...sparePart,
      beside(
        ['cg.sparePurchase.PurchasingBrand', 'enquiryBrandName'],
        ['cg.oilPurchase.enquiryQuantity', 'applQuantity'],
      ),
      beside(
        ['cg.sparePurchase.purchaseAmount', 'verifyQuantity'],
        ['cg.materialPurchase.unitPrice', price('bargainPrice')],
      ),
      beside(['cg.naviPurchase.price', price('decidePrice')], [taxRate, taxOrNone]),
      beside(['cg.naviQuotation.subtotal', subtotal], files),
      ['cg.sparePurchase.remark', 'remark'],
    ],
  },
  // The server's own totals, with its name for the currency.
  amounts: [
    [
      'cw.cost.relationTotalMoney',
      ({ totalAmountLower, currencyName }) =>
        toNumber(totalAmountLower) ? inCurrency(totalAmountLower, currencyName) : undefined,
    ],
    ['cg.oilPurchase.discount', 'discount'],
    [
      'cg.cgchartdetail.orCurrTotal',
      ({ afterDiscountLower, currencyName }) =>
        toNumber(afterDiscountLower) ? formatAmount(afterDiscountLower, currencyName) : undefined,
    ],
    ['cg.cgchartdetail.localCurrTotal', inCompanyCurrency],
  ],
})

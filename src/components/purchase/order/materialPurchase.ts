/*
 * Describes the list and the detail of material orders for the `materials` chain. `orderList` and
 * `order` build the screens; this code adds the calls, the filters, the cells of a line and the
 * totals. The fetched order goes through `withAmounts` before its cells are read.
 */
import type { Data } from '@/api/call'
import { purchaseStatusOptionsWithAll, purMaPurchasInfoSelectDetail, purMaPurchasInfoSelectPage } from '@/api/purchase'
import { materialOrder } from '@/shared/approval/approvalMethods'
import { beside } from '@/shared/cells/lines'
import { withUnit } from '@/shared/cells/values'
import { statuses } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import { screenButtons } from '@/shared/records/screenButtons'
import { formatAmount, currencyOf, freight, price, taxRate } from '../amounts'
import { materials } from '../chains'
import { files, material } from '../goods'
import { shipMenu } from '../purchaseList'
import { order, orderList, subtotal, orderTerms } from './order'
import { inCompanyCurrency, withAmounts } from './orderAmounts'

/**
 * `orderList` has no default filters, so the queue, ship and status filters are all named here.
 * The status options come from a function, so nothing is requested while the module loads.
 */
export const materialPurchaseList = orderList(materials, {
  title: 'cg.materialPurchase.materialPurchaseList',
  fetchPage: purMaPurchasInfoSelectPage,
  filters: [workQueue(), shipMenu, statuses(() => purchaseStatusOptionsWithAll('1', 'purchas'), 'status')],
  query: { appType: 'app' },
})

/**
 * Turns a field name into a cell value: `inOrderCurrency('discountedSum')` would read
 * `bill.discountedSum`. An empty or missing amount, or the number 0, gives undefined.
 */
const inOrderCurrency = (field: string) => (bill: Data) =>
  bill[field] ? formatAmount(bill[field], currencyOf(bill)) : undefined

/**
 * The tab titles are left to the defaults of `order`. Of the totals, the first and third are in
 * the currency of the order, the discount is shown as the server sends it, and the last is worked
 * out by `inCompanyCurrency`.
 */
export const materialPurchaseDetail = order(materials, {
  title: 'cg.materialPurchase.materialPurchaseDateil',
  fetchRecord: purMaPurchasInfoSelectDetail,
  transform: withAmounts,
  approvalButtons: screenButtons(materialOrder),
  terms: orderTerms({
    freight,
    invoiceType: 'invoiceTypeName',
    exchangeRate: 'cg.materialPurchase.organizationCurrencyExchange',
  }),
  line: {
    title: ['cg.materialPurchase.materialName', 'materialName'],
    lines: [
      ...material,
      beside(
        ['cg.materialPurchase.measurementUnit', 'measurementUnit'],
        ['cg.sparePurchase.PurchasingBrand', 'enquiryBrandName'],
      ),
      beside(['cg.naviInquiry.approvedQantity', 'applQuantity'], ['cg.sparePurchase.purchaseAmount', 'verifyQuantity']),
      beside(['cg.materialPurchase.unitPrice', price('bargainPrice')], ['cg.naviPurchase.price', price('decidePrice')]),
      beside([taxRate, withUnit('taxRate', '%')], ['cg.naviQuotation.subtotal', subtotal]),
      files,
      ['cg.sparePurchase.remark', 'remark'],
    ],
  },
  amounts: [
    ['cw.cost.relationTotalMoney', inOrderCurrency('totalAmountLower')],
    ['cg.oilPurchase.discount', 'discount'],
    ['cg.cgchartdetail.orCurrTotal', inOrderCurrency('afterDiscountLower')],
    ['cg.cgchartdetail.localCurrTotal', inCompanyCurrency],
  ],
})

import type { Data } from '@/api/call'
import { purchaseStatusOptionsWithAll, purMaPurchasInfoSelectDetail, purMaPurchasInfoSelectPage } from '@/api/purchase'
import { materialOrder } from '@/shared/approval/ways'
import { fileLink } from '@/shared/cells/fileLink'
import { coded, withUnit } from '@/shared/cells/values'
import { workQueue } from '@/shared/lists/queues'
import { onApprovalScreens } from '@/shared/records/decisions'
import { recordDetail } from '@/shared/records/recordDetail'
import { attachments, basics, remark, totals } from '@/shared/records/sections'
import { amount, currencyOf, freightNote, price, taxRate } from '../amounts'
import { materialBills } from '../billScreens'
import { goods } from '../goods'
import { materialBillHistory } from '../histories'
import { ship, statusChips } from '../purchaseList'
import { orderList, subtotal, withTotal } from './order'
import { exchangeRateOf, inCompanyCurrency, withAmounts } from './orderAmounts'

export const materialPurchaseList = orderList({
  title: 'cg.materialPurchase.materialPurchaseList',
  page: purMaPurchasInfoSelectPage,
  filters: [workQueue(), ship, statusChips(() => purchaseStatusOptionsWithAll('1', 'purchas'))],
  query: { appType: 'app' },
  opens: ({ purchaseId }) => ({ name: 'materialPurchaseDetail', query: { id: purchaseId } }),
})

const inOrderCurrency = (field: string) => (bill: Data) =>
  bill[field] ? amount(bill[field], currencyOf(bill)) : undefined

/** What was ordered from a supplier, on which terms, and what it costs. */
export const materialPurchaseDetail = recordDetail({
  title: 'cg.materialPurchase.materialPurchaseDateil',
  asks: ({ id }) => ({ purchaseId: id }),
  record: purMaPurchasInfoSelectDetail,
  unpack: withAmounts,
  histories: materialBillHistory('purchas'),
  decided: onApprovalScreens(materialOrder),
  related: { screens: { ...materialBills, '4': ['materialStatementDetail', 'billId'] } },
  tabs: [
    basics(
      [
        ['cg.materialPurchase.purchasingOrderNo', 'purchaseNo'],
        ['cg.parity.vesselName', 'vesselName'],
        ['cg.materialPurchase.supplier', 'vendorName'],
        ['cg.applydetails.applExpectedDeliveryLocation', 'quotesDeliveryPlace'],
        ['cg.materialPurchase.validPeriod', 'quotesValid'],
        [
          'cg.sparePurchase.freight',
          (order) => (Number(order.transFee) ? `${order.transFee}${freightNote(order)}` : undefined),
        ],
        ['cg.oilPurchase.purchaseType', 'purchaseTypeName'],
        ['cg.materialPurchase.originalCurrency', coded('CURRENCY', 'currencyId')],
        ['cg.leadTime', 'deliveryTerm'],
        ['cg.applydetails.payTypeFlag', coded('SETTLEMENT_FLAG', 'settlementFlag')],
        ['cg.materialPurchase.deliveryType', 'deliveryType'],
        ['cg.materialPurchase.InvoiceType', 'invoiceTypeName'],
        [taxRate, ({ taxRate }) => (taxRate ? `${taxRate}%` : 0)],
        ['cg.materialPurchase.organizationCurrencyExchange', exchangeRateOf],
      ],
      {
        title: 'common.basicInfo',
        after: [remark('remark'), attachments('appendixId', 'cg.sparePurchase.appendix')],
      },
    ),
    {
      title: 'cg.materialPurchase.purchaseDetails',
      sections: [
        goods(
          withTotal(
            { title: ['cg.materialPurchase.systematicName', 'maTypeName'] },
            'cg.materialPurchase.total',
          ),
          {
            title: ['cg.materialPurchase.materialName', 'materialName'],
            lines: [
              ['cg.materialPurchase.materialCode', 'materialCode'],
              ['cg.cgsparedetail.specification1', 'specification'],
              ['cg.materialPurchase.explain', 'maDescription'],
              [
                ['cg.materialPurchase.measurementUnit', 'measurementUnit'],
                ['cg.sparePurchase.PurchasingBrand', 'enquiryBrandName'],
              ],
              [
                ['cg.naviInquiry.approvedQantity', 'applQuantity'],
                ['cg.sparePurchase.purchaseAmount', 'verifyQuantity'],
              ],
              [
                ['cg.materialPurchase.unitPrice', price('bargainPrice')],
                ['cg.naviPurchase.price', price('decidePrice')],
              ],
              [
                [taxRate, withUnit('taxRate', '%')],
                ['cg.naviQuotation.subtotal', subtotal],
              ],
              fileLink('cg.oilPurchase.appendix', 'appendixId'),
              ['cg.sparePurchase.remark', 'remark'],
            ],
          },
        ),
      ],
      foot: totals([
        ['cw.cost.relationTotalMoney', inOrderCurrency('totalAmountLower')],
        ['cg.oilPurchase.discount', 'discount'],
        ['cg.cgchartdetail.orCurrTotal', inOrderCurrency('afterDiscountLower')],
        ['cg.cgchartdetail.localCurrTotal', inCompanyCurrency],
      ]),
    },
  ],
})

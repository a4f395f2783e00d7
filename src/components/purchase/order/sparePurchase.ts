import type { Data } from '@/api/call'
import { purchaseStatusOptions, purSpPurchasInfoSelectDetail, purSpPurchasInfoSelectPage } from '@/api/purchase'
import { t } from '@/lang'
import { spareOrder } from '@/shared/approval/ways'
import { inCurrency } from '@/shared/cells/amounts'
import { fileLink } from '@/shared/cells/fileLink'
import type { OwnLabel } from '@/shared/cells/lines'
import { coded } from '@/shared/cells/values'
import { onApprovalScreens } from '@/shared/records/decisions'
import { recordDetail } from '@/shared/records/recordDetail'
import { attachments, basics, remark, totals } from '@/shared/records/sections'
import { moneyFormat } from '@/utils/numbers'
import { amount, freightNote, price, taxRate } from '../amounts'
import { spareBills } from '../billScreens'
import { device, goods } from '../goods'
import { spareBillHistory } from '../histories'
import { queue, ship, statusChips } from '../purchaseList'
import { orderList, subtotal, withTotal } from './order'
import { exchangeRateOf, inCompanyCurrency, ordered } from './orderAmounts'

export const sparePurchaseList = orderList({
  title: 'cg.sparePurchase.sparePurchaseList',
  page: purSpPurchasInfoSelectPage,
  filters: [queue, ship, statusChips(() => purchaseStatusOptions('', 'purchas'))],
  query: { appType: 'app' },
  opens: ({ purchaseId }) => ({ name: 'sparePurchaseDetail', query: { purchaseId } }),
})

const exchangeRate: OwnLabel = { label: () => `${t('cg.oilPurchase.organizationCurrencyExchange')} (%)` }

/** In the order of the devices' ids. */
function byDevice(order: Data): Data {
  const place = new Intl.Collator(undefined, { numeric: true })
  const deviceList = [...(order.deviceList ?? [])].sort((one, other) =>
    place.compare(one.deviceId ?? '', other.deviceId ?? ''),
  )
  return ordered({ ...order, deviceList })
}

export const sparePurchaseDetail = recordDetail({
  title: 'cg.sparePurchase.sparePurchaseDetail',
  asks: ({ purchaseId, id }) => ({ purchaseId: purchaseId ?? id }),
  record: purSpPurchasInfoSelectDetail,
  unpack: byDevice,
  histories: spareBillHistory('purchas'),
  decided: onApprovalScreens(spareOrder, {
    approveLabel: 'notice.noticeMainXXVal.btn4',
    returnLabel: 'notice.noticeMainXXVal.btn5',
  }),
  related: { screens: { ...spareBills, '4': ['spareStatementDetail', 'billId'] } },
  refreshedAfter: ['spareStatementDetail'],
  tabs: [
    basics(
      [
        ['cg.materialPurchase.purchasingOrderNo', 'purchaseNo'],
        ['cg.parity.vesselName', 'vesselName'],
        ['cg.sparePurchase.supplier', 'vendorName'],
        ['cg.applydetails.applExpectedDeliveryLocation', 'quotesDeliveryPlace'],
        ['cg.sparePurchase.validPeriod', 'quotesValid'],
        [
          'cg.sparePurchase.freight',
          (order) => (Number(order.transFee) ? moneyFormat(order.transFee) + freightNote(order) : undefined),
        ],
        ['cg.oilPurchase.purchaseType', 'purchaseTypeName'],
        ['cg.sparePurchase.originalCurrency', coded('CURRENCY', 'currencyId')],
        ['cg.leadTime', 'deliveryTerm'],
        ['cg.applydetails.payTypeFlag', coded('SETTLEMENT_FLAG', 'settlementFlag')],
        ['cg.sparePurchase.deliveryType', 'deliveryType'],
        ['cg.sparePurchase.InvoiceType', coded('INVOICE_FLAG', 'invoiceFlag')],
        [taxRate, ({ taxRate }) => (taxRate ? `${taxRate}%` : 0)],
        [exchangeRate, exchangeRateOf],
      ],
      {
        title: 'cg.sparePurchase.basicInfo',
        after: [remark('remark'), attachments('appendixId', 'cg.sparePurchase.appendix')],
      },
    ),
    {
      title: 'cg.sparePurchase.purchaseDetails',
      sections: [
        goods(withTotal(device, 'cg.sparePurchase.total'), {
          title: ['cg.cgsparedetail.spName', 'spName'],
          lines: [
            ['cg.sparePurchase.partsDeviceName', 'partsDeviceName'],
            [
              ['cg.sparePurchase.spCode', 'spCode'],
              ['cg.sparePurchase.drawNumber', 'drawNumber'],
            ],
            [
              ['cg.cgsparedetail.specification1', 'specification'],
              ['cg.sparePurchase.measurementUnit', 'measurementUnit'],
            ],
            [
              ['cg.sparePurchase.PurchasingBrand', 'enquiryBrandName'],
              ['cg.oilPurchase.enquiryQuantity', 'applQuantity'],
            ],
            [
              ['cg.sparePurchase.purchaseAmount', 'verifyQuantity'],
              ['cg.materialPurchase.unitPrice', price('bargainPrice')],
            ],
            [
              ['cg.naviPurchase.price', price('decidePrice')],
              [taxRate, ({ taxRate }) => (taxRate ? `${taxRate}%` : 0)],
            ],
            [['cg.naviQuotation.subtotal', subtotal], fileLink('cg.oilPurchase.appendix', 'appendixId')],
            ['cg.sparePurchase.remark', 'remark'],
          ],
        }),
      ],
      // The server's own totals, in the words of its currency.
      foot: totals([
        [
          'cw.cost.relationTotalMoney',
          ({ totalAmountLower, currencyName }) =>
            Number(totalAmountLower) ? inCurrency(totalAmountLower, currencyName) : undefined,
        ],
        ['cg.oilPurchase.discount', 'discount'],
        [
          'cg.cgchartdetail.orCurrTotal',
          ({ afterDiscountLower, currencyName }) =>
            Number(afterDiscountLower) ? amount(afterDiscountLower, currencyName) : undefined,
        ],
        ['cg.cgchartdetail.localCurrTotal', inCompanyCurrency],
      ]),
    },
  ],
})

/*
 * Describes the detail screen of a material order. The record is fetched by the order's id and
 * passed through `withAmounts`, and the two tabs then read their cells from the result: the terms,
 * and the goods grouped by type with the totals at the foot. Among the related bills, kind '4' is
 * overridden after the spread, so it leads to the statement and not back to an order.
 */
import type { Data } from '@/api/call'
import { purMaPurchasInfoSelectDetail } from '@/api/purchase'
import { t } from '@/lang'
import type { Card } from '@/shared/lists/card'
import { fileLink } from '@/shared/lists/fileLink'
import { onApprovalScreens } from '@/shared/records/decisions'
import type { OwnLabel } from '@/shared/records/lines'
import { recordDetail } from '@/shared/records/recordDetail'
import { attachments, basics, lineGroups, remark, totals } from '@/shared/records/sections'
import { coded } from '@/shared/records/values'
import { materialBillHistory } from './histories'
import { materialBills } from './materialBills'
import { amount, currencyOf, exchangeRateOf, inCompanyCurrency, price, withAmounts } from './orderAmounts'

/**
 * The label is a function, so `t` runs whenever the label is needed. A plain string would keep the
 * language in use when the module was loaded.
 */
const taxRate: OwnLabel = { label: () => `${t('cg.sparePurchase.taxRate')} (%)` }

/**
 * Makes a cell value for the given field, in the currency of the bill. A missing or empty field,
 * or the number 0, gives undefined and not a formatted zero.
 */
const inOrderCurrency = (field: string) => (bill: Data) =>
  bill[field] ? amount(bill[field], currencyOf(bill)) : undefined

/**
 * `Number` turns '0', '0.00', null and an empty string into 0 and a missing fee into NaN, so all
 * of these give undefined. A fee of 120 gives '120' followed directly by the text that tells
 * whether the discount applies.
 */
const freight = ({ transFee, discountFlag }: Data) =>
  Number(transFee) ? `${transFee}${t(discountFlag ? 'cg.addDiscount' : 'cg.notDiscount')}` : undefined

/**
 * Heads a group of materials with its type and total. The currency is taken from the group, not
 * the bill, so the group itself must carry what `currencyOf` reads.
 */
const materialType: Card = {
  title: ['cg.materialPurchase.systematicName', 'maTypeName'],
  lines: [],
  status: ['cg.materialPurchase.total', (group) => amount(group.total, currencyOf(group))],
}

/**
 * An inner array of two cells stands for a pair that shares a row. A tax rate of 13 reads '13%';
 * an absent or zero rate gives undefined here, while the terms of the order show 0 instead. The
 * subtotal is formatted without a currency.
 */
const material: Card = {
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
      [taxRate, ({ taxRate }) => (taxRate ? `${taxRate}%` : undefined)],
      ['cg.naviQuotation.subtotal', ({ subtotal }) => (subtotal ? amount(subtotal) : undefined)],
    ],
    fileLink('cg.oilPurchase.appendix', 'appendixId'),
    ['cg.sparePurchase.remark', 'remark'],
  ],
}

/** What was ordered from a supplier, on which terms, and what it costs. */
export const materialPurchaseDetail = recordDetail({
  title: 'cg.materialPurchase.materialPurchaseDateil',
  // The screen knows the order as `id`, the request as `purchaseId`.
  asks: ({ id }) => ({ purchaseId: id }),
  record: purMaPurchasInfoSelectDetail,
  unpack: withAmounts,
  histories: materialBillHistory('purchas'),
  decided: onApprovalScreens(({ purchaseId, workFlowId }) => ({ purchaseId, workFlowId, maPurchase: 'maPurchase' })),
  related: { screens: { ...materialBills, '4': ['materialStatementDetail', 'billId'] } },
  tabs: [
    basics(
      [
        ['cg.materialPurchase.purchasingOrderNo', 'purchaseNo'],
        ['cg.parity.vesselName', 'vesselName'],
        ['cg.materialPurchase.supplier', 'vendorName'],
        ['cg.applydetails.applExpectedDeliveryLocation', 'quotesDeliveryPlace'],
        ['cg.materialPurchase.validPeriod', 'quotesValid'],
        ['cg.sparePurchase.freight', freight],
        ['cg.oilPurchase.purchaseType', 'purchaseTypeName'],
        ['cg.materialPurchase.originalCurrency', coded('CURRENCY', 'currencyId')],
        ['cg.leadTime', 'deliveryTerm'],
        ['cg.applydetails.payTypeFlag', coded('SETTLEMENT_FLAG', 'settlementFlag')],
        ['cg.materialPurchase.deliveryType', 'deliveryType'],
        ['cg.materialPurchase.InvoiceType', 'invoiceTypeName'],
        [taxRate, ({ taxRate }) => (taxRate ? `${taxRate}%` : 0)],
        ['cg.materialPurchase.organizationCurrencyExchange', exchangeRateOf],
      ],
      { after: [remark('remark'), attachments('appendixId', 'cg.sparePurchase.appendix')] },
    ),
    {
      title: 'cg.materialPurchase.purchaseDetails',
      sections: [lineGroups({ groups: 'deviceList', heading: materialType, lines: 'partList', card: material })],
      foot: totals([
        ['cw.cost.relationTotalMoney', inOrderCurrency('totalAmountLower')],
        ['cg.oilPurchase.discount', 'discount'],
        ['cg.cgchartdetail.orCurrTotal', inOrderCurrency('afterDiscountLower')],
        ['cg.cgchartdetail.localCurrTotal', inCompanyCurrency],
      ]),
    },
  ],
})

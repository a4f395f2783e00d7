/*
 * Describes the list and the detail screen for statements of spare parts and adds the tax rate,
 * which is not on the statement but on its order. Opening a statement empties the cache of orders
 * and then fetches the bill. When the tax cell is drawn, taxPoint asks the cache for the order and
 * gets undefined until the response is there.
 */
import { cachedCall } from '@/api/cachedCall'
import type { Data } from '@/api/call'
import { purSpBillInfoSelectDetail, purSpBillInfoSelectPage, purSpPurchasInfoSelectDetail } from '@/api/purchase'
import { spareStatement } from '@/shared/approval/approvalMethods'
import { beside } from '@/shared/cells/lines'
import { rounded } from '@/shared/cells/values'
import { spareParts } from '../chains'
import { amountsWithFreight, statement, statementList } from './statement'
import { priceInCurrency, subtotal } from './statementAmounts'

export const spareStatementList = statementList(spareParts, {
  title: 'cg.sparePurchase.SparePartsSettlement',
  fetchPage: purSpBillInfoSelectPage,
  query: { appType: 'app' },
})

/**
 * Shared by all statements opened in the session, which is why fetchRecord has to empty it.
 */
const orders = cachedCall<Data>(purSpPurchasInfoSelectDetail)

/** The tax point is a field of the order, and 0 for a statement without an order. Undefined until the order has loaded. */
export function taxPoint({ purchaseId }: Data) {
  // null stands for a statement without an order, undefined for an order that hasn't loaded. An
  // empty purchaseId therefore sends no request.
  const order = purchaseId ? orders({ purchaseId }) : null
  // The strict comparison lets only undefined through as unknown. A null order and an order whose
  // taxPoint is null both give 0, while a taxPoint of 13 stays 13.
  return order === undefined ? undefined : order?.taxPoint || 0
}

export const spareStatementDetail = statement(spareParts, {
  title: 'cg.sparePurchase.statementDetails',
  // Clearing must come before the bill is shown, since the tax cell would otherwise find the old
  // order.
  fetchRecord(params) {
    // The order may have changed since the last statement was opened.
    orders.clear()
    return purSpBillInfoSelectDetail(params)
  },
  approvalMethod: spareStatement,
  attachmentsLabel: 'wb.common.file',
  amounts: [['cg.materialPurchase.taxPoint', taxPoint], ...amountsWithFreight],
  line: {
    title: ['cg.cgsparedetail.spName', 'spName'],
    lines: [
      beside(
        ['cg.sparePurchase.partsDeviceName', 'partsDeviceName'],
        ['cg.sparePurchase.measurementUnit', 'measurementUnit'],
      ),
      beside(['cg.sparePurchase.spCode', 'spCode'], ['cg.sparePurchase.purchaseAmount', 'applQuantity']),
      beside(['cg.sparePurchase.drawNumber', 'drawNumber'], ['cg.sparePurchase.PurchasingBrand', 'brandName']),
      beside(
        ['cg.sparePurchase.specification', 'specification'],
        ['navigation.shipSupply.inStoreQuantity', 'inStoreQuantity'],
      ),
      beside(
        ['cg.cgsparedetail.settlementPrice', priceInCurrency('unitPrice')],
        ['cg.cgsparedetail.taxes', (line) => (line.taxes ? rounded('taxes')(line) : undefined)],
      ),
      beside(
        ['cg.materialPurchase.noTaxPricing', priceInCurrency('bargainPrice')],
        ['cg.materialPurchase.subtotalIncludingTax', subtotal],
      ),
      ['cg.sparePurchase.remark', 'remark'],
    ],
  },
})

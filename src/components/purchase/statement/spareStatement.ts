import { askedOnce } from '@/api/askedOnce'
import type { Data } from '@/api/call'
import { purSpBillInfoSelectDetail, purSpBillInfoSelectPage, purSpPurchasInfoSelectDetail } from '@/api/purchase'
import { spareStatement } from '@/shared/approval/ways'
import { rounded } from '@/shared/cells/values'
import { device } from '../goods'
import { spareBillHistory } from '../histories'
import { amountsWithFreight, statement, statementList } from './statement'
import { groupTotal, priceInCurrency, subtotal } from './statementAmounts'

export const spareStatementList = statementList({
  title: 'cg.sparePurchase.SparePartsSettlement',
  page: purSpBillInfoSelectPage,
  query: { appType: 'app' },
  detail: 'spareStatementDetail',
})

const orders = askedOnce<Data>(purSpPurchasInfoSelectDetail)

/** The order knows it; a statement may stand without one. */
const taxPoint = ({ purchaseId }: Data) => (purchaseId && orders({ purchaseId })?.taxPoint) || 0

export const spareStatementDetail = statement({
  title: 'cg.sparePurchase.statementDetails',
  record: purSpBillInfoSelectDetail,
  histories: spareBillHistory('bill'),
  way: spareStatement,
  attachmentsLabel: 'wb.common.file',
  amounts: [['cg.materialPurchase.taxPoint', taxPoint], ...amountsWithFreight],
  heading: { ...device, status: ['cg.sparePurchase.total', groupTotal] },
  line: {
    title: ['cg.cgsparedetail.spName', 'spName'],
    lines: [
      [
        ['cg.sparePurchase.partsDeviceName', 'partsDeviceName'],
        ['cg.sparePurchase.measurementUnit', 'measurementUnit'],
      ],
      [
        ['cg.sparePurchase.spCode', 'spCode'],
        ['cg.sparePurchase.purchaseAmount', 'applQuantity'],
      ],
      [
        ['cg.sparePurchase.drawNumber', 'drawNumber'],
        ['cg.sparePurchase.PurchasingBrand', 'brandName'],
      ],
      [
        ['cg.sparePurchase.specification', 'specification'],
        ['navigation.shipSupply.inStoreQuantity', 'inStoreQuantity'],
      ],
      [
        ['cg.cgsparedetail.settlementPrice', priceInCurrency('unitPrice')],
        ['cg.cgsparedetail.taxes', (line) => (line.taxes ? rounded('taxes')(line) : undefined)],
      ],
      [
        ['cg.materialPurchase.noTaxPricing', priceInCurrency('bargainPrice')],
        ['cg.materialPurchase.subtotalIncludingTax', subtotal],
      ],
      ['cg.sparePurchase.remark', 'remark'],
    ],
  },
})

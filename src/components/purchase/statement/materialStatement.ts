/*
 * Describes the list and the detail screen of material statements as data for the shared builders
 * statementList and statement. The server calls, the approval method and the cells of a line are
 * set here, while the amounts below the lines and the settlement price and subtotal come from the
 * shared statement modules.
 */
import { purMaBillInfoSelectDetail, purMaBillInfoSelectPage } from '@/api/purchase'
import { materialStatement } from '@/shared/approval/approvalMethods'
import { inCurrency } from '@/shared/cells/amounts'
import { beside } from '@/shared/cells/lines'
import { currencyOf } from '../amounts'
import { materials } from '../chains'
import { files } from '../goods'
import { amountsWithFreight, statement, statementList } from './statement'
import { priceInCurrency, subtotal } from './statementAmounts'

export const materialStatementList = statementList(materials, {
  title: 'cg.materialPurchase.materialSettlement',
  fetchPage: purMaBillInfoSelectPage,
  query: { appType: 'app' },
})

/**
 * The list price takes its currency from the line, not from the statement, so each line must carry
 * the fields that currencyOf reads. A missing or zero list price gives undefined, which keeps a
 * currency from standing there without an amount.
 */
export const materialStatementDetail = statement(materials, {
  title: 'cg.materialPurchase.materialStatementDetails',
  fetchRecord: purMaBillInfoSelectDetail,
  approvalMethod: materialStatement,
  amounts: amountsWithFreight,
  line: {
    title: ['cg.cgsmadetail.materialName', 'materialName'],
    lines: [
      beside(['cg.cgsmadetail.materialCode', 'materialCode'], ['cg.sparePurchase.measurementUnit', 'measurementUnit']),
      beside(['cg.sparePurchase.specification', 'specification'], ['cg.sparePurchase.purchaseAmount', 'applQuantity']),
      beside(
        [
          'cg.sparePurchase.listPrice',
          (line) => (line.bargainPrice ? inCurrency(line.bargainPrice, currencyOf(line)) : undefined),
        ],
        ['navigation.shipSupply.inStoreQuantity', 'inStoreQuantity'],
      ),
      beside(['cg.cgsparedetail.settlementPrice', priceInCurrency('unitPrice')], ['cg.cgsparedetail.taxes', 'taxes']),
      beside(['cg.sparePurchase.subtotalTax', subtotal], files),
      ['cg.cgsmadetail.maDescription', 'maDescription'],
      ['cg.sparePurchase.remark', 'remark'],
    ],
  },
})

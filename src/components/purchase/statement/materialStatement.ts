import { purMaBillInfoSelectDetail, purMaBillInfoSelectPage } from '@/api/purchase'
import { materialStatement } from '@/shared/approval/ways'
import { inCurrency } from '@/shared/cells/amounts'
import { fileLink } from '@/shared/cells/fileLink'
import { materialBillHistory } from '../histories'
import { amountsWithFreight, statement, statementList } from './statement'
import { currency, groupTotal, priceInCurrency, subtotal } from './statementAmounts'

export const materialStatementList = statementList({
  title: 'cg.materialPurchase.materialSettlement',
  page: purMaBillInfoSelectPage,
  query: { appType: 'app' },
  detail: 'materialStatementDetail',
})

export const materialStatementDetail = statement({
  title: 'cg.materialPurchase.materialStatementDetails',
  record: purMaBillInfoSelectDetail,
  histories: materialBillHistory('bill'),
  way: materialStatement,
  amounts: amountsWithFreight,
  heading: {
    title: ['cg.materialPurchase.systematicName', 'maTypeName'],
    status: ['cg.sparePurchase.total', groupTotal],
  },
  line: {
    title: ['cg.cgsmadetail.materialName', 'materialName'],
    lines: [
      [
        ['cg.cgsmadetail.materialCode', 'materialCode'],
        ['cg.sparePurchase.measurementUnit', 'measurementUnit'],
      ],
      [
        ['cg.sparePurchase.specification', 'specification'],
        ['cg.sparePurchase.purchaseAmount', 'applQuantity'],
      ],
      [
        [
          'cg.sparePurchase.listPrice',
          (line) => (line.bargainPrice ? inCurrency(line.bargainPrice, currency(line)) : undefined),
        ],
        ['navigation.shipSupply.inStoreQuantity', 'inStoreQuantity'],
      ],
      [
        ['cg.cgsparedetail.settlementPrice', priceInCurrency('unitPrice')],
        ['cg.cgsparedetail.taxes', 'taxes'],
      ],
      [['cg.sparePurchase.subtotalTax', subtotal], fileLink('cg.oilPurchase.appendix', 'appendixId')],
      ['cg.cgsmadetail.maDescription', 'maDescription'],
      ['cg.sparePurchase.remark', 'remark'],
    ],
  },
})

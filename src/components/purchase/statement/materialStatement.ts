import { purMaBillInfoSelectDetail, purMaBillInfoSelectPage } from '@/api/purchase'
import { materialStatement } from '@/shared/approval/ways'
import { inCurrency } from '@/shared/cells/amounts'
import { materials } from '../chains'
import { files } from '../goods'
import { amountsWithFreight, statement, statementList } from './statement'
import { currency, priceInCurrency, subtotal } from './statementAmounts'

export const materialStatementList = statementList(materials, {
  title: 'cg.materialPurchase.materialSettlement',
  page: purMaBillInfoSelectPage,
  query: { appType: 'app' },
})

export const materialStatementDetail = statement(materials, {
  title: 'cg.materialPurchase.materialStatementDetails',
  record: purMaBillInfoSelectDetail,
  way: materialStatement,
  amounts: amountsWithFreight,
  line: {
    title: ['word.material', 'materialName'],
    lines: [
      [
        ['word.materialCode', 'materialCode'],
        ['word.unit', 'measurementUnit'],
      ],
      [
        ['word.specification', 'specification'],
        ['word.quantityOrdered', 'applQuantity'],
      ],
      [
        [
          'cg.materialPurchase.noTaxPricing',
          (line) => (line.bargainPrice ? inCurrency(line.bargainPrice, currency(line)) : undefined),
        ],
        ['word.quantityReceived', 'inStoreQuantity'],
      ],
      [
        ['cg.cgsparedetail.settlementPrice', priceInCurrency('unitPrice')],
        ['cg.cgsparedetail.taxes', 'taxes'],
      ],
      [['cg.sparePurchase.subtotalAfterTax', subtotal], files],
      ['word.description', 'maDescription'],
      ['word.remarks', 'remark'],
    ],
  },
})

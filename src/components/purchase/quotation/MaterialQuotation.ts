import { purMaQuotesInfoSelectDetail, purMaQuotesInfoSelectPage } from '@/api/purchase'
import { withUnit } from '@/shared/cells/values'
import { amount, price, taxOrNone, taxRate } from '../amounts'
import { materials } from '../chains'
import { files, material } from '../goods'
import { inquiryAndTerms, quotation, quotationList } from './quotation'

export const MaterialQuotationList = quotationList(materials, {
  title: 'cg.materialPurchase.materialQuotation',
  page: purMaQuotesInfoSelectPage,
})

export const MaterialQuotationDetail = quotation(materials, {
  title: 'cg.materialPurchase.materialQuotationDetail',
  record: purMaQuotesInfoSelectDetail,
  terms: inquiryAndTerms(withUnit('taxRate', '(%)')),
  line: {
    title: 'materialName',
    colon: ': ',
    lines: [
      ...material,
      [
        ['word.unit', 'measurementUnit'],
        ['word.brand', 'brandName'],
      ],
      ['cg.sparePurchase.quotationBrandName', 'enquiryBrandName'],
      [
        ['cg.sparePurchase.applQuantity', 'applQuantity'],
        ['word.unitPrice', price('unitPrice')],
      ],
      [
        [taxRate, taxOrNone],
        ['cg.sparePurchase.subtotalAfterTax', ({ subtotal }) => amount(subtotal)],
      ],
      files,
      ['word.remarks', 'remark'],
    ],
  },
})

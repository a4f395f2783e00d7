/*
 * Describes the list and the detail screen of material quotations, leaving their behaviour to the
 * shared builders in quotation.ts. The chain, the server calls and the cells of a line are set
 * here, while filters, subtotals and totals come from the builders' defaults.
 */
import { purMaQuotesInfoSelectDetail, purMaQuotesInfoSelectPage } from '@/api/purchase'
import { beside } from '@/shared/cells/lines'
import { withUnit } from '@/shared/cells/values'
import { formatAmount, price, taxOrNone, taxRate } from '../amounts'
import { materials } from '../chains'
import { files, material } from '../goods'
import { inquiryAndTerms, quotation, quotationList } from './quotation'

export const MaterialQuotationList = quotationList(materials, {
  title: 'cg.materialPurchase.materialQuotation',
  fetchPage: purMaQuotesInfoSelectPage,
})

/**
 * Without a transform, each subtotal is price × quantity × the payable percentage: 12 × 2 at 95
 * gives 22.80. The unit price itself is shown before the discount.
 */
export const MaterialQuotationDetail = quotation(materials, {
  title: 'cg.materialPurchase.materialQuotationDetail',
  fetchRecord: purMaQuotesInfoSelectDetail,
  terms: inquiryAndTerms(withUnit('taxRate', '(%)')),
  line: {
    title: 'materialName',
    colon: ': ',
    lines: [
      ...material,
      beside(['cg.sparePurchase.measurementUnit', 'measurementUnit'], ['cg.cgsparedetail.sparepartBrand', 'brandName']),
      ['cg.sparePurchase.quotationBrandName', 'enquiryBrandName'],
      beside(
        ['cg.materialPurchase.applQuantity', 'applQuantity'],
        ['cg.materialPurchase.unitPrice', price('unitPrice')],
      ),
      beside([taxRate, taxOrNone], ['cg.sparePurchase.subtotalAfterTax', ({ subtotal }) => formatAmount(subtotal)]),
      files,
      ['cg.sparePurchase.remark', 'remark'],
    ],
  },
})

import { purchaseStatusOptionsByCode, purMaQuotesInfoSelectDetail, purMaQuotesInfoSelectPage } from '@/api/purchase'
import { fileLink } from '@/shared/cells/fileLink'
import { withUnit } from '@/shared/cells/values'
import { pendingQueue } from '@/shared/lists/queues'
import { amount, price, taxRate } from '../amounts'
import { materialBills } from '../billScreens'
import { ship, statusChips } from '../purchaseList'
import { inquiryAndTerms, quotation, quotationList, quotedGoods } from './quotation'
import { quoted } from './quotationAmounts'

export const MaterialQuotationList = quotationList({
  title: 'cg.materialPurchase.materialQuotation',
  page: purMaQuotesInfoSelectPage,
  filters: [pendingQueue('queryType', '3'), ship, statusChips(() => purchaseStatusOptionsByCode(12))],
  detail: 'MaterialQuotationDetail',
})

export const MaterialQuotationDetail = quotation({
  title: 'cg.materialPurchase.materialQuotationDetail',
  record: purMaQuotesInfoSelectDetail,
  unpack: quoted(),
  related: { screens: materialBills },
  tabs: [
    ...inquiryAndTerms(withUnit('taxRate', '(%)')),
    quotedGoods(
      { title: ['cg.materialPurchase.maTypeName', 'maTypeName'] },
      {
        title: 'materialName',
        colon: ': ',
        lines: [
          ['cg.materialPurchase.materialCode', 'materialCode'],
          ['bj.deviceManual.specification1', 'specification'],
          ['cg.materialPurchase.maDescription', 'maDescription'],
          [
            ['cg.sparePurchase.measurementUnit', 'measurementUnit'],
            ['cg.cgsparedetail.sparepartBrand', 'brandName'],
          ],
          ['cg.sparePurchase.quotationBrandName', 'enquiryBrandName'],
          [
            ['cg.materialPurchase.applQuantity', 'applQuantity'],
            ['cg.materialPurchase.unitPrice', price('unitPrice')],
          ],
          [
            [taxRate, ({ taxRate }) => (taxRate ? `${taxRate}%` : 0)],
            ['cg.sparePurchase.subtotalAfterTax', ({ subtotal }) => amount(subtotal)],
          ],
          fileLink('cg.oilPurchase.appendix', 'appendixId'),
          ['cg.sparePurchase.remark', 'remark'],
        ],
      },
    ),
  ],
})

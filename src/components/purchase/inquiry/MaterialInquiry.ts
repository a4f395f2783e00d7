import { purchaseStatusOptionsByCode, purMaEnquiryInfoSelectDetail, purMaEnquiryInfoSelectPage } from '@/api/purchase'
import { fileLink } from '@/shared/cells/fileLink'
import { asSent } from '@/shared/cells/values'
import { materialBills } from '../billScreens'
import { materialBillHistory } from '../histories'
import { queue, ship, statusChips } from '../purchaseList'
import { inquiry, inquiryList, openingWay, openPeriod } from './inquiry'

export const MaterialInquiryList = inquiryList({
  title: 'cg.materialPurchase.materialInquiry',
  search: 'cg.querytitle3',
  page: purMaEnquiryInfoSelectPage,
  filters: [queue, ship, statusChips(() => purchaseStatusOptionsByCode(11))],
  detail: 'MaterialInquiryDetail',
})

export const MaterialInquiryDetail = inquiry({
  title: 'cg.materialPurchase.materialInquiryDetail',
  record: purMaEnquiryInfoSelectDetail,
  histories: materialBillHistory('enquiry'),
  bills: materialBills,
  cells: [
    ['cg.pSparepart.sparepartList.enquiryNo', asSent('enquiryNo')],
    ['wb.plan.vesselName', 'vesselName'],
    ['zs.common.responsibleDepartment', 'responsibilityDeptName'],
    ['cg.oilPurchase.makeUserName', 'makeUserName'],
    ['cg.oilPurchase.makeDate', 'makeDate'],
    ['cg.materialPurchase.title', 'title'],
    ['cg.materialPurchase.purchaseTypeName', 'purchaseTypeName'],
    ['cg.sparePurchase.openWay', openingWay],
    ['cg.oilPurchase.inquiryStartEnd', openPeriod],
    ['cg.sparePurchase.demandPlace', 'demandPlace'],
    ['cg.leadTime', 'deliveryTerm'],
  ],
  heading: { title: ['cg.materialPurchase.maTypeName', 'maTypeName'] },
  line: {
    title: ['cg.cgsmadetail.materialName', 'materialName'],
    colon: ': ',
    lines: [
      ['cg.materialPurchase.materialCode', 'materialCode'],
      ['cg.cgsmadetail.specification', 'specification'],
      ['cg.materialPurchase.maDescription', 'maDescription'],
      [
        ['cg.sparePurchase.measurementUnit', 'measurementUnit'],
        ['cg.cgsmadetail.enquiryBrand', 'brandName'],
      ],
      [
        ['cg.materialPurchase.verifyQuantity', 'verifyQuantity'],
        ['cg.materialPurchase.applQuantity', 'applQuantity'],
      ],
      fileLink('cg.oilPurchase.appendix', 'appendixId'),
      ['cg.sparePurchase.remark', 'remark'],
    ],
  },
})

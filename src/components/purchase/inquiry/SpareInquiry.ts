import { purchaseStatusOptionsByCode, purSpEnquiryInfoSelectDetail, purSpEnquiryInfoSelectPage } from '@/api/purchase'
import { fileLink } from '@/shared/cells/fileLink'
import { asSent } from '@/shared/cells/values'
import { spareBills } from '../billScreens'
import { device } from '../goods'
import { spareBillHistory } from '../histories'
import { queue, ship, statusChips } from '../purchaseList'
import { inquiry, inquiryList, openingWay, openPeriod } from './inquiry'

export const SpareInquiryList = inquiryList({
  title: 'cg.sparePurchase.spareInquiry',
  search: 'cg.querytitle3',
  page: purSpEnquiryInfoSelectPage,
  filters: [queue, ship, statusChips(() => purchaseStatusOptionsByCode(1))],
  content: 'deviceName',
  statusLabel: 'cg.oilPurchase.status',
  detail: 'SpareInquiryDetail',
})

export const SpareInquiryDetail = inquiry({
  title: 'cg.sparePurchase.spareInquiryDetail',
  record: purSpEnquiryInfoSelectDetail,
  histories: spareBillHistory('enquiry'),
  bills: spareBills,
  cells: [
    ['cg.pSparepart.sparepartList.enquiryNo', 'enquiryNo'],
    ['wb.plan.vesselName', 'vesselName'],
    ['zs.common.responsibleDepartment', 'responsibilityDeptName'],
    ['cg.oilPurchase.makeUserName', 'makeUserName'],
    ['cg.oilPurchase.makeDate', 'makeDate'],
    ['cg.sparePurchase.title', 'title'],
    ['cg.oilPurchase.purchaseType', 'purchaseTypeName'],
    ['cg.sparePurchase.openWay', openingWay],
    ['cg.naviInquiry.inquiryDate', openPeriod],
    ['cg.sparePurchase.demandPlace', 'demandPlace'],
    ['cg.leadTime', 'deliveryTerm'],
  ],
  attachmentsLabel: 'common.appends',
  suppliers: 'cg.sparePurchase.supplier',
  heading: device,
  line: {
    title: ['cg.cgsparedetail.spName', asSent('spName')],
    lines: [
      ['cg.sparePurchase.partsDeviceName', asSent('partsDeviceName')],
      [
        ['cg.sparePurchase.spCode', 'spCode'],
        ['cg.sparePurchase.drawNumber', 'drawNumber'],
      ],
      [
        ['cg.cgsparedetail.specification1', 'specification'],
        ['cg.sparePurchase.measurementUnit', 'measurementUnit'],
      ],
      [
        ['cg.sparePurchase.brandName', 'brandName'],
        ['cg.sparePurchase.verifyQuantity', 'verifyQuantity'],
      ],
      [['cg.sparePurchase.applQuantity', 'applQuantity'], fileLink('cg.oilPurchase.appendix', 'appendixId')],
      ['cg.oilPurchase.remark', 'remark'],
    ],
  },
})

/*
 * Describes the list and the detail of chart inquiries on top of the shared inquiry builders.
 * Unlike the inquiries for spare parts and materials, it brings its own filters, query and terms,
 * and borrows just the two computed terms, the opening way and the period.
 */
import { purchaseParameterOptions, purMapEnquiryInfoSelectDetail, purMapEnquiryInfoSelectPage } from '@/api/purchase'
import { createdBy } from '@/shared/cells/createdBy'
import { beside } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { menu } from '@/shared/lists/filters'
import { charts } from '../chains'
import { chart, files } from '../goods'
import { officeQuery, shipMenu } from '../purchaseList'
import { inquiry, inquiryList, openingWay, openPeriod } from './inquiry'

/**
 * These filters replace the shared ones, so there is no queue here. `queryType` comes after the
 * spread and therefore wins over a value of that name in `officeQuery`.
 */
export const naviInquiryList = inquiryList(charts, {
  title: 'cg.naviInquiry.inquiryTitle',
  fetchPage: purMapEnquiryInfoSelectPage,
  filters: [
    shipMenu,
    menu('status', () => purchaseParameterOptions({ queryType: '', queryMode: 'enquiry', queryFrom: '2' })),
  ],
  query: { ...officeQuery, queryType: '' },
})

/**
 * The number shown is `applNo`, not `enquiryNo`, so the shared terms would not fit. A period with
 * a start of 2 May and no end reads `2 May~`; without a start it is left out.
 */
export const naviInquiryDetail = inquiry(charts, {
  title: 'cg.naviInquiry.inquiryDetailTitle',
  fetchRecord: purMapEnquiryInfoSelectDetail,
  cells: [
    ['cg.pSparepart.sparepartList.enquiryNo', raw('applNo')],
    ['wb.plan.vesselName', 'vesselName'],
    ...createdBy('makeUserName', 'makeDate'),
    ['cg.materialPurchase.title', 'title'],
    ['cg.materialPurchase.purchaseTypeName', 'purchaseTypeName'],
    ['cg.materialPurchase.openParityWay', openingWay],
    ['cg.naviInquiry.inquiryDate', openPeriod],
    ['cg.sparePurchase.demandPlace', 'demandPlace'],
    ['cg.sparePurchase.demandDate', 'demandDate'],
  ],
  line: {
    title: ['cg.cgchartdetail.mcName', 'mcName'],
    colon: ': ',
    lines: [
      ...chart,
      ['cg.naviInquiry.subscriptionReasons', 'reason'],
      beside(['cg.naviInquiry.approvedQantity', 'verifyQuantity'], ['cg.naviInquiry.inquiryNum', 'applQuantity']),
      files,
      ['cg.naviInquiry.remarks', 'remark'],
    ],
  },
})

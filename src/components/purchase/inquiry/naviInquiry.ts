import { purchaseParameterOptions, purMapEnquiryInfoSelectDetail, purMapEnquiryInfoSelectPage } from '@/api/purchase'
import { asSent } from '@/shared/cells/values'
import { maker } from '@/shared/cells/whoAndWhen'
import { menu } from '@/shared/lists/filters'
import { charts } from '../chains'
import { chart, files } from '../goods'
import { fromOffice, ship } from '../purchaseList'
import { inquiry, inquiryList, openingWay, openPeriod } from './inquiry'

export const naviInquiryList = inquiryList(charts, {
  title: 'cg.naviInquiry.inquiryTitle',
  page: purMapEnquiryInfoSelectPage,
  filters: [
    ship,
    menu('status', () => purchaseParameterOptions({ queryType: '', queryMode: 'enquiry', queryFrom: '2' })),
  ],
  query: { ...fromOffice, queryType: '' },
})

export const naviInquiryDetail = inquiry(charts, {
  title: 'cg.naviInquiry.inquiryDetailTitle',
  record: purMapEnquiryInfoSelectDetail,
  cells: [
    ['cg.oilPurchase.enquiryNo', asSent('applNo')],
    ['word.ship', 'vesselName'],
    ...maker('makeUserName', 'makeDate'),
    ['word.title', 'title'],
    ['cg.oilPurchase.purchaseType', 'purchaseTypeName'],
    ['word.comparisonMethod', openingWay],
    ['cg.naviInquiry.inquiryDate', openPeriod],
    ['word.requiredAt', 'demandPlace'],
    ['word.requiredBy', 'demandDate'],
  ],
  line: {
    title: ['cg.cgchartdetail.mcName', 'mcName'],
    colon: ': ',
    lines: [
      ...chart,
      ['cg.naviInquiry.subscriptionReasons', 'reason'],
      [
        ['word.quantityApproved', 'verifyQuantity'],
        ['cg.sparePurchase.applQuantity', 'applQuantity'],
      ],
      files,
      ['word.remarks', 'remark'],
    ],
  },
})

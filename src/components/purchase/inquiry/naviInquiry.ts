import { purchaseParameterOptions, purMapEnquiryInfoSelectDetail, purMapEnquiryInfoSelectPage } from '@/api/purchase'
import { fileLink } from '@/shared/cells/fileLink'
import { asSent } from '@/shared/cells/values'
import { menu } from '@/shared/lists/filters'
import { naviBills } from '../billScreens'
import { naviPurchaseHistory } from '../histories'
import { fromOffice, ship } from '../purchaseList'
import { inquiry, inquiryList, openingWay, openPeriod } from './inquiry'

export const naviInquiryList = inquiryList({
  title: 'cg.naviInquiry.inquiryTitle',
  search: 'cg.naviInquiry.placeHolder',
  page: purMapEnquiryInfoSelectPage,
  filters: [
    ship,
    menu('status', () => purchaseParameterOptions({ queryType: '', queryMode: 'enquiry', queryFrom: '2' })),
  ],
  query: { ...fromOffice, queryType: '' },
  detail: 'naviInquiryDetail',
})

export const naviInquiryDetail = inquiry({
  title: 'cg.naviInquiry.inquiryDetailTitle',
  record: purMapEnquiryInfoSelectDetail,
  histories: naviPurchaseHistory('enquiry'),
  bills: naviBills,
  cells: [
    ['cg.pSparepart.sparepartList.enquiryNo', asSent('applNo')],
    ['wb.plan.vesselName', 'vesselName'],
    ['cg.oilPurchase.makeUserName', 'makeUserName'],
    ['cg.oilPurchase.makeDate', 'makeDate'],
    ['cg.materialPurchase.title', 'title'],
    ['cg.materialPurchase.purchaseTypeName', 'purchaseTypeName'],
    ['cg.materialPurchase.openParityWay', openingWay],
    ['cg.naviInquiry.inquiryDate', openPeriod],
    ['cg.sparePurchase.demandPlace', 'demandPlace'],
    ['cg.sparePurchase.demandDate', 'demandDate'],
  ],
  heading: { title: ['cg.materialPurchase.maTypeName', 'mcTypeName'] },
  line: {
    title: ['cg.cgchartdetail.mcName', 'mcName'],
    colon: ': ',
    lines: [
      [
        ['cg.naviInquiry.imgNum', 'mcNumber'],
        ['cg.naviInquiry.unit', 'measurementUnit'],
      ],
      ['cg.naviInquiry.explain', 'mapDescription'],
      [
        ['cg.naviInquiry.shipVersion', 'publishVersion'],
        ['cg.naviInquiry.applyVersion', 'applVersion'],
      ],
      ['cg.naviInquiry.subscriptionReasons', 'reason'],
      [
        ['cg.naviInquiry.approvedQantity', 'verifyQuantity'],
        ['cg.naviInquiry.inquiryNum', 'applQuantity'],
      ],
      fileLink('cg.naviInquiry.file', 'appendixId'),
      ['cg.naviInquiry.remarks', 'remark'],
    ],
  },
})

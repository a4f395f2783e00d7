export * from './menus'

export { SpareApplyDetail, SpareApplyList } from './application/SpareApply'
export { MaterialApplyList, MaterialCgApplyDetail } from './application/MaterialApply'
export { naviApplyDetail, naviApplyList } from './application/naviApply'

export { SpareInquiryDetail, SpareInquiryList } from './inquiry/SpareInquiry'
export { MaterialInquiryDetail, MaterialInquiryList } from './inquiry/MaterialInquiry'
export { naviInquiryDetail, naviInquiryList } from './inquiry/naviInquiry'

export { SpareQuotationDetail, SpareQuotationList } from './quotation/SpareQuotation'
export { MaterialQuotationDetail, MaterialQuotationList } from './quotation/MaterialQuotation'
export { naviQuotationDetail, naviQuotationList } from './quotation/naviQuotation'

export { spareParityDetail, spareParityList } from './comparison/spareParity'
export { MaterialParityDetail, MaterialParityList } from './comparison/MaterialParity'
export { naviParityDetail, naviParityList } from './comparison/naviParity'

export { sparePurchaseDetail, sparePurchaseList } from './order/sparePurchase'
export { materialPurchaseDetail, materialPurchaseList } from './order/materialPurchase'
export { naviPurchaseDetail, naviPurchaseList } from './order/naviPurchase'

export { spareStatementDetail, spareStatementList } from './statement/spareStatement'
export { materialStatementDetail, materialStatementList } from './statement/materialStatement'
export { naviStatementDetail, naviStatementList } from './statement/naviStatement'

export { purchasingStatisticsDetail } from './statistics/purchasingStatisticsDetail'
export { purchasingStatisticsList } from './statistics/purchasingStatisticsList'
export { purchStatisticsDetail } from './statistics/purchStatisticsDetail'

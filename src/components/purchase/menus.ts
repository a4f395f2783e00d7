import { menu, type MenuCell } from '@/shared/menus/menu'

/** The cells of a chain's menu; whoever can open one of them can open the menu. */
const keysOf = (cells: readonly MenuCell[]): string[] => cells.flatMap(([, , permission]) => permission ?? [])

const spareParts: MenuCell[] = [
  ['route.applicationFormSummary', 'SpareApplyList', 'PurSpApplInfo-View'],
  ['cg.oilPurchase.inquirySheet', 'SpareInquiryList', 'PurSpEnquiryInfo-View'],
  ['cg.oilPurchase.quotation', 'SpareQuotationList', 'PurSpQuotesInfo-View'],
  ['cg.oilPurchase.priceList', 'spareParityList', 'PurSpParityInfo-View'],
  ['cg.oilPurchase.purchasingOrder', 'sparePurchaseList', 'PurSpPurchasInfo-View'],
]
const materials: MenuCell[] = [
  ['route.applicationFormSummary', 'MaterialApplyList', 'PurMaApplInfo-View'],
  ['cg.oilPurchase.inquirySheet', 'MaterialInquiryList', 'PurMaEnquiryInfo-View'],
  ['cg.oilPurchase.quotation', 'MaterialQuotationList', 'PurMaQuotesInfo-View'],
  ['cg.oilPurchase.priceList', 'MaterialParityList', 'PurMaParityInfo-View'],
  ['cg.oilPurchase.purchasingOrder', 'materialPurchaseList', 'PurMaPurchasInfo-View'],
]
const navigationSupplies: MenuCell[] = [
  ['route.applicationFormSummary', 'naviApplyList', 'PurMapApplInfo-View'],
  ['cg.oilPurchase.inquirySheet', 'naviInquiryList', 'PurMapEnquiryInfo-View'],
  ['cg.oilPurchase.quotation', 'naviQuotationList', 'PurMapQuotesInfo-View'],
  ['cg.oilPurchase.priceList', 'naviParityList', 'PurMapParityInfo-View'],
  ['cg.oilPurchase.purchasingOrder', 'naviPurchaseList', 'PurMapPurchasInfo-View'],
]

export const NavigationBar = menu({
  title: 'route.procurement',
  cells: [
    ['cg.sparePurchase.sparePurchase', 'SparePurchaseMenu', keysOf(spareParts), { icon: 'gear' }],
    ['cg.materialPurchase.materialPurchase', 'MaterialPurchaseMenu', keysOf(materials), { icon: 'box' }],
    ['cg.navigationTitle', 'naviPurchaseHome', keysOf(navigationSupplies), { icon: 'chart' }],
  ],
})

export const SparePurchaseMenu = menu({ title: 'cg.sparePurchase.sparePurchase', cells: spareParts })
export const MaterialPurchaseMenu = menu({ title: 'cg.materialPurchase.materialPurchase', cells: materials })
export const naviPurchaseHome = menu({ title: 'cg.navigationTitle', cells: navigationSupplies })

export const purchasingStatisticsMenu = menu({
  title: 'cg.purchasingStatistics',
  cells: [
    ['cg.yearPurchasingStatistics', 'purchasingStatisticsList', 'AnnPurCostStatistics-Review'],
    ['cg.purchasingStatisticsDetail', 'purchStatisticsDetail', 'AnnPurCostStatistics-Review'],
  ],
})

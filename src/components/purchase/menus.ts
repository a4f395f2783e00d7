/*
 * Defines the menu screens for purchasing. Three menus lead to the bills of one chain each, and a
 * further one leads to those three and reuses their keys. Since that happens while the module
 * loads, the three must be declared before the menu that combines them. The statistics menu stands
 * apart.
 */
import { menuScreen } from '@/shared/menus/menuScreen'

/**
 * The names in `opens` must match the screens exactly, capitals included: `SpareInquiryList` but
 * `spareParityList`.
 */
export const SparePurchaseMenu = menuScreen({
  title: 'cg.sparePurchase.sparePurchase',
  cells: [
    { title: 'route.applicationFormSummary', opens: 'SpareApplyList', key: 'PurSpApplInfo-View' },
    { title: 'cg.oilPurchase.inquirySheet', opens: 'SpareInquiryList', key: 'PurSpEnquiryInfo-View' },
    { title: 'cg.oilPurchase.quotation', opens: 'SpareQuotationList', key: 'PurSpQuotesInfo-View' },
    { title: 'cg.oilPurchase.priceList', opens: 'spareParityList', key: 'PurSpParityInfo-View' },
    { title: 'cg.oilPurchase.purchasingOrder', opens: 'sparePurchaseList', key: 'PurSpPurchasInfo-View' },
  ],
})

/**
 * The entries follow the order of the chain: application, inquiry, quotation, comparison, order.
 */
export const MaterialPurchaseMenu = menuScreen({
  title: 'cg.materialPurchase.materialPurchase',
  cells: [
    { title: 'route.applicationFormSummary', opens: 'MaterialApplyList', key: 'PurMaApplInfo-View' },
    { title: 'cg.oilPurchase.inquirySheet', opens: 'MaterialInquiryList', key: 'PurMaEnquiryInfo-View' },
    { title: 'cg.oilPurchase.quotation', opens: 'MaterialQuotationList', key: 'PurMaQuotesInfo-View' },
    { title: 'cg.oilPurchase.priceList', opens: 'MaterialParityList', key: 'PurMaParityInfo-View' },
    { title: 'cg.oilPurchase.purchasingOrder', opens: 'materialPurchaseList', key: 'PurMaPurchasInfo-View' },
  ],
})

/**
 * The titles of the cells match those of the other two chains; the screens and keys differ.
 * `PurMa` is also the beginning of `PurMap`, so a search for the material keys by that prefix
 * finds these too.
 */
export const naviPurchaseHome = menuScreen({
  title: 'cg.navigationTitle',
  cells: [
    { title: 'route.applicationFormSummary', opens: 'naviApplyList', key: 'PurMapApplInfo-View' },
    { title: 'cg.oilPurchase.inquirySheet', opens: 'naviInquiryList', key: 'PurMapEnquiryInfo-View' },
    { title: 'cg.oilPurchase.quotation', opens: 'naviQuotationList', key: 'PurMapQuotesInfo-View' },
    { title: 'cg.oilPurchase.priceList', opens: 'naviParityList', key: 'PurMapParityInfo-View' },
    { title: 'cg.oilPurchase.purchasingOrder', opens: 'naviPurchaseList', key: 'PurMapPurchasInfo-View' },
  ],
})

/**
 * The `keys` of each menu serve as the key of the cell that opens it, so no list of keys has to be
 * kept in step here.
 */
export const NavigationBar = menuScreen({
  title: 'route.procurement',
  cells: [
    { title: 'cg.sparePurchase.sparePurchase', opens: 'SparePurchaseMenu', key: SparePurchaseMenu.keys, icon: 'gear' },
    {
      title: 'cg.materialPurchase.materialPurchase',
      opens: 'MaterialPurchaseMenu',
      key: MaterialPurchaseMenu.keys,
      icon: 'box',
    },
    { title: 'cg.navigationTitle', opens: 'naviPurchaseHome', key: naviPurchaseHome.keys, icon: 'chart' },
  ],
})

/**
 * Both cells carry the same key, so a check of the key can't tell them apart.
 */
export const purchasingStatisticsMenu = menuScreen({
  title: 'cg.purchasingStatistics',
  cells: [
    { title: 'cg.yearPurchasingStatistics', opens: 'purchasingStatisticsList', key: 'AnnPurCostStatistics-Review' },
    { title: 'cg.purchasingStatisticsDetail', opens: 'purchStatisticsDetail', key: 'AnnPurCostStatistics-Review' },
  ],
})

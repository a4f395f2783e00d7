/*
 * Gives the pages for ship supplies their server calls and menus, with spare parts and materials
 * in parallel sets for requisitions, receipts, deliveries, stock, checks, statistics and quality
 * feedback. Pages, details and histories are plain reads, while status and supplier menus come
 * from two local helpers that take a path. The last part is different: it keeps one cached call
 * for drop-down lists and turns the code of a spare part's unit into its name, without waiting for
 * the server.
 */
import { localized } from '@/lang'
import { isCode } from '@/utils/isCode'
import { cachedCall } from './cachedCall'
import { listOf, reads } from './call'
import { optionList, companyParams } from './optionList'
import { customDropDownCustomDropDown } from './shared'

/**
 * Creates the read itself from the path, so the status call isn't available on its own, only
 * through the menu. It is a const used while the module loads and must stay above the menus that
 * call it.
 */
const statuses = (path: string) => optionList(reads(path), { text: localized('statusName'), value: 'status' })
/**
 * Works like `statuses`, but the option's value is a supplier's id instead of a status.
 */
const suppliers = (path: string) => optionList(reads(path), { text: localized('supplierName'), value: 'supplierId' })

// Requisitions

export const spareApplyGetPage = reads('/spaSparepartAppl/query/getPage')
export const spareApplyGetDetail = reads('/spaSparepartAppl/query/getDetail')
export const spareApplyGetOperateHis = reads('/spaSparepartAppl/query/getOperateHis')
export const spareApplyStatusOptions = statuses('/spaSparepartAppl/query/getStatusList')

/**
 * The server's paths spell the word "materiel", while the names here say "material". Keep the path
 * as it is when renaming a constant.
 */
export const materialApplyGetPage = reads('/materielAppl/query/getPage')
export const materialApplyGetDetail = reads('/materielAppl/query/getDetail')
export const materialApplyGetOperateHis = reads('/materielAppl/query/getOperateHis')
export const materialApplyStatusOptions = statuses('/materielAppl/query/getStatusList')

// Supplies that a ship received

export const spareInStoreGetPage = reads('/supplySparepartInStoreInfo/query/getPage')
export const spareInStoreGetDetail = reads('/supplySparepartInStoreInfo/query/getDetail')
export const spareInStoreGetOperateHis = reads('/supplySparepartInStoreInfo/query/getOperateHis')
export const spareInStoreStatusOptions = statuses('/supplySparepartInStoreInfo/query/getStatusList')

export const materialInStoreGetPage = reads('/supplyMaterielInStoreInfo/query/getPage')
export const materialInStoreGetDetail = reads('/supplyMaterielInStoreInfo/query/getDetail')
export const materialInStoreGetOperateHis = reads('/supplyMaterielInStoreInfo/query/getOperateHis')
export const materialInStoreStatusOptions = statuses('/supplyMaterielInStoreInfo/query/getStatusList')

// Supplies taken out of the store

export const spareDeliveryGetPage = reads('/supplySparepartOutStoreInfo/query/getPage')
export const spareDeliveryGetDetail = reads('/supplySparepartOutStoreInfo/query/getDetail')
export const spareDeliveryGetOperateHis = reads('/supplySparepartOutStoreInfo/query/getOperateHis')
export const spareDeliveryStatusOptions = statuses('/supplySparepartOutStoreInfo/query/getStatusList')

export const materialDeliveryGetPage = reads('/supplyMaterielOutStoreInfo/query/getPage')
export const materialDeliveryGetDetail = reads('/supplyMaterielOutStoreInfo/query/getDetail')
export const materialDeliveryGetOperateHis = reads('/supplyMaterielOutStoreInfo/query/getOperateHis')
export const materialDeliveryStatusOptions = statuses('/supplyMaterielOutStoreInfo/query/getStatusList')

// Stock

export const spareInventoryGetPage = reads('/supplySparepartStoreInfoSet/query/selectPage')
/**
 * Devices and locations, like the material types below, come as trees, so they are plain reads and
 * not option lists.
 */
export const spareDeviceGetTree = reads('/supplySparepartDevice/query/getTree')
export const spareLocationGetTree = reads('/supplySparepartLocation/query/getTree')

export const materialInventoryGetPage = reads('/supplyMaterielStoreInfoSet/query/selectPage')
export const materialTypeGetTree = reads('/supplyMaterielType/query/getTree')
export const materialLocationGetTree = reads('/supplyMaterielLocation/query/getTree')

// Stock checks

export const spareInventoryVerificationGetPage = reads('/supplySparepartCheckStoreInfo/query/getPage')
export const spareInventoryVerificationGetDetail = reads('/supplySparepartCheckStoreInfo/query/getDetail')
export const spareInventoryVerificationGetOperateHis = reads('/supplySparepartCheckStoreInfo/query/getOperateHis')
export const spareInventoryVerificationStatusOptions = statuses('/supplySparepartCheckStoreInfo/query/getStatusList')

/**
 * The path breaks the pattern of the other material calls: it is /materialCheckInfo, not the spare
 * part path with "Sparepart" replaced by "Materiel". Don't derive one set of paths from the other.
 */
export const materialInventoryVerificationGetPage = reads('/materialCheckInfo/query/getPage')
export const materialInventoryVerificationGetDetail = reads('/materialCheckInfo/query/getDetail')
export const materialInventoryVerificationGetOperateHis = reads('/materialCheckInfo/query/getOperateHis')
export const materialInventoryVerificationStatusOptions = statuses('/materialCheckInfo/query/getStatusList')

// Changes of the stock

export const spareStatisticsGetPage = reads('/supplySparepartStoreStatistics/query/getPage')
/**
 * Takes no menu or detail call with it: statistics consist of a page of rows and a separate total.
 */
export const spareStatisticsGetTotal = reads('/supplySparepartStoreStatistics/query/getTotal')

export const materialStatisticsGetPage = reads('/supplyMaterielStoreStatistics/query/getPage')
export const materialStatisticsGetTotal = reads('/supplyMaterielStoreStatistics/query/getTotal')

// Quality feedback

export const spareQualityFeedbackGetPage = reads('/supplySparepartQualityFeedback/query/getPage')
export const spareQualityFeedbackGetDetail = reads('/supplySparepartQualityFeedback/query/getDetail')
export const spareQualityFeedbackGetOperateHis = reads('/supplySparepartQualityFeedback/query/getOperateHis')
export const spareQualityFeedbackStatusOptions = statuses('/supplySparepartQualityFeedback/query/getStatusList')
export const spareSupplierOptions = suppliers('/supplySparepartQualityFeedback/query/getSupplierList')

export const materialQualityFeedbackGetPage = reads('/supplyMaterielQualityFeedback/query/getPage')
export const materialQualityFeedbackGetDetail = reads('/supplyMaterielQualityFeedback/query/getDetail')
export const materialQualityFeedbackGetOperateHis = reads('/supplyMaterielQualityFeedback/query/getOperateHis')
export const materialQualityFeedbackStatusOptions = statuses('/supplyMaterielQualityFeedback/query/getStatusList')
export const materialSupplierOptions = suppliers('/supplyMaterielQualityFeedback/query/getSupplierList')

/**
 * Wrapped once for the module. Wrapping inside spareUnit would create a new wrapper at each
 * lookup, and nothing would be shared between lookups.
 */
const dropDowns = cachedCall(customDropDownCustomDropDown)

/** The name of a spare part's unit. Undefined until the list of units has loaded. */
export function spareUnit(key: unknown): string | undefined {
  // The result is used at once, without await, so it may still be missing. listOf turns that into
  // a list that find can search. constCode comes after the spread, so it wins over a field of the
  // same name from companyParams().
  const units = listOf(dropDowns({ ...companyParams(), constCode: 'SPAREPART_MEASUREMENT_UNIT' }))
  // The key is turned into text before the comparison, so 5 and "5" look for the same unit. A
  // missing key becomes "undefined" or "null" and is looked up as that text. If several units
  // match, the first one counts.
  const unit = units.find(({ constKey }) => isCode(constKey, String(key)))
  // An unknown code also gives undefined, so a caller can't tell it from a list that is still
  // loading. The cast only informs the compiler and converts nothing.
  return unit && (localized('constValue')(unit) as string)
}

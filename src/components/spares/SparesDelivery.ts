/*
 * Builds the list and detail screens for spare parts and materials that leave a ship's store. The
 * list passes outStoreId to the detail route as id, and the fetched record goes through withLines
 * before the tabs show its particulars and its lines. For spare parts, the status of the delivery
 * decides which labels the quantities carry. Spare parts can also link to the supply they came
 * with, which opens a screen of another module.
 */
import type { Call, Data } from '@/api/call'
import {
  materialDeliveryGetDetail,
  materialDeliveryGetOperateHis,
  materialDeliveryGetPage,
  materialDeliveryStatusOptions,
  spareDeliveryGetDetail,
  spareDeliveryGetOperateHis,
  spareDeliveryGetPage,
  spareDeliveryStatusOptions,
} from '@/api/stores'
import type { MessageKey } from '@/lang'
import type { RouteName } from '@/router/table'
import { costsAndDeliveries } from '@/shared/approval/approvalMethods'
import type { Card } from '@/shared/cells/card'
import { beside } from '@/shared/cells/lines'
import { dateRange, search, statuses, type Filter } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import type { Options } from '@/shared/lists/useOptions'
import { screenButtons } from '@/shared/records/screenButtons'
import { operationsByWorkflow } from '@/shared/records/histories'
import { recordDetail, withLines } from '@/shared/records/recordDetail'
import { basicsTab, filesCell, linkCell, remark, type Section } from '@/shared/records/sections'
import { isCode } from '@/utils/isCode'
import { anyDepartment, billBasicsOptions, billStatus, shipMenu, storeList } from './bills'
import { device, linesTab, materialType } from './lines'

/**
 * What differs between the two lists. The card is the same for both, as their rows use the same
 * field names.
 */
interface Deliveries {
  title: MessageKey
  fetchPage: Call
  /**
   * Direction of the order alone. The column that goes with it in the query is empty for both
   * kinds.
   */
  order: string
  statuses: Options
  /**
   * A complete filter and not just a label, because the two requests name the ends of the period
   * differently: startDate and endDate for spare parts, bdate and edate for materials.
   */
  dates: Filter
  opens: RouteName
}

/**
 * The options and the dates are read from kind. Taking statuses out by name would hide the
 * imported function that builds the status filter.
 */
const deliveries = ({ title, fetchPage, order, opens, ...kind }: Deliveries) =>
  storeList({
    title,
    fetchPage,
    query: { orderColunm: '', order },
    filters: [
      search('sparesSupplement.delivery.placeHolder'),
      workQueue(),
      shipMenu,
      anyDepartment,
      statuses(kind.statuses, 'queryStatus'),
      kind.dates,
    ],
    card: {
      title: 'title',
      lines: [
        ['cg.pSparepart.sparepartList.vesselName', 'vesselName'],
        ['bj.apply.outStoreNo', 'outStoreNo'],
        ['bj.apply.makeUserName', 'makeUserName'],
        beside(['bj.apply.outStoreType', 'outStoreType'], ['bj.apply.makeDate1', 'outStoreDate']),
        ['bj.apply.outStoreContent', 'deviceName'],
      ],
      status: ['zs.common.status', billStatus()],
    },
    // Renames the row's outStoreId to the id that the detail route expects, so a row with
    // outStoreId 15 opens the route with id 15.
    opens: ({ outStoreId }) => ({ name: opens, query: { id: outStoreId } }),
  })

/** The spare parts that were taken out of a ship's store. */
export const SparesDelivery = deliveries({
  title: 'sparesSupplement.spDelivery',
  fetchPage: spareDeliveryGetPage,
  order: 'desc',
  statuses: spareDeliveryStatusOptions,
  dates: dateRange('startDate', 'endDate', 'bj.apply.makeDate1'),
  opens: 'SparesDeliveryDetail',
})

/**
 * Its order is an empty string, so this request names neither a column nor a direction, while the
 * one for spare parts sends 'desc'.
 */
export const MaterialInDelivery = deliveries({
  title: 'materialSupplement.materialDelivery',
  fetchPage: materialDeliveryGetPage,
  order: '',
  statuses: materialDeliveryStatusOptions,
  dates: dateRange('bdate', 'edate', 'bj.apply.makeDate1'),
  opens: 'MaterialInDeliveryDetail',
})

/**
 * Related sections come before the remark and the files. From billBasicsOptions just the status is
 * taken, because after is put together here; spreading the whole object later in the literal could
 * overwrite it.
 */
const particulars = (related: Section[] = []) =>
  basicsTab(
    [
      ['bj.apply.outStoreNo', 'outStoreNo'],
      ['common.vessel', 'vesselName'],
      ['login.registerDepartment', 'deptName'],
      ['bj.apply.makeUserName', 'makeUserName'],
      ['bj.apply.outStoreType', 'outStoreType'],
      ['bj.apply.sparepartTitle', 'title'],
      ['bj.apply.makeDate1', 'outStoreDate'],
    ],
    {
      status: billBasicsOptions.status,
      after: [...related, remark('remark', 'cost.monthlyBudget.remarks'), filesCell('appendixId', 'oil.common.file')],
    },
  )

/** A planned delivery shows the stock and the planned quantity. Later it shows the quantities taken out and used. */
const isPlanned = ({ status }: Data) => isCode(status, '1', '7')

/**
 * A function of the delivery, because the same two fields change their meaning with its status.
 * With status 1 or 7, a storeQuantity of 10 and an outStoreQuantity of 3 are labelled as stock and
 * quantity to take out. With any other status, the same 10 is labelled as taken out and the 3 as
 * used.
 */
function sparePart(delivery: Data): Card {
  // The order within each pair matters: the first label goes with storeQuantity, the second with
  // outStoreQuantity. The const assertions keep the literal types, since plain strings wouldn't be
  // accepted as message keys.
  const [first, second] = isPlanned(delivery)
    ? (['bj.inventory.storeQuantity', 'bj.deviceManual.outStoreQuantity'] as const)
    : (['bj.deviceManual.outStoreQuantity', 'bj.deviceManual.consumptionQuantity'] as const)
  // Apart from the two chosen labels, the card is the same for all statuses. The field names never
  // switch, so a new quantity that depends on the status needs a label in both pairs.
  return {
    title: ['bj.addApplyDetailTable.spName', 'spName'],
    lines: [
      ['bj.deviceManual.specification', 'specification'],
      beside(
        ['sparesSupplement.delivery.systemNumber', 'systemCode'],
        ['bj.addApplyDetailTable.partsDeviceName', 'partsDeviceName'],
      ),
      beside(['bj.deviceManual.spCode', 'spCode'], ['ma.applyForBrand', 'brandName']),
      beside(['common.unitPrice', 'measurementUnit'], [first, 'storeQuantity']),
      beside([second, 'outStoreQuantity'], ['bj.deviceManual.currentStore', 'outAfterQuantity']),
      ['bj.deviceManual.locationId', 'locationName'],
      ['common.remark', 'description'],
    ],
  }
}

/**
 * A constant, unlike the card for spare parts: here storeQuantity and outStoreQuantity keep their
 * labels whatever the status of the delivery is.
 */
const material: Card = {
  title: ['cg.materialPurchase.materialName', 'materialName'],
  lines: [
    ['bj.deviceManual.specification1', 'specification'],
    beside(['bj.inventory.spCode', 'materialCode'], ['bj.addApplyDetailTable.brandId', 'brandName']),
    beside(['common.unitPrice', 'measurementUnit'], ['bj.deviceManual.storeQuantity', 'storeQuantity']),
    beside(
      ['bj.deviceManual.outStoreQuantity', 'outStoreQuantity'],
      ['bj.deviceManual.currentStore', 'outAfterQuantity'],
    ),
    ['bj.deviceManual.locationId', 'locationName'],
    ['bj.inventory.changeExplain', 'maDescription'],
    ['common.remark', 'description'],
  ],
}

/** A link to the supply with which the spare parts came on board. */
const receivedWith = linkCell('sparesSupplement.delivery.associatedNumber', 'inStoreNo', ({ outStoreTypeFlag, inStoreId }) =>
  isCode(outStoreTypeFlag, '1') ? { name: 'SparesInStoreDetail', query: { id: inStoreId } } : undefined,
)

/**
 * Shared by both detail screens and based on the approval methods for costs and deliveries, so
 * changing those methods affects both.
 */
const approvalButtons = screenButtons(costsAndDeliveries)

/**
 * Passes receivedWith to the particulars, which gives a target just for an outStoreTypeFlag of 1.
 * The link carries inStoreId as id, and the supply screen turns that back into inStoreId for its
 * request, so the two names have to stay in step.
 */
export const SparesDeliveryDetail = recordDetail({
  title: 'sparesSupplement.delivery.spDeliveryDetail',
  fetchRecord: spareDeliveryGetDetail,
  transform: withLines,
  histories: operationsByWorkflow(spareDeliveryGetOperateHis),
  approvalButtons,
  tabs: [particulars([receivedWith]), linesTab('bj.apply.theLibraryDetail', device, sparePart)],
})

/**
 * Calls particulars without related sections, so the remark follows the fields directly and
 * there's no link to a supply.
 */
export const MaterialInDeliveryDetail = recordDetail({
  title: 'materialSupplement.materialDeliveryDetail',
  fetchRecord: materialDeliveryGetDetail,
  transform: withLines,
  histories: operationsByWorkflow(materialDeliveryGetOperateHis),
  approvalButtons,
  tabs: [particulars(), linesTab('bj.apply.theLibraryDetail', materialType, material)],
})

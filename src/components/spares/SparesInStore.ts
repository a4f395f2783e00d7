/*
 * Builds the list and detail screens for spare parts and materials supplied to a ship. Both lists
 * use the same card and turn the inStoreId of a row into the id of the detail route. The detail
 * screens turn this id back into inStoreId for their request, so both ends have to agree. The
 * particulars and the settings without approval buttons are shared, while the calls and the cards
 * of the lines differ.
 */
import type { Data } from '@/api/call'
import {
  materialInStoreGetDetail,
  materialInStoreGetOperateHis,
  materialInStoreGetPage,
  materialInStoreStatusOptions,
  spareInStoreGetDetail,
  spareInStoreGetOperateHis,
  spareInStoreGetPage,
  spareInStoreStatusOptions,
} from '@/api/stores'
import { t } from '@/lang'
import type { RouteName } from '@/router/table'
import type { Card } from '@/shared/cells/card'
import { beside, type Cell } from '@/shared/cells/lines'
import { dateRange, departmentMenu, search, statuses } from '@/shared/lists/filters'
import { pendingQueue } from '@/shared/lists/queues'
import { noButtons } from '@/shared/records/screenButtons'
import { operationsByWorkflow } from '@/shared/records/histories'
import { recordDetail, withLines, type DetailDescription } from '@/shared/records/recordDetail'
import { basicsTab } from '@/shared/records/sections'
import { isCode } from '@/utils/isCode'
import { anyDepartment, billBasicsOptions, billStatus, shipMenu, storeList } from './bills'
import { device, files, linesTab, materialType, materialLabelOf, quantity, sparePartWith } from './lines'

/**
 * Both requests carry the two keys of the order with empty values. The list of materials spreads
 * this object into a new one, so its additional key doesn't reach the spare parts.
 */
const noOrder = { order: '', orderColunm: '' }

/**
 * Card of a row in both lists. The title is read from deviceName for materials too, and the detail
 * screen for materials uses the same field of its record for a label.
 */
const supply: Card = {
  title: 'deviceName',
  lines: [
    ['cg.pSparepart.sparepartList.vesselName', 'vesselName'],
    ['bj.ship.inStoreNo', 'inStoreNo'],
    beside(['bj.ship.applUserName', 'applUserName'], ['bj.ship.supplyDate', 'supplyDate']),
    ['bj.ship.acceptUser', 'acceptUser'],
  ],
  status: ['zs.common.status', billStatus()],
}

/**
 * Works in two steps: the module fixes the route name once, and the returned function runs with a
 * row. For a row with inStoreId 7, it gives the route with id 7 in its query.
 */
const openSupply = (name: RouteName) => ({ inStoreId }: Data) => ({ name, query: { id: inStoreId } })

/** Spare parts that a supplier brought on board. */
export const SparesInStore = storeList({
  title: 'sparesSupplement.sparePartsShip',
  fetchPage: spareInStoreGetPage,
  query: noOrder,
  filters: [
    search('bj.deviceManual.deviceShipSupply'),
    pendingQueue(),
    shipMenu,
    anyDepartment,
    statuses(spareInStoreStatusOptions, 'queryStatus'),
    dateRange('bdate', 'edate', 'ma.date'),
  ],
  card: supply,
  opens: openSupply('SparesInStoreDetail'),
})

/**
 * Looks like the list of spare parts but has its own request. The period is sent as bDate and
 * eDate with a capital D, where spare parts send bdate and edate, and these keys can't be swapped,
 * as case counts. It also sends an empty queryType, has no queue filter and takes its department
 * filter from departmentMenu.
 */
export const MaterialInStore = storeList({
  title: 'ma.materialShip',
  fetchPage: materialInStoreGetPage,
  query: { ...noOrder, queryType: '' },
  filters: [
    search('cg.shipTitle'),
    shipMenu,
    departmentMenu(),
    statuses(materialInStoreStatusOptions, 'queryStatus'),
    dateRange('bDate', 'eDate', 'ma.date'),
  ],
  card: supply,
  opens: openSupply('MaterialInStoreDetail'),
})

/** Some receipts have to be returned to the company after they are signed. */
const isReturnable = ({ receiptReturnTypeId }: Data) => isCode(receiptReturnTypeId, '1', '3')
/**
 * Null, undefined and an empty string mean that nothing is known, so the cell gets undefined. The
 * comparison with '' is deliberate in its effect: a numeric 0 passes it, whereas a plain test for
 * falsy values would drop it. After that, a code of 0 reads as not returned and any other value as
 * returned.
 */
const isReturned: Cell = [
  'sparesSupplement.whetherCompany',
  ({ submitFlag }) =>
    (submitFlag ?? '') === '' ? undefined : t(isCode(submitFlag, '0') ? 'bj.ship.notReturnedCompany' : 'bj.ship.returnedCompany'),
]

/**
 * Built per receipt, because the line about the return appears just for receipts that have to go
 * back. With receiptReturnTypeId 3 it follows the type of the return form; with 2 it's left out
 * entirely.
 */
const particulars = basicsTab(
  (receipt) => [
    ['bj.ship.inStoreNo', 'inStoreNo'],
    ['common.vessel', 'vesselName'],
    ['cg.pSparepart.sparepartList.deptName', 'deptName'],
    ['cg.applydetails.applUserName', 'applUserName'],
    ['bj.ship.vendorName', 'vendorName'],
    ['bj.ship.supplyPlace', 'supplyPlace'],
    ['bj.ship.supplyDate', 'supplyDate'],
    ['bj.ship.returnFormReceipt', 'receiptReturnTypeName'],
    ...(isReturnable(receipt) ? [isReturned] : []),
    ['bj.ship.acceptUser', 'acceptUser'],
  ],
  billBasicsOptions,
)

/**
 * The title and the other common parts come from sparePartWith, which the requisitions use as
 * well, so changes to that helper show on both screens. The lines here are particular to a supply
 * and compare the quantities purchased, approved, stored and still open.
 */
const sparePart = sparePartWith([
  beside(['cg.cgsparedetail.spCode', 'spCode'], ['cg.cgsmadetail.brandName', 'brandName']),
  beside(
    ['bj.deviceManual.measurementUnit', 'measurementUnit'],
    ['navigation.shipSupply.purchaseQuantity', 'purchaseQuantity'],
  ),
  beside(
    ['navigation.shipSupply.checkQuantity', quantity('verifyQuantity')],
    ['navigation.shipSupply.inStoreQuantity', quantity('inStoreQuantity')],
  ),
  beside(['navigation.shipSupply.notInStoreQuantity', quantity('notInStoreQuantity')], files),
  ['route.storageLocation', 'locationName'],
  ['bj.addApplyDetailTable.remark', 'description'],
])

/**
 * Reads the two names from the whole supply and not from a line, so all its lines get the same
 * title label.
 */
function material({ deviceName, deviceNameEn }: Data): Card {
  // Gets both names and ';' as a second argument, whereas the requisitions pass a single name and
  // no second argument. The result then decides two things below: the title label and whether the
  // material code is shown.
  const specialLabel = materialLabelOf([deviceName, deviceNameEn], ';')
  // Used in both branches of the second line, so that the unit looks the same with or without the
  // material code.
  const unit: Cell = ['cg.cgsmadetail.measurementUnit', 'measurementUnit']
  // When there's a special label, the unit stands alone in its row. Otherwise the title has the
  // general label and the material code comes before the unit.
  return {
    title: [specialLabel ?? 'cg.cgsmadetail.materialName', 'materialName'],
    lines: [
      ['ma.specification', 'specification'],
      specialLabel ? unit : beside(['cg.cgsmadetail.materialCode', 'materialCode'], unit),
      beside(
        ['navigation.shipSupply.notInStoreQuantity', quantity('notInStoreQuantity')],
        ['cg.cgsparedetail.purchaseBrand', 'brandName'],
      ),
      beside(
        ['navigation.shipSupply.inStoreQuantity', quantity('inStoreQuantity')],
        ['navigation.shipSupply.purchaseQuantity', 'purchaseQuantity'],
      ),
      beside(['route.storageLocation', 'locationName'], files),
      ['bj.inventory.changeExplain', 'maDescription'],
      ['bj.addApplyDetailTable.remark', 'remark'],
    ],
  }
}

/**
 * Settings that both detail screens spread first, so a screen can override one by naming it
 * afterwards. The Pick type checks them against DetailDescription here, without asking for the
 * title and the other required parts.
 */
const supplied: Pick<DetailDescription, 'params' | 'transform' | 'approvalButtons'> = {
  // The route carries id, but the request wants inStoreId. A route with id 7 therefore fetches
  // with inStoreId 7. Without this step, the links from the lists and from a delivery of spare
  // parts would pass the wrong name.
  params: ({ id }) => ({ inStoreId: id }),
  transform: withLines,
  approvalButtons: noButtons,
}

/**
 * Reached from the list and also from the link in a delivery of spare parts, so renaming this
 * route or its id affects both. In histories, tabs comes after the spread, so 'always' holds for
 * the operations.
 */
export const SparesInStoreDetail = recordDetail({
  ...supplied,
  title: 'sparesSupplement.sparePartsShipDetail',
  fetchRecord: spareInStoreGetDetail,
  histories: { ...operationsByWorkflow(spareInStoreGetOperateHis), tabs: { operations: 'always' } },
  tabs: [particulars, linesTab('ma.shipSupplyDetails', device, sparePart)],
})

/**
 * Takes material as a function, because its labels depend on the fetched supply, whereas the
 * screen for spare parts passes a finished card to the same linesTab.
 */
export const MaterialInStoreDetail = recordDetail({
  ...supplied,
  title: 'ma.maInStoreDetail',
  fetchRecord: materialInStoreGetDetail,
  histories: { ...operationsByWorkflow(materialInStoreGetOperateHis), tabs: { operations: 'always' } },
  tabs: [particulars, linesTab('ma.shipSupplyDetails', materialType, material)],
})

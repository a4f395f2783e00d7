/*
 * Shows what a ship has in stock, as one list for spare parts and one for materials. Both are
 * built by `storeList` with a fixed starting query, and both filter by search text, ship,
 * department, kind and location. Neither opens a detail page, so the card has to show all there is
 * to see. A spare part has just the id of its unit, which `spareUnit` turns into text, while a
 * material brings the unit itself.
 */
import type { Call } from '@/api/call'
import {
  materialInventoryGetPage,
  materialLocationGetTree,
  spareInventoryGetPage,
  spareLocationGetTree,
  spareUnit,
} from '@/api/stores'
import { beside } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { departmentMenu, search, treeMenu } from '@/shared/lists/filters'
import { storeList } from './bills'
import { devices, materialTypes, oneShip, treeOf } from './trees'

/**
 * Makes the location filter for either list; they differ just in the call that loads the tree.
 * Spare parts and materials have separate trees, so each list must pass its own call. The function
 * given to `treeOf` builds the parameters of that call and makes a new object each time.
 */
const locations = (tree: Call) =>
  treeMenu(
    { locationId: 'locationId' },
    {
      title: 'ma.selectLocation',
      all: 'cg.allLocation',
      nodes: treeOf(tree, () => ({ locationFlag: '0' })),
      text: 'locationName',
    },
  )

/** A ship's stock of spare parts, with their locations. */
export const SpareInventory = storeList({
  title: 'sparesSupplement.sparePartsInventory',
  fetchPage: spareInventoryGetPage,
  query: {
    deviceStatusFlag: 1,
    queryType: '1',
    appType: 'app',
    status: '',
    brandName: '',
    bdate: '',
    edate: '',
    queryStatus: '',
    locationFlag: '',
  },
  filters: [
    search('bj.deviceManual.deviceStock'),
    oneShip,
    departmentMenu(),
    devices,
    locations(spareLocationGetTree),
  ],
  card: {
    title: raw('spName'),
    lines: [
      ['ma.specificationModel', 'specification'],
      beside(['sparesSupplement.delivery.systemNumber', 'systemCode'], ['ma.sparePartNumber', 'spCode']),
      beside(['ma.drawingNo', 'drawNumber'], ['ma.company', ({ measurementUnitId }) => spareUnit(measurementUnitId)]),
      beside(['ma.brand', 'brandName'], ['ma.stock', 'storeQuantity']),
      ['ma.location', 'locationName'],
    ],
  },
})

/** A ship's stock of materials, with their locations. */
export const MaterialInventory = storeList({
  title: 'ma.maInventory',
  fetchPage: materialInventoryGetPage,
  query: { maTypeName: '', maTypeCode: '', materielType: '', locationFlag: '', isImpa6: 0 },
  filters: [
    search('ma.materialStock'),
    oneShip,
    departmentMenu(),
    materialTypes(['maTypeId'], { deviceStatusFlag: '1' }),
    locations(materialLocationGetTree),
  ],
  card: {
    title: 'materialName',
    lines: [
      ['bj.inventory.specification', 'specification'],
      ['cg.cgsmadetail.materialCode', 'materialCode'],
      beside(['cg.cgsparedetail.measurementUnit', 'measurementUnit'], ['bj.deviceManual.brandName', 'brandName']),
      beside(['bj.deviceManual.storeQuantity', 'storeQuantity'], ['bj.deviceManual.locationId', 'locationName']),
    ],
  },
})

import type { Call } from '@/api/call'
import {
  materialInventoryGetPage,
  materialLocationGetTree,
  spareInventoryGetPage,
  spareLocationGetTree,
  spareUnit,
} from '@/api/stores'
import { asSent } from '@/shared/cells/values'
import { departmentMenu, firstShip, search, treeMenu } from '@/shared/lists/filters'
import { storeList } from './bills'
import { devices, materialTypes, treeOf } from './trees'

const locations = (tree: Call) =>
  treeMenu(
    { locationId: 'locationId' },
    {
      title: 'ma.selectLocation',
      all: 'bj.allLocations',
      nodes: treeOf(tree, () => ({ locationFlag: '0' })),
      text: 'locationName',
    },
  )

/** What a ship has of each spare part, and where. */
export const SpareInventory = storeList({
  title: 'sparesSupplement.sparePartsInventory',
  page: spareInventoryGetPage,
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
    firstShip(),
    departmentMenu(),
    devices,
    locations(spareLocationGetTree),
  ],
  card: {
    title: asSent('spName'),
    lines: [
      ['ma.specificationModel', 'specification'],
      [
        ['word.systemNo', 'systemCode'],
        ['word.partNo', 'spCode'],
      ],
      [
        ['ma.drawingNo', 'drawNumber'],
        ['word.unit', ({ measurementUnitId }) => spareUnit(measurementUnitId)],
      ],
      [
        ['word.brand', 'brandName'],
        ['bj.inventory.storeQuantity', 'storeQuantity'],
      ],
      ['word.storageLocation', 'locationName'],
    ],
  },
})

/** The same for materials. */
export const MaterialInventory = storeList({
  title: 'ma.maInventory',
  page: materialInventoryGetPage,
  query: { maTypeName: '', maTypeCode: '', materielType: '', locationFlag: '', isImpa6: 0 },
  filters: [
    search('ma.materialStock'),
    firstShip(),
    departmentMenu(),
    materialTypes(['maTypeId'], { deviceStatusFlag: '1' }),
    locations(materialLocationGetTree),
  ],
  card: {
    title: 'materialName',
    lines: [
      ['ma.specificationModel', 'specification'],
      ['word.materialCode', 'materialCode'],
      [
        ['word.unit', 'measurementUnit'],
        ['word.brand', 'brandName'],
      ],
      [
        ['bj.inventory.storeQuantity', 'storeQuantity'],
        ['word.storageLocation', 'locationName'],
      ],
    ],
  },
})

import type { Call, Data } from '@/api/call'
import { ownCompany } from '@/api/optionList'
import { shipOptionsWithoutAll } from '@/api/shared'
import {
  materialInventoryGetPage,
  materialLocationGetTree,
  materialTypeGetTree,
  spareDeviceGetTree,
  spareInventoryGetPage,
  spareLocationGetTree,
  spareUnit,
} from '@/api/stores'
import { departmentMenu, menu, optionsOf, search, treeMenu } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { asSent, firstOf } from '@/shared/records/values'

/** The stock is always that of one ship, at first of the user's first. */
const ship = menu('vesselId', shipOptionsWithoutAll, { start: () => shipOptionsWithoutAll()[0]?.value ?? '' })

/** The nodes of one ship. */
const treeOf = (tree: Call, query: () => object) =>
  optionsOf<Data>('vesselId', async (vesselId) => (await tree({ ...query(), vesselId })).data ?? [])

const inDevices = () => ({ ...ownCompany(), deviceStatusFlag: '1' })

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

/** What a ship has of each spare part, and where. */
export const SpareInventory = recordList({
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
    ship,
    departmentMenu(),
    treeMenu(
      { deviceId: 'deviceId', deviceTypeId: 'deviceTypeId' },
      {
        title: 'ma.selectEquipment',
        all: 'cg.allDevice',
        nodes: treeOf(spareDeviceGetTree, inDevices),
        text: firstOf('deviceName', 'deviceTypeName'),
      },
    ),
    locations(spareLocationGetTree),
  ],
  card: {
    title: asSent('spName'),
    colon: '：',
    lines: [
      ['ma.specificationModel', 'specification'],
      [
        ['sparesSupplement.delivery.systemNumber', 'systemCode'],
        ['ma.sparePartNumber', 'spCode'],
      ],
      [
        ['ma.drawingNo', 'drawNumber'],
        ['ma.company', ({ measurementUnitId }) => spareUnit(measurementUnitId)],
      ],
      [
        ['ma.brand', 'brandName'],
        ['ma.stock', 'storeQuantity'],
      ],
      ['ma.location', 'locationName'],
    ],
  },
})

/** The same for materials. */
export const MaterialInventory = recordList({
  title: 'ma.maInventory',
  page: materialInventoryGetPage,
  query: { maTypeName: '', maTypeCode: '', materielType: '', locationFlag: '', isImpa6: 0 },
  filters: [
    search('ma.materialStock'),
    ship,
    departmentMenu(),
    treeMenu(
      { maTypeId: 'maTypeId' },
      {
        title: 'ma.selectType',
        all: 'cg.allType',
        nodes: treeOf(materialTypeGetTree, inDevices),
        text: 'maTypeName',
      },
    ),
    locations(materialLocationGetTree),
  ],
  card: {
    title: 'materialName',
    colon: '：',
    lines: [
      ['bj.inventory.specification', 'specification'],
      ['cg.cgsmadetail.materialCode', 'materialCode'],
      [
        ['cg.cgsparedetail.measurementUnit', 'measurementUnit'],
        ['bj.deviceManual.brandName', 'brandName'],
      ],
      [
        ['bj.deviceManual.storeQuantity', 'storeQuantity'],
        ['bj.deviceManual.locationId', 'locationName'],
      ],
    ],
  },
})

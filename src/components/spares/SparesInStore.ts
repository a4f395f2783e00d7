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
import type { Cell } from '@/shared/cells/lines'
import { dates, departmentMenu, search, statuses } from '@/shared/lists/filters'
import { pendingQueue } from '@/shared/lists/queues'
import { onlyRead } from '@/shared/records/decisions'
import { operationsByWorkflow } from '@/shared/records/histories'
import { recordDetail, withLines, type DetailDescription } from '@/shared/records/recordDetail'
import { basics } from '@/shared/records/sections'
import { anyDepartment, aroundBill, billStatus, ship, storeList } from './bills'
import { device, files, linesTab, materialType, ownNameOf, quantity, sparePartWith } from './lines'

const noOrder = { order: '', orderColunm: '' }

const supply: Card = {
  title: 'deviceName',
  lines: [
    ['word.ship', 'vesselName'],
    ['word.supplyNo', 'inStoreNo'],
    [
      ['word.applicant', 'applUserName'],
      ['word.supplyDate', 'supplyDate'],
    ],
    ['bj.ship.acceptUser', 'acceptUser'],
  ],
  status: ['common.status', billStatus()],
}

const openSupply = (name: RouteName) => ({ inStoreId }: Data) => ({ name, query: { id: inStoreId } })

/** Spare parts that a supplier brought on board. */
export const SparesInStore = storeList({
  title: 'sparesSupplement.sparePartsShip',
  page: spareInStoreGetPage,
  query: noOrder,
  filters: [
    search('bj.deviceManual.deviceShipSupply'),
    pendingQueue(),
    ship,
    anyDepartment,
    statuses(spareInStoreStatusOptions, 'queryStatus'),
    dates('bdate', 'edate', 'word.date'),
  ],
  card: supply,
  opens: openSupply('SparesInStoreDetail'),
})

export const MaterialInStore = storeList({
  title: 'ma.materialShip',
  page: materialInStoreGetPage,
  query: { ...noOrder, queryType: '' },
  filters: [
    search('bj.supplyNoOrType'),
    ship,
    departmentMenu(),
    statuses(materialInStoreStatusOptions, 'queryStatus'),
    dates('bDate', 'eDate', 'word.date'),
  ],
  card: supply,
  opens: openSupply('MaterialInStoreDetail'),
})

/** Some suppliers' receipts have to go back to the company once they are signed. */
const isReturnable = ({ receiptReturnTypeId }: Data) => ['1', '3'].includes(String(receiptReturnTypeId))
const isReturned: Cell = [
  'sparesSupplement.whetherCompany',
  ({ submitFlag }) => t(String(submitFlag) === '0' ? 'bj.ship.notReturnedCompany' : 'bj.ship.returnedCompany'),
]

const particulars = basics(
  (receipt) => [
    ['word.supplyNo', 'inStoreNo'],
    ['common.vessel', 'vesselName'],
    ['word.department', 'deptName'],
    ['word.applicant', 'applUserName'],
    ['word.supplier', 'vendorName'],
    ['bj.ship.supplyPlace', 'supplyPlace'],
    ['word.supplyDate', 'supplyDate'],
    ['bj.ship.returnFormReceipt', 'receiptReturnTypeName'],
    ...(isReturnable(receipt) ? [isReturned] : []),
    ['bj.ship.acceptUser', 'acceptUser'],
  ],
  aroundBill,
)

const sparePart = sparePartWith([
  [
    ['word.partNo', 'spCode'],
    ['word.brand', 'brandName'],
  ],
  [
    ['word.unit', 'measurementUnit'],
    ['word.quantityOrdered', 'purchaseQuantity'],
  ],
  [
    ['word.quantityApproved', quantity('verifyQuantity')],
    ['word.quantityReceived', quantity('inStoreQuantity')],
  ],
  [['bj.outstanding', quantity('notInStoreQuantity')], files],
  ['word.storageLocation', 'locationName'],
  ['word.remarks', 'description'],
])

function material({ deviceName, deviceNameEn }: Data): Card {
  const ownName = ownNameOf([deviceName, deviceNameEn], ';')
  const unit: Cell = ['word.unit', 'measurementUnit']
  return {
    title: [ownName ?? 'word.material', 'materialName'],
    lines: [
      ['word.specification', 'specification'],
      ownName ? unit : [['word.materialCode', 'materialCode'], unit],
      [
        ['bj.outstanding', quantity('notInStoreQuantity')],
        ['bj.brandOrdered', 'brandName'],
      ],
      [
        ['word.quantityReceived', quantity('inStoreQuantity')],
        ['word.quantityOrdered', 'purchaseQuantity'],
      ],
      [['word.storageLocation', 'locationName'], files],
      ['word.description', 'maDescription'],
      ['word.remarks', 'remark'],
    ],
  }
}

const supplied: Pick<DetailDescription, 'asks' | 'unpack' | 'decided'> = {
  asks: ({ id }) => ({ inStoreId: id }),
  unpack: withLines,
  decided: onlyRead,
}

export const SparesInStoreDetail = recordDetail({
  ...supplied,
  title: 'sparesSupplement.sparePartsShipDetail',
  record: spareInStoreGetDetail,
  histories: { ...operationsByWorkflow(spareInStoreGetOperateHis), tabs: 'operationsAtOnce' },
  tabs: [particulars, linesTab('ma.shipSupplyDetails', device, sparePart)],
})

export const MaterialInStoreDetail = recordDetail({
  ...supplied,
  title: 'ma.maInStoreDetail',
  record: materialInStoreGetDetail,
  histories: { ...operationsByWorkflow(materialInStoreGetOperateHis), tabs: 'operationsAtOnce' },
  tabs: [particulars, linesTab('ma.shipSupplyDetails', materialType, material)],
})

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
import { costsAndDeliveries } from '@/shared/approval/ways'
import type { Card } from '@/shared/cells/card'
import { dates, search, statuses, type Filter } from '@/shared/lists/filters'
import { workQueue } from '@/shared/lists/queues'
import type { Options } from '@/shared/lists/useOptions'
import { onApprovalScreens } from '@/shared/records/decisions'
import { operationsByWorkflow } from '@/shared/records/histories'
import { recordDetail, withLines } from '@/shared/records/recordDetail'
import { filesCell, basics, linkCell, remark, type Section } from '@/shared/records/sections'
import { anyDepartment, aroundBill, billStatus, ship, storeList } from './bills'
import { device, linesTab, materialType } from './lines'

interface Deliveries {
  title: MessageKey
  page: Call
  order: string
  statuses: Options
  dates: Filter
  opens: RouteName
}

const deliveries = ({ title, page, order, opens, ...kind }: Deliveries) =>
  storeList({
    title,
    page,
    query: { orderColunm: '', order },
    filters: [
      search('sparesSupplement.delivery.placeHolder'),
      workQueue(),
      ship,
      anyDepartment,
      statuses(kind.statuses, 'queryStatus'),
      kind.dates,
    ],
    card: {
      title: 'title',
      lines: [
        ['word.ship', 'vesselName'],
        ['bj.apply.outStoreNo', 'outStoreNo'],
        ['word.preparedBy', 'makeUserName'],
        [
          ['bj.apply.outStoreType', 'outStoreType'],
          ['bj.apply.outStoreDate', 'outStoreDate'],
        ],
        ['bj.apply.outStoreContent', 'deviceName'],
      ],
      status: ['common.status', billStatus()],
    },
    opens: ({ outStoreId }) => ({ name: opens, query: { id: outStoreId } }),
  })

/** What was taken out of a ship's store. */
export const SparesDelivery = deliveries({
  title: 'sparesSupplement.spDelivery',
  page: spareDeliveryGetPage,
  order: 'desc',
  statuses: spareDeliveryStatusOptions,
  dates: dates('startDate', 'endDate', 'bj.apply.outStoreDate'),
  opens: 'SparesDeliveryDetail',
})

export const MaterialInDelivery = deliveries({
  title: 'materialSupplement.materialDelivery',
  page: materialDeliveryGetPage,
  order: '',
  statuses: materialDeliveryStatusOptions,
  dates: dates('bdate', 'edate', 'bj.apply.outStoreDate'),
  opens: 'MaterialInDeliveryDetail',
})

const particulars = (related: Section[] = []) =>
  basics(
    [
      ['bj.apply.outStoreNo', 'outStoreNo'],
      ['common.vessel', 'vesselName'],
      ['word.department', 'deptName'],
      ['word.preparedBy', 'makeUserName'],
      ['bj.apply.outStoreType', 'outStoreType'],
      ['word.title', 'title'],
      ['bj.apply.outStoreDate', 'outStoreDate'],
    ],
    {
      status: aroundBill.status,
      after: [...related, remark('remark'), filesCell('appendixId')],
    },
  )

/** A plan says what is in stock and what will be taken; later, the bill says what was taken and what was used. */
const isPlanned = ({ status }: Data) => ['1', '7'].includes(String(status))

function sparePart(delivery: Data): Card {
  const [first, second] = isPlanned(delivery)
    ? (['bj.inventory.storeQuantity', 'bj.deviceManual.outStoreQuantity'] as const)
    : (['bj.deviceManual.outStoreQuantity', 'bj.deviceManual.consumptionQuantity'] as const)
  return {
    title: ['word.sparePart', 'spName'],
    lines: [
      ['word.specification', 'specification'],
      [
        ['word.systemNo', 'systemCode'],
        ['word.component', 'partsDeviceName'],
      ],
      [
        ['word.partNo', 'spCode'],
        ['word.brand', 'brandName'],
      ],
      [
        ['word.unit', 'measurementUnit'],
        [first, 'storeQuantity'],
      ],
      [
        [second, 'outStoreQuantity'],
        ['bj.deviceManual.currentStore', 'outAfterQuantity'],
      ],
      ['word.storageLocation', 'locationName'],
      ['common.remark', 'description'],
    ],
  }
}

const material: Card = {
  title: ['word.material', 'materialName'],
  lines: [
    ['word.specification', 'specification'],
    [
      ['bj.inventory.spCode', 'materialCode'],
      ['word.brand', 'brandName'],
    ],
    [
      ['word.unit', 'measurementUnit'],
      ['bj.inventory.storeQuantity', 'storeQuantity'],
    ],
    [
      ['bj.deviceManual.outStoreQuantity', 'outStoreQuantity'],
      ['bj.deviceManual.currentStore', 'outAfterQuantity'],
    ],
    ['word.storageLocation', 'locationName'],
    ['word.description', 'maDescription'],
    ['common.remark', 'description'],
  ],
}

/** The supply with which came on board what was taken out of the store. */
const receivedWith = linkCell('word.relatedBills', 'inStoreNo', ({ outStoreTypeFlag, inStoreId }) =>
  String(outStoreTypeFlag) === '1' ? { name: 'SparesInStoreDetail', query: { id: inStoreId } } : undefined,
)

const decided = onApprovalScreens(costsAndDeliveries)

export const SparesDeliveryDetail = recordDetail({
  title: 'sparesSupplement.delivery.spDeliveryDetail',
  record: spareDeliveryGetDetail,
  unpack: withLines,
  histories: operationsByWorkflow(spareDeliveryGetOperateHis),
  decided,
  tabs: [particulars([receivedWith]), linesTab('bj.apply.theLibraryDetail', device, sparePart)],
})

export const MaterialInDeliveryDetail = recordDetail({
  title: 'materialSupplement.materialDeliveryDetail',
  record: materialDeliveryGetDetail,
  unpack: withLines,
  histories: operationsByWorkflow(materialDeliveryGetOperateHis),
  decided,
  tabs: [particulars(), linesTab('bj.apply.theLibraryDetail', materialType, material)],
})

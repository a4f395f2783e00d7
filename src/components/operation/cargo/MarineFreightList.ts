import {
  operationShippingBillInfoFindInfoById,
  operationShippingBillInfoGetPageByCondition,
  operationShippingBillInfoStatusOptions,
} from '@/api/operation'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basics } from '@/shared/records/sections'
import { cargoFilters, fileTab, maker } from './records'

export const MarineFreightList = recordList({
  title: 'operation.MarineFreightList',
  page: operationShippingBillInfoGetPageByCondition,
  filters: cargoFilters(operationShippingBillInfoStatusOptions),
  card: {
    title: 'vesselName',
    lines: [
      ['insp.own.voyage', 'voyage'],
      ['operation.OceanFreightInvoice', 'templateName'],
      ['cg.sparePurchase.remark', 'remarks'],
      ...maker,
    ],
    status: 'statusName',
  },
  opens: 'MarineFreightListDetail',
})

export const MarineFreightListDetail = recordDetail({
  title: 'operation.MarineFreightListDetail',
  record: operationShippingBillInfoFindInfoById,
  tabs: [
    basics([['navigation.shipSupply.shipName', 'vesselName'], ['insp.own.voyage', 'voyage'], ...maker]),
    fileTab('operation.OceanFreightInvoice', 'shippingBillId'),
  ],
})

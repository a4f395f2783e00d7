import {
  operationAmountHandoverInfoFindInfoById,
  operationAmountHandoverInfoGetPageByCondition,
  operationAmountHandoverInfoStatusOptions,
} from '@/api/operation'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basics } from '@/shared/records/sections'
import { cargoFilters, maker, sheetTab } from './records'

export const meteringInterchangeSheet = recordList({
  title: 'operation.MeteringInterchangeSheet',
  page: operationAmountHandoverInfoGetPageByCondition,
  filters: cargoFilters(operationAmountHandoverInfoStatusOptions),
  card: {
    title: 'vesselName',
    lines: [
      ['operation.MeteringInterchangeSheet', 'amountHandoverDoc'],
      ['dispatch.common.voyageUnit', 'voyage'],
      ['cg.sparePurchase.remark', 'remarks'],
      ...maker,
    ],
    status: 'statusName',
  },
  opens: 'meteringInterchangeSheetDetail',
})

export const meteringInterchangeSheetDetail = recordDetail({
  title: 'operation.MeteringInterchangeSheetDetail',
  record: operationAmountHandoverInfoFindInfoById,
  tabs: [
    basics([['navigation.shipSupply.shipName', 'vesselName'], ['dispatch.common.voyageUnit', 'voyage'], ...maker]),
    sheetTab('operation.MeteringInterchangeSheet'),
  ],
})

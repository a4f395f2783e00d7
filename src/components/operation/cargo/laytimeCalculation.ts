import {
  operationLaytimeCalculationInfoFindInfoById,
  operationLaytimeCalculationInfoGetPageByCondition,
  operationLaytimeCalculationInfoStatusOptions,
} from '@/api/operation'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basics } from '@/shared/records/sections'
import { cargoFilters, fileTab, maker } from './records'

export const laytimeCalculation = recordList({
  title: 'operation.LaytimeCalculation',
  page: operationLaytimeCalculationInfoGetPageByCondition,
  filters: cargoFilters(operationLaytimeCalculationInfoStatusOptions),
  card: {
    title: 'vesselName',
    lines: [
      ['insp.own.voyage', 'voyage'],
      ['operation.LaytimeCalulation', 'templateName'],
      ['cg.sparePurchase.remark', 'remarks'],
      ...maker,
    ],
    status: 'statusName',
  },
  opens: 'laytimeCalculationDetail',
})

export const laytimeCalculationDetail = recordDetail({
  title: 'operation.LaytimeCalculationDetail',
  record: operationLaytimeCalculationInfoFindInfoById,
  tabs: [
    basics([['navigation.shipSupply.shipName', 'vesselName'], ['insp.own.voyage', 'voyage'], ...maker]),
    fileTab('operation.LaytimeCalulation', 'laytimeCalculationId'),
  ],
})

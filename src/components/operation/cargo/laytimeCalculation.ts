import {
  operationLaytimeCalculationInfoFindInfoById,
  operationLaytimeCalculationInfoGetPageByCondition,
  operationLaytimeCalculationInfoStatusOptions,
} from '@/api/operation/cargo'
import { cargoRecord, uploaded } from './cargoRecord'

export const { list: laytimeCalculation, detail: laytimeCalculationDetail } = cargoRecord({
  title: 'operation.LaytimeCalculation',
  detailTitle: 'operation.LaytimeCalculationDetail',
  fetchPage: operationLaytimeCalculationInfoGetPageByCondition,
  fetchRecord: operationLaytimeCalculationInfoFindInfoById,
  statuses: operationLaytimeCalculationInfoStatusOptions,
  opens: 'laytimeCalculationDetail',
  named: ['operation.LaytimeCalulation', 'templateName'],
  document: uploaded('laytimeCalculationId'),
  voyageFirst: 'insp.own.voyage',
})

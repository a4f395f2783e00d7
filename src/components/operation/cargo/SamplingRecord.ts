import {
  operationSamplingRecordInfoFindInfoById,
  operationSamplingRecordInfoGetPageByCondition,
  operationSamplingRecordInfoStatusOptions,
} from '@/api/operation/cargo'
import { cargoRecord, sheet } from './cargoRecord'

export const { list: SamplingRecord, detail: SamplingRecordDetail } = cargoRecord({
  title: 'operation.SamplingRecord',
  detailTitle: 'operation.SamplingRecordDetail',
  fetchPage: operationSamplingRecordInfoGetPageByCondition,
  fetchRecord: operationSamplingRecordInfoFindInfoById,
  statuses: operationSamplingRecordInfoStatusOptions,
  opens: 'SamplingRecordDetail',
  named: ['operation.SamplingRecordAviationFuelShipTransportation', 'sailingPlanTemplateName'],
  document: sheet,
})

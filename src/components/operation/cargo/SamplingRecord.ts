/*
 * Obtains the list and the detail screen of the sampling records from one call of cargoRecord, so
 * both share their calls, titles and document.
 */
import {
  operationSamplingRecordInfoFindInfoById,
  operationSamplingRecordInfoGetPageByCondition,
  operationSamplingRecordInfoStatusOptions,
} from '@/api/operation/cargo'
import { cargoRecord, filledTemplate } from './cargoRecord'

/**
 * The document's name comes from sailingPlanTemplateName, and its content from the filled
 * template.
 */
export const { list: SamplingRecord, detail: SamplingRecordDetail } = cargoRecord({
  title: 'operation.SamplingRecord',
  detailTitle: 'operation.SamplingRecordDetail',
  fetchPage: operationSamplingRecordInfoGetPageByCondition,
  fetchRecord: operationSamplingRecordInfoFindInfoById,
  statuses: operationSamplingRecordInfoStatusOptions,
  opens: 'SamplingRecordDetail',
  documentName: ['operation.SamplingRecordAviationFuelShipTransportation', 'sailingPlanTemplateName'],
  document: filledTemplate,
})

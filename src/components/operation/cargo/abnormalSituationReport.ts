/*
 * Sets up the list and the detail screen of one cargo paper through cargoRecord, which builds both
 * from the same labels, so the two screens stay in step.
 */
import {
  operationAbnormalReportInfoFindInfoById,
  operationAbnormalReportInfoGetPageByCondition,
  operationAbnormalReportInfoStatusOptions,
} from '@/api/operation/cargo'
import { cargoRecord, uploadedDocument } from './cargoRecord'

/**
 * The file is looked up by abnormalReportId. As voyageFirst is not set, the card shows the
 * document's name before the voyage.
 */
export const { list: abnormalSituationReport, detail: abnormalSituationReportDetail } = cargoRecord({
  title: 'operation.AbnormalSituationReport',
  detailTitle: 'operation.AbnormalSituationReportDetail',
  fetchPage: operationAbnormalReportInfoGetPageByCondition,
  fetchRecord: operationAbnormalReportInfoFindInfoById,
  statuses: operationAbnormalReportInfoStatusOptions,
  opens: 'abnormalSituationReportDetail',
  documentName: ['operation.AbnormalSituationReport', 'templateName'],
  document: uploadedDocument('abnormalReportId'),
  placeholder: 'operation.remark58',
})

import {
  operationAbnormalReportInfoFindInfoById,
  operationAbnormalReportInfoGetPageByCondition,
  operationAbnormalReportInfoStatusOptions,
} from '@/api/operation/cargo'
import { cargoRecord, uploaded } from './cargoRecord'

export const { list: abnormalSituationReport, detail: abnormalSituationReportDetail } = cargoRecord({
  title: 'operation.AbnormalSituationReport',
  detailTitle: 'operation.AbnormalSituationReportDetail',
  fetchPage: operationAbnormalReportInfoGetPageByCondition,
  fetchRecord: operationAbnormalReportInfoFindInfoById,
  statuses: operationAbnormalReportInfoStatusOptions,
  opens: 'abnormalSituationReportDetail',
  named: ['operation.AbnormalSituationReport', 'templateName'],
  document: uploaded('abnormalReportId'),
  placeholder: 'operation.remark58',
})

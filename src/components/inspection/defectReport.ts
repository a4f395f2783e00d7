/*
 * Lists the defect reports of ships and shows one of them. The lines of the cards and the tabs
 * come from shared definitions for problems.
 */
import {
  defectReportFindInfoById,
  defectReportFindPage,
  defectReportStatusOptions,
} from '@/api/inspection'
import { problemLines, problemTabs } from './problems'
import { reportDetail } from './reportDetail'
import { byStatusAndDate, reportList } from './reportList'

/** Reports of defects of a ship itself. */
export const defectReport = reportList({
  title: 'insp.title.defectReport',
  fetchPage: defectReportFindPage,
  sheet: byStatusAndDate(defectReportStatusOptions, ['reportDateStart', 'reportDateEnd'], 'insp.common.reportDate'),
  lines: problemLines,
  opens: 'defectReportDetail',
})

/**
 * `problemTabs` is told under which field names this kind of report keeps the description, type
 * and measures.
 */
export const defectReportDetail = reportDetail({
  title: 'insp.supply.DefectreportDetail',
  fetchRecord: defectReportFindInfoById,
  tabs: problemTabs({ description: 'description', type: 'typeName', measures: 'measuresAdopted' }),
})

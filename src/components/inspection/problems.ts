import {
  defectReportFindInfoById,
  defectReportFindPage,
  defectReportStatusOptions,
  problemChecklistFindInfoById,
  problemChecklistFindPage,
  problemChecklistStatusOptions,
} from '@/api/inspection'
import type { Line } from '@/shared/records/lines'
import { childCards, type RecordTab } from '@/shared/records/sections'
import { day } from '@/shared/records/values'
import { filesOfLine, reportBasics, reportDetail } from './reportDetail'
import { byStatusAndDate, reportList } from './reportList'

// Problem checklists and defect reports differ in little more than the names of their fields.

const lines: Line[] = [
  ['cg.parity.vesselName', 'vesselName'],
  ['insp.filter.checkType', 'inspectionTypeName'],
  [
    ['insp.supply.responsibleDepartment', 'deptName'],
    ['insp.common.checkDate', day('inspectionDate')],
  ],
  [
    ['insp.own.reporter', 'reporter'],
    ['insp.common.reportDate', day('reportDate')],
  ],
]

const tabs = (fields: { description: string; type: string; measures: string }): RecordTab[] => [
  reportBasics([
    ['cg.parity.vesselName', 'vesselName'],
    ['insp.supply.responsibleDepartment', 'deptName'],
    ['insp.outside.reportPerson', 'reporter'],
    ['insp.supply.reportDate', day('reportDate')],
    ['wb.inspection.checkType', 'inspectionTypeName'],
    ['insp.filter.checkDate', day('inspectionDate')],
  ]),
  {
    title: 'insp.common.tabDefect',
    sections: [
      childCards('details', {
        title: ['insp.supply.defectDescription', fields.description],
        lines: [
          ['insp.supply.questionType', fields.type],
          ['insp.supply.handlingOpinions', 'handlingOpinions'],
          ['insp.supply.measures', fields.measures],
          filesOfLine,
        ],
      }),
    ],
  },
]

export const listQuestions = reportList({
  title: 'insp.title.listQuestions',
  page: problemChecklistFindPage,
  sheet: byStatusAndDate(problemChecklistStatusOptions, ['inspectionDateStart', 'inspectionDateStartEnd']),
  lines,
  opens: 'listQuestionsDetail',
})

export const listQuestionsDetail = reportDetail({
  title: 'insp.supply.questionDetailList',
  record: problemChecklistFindInfoById,
  tabs: tabs({ description: 'defectDesc', type: 'problemTypeName', measures: 'measures' }),
})

export const defectReport = reportList({
  title: 'insp.title.defectReport',
  page: defectReportFindPage,
  sheet: byStatusAndDate(defectReportStatusOptions, ['reportDateStart', 'reportDateEnd'], 'insp.common.reportDate'),
  lines,
  opens: 'defectReportDetail',
})

export const defectReportDetail = reportDetail({
  title: 'insp.supply.DefectreportDetail',
  record: defectReportFindInfoById,
  tabs: tabs({ description: 'description', type: 'typeName', measures: 'measuresAdopted' }),
})

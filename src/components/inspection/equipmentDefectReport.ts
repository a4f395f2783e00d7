import {
  equipmentDefectReportFindInfoById,
  equipmentDefectReportFindPage,
  equipmentDefectReportStatusOptions,
} from '@/api/inspection'
import { day } from '@/shared/cells/values'
import { reporter } from '@/shared/cells/whoAndWhen'
import { childCards, heading, textBlock, when } from '@/shared/records/sections'
import { filesOfLine, reportBasics, reportDetail } from './reportDetail'
import { byStatusAndDate, reportList } from './reportList'

/** What is wrong with a ship's equipment. */
export const equipmentDefectReport = reportList({
  title: 'insp.title.equipmentDefectReport',
  page: equipmentDefectReportFindPage,
  sheet: byStatusAndDate(
    equipmentDefectReportStatusOptions,
    ['reportDateStart', 'reportDateEnd'],
    'word.reportDate',
  ),
  lines: [
    ['word.ship', 'vesselName'],
    ['word.inspectionType', 'typeName'],
    [
      ['insp.supply.responsibleDepartment', 'deptName'],
      ['insp.filter.checkDate', day('checkDate')],
    ],
    reporter(),
  ],
  opens: 'equipmentDefectReportDetail',
})

export const equipmentDefectReportDetail = reportDetail({
  title: 'insp.title.equipmentDefectReportDetail',
  record: equipmentDefectReportFindInfoById,
  tabs: [
    reportBasics([
      ['word.ship', 'vesselName'],
      ['insp.supply.responsibleDepartment', 'deptName'],
      ...reporter(),
      ['word.inspectionType', 'typeName'],
      ['insp.filter.checkDate', day('inspectionDate')],
      ['insp.supply.captain', 'captain'],
      ['word.equipment', 'equipmentName'],
      ['word.model', 'equipmentModel'],
      ['insp.supply.equipmentManufacturer', 'equipmentManufacturer'],
      ['insp.supply.equipmentNumber', 'deviceNumber'],
    ]),
    {
      title: 'insp.common.tabDefect',
      sections: [
        ...when(({ details }) => details?.length, [heading('insp.common.tabDefect')]),
        childCards('details', {
          title: ['insp.supply.defectDescription', 'defectDesc'],
          lines: [
            ['insp.supply.defectType', 'defectTypeName'],
            ['insp.supply.causeAnalysis', 'defectAnalysis'],
            ['insp.supply.measures', 'repairMeasures'],
            ['insp.supply.solveProblem', 'solveProblem'],
            ['insp.supply.rectificationMethods', 'rectificationMethod'],
            filesOfLine,
          ],
        }),
        ...when(({ responsibleDeptConclusion }) => responsibleDeptConclusion, [
          textBlock('responsibleDeptConclusion', 'insp.supply.conclusionResponsibleDepartment'),
        ]),
        ...when(({ responsibleDeptResolvedResults }) => responsibleDeptResolvedResults, [
          textBlock('responsibleDeptResolvedResults', 'insp.supply.responsibleDepartmentResolutionResults'),
        ]),
      ],
    },
  ],
})

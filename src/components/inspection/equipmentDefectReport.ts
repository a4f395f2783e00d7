/*
 * Lists the reports of defects in equipment and shows one with the data of the device and its
 * defects. The shared builders supply the frame, with filters for status and report date. A card
 * opens the detail by its name, and the detail adds headings and conclusions only where the report
 * has something to put there.
 */
import {
  equipmentDefectReportFindInfoById,
  equipmentDefectReportFindPage,
  equipmentDefectReportStatusOptions,
} from '@/api/inspection'
import { beside } from '@/shared/cells/lines'
import { dateOnly } from '@/shared/cells/values'
import { childCards, heading, textBlock, when } from '@/shared/records/sections'
import { defectFiles, reportBasics, reportDetail } from './reportDetail'
import { byStatusAndDate, reportList } from './reportList'

/** Reports of defects in a ship's equipment. */
export const equipmentDefectReport = reportList({
  title: 'insp.title.equipmentDefectReport',
  fetchPage: equipmentDefectReportFindPage,
  sheet: byStatusAndDate(
    equipmentDefectReportStatusOptions,
    ['reportDateStart', 'reportDateEnd'],
    'insp.common.reportDate',
  ),
  lines: [
    ['cg.parity.vesselName', 'vesselName'],
    ['insp.filter.checkType', 'typeName'],
    beside(['insp.supply.responsibleDepartment', 'deptName'], ['insp.common.checkDate', dateOnly('checkDate')]),
    beside(['insp.own.reporter', 'reporter'], ['insp.common.reportDate', dateOnly('reportDate')]),
  ],
  opens: 'equipmentDefectReportDetail',
})

/**
 * The second tab is put together from conditional parts. `when` takes a test of the report and the
 * sections that depend on it, and the spread sets these among the others in order. The heading
 * depends on `details?.length`, so a missing list and an empty one both leave it out. The
 * conclusion and the results of the responsible department each have a test of their own: a report
 * with a conclusion but no results shows just the first block. An empty string counts as nothing,
 * so no title stands above an empty text.
 */
export const equipmentDefectReportDetail = reportDetail({
  title: 'insp.title.equipmentDefectReportDetail',
  fetchRecord: equipmentDefectReportFindInfoById,
  tabs: [
    reportBasics([
      ['cg.parity.vesselName', 'vesselName'],
      ['insp.supply.responsibleDepartment', 'deptName'],
      ['insp.outside.reportPerson', 'reporter'],
      ['insp.supply.reportDate', dateOnly('reportDate')],
      ['wb.inspection.checkType', 'typeName'],
      ['insp.filter.checkDate', dateOnly('inspectionDate')],
      ['home.length', 'captain'],
      ['bj.deviceManagement.deviceName', 'equipmentName'],
      ['bj.deviceManagement.deviceModel', 'equipmentModel'],
      ['insp.supply.equipmentManufacturer', 'equipmentManufacturer'],
      ['insp.supply.equipmentNumber', 'deviceNumber'],
    ]),
    {
      title: 'insp.supply.defects',
      sections: [
        ...when(({ details }) => details?.length, [heading('insp.common.tabDefect')]),
        childCards('details', {
          title: ['insp.supply.defectDescription', 'defectDesc'],
          lines: [
            ['insp.supply.defectType', 'defectTypeName'],
            ['insp.supply.eqiupCauseAnalysis', 'defectAnalysis'],
            ['insp.supply.measures', 'repairMeasures'],
            ['insp.supply.solveProblem', 'solveProblem'],
            ['insp.supply.rectificationMethods', 'rectificationMethod'],
            defectFiles,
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

import { beside, type Line } from '@/shared/cells/lines'
import { dateOnly } from '@/shared/cells/values'
import { childCards, type RecordTab } from '@/shared/records/sections'
import { defectFiles, reportBasics } from './reportDetail'

// Problem checklists and defect reports differ in little more than the names of their fields.

export const problemLines: Line[] = [
  ['cg.parity.vesselName', 'vesselName'],
  ['insp.filter.checkType', 'inspectionTypeName'],
  beside(['insp.supply.responsibleDepartment', 'deptName'], ['insp.common.checkDate', dateOnly('inspectionDate')]),
  beside(['insp.own.reporter', 'reporter'], ['insp.common.reportDate', dateOnly('reportDate')]),
]

export const problemTabs = (fields: { description: string; type: string; measures: string }): RecordTab[] => [
  reportBasics([
    ['cg.parity.vesselName', 'vesselName'],
    ['insp.supply.responsibleDepartment', 'deptName'],
    ['insp.outside.reportPerson', 'reporter'],
    ['insp.supply.reportDate', dateOnly('reportDate')],
    ['wb.inspection.checkType', 'inspectionTypeName'],
    ['insp.filter.checkDate', dateOnly('inspectionDate')],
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
          defectFiles,
        ],
      }),
    ],
  },
]

import type { Line } from '@/shared/cells/lines'
import { day } from '@/shared/cells/values'
import { reporter } from '@/shared/cells/whoAndWhen'
import { childCards, type RecordTab } from '@/shared/records/sections'
import { filesOfLine, reportBasics } from './reportDetail'

// Problem checklists and defect reports differ in little more than the names of their fields.

export const problemLines: Line[] = [
  ['word.ship', 'vesselName'],
  ['word.inspectionType', 'inspectionTypeName'],
  [
    ['insp.supply.responsibleDepartment', 'deptName'],
    ['insp.filter.checkDate', day('inspectionDate')],
  ],
  reporter(),
]

export const problemTabs = (fields: { description: string; type: string; measures: string }): RecordTab[] => [
  reportBasics([
    ['word.ship', 'vesselName'],
    ['insp.supply.responsibleDepartment', 'deptName'],
    ...reporter(),
    ['word.inspectionType', 'inspectionTypeName'],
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

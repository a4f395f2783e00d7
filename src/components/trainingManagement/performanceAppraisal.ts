import {
  appraisalQuarterOptions,
  appraisalStatusOptions,
  appraisalYearOptions,
  performanceAppraisalGetDetail,
  performanceAppraisalGetPage,
} from '@/api/staff'
import { accent } from '@/shared/cells/lines'
import { asSent } from '@/shared/cells/values'
import { maker } from '@/shared/cells/whoAndWhen'
import { menu, plainDates } from '@/shared/lists/filters'
import { decidedHere, officeRecord, remarks } from '@/shared/records/officeRecord'
import { basics, filesCell } from '@/shared/records/sections'
import { staffList } from './staffList'
import { templateTab } from './templateTab'

export const performanceAppraisal = staffList({
  title: 'route.performanceAppraisal',
  placeholder: 'trainingManagement.nameOrPosition',
  page: performanceAppraisalGetPage,
  filters: [
    menu('status', appraisalStatusOptions, { renewed: true }),
    menu('assessmentYears', appraisalYearOptions, { renewed: true }),
    menu('assessmentQuarter', appraisalQuarterOptions, { renewed: true }),
    plainDates('formDateStart', 'formDateEnd'),
  ],
  card: {
    title: ['common.name', asSent('name')],
    lines: [
      ['trainingManagement.Position', asSent('theirJobs')],
      [
        ['trainingManagement.YearOfAssessment', asSent('assessmentYears')],
        ['trainingManagement.AssessmentQuarter', asSent('assessmentQuarter')],
      ],
      ['trainingManagement.FileName', asSent('templateName')],
      maker(asSent('preparedBy'), asSent('formDate')),
    ],
    status: ['common.status', asSent('statusName'), accent],
  },
  opens: 'performanceAppraisalInfo',
})

export const performanceAppraisalInfo = officeRecord({
  title: 'route.performanceAppraisalInfo',
  record: performanceAppraisalGetDetail,
  decided: decidedHere,
  tabs: [
    basics(
      [
        ['trainingManagement.YearOfAssessment', 'assessmentYears'],
        ['trainingManagement.AssessmentQuarter', 'assessmentQuarter'],
        ...maker(),
        ['trainingManagement.Position', 'theirJobs'],
        ['common.name', 'name'],
      ],
      { after: [remarks, filesCell()] },
    ),
    templateTab(['word.uploaded', asSent('createDate')], ['word.fileSize', asSent('appendixSize')]),
  ],
})

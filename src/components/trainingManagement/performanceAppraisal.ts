import {
  appraisalQuarterOptions,
  appraisalStatusOptions,
  appraisalYearOptions,
  performanceAppraisalGetDetail,
  performanceAppraisalGetPage,
} from '@/api/staff'
import { accent } from '@/shared/cells/lines'
import { maker } from '@/shared/cells/maker'
import { asSent } from '@/shared/cells/values'
import { menu, plainDates } from '@/shared/lists/filters'
import { decidedHere, officeFiles, officeBasics, officeRecord, remarks } from '@/shared/records/officeRecord'
import { staffList } from './staffList'
import { templateTab } from './templateTab'

export const performanceAppraisal = staffList({
  title: 'route.performanceAppraisal',
  placeholder: 'zs.common.trainingManagementSearch01',
  page: performanceAppraisalGetPage,
  filters: [
    menu('status', appraisalStatusOptions, { renewed: true }),
    menu('assessmentYears', appraisalYearOptions, { renewed: true }),
    menu('assessmentQuarter', appraisalQuarterOptions, { renewed: true }),
    plainDates('formDateStart', 'formDateEnd'),
  ],
  card: {
    title: ['trainingManagement.fullName', asSent('name')],
    lines: [
      ['trainingManagement.Position', asSent('theirJobs')],
      [
        ['trainingManagement.YearOfAssessment', asSent('assessmentYears')],
        ['trainingManagement.AssessmentQuarter', asSent('assessmentQuarter')],
      ],
      ['trainingManagement.FileName', asSent('templateName')],
      maker(asSent('preparedBy'), asSent('formDate')),
    ],
    status: ['trainingManagement.state', asSent('statusName'), accent],
  },
  opens: 'performanceAppraisalInfo',
})

export const performanceAppraisalInfo = officeRecord({
  title: 'route.performanceAppraisalInfo',
  record: performanceAppraisalGetDetail,
  decided: decidedHere,
  namedBy: ['name', 'assessmentYears', 'assessmentQuarter'],
  tabs: [
    officeBasics(
      'statusName',
      [
        ['trainingManagement.YearOfAssessment', 'assessmentYears'],
        ['trainingManagement.AssessmentQuarter', 'assessmentQuarter'],
        ...maker(),
        ['trainingManagement.Position', 'theirJobs'],
        ['trainingManagement.fullName', 'name'],
      ],
      [remarks, officeFiles],
    ),
    templateTab(
      ['notice.noticeMainFileKey.upDate', asSent('createDate')],
      ['notice.noticeMainFileKey.size', asSent('appendixSize')],
    ),
  ],
})

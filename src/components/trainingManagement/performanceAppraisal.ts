import {
  appraisalQuarterOptions,
  appraisalStatusOptions,
  appraisalYearOptions,
  performanceAppraisalGetDetail,
  performanceAppraisalGetPage,
} from '@/api/staff'
import { createdBy } from '@/shared/cells/createdBy'
import { accent, beside } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { menu, wholeDays } from '@/shared/lists/filters'
import { officeBasicsTab, officeDialogButtons, officeFiles, officeRecord, remarks } from '@/shared/records/officeRecord'
import { staffList } from './staffList'
import { templateTab } from './templateTab'

export const performanceAppraisal = staffList({
  title: 'route.performanceAppraisal',
  placeholder: 'zs.common.trainingManagementSearch01',
  fetchPage: performanceAppraisalGetPage,
  filters: [
    menu('status', appraisalStatusOptions, { reloadOnReturn: true }),
    menu('assessmentYears', appraisalYearOptions, { reloadOnReturn: true }),
    menu('assessmentQuarter', appraisalQuarterOptions, { reloadOnReturn: true }),
    wholeDays('formDateStart', 'formDateEnd'),
  ],
  card: {
    title: ['trainingManagement.fullName', raw('name')],
    lines: [
      ['trainingManagement.Position', raw('theirJobs')],
      beside(
        ['trainingManagement.YearOfAssessment', raw('assessmentYears')],
        ['trainingManagement.AssessmentQuarter', raw('assessmentQuarter')],
      ),
      ['trainingManagement.FileName', raw('templateName')],
      beside(...createdBy(raw('preparedBy'), raw('formDate'))),
    ],
    status: ['trainingManagement.state', raw('statusName'), accent],
  },
  opens: 'performanceAppraisalInfo',
})

export const performanceAppraisalInfo = officeRecord({
  title: 'route.performanceAppraisalInfo',
  fetchRecord: performanceAppraisalGetDetail,
  approvalButtons: officeDialogButtons,
  namedBy: ['name', 'assessmentYears', 'assessmentQuarter'],
  tabs: [
    officeBasicsTab(
      'statusName',
      [
        ['trainingManagement.YearOfAssessment', 'assessmentYears'],
        ['trainingManagement.AssessmentQuarter', 'assessmentQuarter'],
        ...createdBy(),
        ['trainingManagement.Position', 'theirJobs'],
        ['trainingManagement.fullName', 'name'],
      ],
      [remarks, officeFiles],
    ),
    templateTab(
      ['notice.noticeMainFileKey.upDate', raw('createDate')],
      ['notice.noticeMainFileKey.size', raw('appendixSize')],
    ),
  ],
})

import {
  monitorSecurityFeeApplyGetPageByCondition,
  monitorSecurityFeeApplyGetSecurityFeeApply,
  monitorSecurityFeeApplyStatusOptions,
  securityDeptOptions,
} from '@/api/sea'
import { approvalState } from '@/shared/cells/approvalState'
import { applicant } from '@/shared/cells/whoAndWhen'
import { menu, statuses } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { seaFilters } from './filters'
import { costBasics, yuan } from './safetyCosts'

/** What the departments want to spend on safety. */
export const costApplication = recordList({
  title: 'sea.costApplication',
  page: monitorSecurityFeeApplyGetPageByCondition,
  filters: seaFilters(
    'word.noOrName',
    menu('deptId', securityDeptOptions, { afterReset: { deptId: '' } }),
    statuses(monitorSecurityFeeApplyStatusOptions),
  ),
  card: {
    title: ['word.applicationNo', 'code'],
    lines: [
      ['word.department', 'deptName'],
      ['sea.subject', 'subjectDetailName'],
      ['sea.originIncident', 'reason'],
      ['word.budgetAmount', 'estAmount'],
      applicant('applyUser'),
    ],
    status: approvalState(),
  },
  opens: 'costApplicationDetail',
})

export const costApplicationDetail = recordDetail({
  title: 'sea.costApplicationDetail',
  record: monitorSecurityFeeApplyGetSecurityFeeApply,
  tabs: [
    costBasics([
      ['word.applicationNo', 'code'],
      ['word.department', 'deptName'],
      yuan,
      ...applicant('applyUser'),
      ['word.budgetAmount', 'estAmount'],
      ['sea.subject', 'subjectDetailName'],
      ['sea.originIncident', 'reason'],
    ]),
  ],
})

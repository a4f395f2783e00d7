/*
 * Shows requests for safety money as a searchable list and, for a chosen one, as a detail page.
 * The list takes its pages from one server call and opens the detail by its screen name. The
 * detail fetches the single record and puts it on one tab. Both read the same record fields, such
 * as `code`, `estAmount` and `reason`, so a renamed field must be changed in both.
 */
import {
  monitorSecurityFeeApplyGetPageByCondition,
  monitorSecurityFeeApplyGetSecurityFeeApply,
  monitorSecurityFeeApplyStatusOptions,
  securityDeptOptions,
} from '@/api/sea'
import { approvalState } from '@/shared/cells/approvalState'
import { beside } from '@/shared/cells/lines'
import { menu, statuses } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { seaFilters } from './filters'
import { costBasics, yuan } from './safetyCosts'

/** What the departments want to spend on safety. */
export const costApplication = recordList({
  title: 'sea.costApplication',
  fetchPage: monitorSecurityFeeApplyGetPageByCondition,
  filters: seaFilters(
    'sea.applUserNameNo',
    menu('deptId', securityDeptOptions, { resetTo: { deptId: '' } }),
    statuses(monitorSecurityFeeApplyStatusOptions),
  ),
  card: {
    title: ['navigation.application.sparepartno', 'code'],
    lines: [
      ['cost.paymentRequest.dept', 'deptName'],
      ['sea.subject', 'subjectDetailName'],
      ['sea.originIncident', 'reason'],
      ['sea.budgemoney', 'estAmount'],
      beside(['sea.applUserName', 'applyUser'], ['sea.applDate', 'applyDate']),
    ],
    status: approvalState(),
  },
  opens: 'costApplicationDetail',
})

/**
 * `costBasics` adds the status, the remark and the attached files, so they aren't among these
 * cells. `estAmount` has a different label here than on the card.
 */
export const costApplicationDetail = recordDetail({
  title: 'sea.costApplicationDetail',
  fetchRecord: monitorSecurityFeeApplyGetSecurityFeeApply,
  tabs: [
    costBasics([
      ['navigation.application.sparepartno', 'code'],
      ['cost.paymentRequest.dept', 'deptName'],
      yuan,
      ['sea.applUserName', 'applyUser'],
      ['sea.applDate', 'applyDate'],
      ['cw.inOperation.budgetAmount', 'estAmount'],
      ['sea.subject', 'subjectDetailName'],
      ['sea.originIncident', 'reason'],
    ]),
  ],
})

import {
  securityCheckNoticeFindInfoById,
  securityCheckNoticeFindPage,
  securityCheckNoticeTypeOptions,
  selfInspectionStatusOptions,
} from '@/api/inspection'
import { approvalState } from '@/shared/cells/approvalState'
import { sentTwin } from '@/shared/cells/values'
import { maker } from '@/shared/cells/whoAndWhen'
import { chips, dateRange } from '@/shared/lists/filters'
import { onlyShown } from '@/shared/records/decisions'
import { filesCell } from '@/shared/records/sections'
import { userInfo } from '@/utils/session'
import { reportBasics, reportDetail } from './reportDetail'
import { reportList } from './reportList'

/** The company tells a ship that it will be inspected. */
export const safetyInspectionNoticeList = reportList({
  title: 'insp.supply.safetyInspectionNotice',
  placeholder: 'insp.supply.safetyInspecNoticePla',
  page: securityCheckNoticeFindPage,
  query: () => ({ companyId: userInfo().compId ?? '' }),
  sheet: [
    chips('status', 'common.status', selfInspectionStatusOptions, { start: {} }),
    chips('checkTypeId', 'word.inspectionType', securityCheckNoticeTypeOptions, { start: {} }),
    dateRange('formDateStart', 'formDateEnd', 'word.preparationDate'),
  ],
  lines: [
    [
      ['word.ship', 'vesselName'],
      ['word.inspectionType', 'type'],
    ],
    [
      ['insp.supply.checkGroupLeader', 'groupLeader'],
      ['insp.filter.checkDate', 'checkDate'],
    ],
    maker(),
  ],
  status: approvalState('status', sentTwin),
  opens: 'safetyInspectionNoticeDetail',
})

export const safetyInspectionNoticeDetail = reportDetail({
  title: 'insp.supply.safetyInspectionNoticeDetail',
  record: securityCheckNoticeFindInfoById,
  ...onlyShown,
  tabs: [
    reportBasics(
      [
        ['word.ship', 'vesselName'],
        ['word.inspectionType', 'typeName'],
        ...maker(),
        ['insp.supply.checkGroupLeader', 'groupLeader'],
        ['insp.supply.checkPeople', 'inspectionGroupMember'],
      ],
      filesCell('appendixIds', 'common.appends'),
    ),
  ],
})

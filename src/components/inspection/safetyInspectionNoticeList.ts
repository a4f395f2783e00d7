import {
  securityCheckNoticeFindInfoById,
  securityCheckNoticeFindPage,
  securityCheckNoticeTypeOptions,
  selfInspectionStatusOptions,
} from '@/api/inspection'
import { localized } from '@/lang'
import { approvalState } from '@/shared/cells/approvalState'
import { createdBy } from '@/shared/cells/createdBy'
import { beside } from '@/shared/cells/lines'
import { chips, dateRange } from '@/shared/lists/filters'
import { readOnly } from '@/shared/records/screenButtons'
import { filesCell } from '@/shared/records/sections'
import { userInfo } from '@/utils/session'
import { reportBasics, reportDetail } from './reportDetail'
import { reportList } from './reportList'

/** Notices that tell a ship of an inspection by the company. */
export const safetyInspectionNoticeList = reportList({
  title: 'insp.supply.safetyInspectionNotice',
  placeholder: 'insp.supply.safetyInspecNoticePla',
  fetchPage: securityCheckNoticeFindPage,
  query: () => ({ companyId: userInfo().compId ?? '' }),
  sheet: [
    chips('status', 'common.status', selfInspectionStatusOptions, { initial: {} }),
    chips('checkTypeId', 'insp.filter.checkType', securityCheckNoticeTypeOptions, { initial: {} }),
    dateRange('formDateStart', 'formDateEnd', 'cg.oilPurchase.makeDate'),
  ],
  lines: [
    beside(['cg.parity.vesselName', 'vesselName'], ['wb.inspection.checkType', 'type']),
    beside(['insp.supply.groupLeader', 'groupLeader'], ['insp.filter.checkDate', 'checkDate']),
    beside(...createdBy()),
  ],
  status: approvalState('status', localized),
  opens: 'safetyInspectionNoticeDetail',
})

export const safetyInspectionNoticeDetail = reportDetail({
  title: 'insp.supply.safetyInspectionNoticeDetail',
  fetchRecord: securityCheckNoticeFindInfoById,
  ...readOnly,
  tabs: [
    reportBasics(
      [
        ['cg.parity.vesselName', 'vesselName'],
        ['wb.inspection.checkType', 'typeName'],
        ...createdBy(),
        ['insp.supply.groupLeader', 'groupLeader'],
        ['insp.supply.checkPeople', 'inspectionGroupMember'],
      ],
      { title: 'crewManage.common.basicInfo', files: filesCell('appendixIds', 'common.appends') },
    ),
  ],
})

import type { Data } from '@/api/call'
import {
  securityCheckReportFindInfoById,
  securityCheckReportFindPage,
  securityCheckReportStatusOptions,
} from '@/api/inspection'
import { localized, t } from '@/lang'
import { approvalState } from '@/shared/cells/approvalState'
import { beside } from '@/shared/cells/lines'
import { dateOnly, joined } from '@/shared/cells/values'
import { dateRange, statuses } from '@/shared/lists/filters'
import { readOnly } from '@/shared/records/screenButtons'
import { filesCell, childCards, heading, textBlock, when } from '@/shared/records/sections'
import { userInfo } from '@/utils/session'
import { defectFiles, reportBasics, reportDetail } from './reportDetail'
import { reportList } from './reportList'

/** The results of the company's inspections of its ships. */
export const safetyInspectionReportList = reportList({
  title: 'insp.supply.safetyInspectionReport',
  placeholder: 'insp.supply.safeInspectReportPla',
  fetchPage: securityCheckReportFindPage,
  query: () => ({ companyId: userInfo().compId ?? '', orderColunm: '', order: '' }),
  sheet: [
    statuses(securityCheckReportStatusOptions, 'approveStatus'),
    dateRange('inspectionDateStart', 'inspectionDateEnd', 'insp.filter.checkDate'),
  ],
  lines: [
    ['cg.parity.vesselName', 'vesselName'],
    ['insp.supply.checkGroupLeader', 'inspectionGroupLeader'],
    beside(['insp.visit.portOfVisit', 'inspectionLocation'], ['insp.outside.defectNum', 'defectNum']),
    beside(['insp.outside.reportPerson', 'reporter'], ['insp.filter.checkDate', dateOnly('inspectionDate')]),
  ],
  status: approvalState('status', localized),
  opens: 'safetyInspectionReportDetail',
})

const hasDefects = ({ details }: Data) => !!details?.length
const isVerified = ({ verificationInstructions }: Data) => !!verificationInstructions

export const safetyInspectionReportDetail = reportDetail({
  title: 'insp.supply.safetyInspectionReportDetail',
  fetchRecord: securityCheckReportFindInfoById,
  ...readOnly,
  tabs: [
    reportBasics(
      [
        ['cg.parity.vesselName', 'vesselName'],
        ['wb.inspection.checkType', 'typeName'],
        ['insp.outside.reportPerson', 'reporter'],
        ['insp.supply.reportDate', 'createDate'],
        ['insp.visit.portOfVisit', 'inspectionLocation'],
        ['insp.filter.checkDate', 'inspectionDate'],
        ['insp.supply.checkGroupLeader', 'inspectionGroupLeader'],
        ['insp.supply.checkPeople', 'inspectionGroupMember'],
      ],
      { title: 'crewManage.common.basicInfo', files: filesCell('appendixFileUrl', 'common.appends') },
    ),
    {
      title: 'insp.common.tabDefect',
      shown: (report) => hasDefects(report) || isVerified(report),
      sections: [
        ...when(hasDefects, [
          heading('insp.common.tabDefect'),
          childCards('details', {
            title: ({ defectDesc }) => `${t('insp.supply.defectDescription')} ${defectDesc ?? ''}`,
            lines: [
              ['insp.supply.defectType', 'defectTypeName'],
              ['insp.supply.handlingOpinions', 'handlingOpinions'],
              ['insp.supply.handlingMode', joined(' ', 'processingMethodName', 'processingMethodDeptName')],
              defectFiles,
            ],
          }),
        ]),
        ...when(isVerified, [textBlock('verificationInstructions', 'insp.supply.verificationInstructions')]),
      ],
    },
  ],
})

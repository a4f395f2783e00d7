import type { Data } from '@/api/call'
import {
  maintainCheckedReportGetInfoById,
  maintainCheckedReportGetPageByCondition,
  maintainCheckTypeOptions,
} from '@/api/maintain'
import { shipOptions } from '@/api/shared'
import { t, type MessageKey } from '@/lang'
import { approvalState } from '@/shared/cells/approvalState'
import type { Mark } from '@/shared/cells/card'
import { asSent } from '@/shared/cells/values'
import { chips, dateRange, menu, search, statuses } from '@/shared/lists/filters'
import { pendingQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { filesCell, basics, lineGroups } from '@/shared/records/sections'
import { resultOf } from './checkResult'

const returned = '06'
const states: [code: string, text: MessageKey][] = [
  ['05', 'word.toBeSubmitted'],
  ['10', 'wb.report.pendingApproval'],
  ['15', 'wb.report.beingApproved'],
  ['20', 'wb.report.awaitingReply'],
  [returned, 'common.returned'],
  ['60', 'word.approved'],
]

const returnedMark = ({ statusFlag }: Data): Mark | undefined =>
  statusFlag === returned ? { icon: 'revoke', color: 'var(--refused)', meaning: t('common.returned') } : undefined

/** Inspections of a ship by its own checklists. */
export const checkReport = recordList({
  title: 'route.inspectionReport',
  page: maintainCheckedReportGetPageByCondition,
  query: { orderColunm: '', order: 'descending', fillerDutyId: '' },
  filters: [
    search('wb.inspection.searchReports', { field: 'title', start: {} }),
    pendingQueue('searchType'),
    menu('vesselId', shipOptions, { start: () => undefined }),
    chips('checkTypeCode', 'word.inspectionType', maintainCheckTypeOptions),
    statuses(() => states.map(([value, text]) => ({ text: t(text), value }))),
    dateRange('fillStartDate', 'fillEndDate', 'word.date'),
  ],
  card: {
    mark: returnedMark,
    title: ['word.inspectionType', 'checkTypeName'],
    lines: [
      [
        ['word.ship', 'vesselName'],
        ['word.reportNo', 'reportCode'],
      ],
      [
        ['wb.inspection.port', 'departurePort'],
        ['word.date', 'checkDate'],
      ],
    ],
    status: approvalState(),
  },
  opens: 'checkReportDetail',
})

export const checkReportDetail = recordDetail({
  title: 'wb.inspection.inspectionReportDetail',
  record: maintainCheckedReportGetInfoById,
  histories: {},
  tabs: [
    basics(
      [
        ['word.reportNo', 'reportCode'],
        ['word.ship', 'vesselName'],
        ['word.inspectionType', 'checkTypeName'],
        ['wb.inspection.port', 'departurePort'],
        ['wb.inspection.nextPort', 'destinationPort'],
        ['wb.inspection.checkTemplate', 'templateName'],
        ['word.date', 'checkDate'],
        ['word.voyage', 'voyageNumber'],
      ],
      { status: 'status', after: [filesCell()] },
    ),
    {
      title: 'wb.inspection.checContent',
      sections: [
        lineGroups({
          groups: 'detailInfoList',
          heading: { title: ['word.category', 'checkTypeName'] },
          lines: 'detailList',
          card: {
            title: ['wb.inspection.inspectRequire', asSent('checkContent')],
            lines: [
              [
                ['wb.inspection.checker', 'checkerDutyName'],
                ['wb.inspection.testResult', resultOf],
              ],
              ['common.remark', 'remark'],
            ],
          },
        }),
      ],
    },
  ],
})

/*
 * Declares the list of ship inspection reports and the detail screen for one of them. The list
 * fetches its pages with the fixed query plus what the filters add, and each card names
 * `checkReportDetail` as the screen it opens, spelled like the export below. The detail fetches
 * the full record and splits it into basic fields with files and the checklist itself. Checklist
 * results pass through `resultOf`, so their wording is decided there and not here.
 */
import type { Data } from '@/api/call'
import {
  maintainCheckedReportGetInfoById,
  maintainCheckedReportGetPageByCondition,
  maintainCheckTypeOptions,
} from '@/api/maintain'
import { purchaseShipOptions } from '@/api/shared'
import { t, type MessageKey } from '@/lang'
import { approvalState } from '@/shared/cells/approvalState'
import type { Mark } from '@/shared/cells/card'
import { beside } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { chips, dateRange, menu, search, statuses } from '@/shared/lists/filters'
import { pendingQueue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, filesCell, lineGroups } from '@/shared/records/sections'
import { isCode } from '@/utils/isCode'
import { resultOf } from './checkResult'

/**
 * Two places depend on this code: the entry in `states` that offers it as a filter, and
 * `returnedMark`, which puts an icon on the card. The table holds message keys instead of texts,
 * because `t` runs inside the function given to `statuses` and nothing is translated at import.
 */
const returned = '06'
const states: [code: string, text: MessageKey][] = [
  ['05', 'wb.report.status02'],
  ['10', 'wb.report.status03'],
  ['15', 'wb.report.status04'],
  ['20', 'wb.report.status05'],
  [returned, 'wb.report.status06'],
  ['60', 'wb.report.status13'],
]

/**
 * Gives undefined, and so no mark, for a report in any other state. The meaning is translated on
 * each call, not once when the module loads.
 */
const returnedMark = ({ statusFlag }: Data): Mark | undefined =>
  isCode(statusFlag, returned) ? { icon: 'revoke', color: 'var(--refused)', meaning: t('wb.report.status06') } : undefined

/** Inspections that ships make with their own checklists. */
export const checkReport = recordList({
  title: 'route.inspectionReport',
  fetchPage: maintainCheckedReportGetPageByCondition,
  query: { orderColunm: '', order: 'descending', fillerDutyId: '' },
  filters: [
    search('wb.inspection.message10', { field: 'title', initial: {} }),
    pendingQueue('searchType'),
    menu('vesselId', purchaseShipOptions, { initial: () => undefined }),
    chips('checkTypeCode', 'wb.inspection.checkType', maintainCheckTypeOptions),
    statuses(() => states.map(([value, text]) => ({ text: t(text), value }))),
    dateRange('fillStartDate', 'fillEndDate', 'wb.inspection.checkDate'),
  ],
  card: {
    mark: returnedMark,
    title: ['wb.inspection.checkType', 'checkTypeName'],
    lines: [
      beside(['cg.parity.vesselName', 'vesselName'], ['wb.inspection.reportCode', 'reportCode']),
      beside(['wb.inspection.port', 'departurePort'], ['wb.inspection.checkDate', 'checkDate']),
    ],
    status: approvalState(),
  },
  opens: 'checkReportDetail',
})

/**
 * The checklist is nested two deep: each entry of `detailInfoList` is a group headed by its
 * `checkTypeName`, and the group's own `detailList` holds the lines. `resultOf` gets a whole line,
 * not a field name, because it must tell an empty `checkResult` from an absent one: 0 reads as no,
 * null as not applicable, and an empty text gives undefined.
 */
export const checkReportDetail = recordDetail({
  title: 'wb.inspection.inspectionReportDetail',
  fetchRecord: maintainCheckedReportGetInfoById,
  histories: {},
  tabs: [
    basicsTab(
      [
        ['wb.inspection.reportCode', 'reportCode'],
        ['wb.plan.vesselName', 'vesselName'],
        ['wb.inspection.checkType', 'checkTypeName'],
        ['wb.inspection.port', 'departurePort'],
        ['wb.inspection.nextPort', 'destinationPort'],
        ['wb.inspection.checkTemplate', 'templateName'],
        ['wb.inspection.checkDate', 'checkDate'],
        ['wb.inspection.voyageNumber', 'voyageNumber'],
      ],
      { status: 'status', after: [filesCell()] },
    ),
    {
      title: 'wb.inspection.checContent',
      sections: [
        lineGroups({
          groups: 'detailInfoList',
          heading: { title: ['wb.inspection.classification', 'checkTypeName'] },
          lines: 'detailList',
          card: {
            title: ['wb.inspection.inspectRequire', raw('checkContent')],
            lines: [
              beside(['wb.inspection.checker', 'checkerDutyName'], ['wb.inspection.testResult', resultOf]),
              ['common.remark', 'remark'],
            ],
          },
        }),
      ],
    },
  ],
})

/*
 * Sets up two screens for reports on maintenance work: a filtered list of cards, and the detail
 * screen that a card opens. The detail screen fetches a report, and `transform` adds `taskId` and
 * `postponements`, which decide whether the reply can be written and what the last tab has to
 * show. The reply fields in the first tab and the buttons share one reply object from `useReply`,
 * so what the user types there is what the buttons receive.
 */
import { h } from 'vue'
import type { Data } from '@/api/call'
import {
  maintainWorkOrderReportGetDetailInfoById,
  maintainWorkOrderReportGetReportPageByCondition,
  workOrderReportStatusOptions,
} from '@/api/maintain'
import { accent, beside } from '@/shared/cells/lines'
import { withUnit } from '@/shared/cells/values'
import { menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail, type ApprovalButtonsProps } from '@/shared/records/recordDetail'
import {
  filesCell,
  cells,
  remark,
  statusLine,
  when,
  within,
  type RecordTab,
  type Section,
} from '@/shared/records/sections'
import { isCode } from '@/utils/isCode'
import { department, level, manager, oneShip, plannedFor, workWay } from './filters'
import { onceOnly, urgency } from './marks'
import { awaitsReply, useReply } from './reply'
import ReplyButtons from './ReplyButtons.vue'
import ReplyFields from './ReplyFields.vue'
import { inUnits } from './values'
import { part, partsUsed, postponements, loadPostponements } from './workOrder'

/** The ships' reports on their maintenance work. */
export const maintenanceReprot = recordList({
  title: 'route.maintenanceReportList',
  fetchPage: maintainWorkOrderReportGetReportPageByCondition,
  query: { reportQuery: 1, orderColunm: '', order: 'descending', appType: 'app' },
  filters: [
    search('wb.plan.message02'),
    oneShip,
    menu('statusFlag', workOrderReportStatusOptions, { initial: () => undefined }),
    department,
    manager(),
    workWay(),
    level({ initial: {} }),
    plannedFor,
  ],
  card: {
    // Both functions return arrays, empty if there is nothing to mark, so they can be joined. A
    // report with `orderType` 'delay' and no `maintainPeriod` gets two marks, the overdue one
    // first.
    mark: (report) => [...urgency(report), ...onceOnly(report)],
    title: 'deviceName',
    colon: '：',
    lines: [
      beside(['wb.plan.deviceManager', 'deviceManagerName'], ['wb.plan.maintainPeriod', inUnits('maintainPeriod')]),
      ['wb.plan.planContent', 'planContent'],
      beside(['wb.plan.planDate', 'planDate'], ['wb.report.finishDate', 'finishDate']),
      ['wb.report.executionContent', 'executionContent'],
    ],
    status: ['wb.common.status', 'status', accent],
  },
  opens: 'maintenanceReportDetail',
})

/**
 * The reply section is a parameter because it needs the reply state, which doesn't exist until the
 * detail screen is set up.
 */
const basicsTab = (replyFields: Section): RecordTab => ({
  title: 'wb.common.basicInfo',
  sections: [
    statusLine('status'),
    cells([
      ['wb.plan.vesselName', 'vesselName'],
      ['wb.plan.deviceName', 'deviceName'],
      ['wb.plan.department', 'deptName'],
      ['wb.plan.deviceManager', 'deviceManagerName'],
      ['wb.report.completedBy', 'executionUser'],
      ['wb.report.finishDate', 'finishDate'],
    ]),
    remark('executionContent', 'wb.report.completedContent'),
    remark('safetyAlert', 'wb.plan.safeTip'),
    replyFields,
    ...when(({ appendixIds }) => appendixIds, [filesCell('appendixIds', 'common.file')]),
  ],
})

const timer: RecordTab = {
  title: 'wb.report.timerInfo',
  // `timerInfo` is an object or missing, and `!!` turns it into the boolean result. Without this
  // check, the tab could appear with no timer to read from.
  shown: ({ workWayKey, timerInfo }) => isCode(workWayKey, '1') && !!timerInfo,
  sections: within(
    ({ timerInfo }) => timerInfo,
    [
      cells([
        ['wb.report.timerName', 'deviceName'],
        ['wb.report.clockRecordDate', 'clockRecordDate'],
        ['wb.report.totalRunningTime', withUnit('totalRunningTime', 'H')],
        ['wb.report.averageRunningTime', withUnit('averageRunningTime', 'H')],
      ]),
    ],
  ),
}

/** Only a work order that follows earlier ones can have been postponed. */
const earlierOrders = ({ id, prevWorkOrderIds }: Data) =>
  prevWorkOrderIds?.length ? loadPostponements({ workOrderId: id, prevWorkOrderIds }) : undefined

/** A report on work that was done, postponed or cancelled. The office replies to it. */
export const maintenanceReportDetail = recordDetail(() => {
  // Called inside this function and not at module level, because `useReply` starts a watcher and a
  // request for the current user.
  const { reply, replyTo } = useReply()

  return {
    title: 'wb.report.orderReportDetail',
    fetchRecord: maintainWorkOrderReportGetDetailInfoById,
    transform(report) {
      // The screen shows buttons if the record has a `taskId`. A report gets one if it awaits the user's reply.
      const taskId = awaitsReply(report) ? report.id : undefined
      // Has to run for reports without a `taskId` too. Going from report 7 to one that awaits no
      // reply passes undefined, which differs from 7 and clears the draft. Loading report 7 twice
      // in a row keeps it.
      replyTo(taskId)
      return { ...report, taskId, postponements: earlierOrders(report) }
    },
    histories: {},
    // `reply.value` is read at each rendering, so the buttons get the current object even after
    // the reply was replaced by an empty one.
    approvalButtons: ({ record, subject }: ApprovalButtonsProps) => h(ReplyButtons, { report: record, reply: reply.value, subject }),
    tabs: [
      basicsTab({ component: () => h(ReplyFields, { modelValue: reply.value }), shown: ({ taskId }) => taskId }),
      timer,
      partsUsed([
        beside(part.number, part.unit),
        beside(part.quantity, part.location),
      ]),
      postponements,
    ],
  }
})

/*
 * Shows one work order report in tabs and lets the user reply to it. The options come from a
 * function, so `useReply` runs when `recordDetail` calls it and not at import. A fetched report
 * first goes through `unpack`, which decides whether it awaits a reply, passes that on to
 * `replyTo` and adds the postponements. The fields and the buttons then work with the same
 * `reply`.
 */
import { h } from 'vue'
import type { Data } from '@/api/call'
import { maintainWorkOrderReportGetDetailInfoById } from '@/api/maintain'
import { withUnit } from '@/shared/cells/values'
import { recordDetail, type Decided } from '@/shared/records/recordDetail'
import {
  attachments,
  cells,
  remark,
  statusLine,
  when,
  within,
  type RecordTab,
  type Section,
} from '@/shared/records/sections'
import { part, partsUsed, postponements, postponementsOf } from '../MaintainPublic/workOrder'
import { awaitsReply, useReply } from './reply'
import ReplyButtons from './ReplyButtons.vue'
import ReplyFields from './ReplyFields.vue'

/**
 * The reply fields are passed in because they need the `reply` that exists only inside the
 * function given to `recordDetail`; the rest of the tab is fixed and can be declared out here.
 */
const basics = (replyFields: Section): RecordTab => ({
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
    ...when(({ appendixIds }) => appendixIds, [attachments('appendixIds', 'common.file')]),
  ],
})

const timer: RecordTab = {
  title: 'wb.report.timerInfo',
  // The key is compared as text, so 1 and '1' both pass. `timerInfo` must be there as well,
  // because the cells are read from it and not from the report.
  shown: ({ workWayKey, timerInfo }) => String(workWayKey) === '1' && !!timerInfo,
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

/** Only a work order that follows from others can have been postponed. */
const earlierOrders = ({ id, prevWorkOrderIds }: Data) =>
  prevWorkOrderIds?.length ? postponementsOf({ workOrderId: id, prevWorkOrderIds }) : undefined

/** One report of work done, postponed or cancelled, to which the office replies. */
export const maintenanceReportDetail = recordDetail(() => {
  const { reply, replyTo } = useReply()

  return {
    title: 'wb.report.orderReportDetail',
    record: maintainWorkOrderReportGetDetailInfoById,
    unpack(report) {
      // A report waits for the user by its state; a task of the workflow has no say in it.
      const taskId = awaitsReply(report) ? report.id : undefined
      // Also called when nothing is awaited, then with undefined, so that `replyTo` hears about
      // every report that is unpacked.
      replyTo(taskId)
      // The spread comes first so that the values worked out here win over fields of the same name
      // in the report. With `taskId` undefined the reply fields stay hidden, as their `shown`
      // tests it. `postponements` is undefined when `prevWorkOrderIds` is empty or absent.
      return { ...report, taskId, postponements: earlierOrders(report) }
    },
    histories: {},
    // Reads `reply.value` on each call, as `ReplyFields` does below, so that both get the current
    // value and not one captured at the start.
    decided: ({ record, about }: Decided) => h(ReplyButtons, { report: record, reply: reply.value, about }),
    tabs: [
      basics({ component: () => h(ReplyFields, { modelValue: reply.value }), shown: ({ taskId }) => taskId }),
      timer,
      partsUsed([
        [part.number, part.unit],
        [part.quantity, part.location],
      ]),
      postponements,
    ],
  }
})

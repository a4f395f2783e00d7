/*
 * Declares the list of work order reports: the call that fetches a page, the fixed part of its
 * query, the filters and the layout of a card. The filters shared with other lists come
 * ready-made, and only `level` is given a start of its own, `absent`. A card opens the screen
 * named `maintenanceReportDetail`.
 */
import { maintainWorkOrderReportGetReportPageByCondition, workOrderReportStatusOptions } from '@/api/maintain'
import { accent } from '@/shared/cells/lines'
import { menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { absent, department, level, manager, oneShip, plannedFor, workWay } from '../MaintainPublic/filters'
import { onceOnly, urgency } from '../MaintainPublic/marks'
import { inUnits } from '../MaintainPublic/values'

/** What a ship has reported of its jobs. */
export const maintenanceReprot = recordList({
  title: 'route.maintenanceReportList',
  page: maintainWorkOrderReportGetReportPageByCondition,
  query: { reportQuery: 1, orderColunm: '', order: 'descending', appType: 'app' },
  filters: [
    search('wb.plan.message02'),
    oneShip,
    menu('statusFlag', workOrderReportStatusOptions, { start: () => undefined }),
    department,
    manager(),
    workWay(),
    level(absent),
    plannedFor,
  ],
  card: {
    // A report can carry marks of both kinds, those of `urgency` first. Both functions must return
    // something iterable, an empty list if there is no mark, because spreading undefined into an
    // array throws.
    mark: (report) => [...urgency(report), ...onceOnly(report)],
    title: 'deviceName',
    colon: '：',
    lines: [
      [
        ['wb.plan.deviceManager', 'deviceManagerName'],
        ['wb.plan.maintainPeriod', inUnits('maintainPeriod')],
      ],
      ['wb.plan.planContent', 'planContent'],
      [
        ['wb.plan.planDate', 'planDate'],
        ['wb.report.finishDate', 'finishDate'],
      ],
      ['wb.report.executionContent', 'executionContent'],
    ],
    status: ['wb.common.status', 'status', accent],
  },
  opens: 'maintenanceReportDetail',
})

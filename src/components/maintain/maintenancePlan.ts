/*
 * Declares the list of planned maintenance work and the detail screen that its cards open by name.
 * The list combines a fixed query with filters, several of which are given an `initial` of their
 * own. The detail passes the fetched plan through `withReportCount`, which hands back a reactive
 * copy at once and corrects its count when the file list arrives. The cell for required files is
 * shared by the card and the detail.
 */
import { shallowReactive } from 'vue'
import type { Data } from '@/api/call'
import { getFileList } from '@/api/files'
import {
  maintainDeviceTypeOptions,
  maintainWorkOrderPlanGetDetailInfoById,
  maintainWorkOrderPlanGetPlanPageByCondition,
} from '@/api/maintain'
import { beside, type Cell } from '@/shared/cells/lines'
import { raw, yesNo } from '@/shared/cells/values'
import { chips, search } from '@/shared/lists/filters'
import { queue } from '@/shared/lists/queues'
import { recordList } from '@/shared/lists/recordList'
import { readOnly } from '@/shared/records/screenButtons'
import { recordDetail } from '@/shared/records/recordDetail'
import { filesCell, cells, remark } from '@/shared/records/sections'
import { idsIn } from '@/utils/idsIn'
import { shipMenu, department, level, manager, plannedFor, workWay } from './filters'
import { urgency } from './marks'
import { inUnits, inUnitsUnlessZero } from './values'
import { gap } from './workOrder'

/**
 * Used on the card and in the detail, so both judge `appendixFlag` in the same way.
 */
const needsFiles: Cell = ['wb.plan.mustUploadFile', yesNo(({ appendixFlag }) => appendixFlag)]

/** The maintenance work that is planned on the user's ships. */
export const maintenancePlan = recordList({
  title: 'route.maintenancePlanList',
  fetchPage: maintainWorkOrderPlanGetPlanPageByCondition,
  query: { planQuery: '1', orderColunm: '', order: 'descending', appType: 'app' },
  filters: [
    search('wb.plan.message02'),
    shipMenu,
    queue(
      'orderType',
      [
        { text: 'wb.common.allstatus', value: '' },
        { text: 'wb.common.warn', value: 'warn', counted: true },
        { text: 'zs.common.overdueType', value: 'delay', counted: true },
      ],
      null,
    ),
    department,
    chips('deviceTypeKey', 'wb.plan.deviceType', () => maintainDeviceTypeOptions(''), { initial: {} }),
    manager({ initial: {} }),
    workWay({ initial: {} }),
    level({ initial: {} }),
    plannedFor,
  ],
  card: {
    mark: urgency,
    title: 'deviceName',
    colon: '：',
    lines: [
      ['wb.inspection.vesselName01', 'vesselName'],
      ['wb.plan.planContent', 'planContent'],
      beside(
        ['wb.plan.deviceManager', raw('deviceManagerName')],
        ['wb.plan.maintainPeriod', inUnits('maintainPeriod')],
      ),
      beside(['wb.plan.lastFinishDate', raw('lastFinishDate')], ['wb.plan.planDate', raw('planDate')]),
      needsFiles,
    ],
  },
  opens: 'maintainPlanDetail',
})

/** Adds the number of linked reports: at first the number of their ids, then that of the files that still exist. */
function withReportCount(plan: Data): Data {
  // With three ids the count starts at 3, and it drops to 2 if the file list returns only two
  // files, or to 0 if the answer has no data. A plan without ids makes no request. If the request
  // fails, the first count stays, and the empty handler keeps the rejection from going unhandled.
  const { relationReportIds } = plan
  const planWithCount = shallowReactive({ ...plan, reportCount: idsIn(relationReportIds).length })
  if (relationReportIds) {
    getFileList({ appendixIds: relationReportIds }).then(
      ({ data }) => (planWithCount.reportCount = data?.length ?? 0),
      () => {},
    )
  }
  // Returned before the file list has arrived. The count is later written through this reactive
  // object, so whatever has rendered `reportCount` updates; a write to a plain copy would go
  // unnoticed. Shallow reactivity is enough because the count is a top-level field.
  return planWithCount
}

/**
 * The last cell of the tab names `reportCount`, a field that only `withReportCount` adds, so the
 * two names must change together and the transform can't be dropped. Both tolerances pass
 * `taleranceUnit`, since they share a unit field of their own, while the maintenance period passes
 * no unit field.
 */
export const maintainPlanDetail = recordDetail({
  title: 'wb.plan.orderPlanDetail',
  fetchRecord: maintainWorkOrderPlanGetDetailInfoById,
  transform: withReportCount,
  reloadAfter: ['FilePage'],
  ...readOnly,
  tabs: [
    {
      title: 'wb.common.basicInfo',
      sections: [
        cells([
          ['wb.plan.vesselName', raw('vesselName')],
          ['wb.plan.deviceName', raw('deviceName')],
          ['wb.plan.workOrderNo', raw('workOrderNo')],
          ['wb.plan.department', raw('deptName')],
          ['wb.plan.deviceManager', raw('deviceManagerName')],
          ['wb.plan.workWay', raw('workWayValue')],
          ['wb.plan.workLevel', raw('workLevelValue')],
          ['wb.plan.maintainPeriod', inUnits('maintainPeriod')],
          ['wb.plan.frontTalerance', inUnits('frontTalerance', 'taleranceUnit')],
          ['wb.plan.backTalerance', inUnits('backTalerance', 'taleranceUnit')],
        ]),
        remark('planContent', 'wb.plan.planContent'),
        gap,
        cells([
          ['wb.plan.lastFinishDate', raw('lastFinishDate')],
          ['wb.plan.overhaulRunTime', inUnitsUnlessZero('overhaulRunTime')],
          ['wb.plan.planDate', raw('planDate')],
          needsFiles,
        ]),
        remark('safetyAlert', 'wb.plan.safeTip'),
        filesCell('relationReportIds', 'wb.plan.relationReport', 'reportCount'),
      ],
    },
  ],
})

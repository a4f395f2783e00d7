/*
 * Declares the list of finished work orders and the detail screen that its cards open by name. The
 * detail fetches the order, and `transform` adds its postponements, which come from a call of
 * their own, before the tabs read the record. The first tab gathers the equipment, the plan, the
 * report of the work and the last reply; parts and postponements have tabs to themselves.
 */
import type { Data } from '@/api/call'
import {
  maintainWorkOrderHistoryGetDetailInfoById,
  maintainWorkOrderHistoryGetPageByCondition,
  workOrderSituationOptions,
} from '@/api/maintain'
import { t } from '@/lang'
import { beside, type Cell } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { readOnly } from '@/shared/records/screenButtons'
import { recordDetail } from '@/shared/records/recordDetail'
import { filesCell, cells, remark, when, within } from '@/shared/records/sections'
import { isCode } from '@/utils/isCode'
import { department, level, manager, oneShip, plannedFor, workWay } from './filters'
import { onceOnly } from './marks'
import { outcome } from './outcome'
import { inUnitsUnlessZero } from './values'
import { gap, part, partsUsed, postponements, loadPostponements } from './workOrder'

/** Work orders that were completed, postponed or cancelled. */
export const maintenanceHistory = recordList({
  title: 'route.historicalReportList',
  fetchPage: maintainWorkOrderHistoryGetPageByCondition,
  query: { compId: undefined, orderColunm: 'planDate', order: 'ascending' },
  filters: [
    search('wb.plan.message02'),
    oneShip,
    menu('complateSituation', workOrderSituationOptions),
    department,
    manager(),
    workWay(),
    level(),
    plannedFor,
  ],
  card: {
    mark: onceOnly,
    title: raw('deviceName'),
    colon: '：',
    lines: [
      beside(
        ['wb.plan.deviceManager', 'deviceManagerName'],
        ['wb.plan.maintainPeriod', inUnitsUnlessZero('maintainPeriod')],
      ),
      ['wb.plan.planContent', 'planContent'],
      beside(['wb.report.finishDate', 'finishDate'], ['wb.plan.planDate', 'planDate']),
      ['wb.report.executionContent', 'executionContent'],
    ],
    status: ['wb.history.completion', outcome],
  },
  opens: 'maintenanceHistoryDetail',
})

/**
 * Kept apart because `equipment` adds it only for some orders: a `workWayKey` of '1' gives four
 * cells, '2' gives three. It passes `periodUnit` and a space explicitly, whereas the card's
 * maintenance period passes only its field.
 */
const runningTime: Cell = ['wb.report.runningTime', inUnitsUnlessZero('overhaulTotalRunTime', 'periodUnit', ' ')]

/** The running time is shown only for work that is due by running hours. */
const equipment = ({ workWayKey }: Data): Cell[] => [
  ['wb.plan.deviceName', 'deviceName'],
  ['wb.plan.deviceManager', 'deviceManagerName'],
  ['wb.plan.lastFinishDate', 'lastFinishDate'],
  ...(isCode(workWayKey, '1') ? [runningTime] : []),
]

/** A reply without a text says that the office has read the report. */
const replyText = ({ lastReplyHis: reply }: Data) => reply && (reply.operateOpinion || t('wb.history.read'))

/**
 * The cells about the reply are read from `lastReplyHis`, with an empty object in its place when
 * there is none, so that reading `operateUserName` gives undefined and doesn't throw. `replyText`
 * stands outside `within` and therefore gets the whole order: a reply without an opinion shows the
 * text for read, and an order without a reply passes on the missing value.
 */
export const maintenanceHistoryDetail = recordDetail({
  title: 'route.historicalReportDetail',
  fetchRecord: maintainWorkOrderHistoryGetDetailInfoById,
  // The postponements aren't awaited, so the order doesn't have to wait for them. An order with
  // the id '7' asks for `{ workOrderId: '7' }`; one without an id makes no call and keeps that
  // falsy id as `postponements`. The spread makes a copy, which leaves the fetched order
  // unchanged.
  transform: (order) => ({ ...order, postponements: order.id && loadPostponements({ workOrderId: order.id }) }),
  ...readOnly,
  tabs: [
    {
      title: 'wb.common.basicInfo',
      sections: [
        cells(equipment),
        remark('planContent', 'wb.plan.planContent'),
        cells([
          ['wb.report.executionUser', 'executionUser'],
          ['wb.report.finishDate', 'finishDate'],
        ]),
        remark('executionContent', 'wb.report.executionContent'),
        gap,
        ...within(({ lastReplyHis }) => lastReplyHis ?? {}, [
          cells([
            ['wb.report.operateUser', 'operateUserName'],
            ['wb.report.replyDate', 'operateDate'],
          ]),
        ]),
        remark(replyText, 'wb.report.replyContent'),
        ...when(({ appendixIds }) => appendixIds, [filesCell('appendixIds', 'common.file')]),
      ],
    },
    partsUsed([part.number, beside(part.unit, part.quantity), part.location]),
    postponements,
  ],
})

/*
 * Serves the maintenance work orders of each ship in three lists: plans, reports that move through
 * replies, and history. The shared fields come from `order`, and the makers derive the rest from
 * the ship and a position in the list, so ids like R1-0 are stable. Reports refer to history
 * orders by such ids, which the call for postponements and cancellations resolves. A reply changes
 * the stored report and removes its task, so an order can be answered once.
 */
import { daysFromToday, shipAt, ships } from '../firm/fleet'
import { dailyHours, intervalOf, jobs, runningTime, type Job } from '../firm/maintenance'
import { ApiError, visibleTo, type Kit, type Row } from '../kit'
import { ignored, pageOf, type Filters } from '../pages'

const statuses: Record<string, string> = {
  '00': '待执行',
  '05': '待提交',
  '10': '待审核',
  '15': '审核中',
  '20': '待回复',
  '25': '已退回',
  '30': '已回复',
  '35': '延期待审核',
  '40': '延期待回复',
  '45': '已延期',
  '50': '取消待审核',
  '55': '取消待回复',
}
/**
 * The keys don't come in the written order: JavaScript lists integer-like keys first, so 10 to 55
 * precede 00 and 05, whose leading zero makes them plain strings.
 */
const codes = Object.keys(statuses)

/** The status after a reply: the work is accepted, postponed or cancelled. */
const afterReply: Record<string, string> = { '20': '30', '40': '45', '55': '30' }

const workWays = ['按运行时间', '按周期', '视情维修']

/** The fields of every work order. */
const order = (job: Job, shipIndex: number, dueIn: number): Row => ({
  ...shipAt(shipIndex),
  ...job.equipment,
  planContent: job.plan,
  maintainPeriod: job.period ?? null,
  periodUnit: job.unit,
  workWayKey: job.workWayKey,
  workWayValue: workWays[Number(job.workWayKey) - 1],
  planDate: daysFromToday(dueIn),
  orderType: dueIn < 0 ? 'delay' : dueIn < 7 ? 'warn' : '',
  safetyAlert: job.safety,
})

/**
 * Only jobs with key 1 are measured in running hours. The callers read `period!` after this test,
 * so such a job must have a period.
 */
const isByHours = ({ workWayKey }: Job) => workWayKey === '1'

/**
 * The due day spreads from 3 days ago to at most 56 days ahead. For an interval of 7 days, ship 1
 * and position 2 give (5 + 22) % 7 - 3 = 3, so a plan is never due later than its interval allows.
 * A job without an interval uses 60 and has no last finish date. Running hours are worked back
 * from the period: 500 hours, 10 days to go and 20 hours a day give 300, and an overdue order
 * exceeds its period.
 */
function plan(shipIndex: number, place: number): Row {
  const job = jobs[place]!
  const interval = intervalOf(job)
  // A weekly job can't be due in a month.
  const dueIn = ((shipIndex * 5 + place * 11) % Math.min(interval || 60, 60)) - 3
  return {
    id: `P${shipIndex}-${place}`,
    ...order(job, shipIndex, dueIn),
    workOrderNo: `WO-${daysFromToday(dueIn).replaceAll('-', '')}-${place + 1}`,
    workLevelValue: ['船员自修', '厂家服务'][place % 2],
    frontTalerance: isByHours(job) ? 100 : 3,
    backTalerance: isByHours(job) ? 200 : 3,
    taleranceUnit: isByHours(job) ? '小时' : '天',
    lastFinishDate: interval ? daysFromToday(dueIn - interval) : undefined,
    overhaulRunTime: isByHours(job) ? Math.round(job.period! - dueIn * dailyHours.get(job.equipment)!) : 0,
    appendixFlag: place % 3 === 0 ? 1 : 0,
    relationReportIds: ['F1,F2', '', 'F3'][place % 3],
  }
}

/**
 * The store rooms are lettered by position (A-02, B-03, C-04), which covers three parts per job.
 */
const partsOf = ({ parts }: Job): Row[] =>
  parts.map(([goodsName, goodsCode, measurementUnit, outStoreQuantity], place) => ({
    goodsName,
    goodsCode,
    measurementUnit,
    outStoreQuantity,
    locationName: `物料间${'ABC'[place]}-0${place + 2}`,
  }))

/**
 * Makes one order per status for each ship, as `place` runs over `codes`. Places 0 to 2 are 20, 40
 * and 55, the statuses that have an entry in `afterReply`, and only these get a task id. A
 * finished order ends yesterday at the latest: due in 5 days it was finished yesterday, due 4 days
 * ago it was finished 5 days ago. The ids in `prevWorkOrderIds` point to the postponed and the
 * cancelled order that `past` makes at positions 1 and 4.
 */
function report(shipIndex: number, place: number): Row {
  const job = jobs[place % jobs.length]!
  const dueIn = 5 - place * 3
  // Orders that wait for a reply come first.
  const statusFlag = [...Object.keys(afterReply), ...codes.filter((code) => !afterReply[code])][place]!
  const isDone = ['10', '15', '20', '25', '30'].includes(statusFlag)
  const isPutOff = ['35', '40', '45'].includes(statusFlag)
  return {
    id: `R${shipIndex}-${place}`,
    ...order(job, shipIndex, dueIn),
    ...(isDone && { orderType: '' }),
    statusFlag,
    status: statuses[statusFlag],
    taskId: afterReply[statusFlag] && `reply-${shipIndex}-${place}`,
    finishDate: isDone ? daysFromToday(Math.min(dueIn, 0) - 1) : '',
    executionUser: isDone ? job.equipment.deviceManagerName : '',
    executionContent: isDone ? job.done : '',
    fillUserId: 'officer',
    delayFlag: isPutOff ? '1' : '0',
    cancelFlag: ['50', '55'].includes(statusFlag) ? '1' : '0',
    prevWorkOrderIds: isPutOff || place % 4 === 0 ? `H${shipIndex}-1,H${shipIndex}-4` : '',
    appendixIds: ['F1,F2,F3', '', 'F4'][place % 3],
    timerInfo: isByHours(job) ? { deviceName: job.equipment.deviceName, ...runningTime(shipIndex, job.equipment) } : null,
    maintainOutStoreDetails: isDone ? partsOf(job) : [],
  }
}

/**
 * The outcome is 1 for done, 2 for postponed and 3 for cancelled. Position 1 was due 32 days ago
 * and postponed, so it has no finish date or parts but two steps. A done order has no steps,
 * finishes a day after its due date and counts 64 hours more than its period if it goes by hours.
 */
function past(shipIndex: number, place: number): Row {
  const job = jobs[place % jobs.length]!
  const interval = intervalOf(job)
  const dueIn = -place * 12 - 20
  const outcome = ['1', '2', '1', '1', '3'][place % 5]!
  const isDone = outcome === '1'
  return {
    id: `H${shipIndex}-${place}`,
    ...order(job, shipIndex, dueIn),
    complateSituation: outcome,
    delayFlag: outcome === '2' ? '1' : '0',
    cancelFlag: outcome === '3' ? '1' : '0',
    finishDate: isDone ? daysFromToday(dueIn + 1) : '',
    executionUser: isDone ? job.equipment.deviceManagerName : '',
    executionContent: isDone ? job.done : '',
    lastFinishDate: interval ? daysFromToday(dueIn - interval) : '',
    overhaulTotalRunTime: isByHours(job) ? job.period! + 64 : 0,
    lastReplyHis:
      place % 3 === 2
        ? null
        : {
            operateUserName: '机务经理 黄伟',
            operateDate: daysFromToday(dueIn + 3),
            operateOpinion: ['同意，注意跟踪下次测量数据。', ''][place % 3],
          },
    appendixIds: ['F2', 'F1,F3', ''][place % 3],
    maintainOutStoreDetails: isDone ? partsOf(job) : [],
    steps: isDone ? [] : stepsTo(outcome === '2' ? postponement : cancellation, dueIn, job.equipment.deviceManagerName),
  }
}

/**
 * `past` uses these constants although they are declared below it. That works because it runs from
 * the exported function, after the module has been loaded.
 */
const postponement = {
  request: { operateContent: '申请延期至下一航次', operateReason: '备件未到船' },
  approval: { operateContent: '延期审核', operateOpinion: '同意延期，请在下次靠泊时完成。' },
}
const cancellation = {
  request: { operateContent: '申请取消工单', operateReason: '坞修时已完成同一项目' },
  approval: { operateContent: '取消审核', operateOpinion: '同意取消。' },
}

/** The history of a postponed or cancelled order: the ship's request and the office's answer. */
const stepsTo = ({ request, approval }: typeof postponement, dueIn: number, operateUserName: string): Row[] => [
  { ...approval, operateDate: daysFromToday(dueIn - 1), operateUserName: '机务经理 黄伟' },
  { ...request, operateOpinion: '', operateDate: daysFromToday(dueIn - 2), operateUserName },
]

/** The work orders of all ships: planned, reported and finished. */
export default function ({ read, write, resource }: Kit) {
  // Gives a flat list, ship by ship, with `count` orders for each.
  const forEachShip = (count: number, make: (shipIndex: number, place: number) => Row) =>
    ships.flatMap((_, shipIndex) => Array.from({ length: count }, (_, place) => make(shipIndex, place)))
  const storeRows = (path: string, detail: string, rows: Row[]) => resource(path, { detail, rows, noWorkflow: true })

  const byPlan: Filters = { dateField: 'planDate', periodParams: ['startDate', 'endDate'] }
  const plans = storeRows('/maintainWorkOrderPlan', 'query/getDetailInfoById', forEachShip(jobs.length, plan))
  read('/maintainWorkOrderPlan/query/getPlanPageByCondition', ({ query, account }) =>
    pageOf(visibleTo(account, plans), query, { ...byPlan, customFilters: { planQuery: ignored, appType: ignored } }),
  )

  const reports = storeRows('/maintainWorkOrderReport', 'query/getDetailInfoById', forEachShip(codes.length, report))
  read('/maintainWorkOrderReport/query/getReportPageByCondition', ({ query, account }) =>
    pageOf(visibleTo(account, reports), query, { ...byPlan, customFilters: { reportQuery: ignored, appType: ignored } }),
  )

  const history = storeRows('/maintainWorkOrderHistory', 'query/getDetailInfoById', forEachShip(16, past))
  read('/maintainWorkOrderHistory/query/getPageByCondition', ({ query, account }) =>
    pageOf(visibleTo(account, history), query, byPlan),
  )
  // A missing `prevWorkOrderIds` becomes an empty string, which matches no order. The steps follow
  // the order of the history list, not that of the ids, and done orders add nothing.
  read('/maintainWorkOrderOperateHis/query/getDelayOrCancelHistories', ({ query }) => {
    const ids = [query.workOrderId, ...(query.prevWorkOrderIds ?? '').split(',')]
    return history.filter(({ id }) => ids.includes(String(id))).flatMap(({ steps }) => steps)
  })

  /** Fails if the order has no open task, for instance because somebody has already replied. */
  function reply(id: unknown, next: (statusFlag: string) => string): void {
    const row = reports.find((row) => row.id === id)
    if (!row?.taskId) throw new ApiError('TASK_GONE')
    // The next status is worked out from the current one before the row changes. Clearing the task
    // id in the same assignment is what makes a second reply fail with `TASK_GONE`.
    const statusFlag = next(String(row.statusFlag))
    Object.assign(row, { statusFlag, status: statuses[statusFlag], taskId: undefined })
  }
  // Answers the first order of the request. The lookup finds a status because `report` gives task
  // ids just to the statuses listed in `afterReply`.
  write('/maintainWorkOrderReport/api/saveReply', ({ body }) =>
    reply(body.workOrders[0].id, (statusFlag) => afterReply[statusFlag]!),
  )
  // A return leads to 25 whatever the order was waiting for, and it closes the task like a reply.
  write('/maintainWorkOrderReport/api/workFlowReturn', ({ body }) => reply(body.id, () => '25'))
}

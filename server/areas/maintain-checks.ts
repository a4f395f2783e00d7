/*
 * Serves inspection reports with their checklists, and the running-hour timers of the engines on
 * each ship. Reports are stored by `resource` and get their status code and name from the workflow
 * state whenever they are read, so the two can't drift apart. Timers are built once at
 * registration, while their weekly readings and related parts are computed from the stored timer
 * on request.
 */
import { daysFromToday, many, people, shipAt, ships, voyage } from '../firm/fleet'
import { generators, mainEngine, runningTime } from '../firm/maintenance'
import { visibleTo, type Kit, type Row, type WorkState } from '../kit'
import { pageOf } from '../pages'

/**
 * The position is the type: `inspection` sends it plus 1 as the code and uses it for the template
 * version as well.
 */
const kinds = ['日常检查', '月度检查', '年度检验']
const checklist: [heading: string, checks: [content: string, checker: string][]][] = [
  [
    '消防设备',
    [
      ['消防泵启动后两分钟内，最远端消火栓压力不低于0.27MPa。', '大管轮'],
      ['手提灭火器在有效期内，铅封完好，压力指示在绿区。', '二副'],
    ],
  ],
  [
    '救生设备',
    [
      ['救生艇脱钩装置活络，静水压力释放器在有效期内。', '二副'],
      ['救生衣数量与应变部署表一致，灯和哨完好。', '三副'],
      ['抛绳设备有效期核对。', '三副'],
    ],
  ],
  ['防污染设备', [['油水分离器排放浓度报警试验，15ppm时自动停止排放。', '轮机长']]],
]

/** 1: passed, 0: failed, 2: not applicable. Some results are strings, because the firm's server sends both. */
const result = (place: number) => [1, 1, '1', 0, 2][place % 5]

/**
 * The first index % 4 groups of the checklist are used, so every fourth report has no details.
 * Index 3 has all three groups: its first check gets result(3) = 0, a failure with a remark, and
 * its second result(4) = 2, not applicable.
 */
function inspection(index: number): Row {
  // The property is renamed because a local constant called `voyage` would hide the imported
  // function and make this very call fail.
  const { from, to, voyage: voyageNumber } = voyage(index)
  const type = index % kinds.length
  return {
    ...shipAt(index % 4),
    checkTypeCode: String(type + 1),
    checkTypeName: kinds[type],
    reportCode: `JC-${daysFromToday(-index * 2).replaceAll('-', '')}`,
    departurePort: from.name,
    destinationPort: to.name,
    templateName: `${kinds[type]}表（第${2 + type}版）`,
    checkDate: daysFromToday(-index * 2),
    voyageNumber,
    detailInfoList: checklist.slice(0, index % 4).map(([checkTypeName, checks], group) => ({
      checkTypeName,
      detailList: checks.map(([checkContent, checkerDutyName], place) => {
        // Shifts the cycle of results by two for each group, so groups of one report start at
        // different points.
        const checkResult = result(index + group * 2 + place)
        // The strict comparison works because `result` gives a failure as the number 0; its one
        // string is a pass.
        const remark = checkResult === 0 ? '已通知船上整改，下次检查时复核。' : ''
        return { checkContent, checkerDutyName, checkResult, remark }
      }),
    })),
  }
}

/** Inspection reports have their own status codes. */
const states: Record<WorkState, [code: string, name: string]> = {
  pending: ['15', '待审核'],
  tracked: ['20', '待回复'],
  done: ['60', '审核通过'],
  returned: ['06', '已退回'],
}

/**
 * `state` and `taskId` are not set by `inspection`; they come with the stored row. The approval
 * note appears only as long as the row has a task.
 */
function withStatusName(report: Row): Row {
  const [statusFlag, status] = states[report.state as WorkState]
  return { ...report, statusFlag, status, approveStatus: report.taskId ? '待机务经理审核' : '' }
}

const engines = [mainEngine, ...generators]

/**
 * The id joins ship and engine position, as in J2-0, and is what the client sends back to find the
 * timer. The warning period falls from 7 days for the main engine by one per position; position 3
 * has none.
 */
function timer(shipIndex: number, place: number): Row {
  const engine = engines[place]!
  const { deviceName, deviceManagerId, deviceManagerName } = engine
  return {
    id: `J${shipIndex}-${place}`,
    ...shipAt(shipIndex),
    deviceName,
    principalId: deviceManagerId,
    principalName: deviceManagerName,
    ...runningTime(shipIndex, engine),
    warnTime: place === 3 ? undefined : 7 - place,
  }
}

/** The weekly readings of a timer, latest first. */
const updates = (timer: Row): Row[] =>
  many(26, (index) => {
    // Noon keeps the date stable: the day is changed in local time but printed in UTC, and from
    // local midnight a zone east of Greenwich would print the day before.
    const read = new Date(`${timer.clockRecordDate}T12:00:00`)
    read.setDate(read.getDate() - index * 7)
    const clockRecordDate = read.toISOString().slice(0, 10)
    const { vesselId, deviceName, principalName, averageRunningTime } = timer
    return {
      vesselId,
      deviceName,
      principalName,
      averageRunningTime,
      clockRecordDate,
      operateTime: `${clockRecordDate} 16:20:00`,
      recordUserName: people[6].name,
      increaseRunningTime: Number(averageRunningTime) * 7,
    }
  })

/** Parts that share the running hours of the main engine. */
const relatedTo = (timer: Row): Row[] =>
  String(timer.deviceName) !== mainEngine.deviceName
    ? []
    : ['主机增压器', '主机第一缸'].map((deviceName, place) => ({
        deviceName,
        recordUserName: timer.principalName,
        timerStartupDate: timer.timerStartupDate,
        totalRunningTime: place ? Number(timer.totalRunningTime) % 8000 : timer.totalRunningTime,
        clockRecordDate: timer.clockRecordDate,
        averageRunningTime: timer.averageRunningTime,
        parentDeviceName: mainEngine.deviceName,
      }))

/** Inspections by checklist, and the running hours of the engines. */
export default function ({ read, resource }: Kit) {
  const reports = resource('/maintainCheckedReport', {
    rows: many(45, inspection),
    detail: 'query/getInfoById',
    asDetail: withStatusName,
  })
  read('/maintainCheckedReport/query/getPageByCondition', ({ query, account }) =>
    pageOf(visibleTo(account, reports).map(withStatusName), query, {
      searchParam: 'title',
      queueParam: 'searchType',
      dateField: 'checkDate',
      periodParams: ['fillStartDate', 'fillEndDate'],
    }),
  )

  const timers = ships.flatMap((_, shipIndex) => engines.map((_, place) => timer(shipIndex, place)))
  // The dates compare correctly as text because they are written year first. With a `warnTime` of
  // 7 the limit is 6 days ago, and a reading from that day or earlier is late.
  const isLate = ({ clockRecordDate, warnTime }: Row) => String(clockRecordDate) <= daysFromToday(1 - Number(warnTime ?? 0))
  // `ifWarn` narrows the list for the value 1 and lets each timer pass for other values.
  read('/maintainDeviceTimerInfo/query/getPageByCondition', ({ query, account }) =>
    pageOf(visibleTo(account, timers), query, { customFilters: { ifWarn: (timer, value) => value !== '1' || isLate(timer) } }),
  )
  const timerOf = (id?: string) => timers.find((timer) => timer.id === id)!
  read('/maintainDeviceTimerInfo/query/queryMaintainDevice', ({ query }) => ({
    maintainDeviceInfo: relatedTo(timerOf(query.id)),
  }))
  // `timerId` is taken out of the query before paging, since the readings have no field of that
  // name; it only selects the timer.
  read('/maintainDeviceTimerUpdateHis/query/getReportPageByCondition', ({ query: { timerId, ...query } }) =>
    pageOf(updates(timerOf(timerId)), query),
  )
}

/*
 * Serves three lists: notices that a department receives and answers, regulatory letters that pass
 * through stages of handling, and delivery statistics. Notices and letters are built once and then
 * changed in place by the write calls, so later reads see the new status. A letter's status
 * decides which account has to act; its task is worked out for the asking account on each read and
 * checked again before a decision is accepted. The statistics are read without being changed.
 */
import { deputyManagerRoleId, type Account } from '../accounts'
import { sampleDocument } from '../files'
import { daysFromToday, departments, many, people, ships, timeFromNow } from '../firm/fleet'
import { ApiError, type Kit, type Row } from '../kit'
import { ignored, pageOf, type Filters } from '../pages'

/**
 * The position matters: `notices` refers to a class by index, and `issuers` has its departments in
 * the same order. Insert a class in the middle and both have to follow.
 */
const classes = ['安全通告', '海务通告', '机务通告', '船员通告', '体系文件'].map((parameterValue, index) => ({
  id: `TG${index + 1}`,
  parameterValue,
}))

const issuers = ['海务部', '海务部', '机务部', '船员部', '体系办公室']

const states: Record<string, string> = { 0: '已退回', 1: '未接收', 2: '已接收', 3: '待反馈', 4: '已反馈' }

/** Notices: index in `classes`, title, text, and whether feedback is required. */
const notices: [type: number, theme: string, remarks: string, learnFeedback: boolean][] = [
  [
    0,
    '关于做好第14号台风防御工作的通知',
    '据气象部门预报，今年第14号台风预计于后天夜间进入东海南部，中心附近最大风力13级。\n\n一、各船立即核对最新台风路径，按《防台操作须知》做好七级风圈外避离计划，并于每日08:00、20:00向海务部报告船位、航向和避风方案。\n二、在港船舶提前落实加缆、备车和离泊时间。\n三、组织全体船员学习本通知，并将签字后的学习记录作为反馈文件上传。',
    true,
  ],
  [2, '主机燃油切换操作的补充要求', '进入排放控制区前至少两小时开始换油，切换完成时间、船位和油舱存量记入轮机日志。', false],
  [1, '长江口深水航道夜间双向通航试运行的通告', '自下月1日起试运行三个月。各船进出长江口前请核对吴淞VTS最新通航信息，并修订航次计划。', true],
  [3, '船员换班健康申报流程调整', '换班船员须在上船前48小时内通过代理提交健康申报表，原纸质表格停止使用。', false],
  [
    0,
    '近期液货船码头作业险情的通报及全公司开展“管线盲板、阀门状态双人确认”专项学习活动的要求',
    '本月内两家兄弟公司先后发生卸货管线误开阀门险情。各船于一周内组织一次专项学习，学习记录及现场照片上传系统。',
    true,
  ],
  [4, '《应急部署表》模板换版（第5版）', '第4版自即日起作废，旧版文件请按体系要求回收并销毁。', true],
  [1, '冬季大风浪航行注意事项', '注意调整航速和航向，避免横摇共振；甲板作业须经船长批准并落实监护。', false],
  [2, '应急消防泵月度试验记录填写说明', '试验压力、运转时间和参加人员均须填写，缺项视为未试验。', false],
  [0, '进入封闭处所安全提示', '', true],
  [3, '春节期间值班安排及船员休假申请截止时间', '请各部门于本月25日前提交休假申请。', false],
  [1, '电子海图改正数据更新周期调整', '自本周起改为每周四发布，请值班驾驶员于周五中午前完成更新并截图留存。', false],
  [2, '滑油取样送检的统一要求', '主机、副机滑油每三个月取样一次，样瓶标签须注明船名、设备、运转小时。', true],
]

function notice(index: number): Row {
  // The texts repeat after the end of the list. With twelve of them, index 12 uses the first text
  // again, and its title gets the month of issue appended to tell the two apart.
  const [type, theme, remarks, learnFeedback] = notices[index % notices.length]!
  const statusId = ['1', '1', '3', '2', '1', '3', '2', '0', '4', '2'][index % 10]!
  // A feedback file exists only if feedback is required and the notice was already received. The
  // last condition leaves some without one: index 2 has status 3 but no file, while index 5 has
  // status 3 and a file.
  const answered = learnFeedback && ['3', '4'].includes(statusId) && index % 5 !== 2
  // In days from today: index 0 was issued yesterday and index 3 thirteen days ago. The running
  // number falls with the index, so newer notices have higher numbers.
  const issued = -index * 4 - 1
  return {
    typeId: classes[type]!.id,
    circularTypeName: classes[type]!.parameterValue,
    circularCode: `TG-${daysFromToday(issued).slice(0, 4)}-${String(96 - index).padStart(3, '0')}`,
    theme: index < notices.length ? theme : `${theme}（${daysFromToday(issued).slice(0, 7)}）`,
    remarks,
    learnFeedback,
    deptName: issuers[type],
    dateOfIssue: daysFromToday(issued),
    validityPeriod: index % 4 === 3 ? '长期有效' : daysFromToday(issued + 90),
    statusId,
    attachmentPath: [`${sampleDocument(`${classes[type]!.parameterValue}正文.pdf`, 'Notice to all ships')},F1`, '', 'F1,F2,F3'][index % 3],
    receiveAttachmentPath: answered ? sampleDocument('学习记录签字表.pdf', 'Record of learning') : null,
    operationHisVoList: [step('发布', people[8]!, issued)],
  }
}

/**
 * Fields in `more` come last and replace the defaults. Without an offset the step is dated now,
 * which `change` relies on.
 */
const step = (dealMsg: string, person: Account['person'], offset = 0, more: Row = {}): Row => ({
  dealMsg,
  auditStatus: '',
  auditPosition: person.role,
  auditName: person.name,
  auditDate: timeFromNow(offset),
  auditOpinion: '',
  ...more,
})

/**
 * A stage without `canAct` waits for nobody and counts as done. `opens` names the flag that
 * `withTask` sets for the account holding the task.
 */
interface Stage {
  status: string
  approveStatus?: string
  opens?: string
  canAct?: (account: Account, item: Row) => boolean
}

/** The stages of a regulatory notice by `statusId`. `canAct` tells which accounts have to act on it. */
const stages: Record<string, Stage> = {
  0: { status: '退回收文部门' },
  1: { status: '待副总经理办理', canAct: isDeputy },
  2: { status: '待副总经理重新办理', canAct: isDeputy },
  3: {
    status: '相关部门办理中',
    opens: 'oneOpen',
    // Deputies are excluded even in the responsible department. Otherwise one could hold this
    // task, and a refusal would go back to status 0 instead of 2, because the way back depends on
    // the role.
    canAct: (account, { deptId }) => !isDeputy(account) && account.deptId === deptId,
  },
  4: { status: '指定人员监控中', opens: 'twoOpen', canAct: ({ username }) => username === 'manager' },
  5: { status: '已办结', approveStatus: '审核通过' },
}

/**
 * A function declaration is hoisted, which `stages` needs: it reads this name while the module
 * loads, before this point is reached.
 */
function isDeputy({ roleId }: Account): boolean {
  return roleId === deputyManagerRoleId
}

const letters: [sourceUnit: string, theme: string, urgency: string][] = [
  ['上海海事局', '关于开展冬季水上交通安全专项检查的通知', '特急'],
  ['中国船级社上海分社', '关于液货船惰性气体系统检验要点的技术通告', '一般'],
  ['浙江海事局', '关于加强宁波舟山港核心港区船舶定线制执行情况检查的通知', '紧急'],
  ['交通运输部水运局', '关于报送沿海省际液体危险货物船舶运力核查材料的函', '紧急'],
  ['大连海事局', '关于渤海湾水域大风期间船舶管控措施的通告', '一般'],
  ['深圳海事局', '关于船舶使用岸电及低硫燃油监督检查的通知', '一般'],
]

const explained = '我司共有六艘船舶涉及该通知要求，建议由海务部牵头逐条对照，形成自查清单后下发船舶。'
const opinion = '同意收文部门意见，请于十五日内完成自查并报整改情况。'

function letter(index: number): Row {
  const [sourceUnit, theme, urgency] = letters[index % letters.length]!
  const statusId = ['1', '3', '4', '2', '5', '3', '1', '5'][index % 8]!
  // From status 3 on the deputy has agreed, so department and proposals are filled in. Status 2
  // was sent back to the deputy: it keeps the comment but has no proposals or department.
  const passed = ['3', '4', '5'].includes(statusId)
  const received = -index * 3 - 1
  return {
    theme,
    learnFeedback: index % 3 === 0,
    dateOfReceipt: daysFromToday(received),
    dateOfIssue: daysFromToday(received - 2),
    receivingRegistrant: people[8]!.name,
    circularCode: `JG-${daysFromToday(received).slice(0, 4)}-${String(48 - index).padStart(3, '0')}`,
    sourceUnit,
    sourceName: `${sourceUnit.slice(0, 2)}安〔${daysFromToday(received).slice(0, 4)}〕${180 - index * 7}号`,
    documentTitle: theme,
    urgency,
    remark: ['', '请注意回复期限。', `${explained}\n${opinion}\n相关表格见附件，填报时请注意船舶识别号与证书一致。`][index % 3],
    statusId,
    appendixId: ['F2,F3', '', sampleDocument('来文扫描件.pdf', 'Letter of the authority')][index % 3],
    receiveDeptAssess: explained,
    receiveExplainFlag: index % 2 ? '1' : '0',
    receiveDeptOpinionList: [{ id: '1' }, { id: '2' }],
    vicePresidentComment: passed || statusId === '2' ? opinion : null,
    viceExplainFlag: '0',
    vicePresidentProposalList: passed
      ? [{ id: '2' }, { id: '4', hostDept: '海务部', assistDept: '机务部' }, { id: '5', otherRequirement: '十五日内书面回复海事局' }]
      : null,
    deptId: passed ? departments[0].deptId : '',
    deptName: passed ? departments[0].deptName : '',
    deptHandleSituation: ['4', '5'].includes(statusId) ? '已对照通知完成自查，发现两项缺陷并已整改，整改照片附后。' : '',
    deptExplainFlag: ['4', '5'].includes(statusId) ? '1' : '0',
    designatedMonitoring: statusId === '5' ? '经抽查三艘船舶，整改情况属实。' : '',
    designatedExplainFlag: '0',
  }
}

/**
 * The three lists below have the same length, and `delivery` reads this one, the contents and the
 * demands with one index, so entries at the same position belong together.
 */
const sources = ['海事主管机关', '船级社', '公司安委会', '货主及码头']
const contents = ['冬季安全专项检查通知', '惰性气体系统技术通告', '季度安全会议纪要', '码头靠泊作业新规定']
const demands = ['逐条对照自查，十日内反馈', '组织学习并签字', '传达到每位船员', '下一航次起执行']
const handlings = ['已接收，完成学习', '已接收', '已接收，反馈自查清单', '']

function delivery(index: number): Row {
  const kind = index % sources.length
  const sent = -index * 5 - 2
  // One to three ships, plus a department for odd indexes. Index 1 gives two ships and one
  // department.
  const receivers = [
    ...many((index % 3) + 1, (place) => ships[(index + place * 4) % ships.length]!.vesselName),
    ...(index % 2 ? [departments[index % 5]!.deptName] : []),
  ]
  // Names, times and results are parallel arrays with one entry per receiver. Where index plus
  // place leaves 3 modulo 4, both the time and the result are blank, so a receiver that hasn't
  // received the information shows no result either.
  return {
    infoSources: sources[kind],
    learnFeedback: index % 3 === 1,
    content: contents[kind],
    handleDemand: demands[kind],
    deliveryMode: index % 2 ? '系统推送' : '邮件',
    deliveryTime: `${daysFromToday(sent)} 09:30`,
    vesselIdOrdepartMentNames: receivers,
    receiveTimes: receivers.map((_, place) => ((index + place) % 4 === 3 ? '' : `${daysFromToday(sent)} ${10 + place}:15 `)),
    infoProcessings: receivers.map((_, place) => handlings[(index + place) % 4]),
  }
}

/** The application always sends the user's department, but these lists don't depend on it. */
const commonFilters: Filters = { periodParams: ['startDate', 'endDate'], customFilters: { vesselDeptId: ignored } }

/** Notices to the departments, notices from authorities, and statistics about their delivery. */
export default function ({ resource, read, write, decide }: Kit) {
  const received = resource('/notice', {
    page: 'query/getPage',
    detail: 'query/getDetail',
    dateField: 'dateOfIssue',
    ...commonFilters,
    noWorkflow: true,
    rows: many(24, (index) => withStatus(notice(index))),
  })
  read('/notice/query/getTypeList', () => classes)

  // Merges the fields into the existing row and derives the status text from the merged
  // `statusId`, so the two can't drift apart. The new step goes to the front of the history. An
  // unknown id throws before anything changes.
  function change(id: string, fields: Row, done: string, { person }: Account): void {
    const row = received.find((one) => one.id === id)
    if (!row) throw new ApiError('NOTICE_GONE')
    Object.assign(row, withStatus({ ...row, ...fields }))
    row.operationHisVoList = [step(done, person), ...(row.operationHisVoList as Row[])]
  }
  // Notices that need no feedback go to status 2 in either call; the others go to 3 on receipt and
  // to 4 on submission. An unknown id also gets a status here, but `change` then rejects it.
  const nextStatus = (id: string, withFeedback: string, withoutFeedback: string) =>
    received.find((row) => row.id === id)?.learnFeedback ? withFeedback : withoutFeedback

  write('/notice/api/bindFeedbackFile', ({ body: { id, receiveAttachmentPath }, account }) =>
    change(id, { receiveAttachmentPath }, '更新反馈文件', account),
  )
  write('/notice/api/setReceived', ({ body: { id, receiveAttachmentPath }, account }) =>
    change(id, { receiveAttachmentPath, statusId: nextStatus(id, '3', '2') }, '接收', account),
  )
  write('/notice/api/submit', ({ body: { id }, account }) => change(id, { statusId: nextStatus(id, '4', '2') }, '提交反馈', account))

  // The number in `sourceName` falls by 7 per letter and reaches 180 - 25 * 7 = 5 at the last of
  // these 26. One more letter would make it negative.
  const items: Row[] = many(26, (index) => ({ id: `JG${index + 1}`, ...letter(index) }))

  /** Adds the status, and the task if the account has to act on the notice. */
  function withTask(account: Account, item: Row): Row {
    const { status, approveStatus = '', opens, canAct } = stages[String(item.statusId)]!
    // The result depends on the account: a letter in status 1 is pending for a deputy and tracked
    // for others. Statuses 0 and 5 have no `canAct` and are done for everyone.
    const holdsTask = !!canAct?.(account, item)
    return {
      ...item,
      status,
      approveStatus,
      // Each step is a task of its own.
      taskId: holdsTask ? `T${item.id}-${item.statusId}` : '',
      state: holdsTask ? 'pending' : canAct ? 'tracked' : 'done',
      oneOpen: holdsTask && opens === 'oneOpen',
      twoOpen: holdsTask && opens === 'twoOpen',
    }
  }

  // Tasks are added before paging, so that filters can use the state as this account sees it.
  // `statusId` is taken out of the query and has no effect on the result.
  read('/superviseNotice/query/getPage', ({ query: { statusId: _, ...query }, account }) =>
    pageOf(items.map((item) => withTask(account, item)), query, {
      ...commonFilters,
      queueParam: 'statusFlagArr',
      dateField: 'dateOfReceipt',
    }),
  )
  read('/superviseNotice/query/getDetail', ({ query, account }) => {
    const item = items.find(({ id }) => id === query.id)
    return item && withTask(account, item)
  })
  write('/newsRegulatoryInforProcessing/api/selfHandleWorkFlow', ({ body, account }) => {
    const item = items.find(({ id }) => id === body.id)
    // Other areas use this call for their approvals too.
    if (!item) return decide(body.taskId, body.approved, body.auditMind, account)
    // The empty check is needed because an account without a task has '' as its task id, which an
    // empty id in the body would match. Since the id contains the status, sending the same
    // decision twice fails the second time: T…-3 no longer matches once the letter is in status 4.
    if (!body.taskId || withTask(account, item).taskId !== body.taskId) throw new ApiError('TASK_GONE')
    const from = String(item.statusId)
    const onwards: Record<string, string> = { 1: '3', 2: '3', 3: '4', 4: '5' }
    // A deputy's refusal returns the letter to the receiving department, and a refusal at a later
    // stage returns it to the deputy.
    const back = isDeputy(account) ? '0' : '2'
    // The new status stands after the body, so a `statusId` sent by the client can't replace it.
    // The body's task id is stored too, but `withTask` overwrites it on every read.
    Object.assign(item, body, { statusId: body.approved ? onwards[from] : back })
    return null
  })

  const deliveries = many(17, delivery)
  read('/noticeStatistics/query/getInfoSources', () => sources)
  read('/noticeStatistics/query/getPage', ({ query }) => pageOf(deliveries, query, { ...commonFilters, dateField: 'deliveryTime' }))
}

/**
 * Returns a copy, so callers must store the result. Apply it again after each change of
 * `statusId`, or the text keeps the old status.
 */
const withStatus = (row: Row): Row => ({ ...row, status: states[String(row.statusId)] })

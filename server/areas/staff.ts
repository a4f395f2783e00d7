/*
 * Makes up sample rows for four staff lists and registers each list under its path on the kit. A
 * row is derived from its index, which selects the person or the work and how far back the row
 * lies, so a higher index never gives a newer row. Dates count from the current day, which keeps
 * the lists recent whenever the server starts.
 */
import { fileRecords, sampleDocument } from '../files'
import { daysFromToday, many, oneOf, people, perhaps, timeFromNow } from '../firm/fleet'
import type { Kit, Row } from '../kit'
import { ignored } from '../pages'

const quarters = ['第一季度', '第二季度', '第三季度', '第四季度']
const today = new Date()
const years = [0, 1, 2].map((ago) => String(today.getFullYear() - ago))

/** A past quarter, and how many days ago it ended. */
function quarter(ago: number) {
  // Day 0 is the last day of the month before, so even `ago` 0 gives a completed quarter. In May
  // that is 31 March, and `ago` 1 gives 31 December, which is why the year is read from `end`.
  const end = new Date(today.getFullYear(), (Math.floor(today.getMonth() / 3) - ago) * 3, 0)
  return {
    year: String(end.getFullYear()),
    name: quarters[Math.floor(end.getMonth() / 3)],
    sinceEnd: Math.floor((today.getTime() - end.getTime()) / 86_400_000),
  }
}

const appraised = [
  '',
  '按期完成本季度工作计划。',
  '业务熟练，沟通及时；体系文件抽查发现两处记录不完整，已当面说明。',
  '本季度工作量大，各项任务均按期完成，船岸沟通良好。需要改进的是周报提交不及时，五次中有两次晚于周一中午，影响部门汇总。下季度请把周报时间列入考核，并安排一次体系培训。',
]
const revised = ['', '根据新版体系文件修订。', '增加网络安全职责。', '岗位调整后首次签署。']
const planned = ['', '节假日期间由值班人员跟进。', '周三下午参加安全例会。', '两艘船同时进厂，其他工作可顺延。']

/** The attachment of a form that was filled in `ago` days ago: a PDF or a scan. */
const template = (appendixName: string, ago: number): Row => ({
  ...fileRecords(appendixName.endsWith('.pdf') ? sampleDocument(appendixName, 'Form') : 'F5')[0],
  appendixName,
  createDate: timeFromNow(-ago),
})

function appraisal(index: number): Row {
  const place = index % people.length
  const { name, role } = people[place]!
  // One round through `people` is one quarter. With ten people, index 12 is place 2, one quarter
  // before the latest completed one.
  const { year, name: assessmentQuarter, sinceEnd } = quarter((index - place) / people.length)
  // The first person's form is the newest, `people.length` days after the quarter ended, and each
  // later place is a day older. Soon after a quarter's end that would be in the future, so it
  // stops at today.
  const ago = Math.max(0, sinceEnd - people.length + place)
  const templateName = `${name}绩效考核表.pdf`
  return {
    name,
    theirJobs: role,
    assessmentYears: year,
    assessmentQuarter,
    templateName,
    preparedBy: oneOf(people).name,
    formDate: daysFromToday(-ago),
    remarks: oneOf(appraised),
    appendix: template(templateName, ago),
  }
}

/** The departments of `people`, in the same order. */
const departmentNames = ['航运部', '甲板部', '甲板部', '航运部', '航运部', '商务部', '轮机部', '机务部', '海务部', '甲板部']

function responsibility(index: number): Row {
  // Steps of three mix the people, but reach all of them only while `people.length` is not a
  // multiple of three.
  const place = (index * 3) % people.length
  const { name, role } = people[place]!
  const templateName = index % 4 === 1 ? undefined : `${role}岗位职责.${index % 3 ? 'pdf' : 'png'}`
  return {
    responsible: name,
    departments: departmentNames[place],
    effectiveDate: daysFromToday(14 - index * 8),
    templateName,
    preparedBy: oneOf(people).name,
    formDate: daysFromToday(-index * 8),
    remarks: oneOf(revised),
    appendix: templateName && template(templateName, index * 8),
  }
}

const work = [
  ['按时完成月度航次计划', '编制下月航次计划', '汇总货主提单需求，核对各船坞修和换证时间'],
  ['降低待泊时间', '协调码头靠泊窗口', '每日与代理核对泊位计划，滞期超过一天的当日上报'],
  ['运费及时回收', '催收上月运费', '核对应收账款，向逾期货主发出对账单'],
  ['船岸沟通顺畅', '组织船长周例会', '通报天气、安全检查缺陷和燃油消耗情况'],
] as const

/** The week from Monday to Sunday `ago` weeks ago. */
function week(ago: number) {
  // `getDay` counts Sunday as 0; the shift makes Monday 0 and Sunday 6. On a Wednesday this is 2,
  // and the week before runs from day -9 to day -3.
  const sinceMonday = (new Date().getDay() + 6) % 7
  const monday = -sinceMonday - ago * 7
  const done = ago > 0
  return {
    timeStart: daysFromToday(monday),
    timeEnd: daysFromToday(monday + 6),
    status: done ? 'COMPLETED' : 'DECORATE',
    statusName: done ? '已完成' : '已安排',
  }
}

const item = (index: number) => {
  const [workTarget, workItems, specificContent] = work[index % work.length]!
  return { workTarget, workItems, specificContent, thoseResponsible: oneOf(people).name }
}

/**
 * At most 6 days have passed since Monday, so a form dated 7 days back precedes the planned week.
 * A plan has at most four lines, so none repeats an entry of `work`.
 */
const plan = (index: number): Row => ({
  ...week(index),
  preparedBy: oneOf(people).name,
  formDate: daysFromToday(-index * 7 - 7),
  remarks: oneOf(planned),
  details: many(2 + (index % 3), (line) => ({ ...item(index + line), status: week(index).statusName })),
})

function task(index: number): Row {
  // Four tasks share a week, so 36 rows cover nine weeks, and only indexes 0 to 3 are unfinished.
  const weekFields = week(Math.floor(index / 4))
  const done = weekFields.status === 'COMPLETED'
  return { ...weekFields, ...item(index), finishWork: done ? '是' : '否', overDate: done ? perhaps(weekFields.timeEnd) : undefined }
}

/** Appraisals, responsibilities, weekly plans and weekly tasks. */
export default function ({ resource, read }: Kit) {
  const calls = { page: 'query/selectPage', detail: 'query/selectDetail' }
  // The application always sends the user's department, but these lists don't depend on it.
  const customFilters = { vesselDeptId: ignored }
  const withApproval = { ...calls, customFilters, statuses: 'query/getStatusList' }
  const periodParams = ['timeStartA', 'timeEndB'] as const
  const weekly = { ...calls, customFilters, dateField: 'timeStart', periodParams, noWorkflow: true }
  resource('/operationPerformanceAppraisalInfo', { ...withApproval, rows: many(28, appraisal) })
  read('/operationPerformanceAppraisalInfo/query/getYearList', () =>
    years.map((assessmentYears) => ({ assessmentYears })),
  )
  resource('/operationResponsibilityInfo', {
    ...withApproval,
    queueParam: 'statusFlagArr',
    periodParams: ['startDate', 'endDate'],
    rows: many(17, responsibility),
  })
  resource('/operationDepartmentPlanInfo', { ...weekly, rows: many(14, plan) })
  resource('/operationWeekTaskInfo', { ...weekly, rows: many(36, task) })
}

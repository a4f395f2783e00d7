import { day, departments, many, moment, oneOf, people, perhaps, remark } from '../fleet'
import { fileRecords, sampleDocument } from '../files'
import type { Kit, Row } from '../kit'

const quarters = ['第一季度', '第二季度', '第三季度', '第四季度']
const years = [0, 1, 2].map((ago) => String(new Date().getFullYear() - ago))

/** A form that was filled in, or a scan of it. */
const template = (appendixName: string, index: number): Row => ({
  ...fileRecords(appendixName.endsWith('.pdf') ? sampleDocument(appendixName, 'Form') : 'F5')[0],
  appendixName,
  createDate: moment(-index * 4 - 1),
})

function appraisal(index: number): Row {
  const { name, role } = people[index % people.length]!
  const templateName = `${name}绩效考核表.pdf`
  return {
    name,
    theirJobs: role,
    assessmentYears: years[Math.floor(index / 12) % years.length],
    assessmentQuarter: quarters[3 - (Math.floor(index / 3) % 4)],
    templateName,
    preparedBy: oneOf(people).name,
    formDate: day(-index * 9),
    remarks: remark(),
    appendix: template(templateName, index),
  }
}

function responsibility(index: number): Row {
  const { name, role } = people[(index * 3) % people.length]!
  const templateName = index % 4 === 1 ? undefined : `${role}岗位职责.${index % 3 ? 'pdf' : 'png'}`
  return {
    responsible: name,
    departments: departments[index % 5]!.deptName,
    effectiveDate: day(30 - index * 20),
    templateName,
    preparedBy: oneOf(people).name,
    formDate: day(-index * 8),
    remarks: remark(),
    appendix: templateName && template(templateName, index),
  }
}

const work = [
  ['按时完成月度航次计划', '编制下月航次计划', '汇总货主提单需求，核对各船坞修和换证时间'],
  ['降低待泊时间', '协调码头靠泊窗口', '每日与代理核对泊位计划，滞期超过一天的当日上报'],
  ['运费及时回收', '催收上月运费', '核对应收账款，向逾期货主发出对账单'],
  ['船岸沟通顺畅', '组织船长周例会', '通报天气、安全检查缺陷和燃油消耗情况'],
] as const

/** A week from Monday to Sunday, so many weeks ago. */
function week(ago: number) {
  const sinceMonday = (new Date().getDay() + 6) % 7
  const monday = -sinceMonday - ago * 7
  const done = ago > 0
  return {
    timeStart: day(monday),
    timeEnd: day(monday + 6),
    status: done ? 'COMPLETED' : 'DECORATE',
    statusName: done ? '已完成' : '已安排',
  }
}

const item = (index: number) => {
  const [workTarget, workItems, specificContent] = work[index % work.length]!
  return { workTarget, workItems, specificContent, thoseResponsible: oneOf(people).name }
}

const plan = (index: number): Row => ({
  ...week(index),
  preparedBy: oneOf(people).name,
  formDate: day(-index * 7 - 7),
  remarks: remark(),
  details: many(2 + (index % 3), (line) => ({ ...item(index + line), status: week(index).statusName })),
})

function task(index: number): Row {
  const own = week(Math.floor(index / 4))
  const done = own.status === 'COMPLETED'
  return { ...own, ...item(index), finishWork: done ? '是' : '否', overDate: done ? perhaps(own.timeEnd) : undefined }
}

export default function ({ resource, read }: Kit) {
  const calls = { page: 'query/selectPage', detail: 'query/selectDetail' }
  const decided = { ...calls, statuses: 'query/getStatusList' }
  const weekly = { ...calls, date: 'timeStart', noWorkflow: true }
  resource('/operationPerformanceAppraisalInfo', { ...decided, rows: many(28, appraisal) })
  read('/operationPerformanceAppraisalInfo/query/getYearList', () =>
    years.map((assessmentYears) => ({ assessmentYears })),
  )
  resource('/operationResponsibilityInfo', { ...decided, rows: many(17, responsibility) })
  resource('/operationDepartmentPlanInfo', { ...weekly, rows: many(14, plan) })
  resource('/operationWeekTaskInfo', { ...weekly, rows: many(36, task) })
}

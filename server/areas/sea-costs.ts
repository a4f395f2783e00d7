/*
 * Computes safety budgets and spending for every year since 2021, and serves them as department
 * budgets, yearly summaries, applications and statistics. No amounts are stored: `shareOf` derives
 * them from year, department, subject and part, and `budgetOf` adds them up for the requested
 * years and departments. The budgets, summaries and statistics therefore agree with each other.
 * Applications have amounts of their own, which don't enter these sums.
 */
import { daysFromToday, departments, many, people } from '../firm/fleet'
import type { Kit, Row } from '../kit'

/**
 * The position of a subject is its id and also feeds the formula in `shareOf`, so reordering the
 * list changes ids and amounts.
 */
const subjects: [name: string, ...under: string[]][] = [
  ['完善、改造和维护安全防护设施设备支出', '救生设备', '消防设备'],
  ['船舶通信导航定位和自动识别系统支出'],
  ['配备、维护、保养应急救援器材、设备支出和应急演练支出', '应急救援器材', '应急演练'],
  ['重大危险源和事故隐患评估、监控和整改支出'],
  ['安全生产检查、评价、咨询和标准化建设支出'],
  ['配备和更新现场作业人员安全防护用品支出'],
  ['安全生产宣传、教育、培训支出', '船员安全培训', '安全宣传'],
  ['安全生产适用的新技术、新标准、新工艺、新装备推广应用支出'],
  ['安全设施及特种设备检测检验支出'],
  ['其他与安全生产直接相关的支出'],
]
const firstYear = 2021
/**
 * Ascending, with the current year last; `madeIn` relies on this order. The list is made when the
 * module loads.
 */
const years = many(new Date().getFullYear() - firstYear + 1, (index) => firstYear + index)
const offices = departments.slice(0, 5)

/** The budget of a department for a part of a subject, and how much of that has been applied for. */
function shareOf(year: number, office: number, subject: number, part: number) {
  // The same arguments give the same amounts, which is what keeps the views consistent. For 2021
  // with all other arguments 0, 14147 % 23 is 2, so the budget is (2 + 4) * 1500 = 9000; the
  // percentage is 38 + 10105 % 70 = 63, so 5670 is applied for. The percentage can reach 111,
  // which means that a budget can be overspent.
  const estAmount = (((year * 7 + office * 13 + subject * 29 + part * 5) % 23) + 4) * 1500 + (year - firstYear) * 500
  const percent = 38 + ((year * 5 + subject * 17 + part * 11) % 70) + office
  return { estAmount, applyAmount: Math.round((estAmount * percent) / 100) }
}

/**
 * An empty list gives 0, but a row without the field turns the whole sum into NaN.
 */
const sumOf = (rows: Row[], field: string) => rows.reduce((sum, row) => sum + Number(row[field]), 0)

/** All subjects with their sums over the given years and departments. */
const budgetOf = (inYears: number[], inOffices: number[]): Row[] =>
  subjects.map(([subjectDetailName, ...under], subject) => {
    // A subject without parts still gets one unnamed part, so that it has amounts to add up. That
    // part is left out of `children` below.
    const parts = many(under.length || 1, (part) => {
      const shares = inYears.flatMap((year) => inOffices.map((office) => shareOf(year, office, subject, part)))
      return {
        id: `${subject}-${part}`,
        subjectDetailName: under[part],
        estAmount: sumOf(shares, 'estAmount'),
        applyAmount: sumOf(shares, 'applyAmount'),
        remark: part ? '' : '按上年实际支出测算',
      }
    })
    // The amounts of a subject already include its parts. Totals must therefore add up the top
    // level only, or the parts would count twice.
    return {
      id: String(subject),
      subjectDetailName,
      estAmount: sumOf(parts, 'estAmount'),
      applyAmount: sumOf(parts, 'applyAmount'),
      remark: under.length ? '' : '各船按需申请',
      children: under.length ? parts : [],
    }
  })

/**
 * For past years, budgets date from December of the year before. Callers pass 0 to 4 for
 * departments and 8 for summaries, which gives 10 to 14 December and 18 December.
 */
const madeIn = (year: number, index: number) => (year === years.at(-1) ? daysFromToday(-index * 3) : `${year - 1}-12-${10 + index}`)

function departmentBudget(year: number, office: number): Row {
  const detailInfoList = budgetOf([year], [office])
  return {
    year: String(year),
    ...offices[office],
    budgetTotal: sumOf(detailInfoList, 'estAmount'),
    makeUser: people[office]!.name,
    makeDate: madeIn(year, office),
    remark: office % 2 ? '' : '含所属各船的费用。',
    detailInfoList,
  }
}

const allOffices = offices.map((_, office) => office)

/** A subject in the budget for the given years and departments. */
const lineFor = (id: unknown, inYears: number[], inOffices: number[]): Row =>
  budgetOf(inYears, inOffices).flatMap((line) => [line, ...(line.children as Row[])]).find((line) => line.id === id)!

/** A subject of a summary: the amounts of this year, of last year, and of each department. */
const summedUp =
  (year: number) =>
  ({ id, subjectDetailName, estAmount, children = [] }: Row): Row => ({
    id: `${year}/${id}`,
    subjectDetailName,
    lastYearAmount: year > firstYear ? lineFor(id, [year - 1], allOffices).estAmount : '',
    thisYearAmount: estAmount,
    deptList: offices.map(({ deptId, deptName }, office) => {
      // These names shadow the outer ones: here `estAmount` is the department's share, while
      // `thisYearAmount` above is the sum over all departments.
      const { estAmount, remark } = lineFor(id, [year], [office])
      return { id: deptId, deptName, estAmount, remark }
    }),
    children: (children as Row[]).map(summedUp(year)),
  })

function summary(year: number): Row {
  // Covers all departments, whichever of them prepares the summary. With five offices, 2024 % 5
  // picks the one at index 4.
  const all = budgetOf([year], allOffices)
  // Each year another department prepares the summary.
  const office = year % offices.length
  return {
    year: String(year),
    budgetTotal: sumOf(all, 'estAmount'),
    deptId: offices[office]!.deptId,
    makeUser: people[office]!.name,
    makeDate: madeIn(year, 8),
    standard: '按上年度营业收入的1%提取',
    remark: '已与各部门核对。',
    details: all.map(summedUp(year)),
  }
}

/** The budget lines of a summary's subject, one per department. `subject` is "year/id". */
function linesBehind(subject = ''): Row | undefined {
  // For "2024/0-1" the id is "0-1", the second part of the first subject. Without a slash, or with
  // nothing after it, there is no id and the result is undefined.
  const [year, id] = subject.split('/')
  if (!id) return undefined
  const lines = offices.map(({ deptName }, office) => ({ ...lineFor(id, [Number(year)], [office]), remark: deptName }))
  return { id: subject, detailInfoList: lines }
}

/** The reasons for applications, in the order of `subjects`. */
const reasons = [
  '救生筏年检到期',
  '甚高频电台老化，需要换新',
  '补充空气呼吸器和防化服',
  '货油泵舱可燃气体监测整改',
  '安全标准化年度评审',
  '防静电工作服和安全鞋到期',
  '新上船船员消防实操培训',
  '试用机舱火灾智能识别',
  '起重设备五年负荷试验',
  '安全生产月活动用品',
]
const notes = [
  '附三家报价，拟选最低价。',
  '',
  '拟安排在下次靠泊时一并完成，避免专门停航。费用含人工、备件和往返交通，不含船级社验船师的登轮费；报价有效期三十天，逾期须重新询价。',
  '与船级社年度检验同时进行。',
]

/**
 * Names the first part of a subject if it has parts, otherwise the subject itself. As 37 and 50
 * have no common factor, the 48 applications all get different amounts, such as 1800 for index 0
 * and 10680 for index 1.
 */
function application(index: number): Row {
  const [subjectDetailName, ...under] = subjects[index % subjects.length]!
  const date = daysFromToday(-index * 4)
  return {
    code: `AQ${date.replaceAll('-', '')}${String(index + 1).padStart(2, '0')}`,
    ...offices[index % offices.length],
    subjectDetailName: under[0] ?? subjectDetailName,
    reason: reasons[index % reasons.length],
    estAmount: 1800 + ((index * 37) % 50) * 240,
    applyUser: people[index % people.length]!.name,
    applyDate: date,
    remark: notes[index % notes.length],
  }
}

function statistics(query: Record<string, string>): Row[] {
  // An empty or absent `deptId` selects all departments. Positions are collected instead of ids
  // because `shareOf` calculates with them.
  const inOffices = offices.flatMap(({ deptId }, office) => (query.deptId && query.deptId !== deptId ? [] : [office]))
  const inYears = years.filter((year) => !query.year || String(year) === query.year)
  const withUsage = (subject: Row): Row => {
    const [estAmount, applyAmount] = [Number(subject.estAmount), Number(subject.applyAmount)]
    // A budget of zero counts as 0% used and avoids a division by zero. The colour changes only
    // above a limit: exactly 90% has none, and exactly 100% still has 1.
    const share = estAmount ? (applyAmount / estAmount) * 100 : 0
    return {
      id: subject.id,
      subjectDetailName: subject.subjectDetailName,
      colorStatus: share > 100 ? '2' : share > 90 ? '1' : '',
      estAmount,
      monthlyAverage: (estAmount / 12 / (inYears.length || 1)).toFixed(2),
      applyAmount,
      balance: estAmount - applyAmount,
      applyPercent: `${share.toFixed(2)}%`,
      chirldren: ((subject.children ?? []) as Row[]).map(withUsage),
    }
  }
  const all = budgetOf(inYears, inOffices)
  // The total is passed through `withUsage` like any subject, so its percentage comes from the
  // summed amounts and is not an average of percentages.
  const total = {
    id: 'total',
    subjectDetailName: '合计',
    estAmount: sumOf(all, 'estAmount'),
    applyAmount: sumOf(all, 'applyAmount'),
  }
  // If no department or no year matches, the list is empty, without even a total row.
  return inOffices.length && inYears.length ? [...all, total].map(withUsage) : []
}

/** In these records, `status` is the name of the status, and approved ones have the code 11. */
const withStatusName = (row: Row): Row => ({
  ...row,
  status: row.statusName,
  statusFlag: row.state === 'done' ? '11' : row.statusFlag,
  approveStatus: row.state === 'tracked' ? '待副总经理审核' : '',
  spAmount: row.state === 'done' ? row.budgetTotal : undefined,
  appendixId: row.appendixIds,
})

/** Safety costs: department budgets, their summaries, applications and statistics. */
export default function ({ read, resource }: Kit) {
  function bills(path: string, page: string, detail: string, rows: Row[], dateField = 'makeDate'): void {
    // `asRow` is passed to the resource, while the separate detail route below has to apply
    // `withStatusName` itself.
    const all = resource(path, {
      page: `query/${page}`,
      queueParam: 'statusFlagArr',
      dateField,
      periodParams: ['startDate', 'endDate'],
      rows,
      asRow: withStatusName,
    })
    // The same route answers for whole bills and for single subjects of a summary. An id that
    // belongs to no bill is tried as "year/id".
    read(`${path}/query/${detail}`, ({ query }) => {
      const bill = all.find(({ id }) => id === query.id)
      return bill ? withStatusName(bill) : linesBehind(query.id)
    })
  }

  // `reverse` works in place, so a copy is needed: reversing `years` itself would make 2021 its
  // last entry, and `madeIn` would take that for the current year.
  const latestFirst = [...years].reverse()
  const budgets = latestFirst.flatMap((year) => allOffices.map((office) => departmentBudget(year, office)))
  bills('/monitorSecurityFeeApply', 'getPageByCondition', 'getSecurityFeeApply', many(48, application), 'applyDate')
  bills('/monitorSecurityDepartmentBudgetInfo', 'selectListByCondition', 'getMonitorDepartmentBudgetInfo', budgets)
  bills('/monitorSecurityBudgetSummaryInfo', 'getPageByCondition', 'getMonitorBudgetSummaryInfo', latestFirst.map(summary))
  read('/monitorSecurityStatistics/query/getListByCondition', ({ query }) => statistics(query))
}

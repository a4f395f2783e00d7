/*
 * Builds sample repair records by index, with dates counted from today, and registers them through
 * `repairBills`. Crew repairs come first, and each labour bill combines two of them. Quality
 * feedback and the document list are instead derived from completion bills that the kit already
 * holds, so those bills must be registered before the default function runs. Annual plans stand
 * apart and are built from the list of ships.
 */
import { daysFromToday, isLongAgo, many, people, ships } from '../firm/fleet'
import { total } from '../firm/money'
import {
  costOf,
  departmentOf,
  filesOf,
  officerOf,
  remarkOf,
  repairBills,
  repairedShip,
  repairerOf,
  worksFor,
  type Work,
} from '../firm/repairs'
import { splitDetails, type Kit, type Row } from '../kit'
import { pageOf } from '../pages'

/** Work that the crew finished before it wrote the bill. `billDay` is counted from today. */
const done = (billDay: number) => (work: Work, index: number): Row => ({
  id: `${index}`,
  projectName: work.name,
  specification: work.how,
  projectType: work.category,
  unitValue: work.unit,
  repairNum: work.quantity,
  finishRepairDate: daysFromToday(billDay - 1 - index),
  spCost: costOf(work),
  appendixId: filesOf(index),
  remark: remarkOf(index - billDay, 'done'),
})

/**
 * Bills lie three days apart: index 0 is made today, index 4 twelve days ago. `selfRepair` and
 * `serviceCharge` repeat `-index * 3` for their own numbers and dates, so a new spacing has to be
 * applied in all these places together.
 */
const commonFields = (index: number): Row => ({
  ...repairedShip(index),
  makeUserName: officerOf(index, repairedShip(index)),
  makeDate: daysFromToday(-index * 3),
  remark: remarkOf(index, 'done'),
  appendixId: filesOf(index),
})

function selfRepair(index: number): Row {
  // The works count backwards from the bill date. For index 2 the bill is six days old, so its
  // first work ended seven days ago and its second eight days ago.
  const details = worksFor(index).map(done(-index * 3))
  return {
    id: `ZX${index}`,
    ...commonFields(index),
    applyNo: `ZX-${daysFromToday(-index * 3).replaceAll('-', '')}`,
    deptName: departmentOf(index).deptName,
    typeName: ['船员自修', '航修队修理'][index % 2],
    projectName: details.map(({ projectName }) => projectName).join('；'),
    spAmount: total(details.map(({ spCost }) => spCost as number)),
    details,
  }
}

/** A bill for the work of two applications. */
function serviceCharge(index: number): Row {
  // The second application has an index higher by 4 and is therefore twelve days older than the
  // bill. Only four fields are kept, and `details` is among them, so a bill nests the works two
  // levels deep.
  const applications = [selfRepair(index), selfRepair(index + 4)].map(({ applyNo, details, spAmount, projectName }) => ({
    applyNo,
    details,
    spAmount,
    projectName,
  }))
  // The bill has the make date of its first application and takes its project name from it too,
  // but the amount adds up both applications.
  return {
    ...commonFields(index),
    approveNo: `LW-${daysFromToday(-index * 3).replaceAll('-', '')}`,
    typeName: ['船员劳务', '外协劳务'][index % 2],
    projectName: applications[0]!.projectName,
    repairEndDate: daysFromToday(-index * 3),
    servChargeAmount: total(applications.map(({ spAmount }) => spAmount as number)),
    details: applications,
  }
}

/** The completion bills of all repairs, latest first. */
const completions = ({ rowsOf }: Kit): Row[] =>
  ['repairVoyageRepairCompleteInfo', 'repairYardCompletionInfo']
    .flatMap((bills) => rowsOf(bills)!)
    .sort((one, other) => String(other.makeDate).localeCompare(String(one.makeDate)))

/** The date `days` after a completion bill. */
const daysFrom = ({ makeDate }: Row, days: number): string =>
  new Date(Date.parse(String(makeDate)) + days * 86_400_000).toISOString().slice(0, 10)

/**
 * Turns a completion bill into a feedback form. All dates hang on the bill's `makeDate`: for a
 * bill of 20 May the repair runs from 6 to 19 May, which is 14 days with both ends counted, and
 * the form is filled in on 22 May. Change the offsets and `totalDays` together. The helpers
 * declared below are constants, which works because this runs only once the module has loaded.
 */
const summary = (completion: Row, index: number): Row => ({
  ...named(completion),
  deptId: departmentOf(index).deptId,
  shipyardName: completion.repairer ?? completion.shipYard,
  fillUserName: people[7].name,
  fillDate: daysFrom(completion, 2),
  feedbackNo: numberOf(completion),
  repairStartDate: daysFrom(completion, -14),
  repairEnDate: daysFrom(completion, -1),
  totalDays: 14,
  remark: projectsOf(completion)
    .map((project, place) => `${place + 1}. ${project}`)
    .join('\n'),
  appendixFlag: filesOf(index),
  technicalAbility: 3 + (index % 3),
  repairEfficiency: 2 + (index % 4),
  serviceAttitude: 5 - (index % 2),
  evaluation: ['修理质量良好，工期比计划提前一天。', '', '现场配合积极，但部分换新管子未按要求提前做水压试验。'][index % 3],
})

const named = ({ vesselId, vesselName, vesselNameEn }: Row): Row => ({ vesselId, vesselName, vesselNameEn })
/** Completion bills of yards don't list the projects. */
const projectsOf = ({ project }: Row): string[] => String(project ?? '船体除锈油漆；主机检修；压载水管换新').split('；')
/**
 * The two kinds of completion bill keep their number in different fields, so the first one that is
 * set counts.
 */
const numberOf = ({ completeNo, parityNo }: Row): unknown => completeNo ?? parityNo

/**
 * A ship's line in an annual plan. The certificate date falls into the next year for the last two
 * months: index 10 is planned for month 11, and `(10 + 2) % 12 + 1` gives January, so `planYear`
 * is raised by one. Index 9 is planned for month 10 and stays in the same year with December.
 */
const planned = (planYear: number, index: number): Row => {
  const { vesselName, vesselNameEn } = ships[index % ships.length]!
  return {
    id: `${index}`,
    vesselName,
    vesselNameEn,
    itemName: ['坞修', '特检', '中间检验'][index % 3],
    repairDays: 12 + (index % 4) * 3,
    planMonth: `${(index % 12) + 1}月`,
    planRepairFactory: repairerOf(index).name,
    // The survey is due two months later.
    certificateDate: `${planYear + Number(index % 12 > 9)}-${String(((index + 2) % 12) + 1).padStart(2, '0')}-15`,
    lastRepairFactory: repairerOf(index + 2).name,
    itemRemark: ['', '与船级社检验一并安排。', '视船期调整。'][index % 3],
  }
}

function annualPlan(index: number): Row {
  // Two plans share a year, starting with next year. Index 0 and 1 both belong to next year and
  // get the suffixes 2 and 1, so the list runs from the latest plan to the oldest.
  const planYear = new Date().getFullYear() + 1 - Math.floor(index / 2)
  const details = many(2 + (index % 4), (place) => planned(planYear, index * 4 + place))
  return {
    planNo: `XC-${planYear}-${2 - (index % 2)}`,
    planYear,
    vesselName: details.map(({ vesselName }) => vesselName).join('、'),
    vesselNameEn: details.map(({ vesselNameEn }) => vesselNameEn).join(', '),
    maker: people[7].name,
    makeDate: daysFromToday(-index * 170 - 3),
    remark: ['', '按公司年度预算编制。'][index % 2],
    appendixId: filesOf(index),
    // Some plans have no ships.
    details: index % 5 === 4 ? null : details,
  }
}

/**
 * A bill with a `project` counts as a voyage repair, one without as a yard repair. The file is
 * named after the first project, which for yards comes from the default text in `projectsOf`.
 */
const document = (completion: Row, index: number): Row => ({
  ...named(completion),
  appendixName: `${projectsOf(completion)[0]}${['检验报告.pdf', '测量记录.xlsx', '完工照片.zip'][index % 3]}`,
  repairTypeId: completion.project ? 0 : 1,
  repairType: completion.project ? '航修' : '厂修',
  completeNo: numberOf(completion),
})

const approvedIfOld = ({ makeDate }: Row) => (isLongAgo(makeDate) ? 'done' : undefined)

/** Repairs by the crew, annual plans, and feedback and documents about all repairs. */
export default function (kit: Kit) {
  // `asDetail` rewrites `statusFlag` for the detail view alone, before `splitDetails` gets the
  // bill.
  repairBills(kit, '/repairSelfApplyInfo', {
    page: 'query/getPageByCondition',
    detail: 'query/getInfoById',
    queueParam: 'searchType',
    dateField: 'makeDate',
    periodParams: ['hopeRepairStartDate', 'hopeRepairEnDate'],
    // Approved applications have the status code 11.
    asDetail: (bill) => splitDetails({ ...bill, statusFlag: bill.state === 'done' ? '11' : bill.statusFlag }),
    progress: approvedIfOld,
    rows: many(36, selfRepair),
  })
  repairBills(kit, '/repairServChargeApproveInfo', {
    page: 'query/getPageByCondition',
    detail: 'query/getInfoById',
    queueParam: 'statusFlagArr',
    dateField: 'makeDate',
    periodParams: ['startDate', 'endDate'],
    asDetail: splitDetails,
    progress: approvedIfOld,
    rows: many(21, serviceCharge),
  })
  // The rows are computed once, while the routes are being set up.
  repairBills(kit, '/repairQualityFeedbackInfo', {
    page: 'query/getPageByCondition',
    detail: 'query/getFeedbackInfo',
    queueParam: 'statusFlagArr',
    dateField: 'fillDate',
    periodParams: ['startDate', 'endDate'],
    // Feedback rows have a `fillDate` but no `makeDate`, so `approvedIfOld` can't be used here.
    progress: ({ fillDate }) => (isLongAgo(fillDate) ? 'done' : undefined),
    rows: completions(kit).map(summary),
  })
  repairBills(kit, '/repairAnnualPlanInfo', {
    page: 'query/getPageBy',
    detail: 'query/getOneById',
    dateField: 'makeDate',
    periodParams: ['startMakeDate', 'endMakeDate'],
    statusParam: 'queryStatus',
    asDetail: splitDetails,
    // Plans go by their year instead of their age: those for this year and next year get no
    // progress from here.
    progress: ({ planYear }) => (Number(planYear) < new Date().getFullYear() ? 'done' : undefined),
    rows: many(9, annualPlan),
  })
  const documents = completions(kit).map(document)
  // An account that belongs to a ship gets that ship's documents, and an account without one gets
  // them all. The filter comes before `pageOf`, so pages are cut from the filtered list.
  kit.read('/repairVoyageRepairCompleteInfo/query/getRepairProjectDataList', ({ query, account }) =>
    pageOf(account.vesselId ? documents.filter(({ vesselId }) => vesselId === account.vesselId) : documents, query),
  )
}

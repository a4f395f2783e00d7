import { day, departments, many, ships } from '../fleet'
import { pageOf, type Kit, type Row } from '../kit'
import {
  costOf,
  filesOf,
  inParts,
  person,
  remarkOf,
  repairBills,
  repairedShip,
  repairerOf,
  total,
  worksFor,
  type Work,
} from '../repairs'

const done = (work: Work, index: number): Row => ({
  id: `${index}`,
  projectName: work.name,
  specification: work.how,
  projectType: work.category,
  unitValue: work.unit,
  repairNum: work.quantity,
  finishRepairDate: day(-index * 3 + 4),
  spCost: costOf(work),
  appendixId: filesOf(index),
  remark: remarkOf(index),
})

const filedFor = (index: number): Row => ({
  ...repairedShip(index),
  makeUserName: person(index + 6).name,
  makeDate: day(-index * 3),
  remark: remarkOf(index + 1),
  appendixId: filesOf(index),
})

function selfRepair(index: number): Row {
  const details = worksFor(index).map(done)
  return {
    id: `ZX${index}`,
    ...filedFor(index),
    applyNo: `ZX-${day(-index * 3).replaceAll('-', '')}`,
    deptName: departments[5 + (index % 2)]!.deptName,
    typeName: ['船员自修', '航修队修理'][index % 2],
    projectName: details.map(({ projectName }) => projectName).join('；'),
    spAmount: total(details.map(({ spCost }) => spCost as number)),
    details,
  }
}

/** Each pays for the work of two applications. */
function serviceCharge(index: number): Row {
  const applications = [selfRepair(index), selfRepair(index + 4)].map(({ applyNo, details, spAmount, projectName }) => ({
    applyNo,
    details,
    spAmount,
    projectName,
  }))
  return {
    ...filedFor(index),
    approveNo: `LW-${day(-index * 3).replaceAll('-', '')}`,
    typeName: ['船员劳务', '外协劳务'][index % 2],
    projectName: applications[0]!.projectName,
    repairEndDate: day(-index * 3 + 15),
    servChargeAmount: total(applications.map(({ spAmount }) => spAmount as number)),
    details: applications,
  }
}

const summary = (index: number): Row => ({
  ...repairedShip(index),
  deptId: departments[5 + (index % 2)]!.deptId,
  shipyardName: repairerOf(index).name,
  fillUserName: person(index + 1).name,
  fillDate: day(-index * 6),
  feedbackNo: `WG-${day(-index * 6 - 5).replaceAll('-', '')}`,
  repairStartDate: day(-index * 6 - 21),
  repairEnDate: day(-index * 6 - 7),
  totalDays: 14,
  remark: worksFor(index, 3)
    .map(({ name }, place) => `${place + 1}. ${name}`)
    .join('\n'),
  appendixFlag: filesOf(index),
  technicalAbility: 3 + (index % 3),
  repairEfficiency: index % 6,
  serviceAttitude: 5 - (index % 2),
  evaluation: ['修理质量良好，工期比计划提前一天。', '', '现场配合积极，但部分换新管子未按要求提前做水压试验。'][index % 3],
})

const planned = (index: number): Row => {
  const { vesselName, vesselNameEn } = ships[index % ships.length]!
  return {
    id: `${index}`,
    vesselName,
    vesselNameEn,
    itemName: ['坞修', '特检', '中间检验'][index % 3],
    repairDays: 12 + (index % 4) * 3,
    planMonth: `${(index % 12) + 1}月`,
    planRepairFactory: repairerOf(index).name,
    certificateDate: day(60 + index * 25),
    lastRepairFactory: repairerOf(index + 2).name,
    itemRemark: remarkOf(index),
  }
}

function annualPlan(index: number): Row {
  const details = many(2 + (index % 4), (place) => planned(index * 4 + place))
  const planYear = new Date().getFullYear() + 1 - Math.floor(index / 2)
  return {
    planNo: `XC-${planYear}-${(index % 2) + 1}`,
    planYear,
    vesselName: details.map(({ vesselName }) => vesselName).join('、'),
    vesselNameEn: details.map(({ vesselNameEn }) => vesselNameEn).join(', '),
    maker: person(7).name,
    makeDate: day(-index * 170 - 3),
    remark: remarkOf(index),
    appendixId: filesOf(index),
    // The latest changes to a plan may concern no ship.
    details: index % 5 === 4 ? null : details,
  }
}

const document = (index: number): Row => ({
  ...repairedShip(index),
  appendixName: `${worksFor(index)[0]!.name}${['检验报告.pdf', '测量记录.xlsx', '完工照片.zip'][index % 3]}`,
  repairTypeId: index % 2,
  repairType: ['航修', '厂修'][index % 2],
  completeNo: `WG-${day(-index * 9).replaceAll('-', '')}`,
})

/** Repairs by the crew, and what is planned and remembered of all repairs. */
export default function (kit: Kit) {
  repairBills(kit, '/repairSelfApplyInfo', {
    page: 'query/getPageByCondition',
    detail: 'query/getInfoById',
    date: 'makeDate',
    // Approved applications have a code of their own.
    asDetail: (bill) => inParts({ ...bill, statusFlag: bill.state === 'done' ? '11' : bill.statusFlag }),
    rows: many(36, selfRepair),
  })
  repairBills(kit, '/repairServChargeApproveInfo', {
    page: 'query/getPageByCondition',
    detail: 'query/getInfoById',
    date: 'makeDate',
    asDetail: inParts,
    rows: many(21, serviceCharge),
  })
  repairBills(kit, '/repairQualityFeedbackInfo', {
    page: 'query/getPageByCondition',
    detail: 'query/getFeedbackInfo',
    date: 'fillDate',
    rows: many(26, summary),
  })
  repairBills(kit, '/repairAnnualPlanInfo', {
    page: 'query/getPageBy',
    detail: 'query/getOneById',
    date: 'makeDate',
    asDetail: inParts,
    rows: many(9, annualPlan),
  })
  const documents = many(33, document)
  kit.read('/repairVoyageRepairCompleteInfo/query/getRepairProjectDataList', ({ query, account }) =>
    pageOf(account.vesselId ? documents.filter(({ vesselId }) => vesselId === account.vesselId) : documents, query),
  )
}

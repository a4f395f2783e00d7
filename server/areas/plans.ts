/*
 * Builds yearly budgets, monthly plans and voyage orders, and registers them as resources. Each
 * row comes from an index, and higher indexes reach further back in time, counted from the day the
 * rows are built. The rows returned by four of the resources are kept, so that the search routes
 * can list the years or months that occur in them.
 */
import {
  between,
  cargoes,
  daysFromToday,
  many,
  monthText,
  oneOf,
  people,
  perhaps,
  remark,
  ships,
  sum,
  timeFromNow,
  voyage,
} from '../firm/fleet'
import { fileById } from '../files'
import type { Kit, Row } from '../kit'

const calls = { page: 'query/getPageByCondition', detail: 'findInfoById' }

/** Budgets and plans for years, months and voyages. */
export default function ({ read, resource }: Kit) {
  const revenueBudgets = resource('/operationBudgetIncomeInfo', {
    ...calls,
    rows: many(24, revenueBudget),
    // The detail view repeats the status under `flagStatus`, while the list rows do not get that
    // field from here.
    asDetail: (row) => ({ ...row, flagStatus: row.statusName }),
  })
  // Leaves out budgets dated in the future: before 2 July, this year's revision is dropped and
  // five rows remain. Comparing the dates as text works because year, month and day come in that
  // order with leading zeros.
  const portBudgets = resource('/operationBudgetDisbursementInfo', {
    ...calls,
    rows: many(6, portBudget).filter(({ formDate }) => String(formDate) <= daysFromToday()),
  })
  const monthPlans = resource('/operationMonthPlanInfo', { ...calls, rows: many(13, monthPlan) })
  const allocationPlans = resource('/operationConfigurationPlanInfo', { ...calls, rows: many(13, allocationPlan) })
  resource('/operationVoyageTaskInfo', {
    ...calls,
    queueParam: 'statusFlagArr',
    periodParams: ['startDate', 'endDate'],
    rows: many(36, voyageOrder),
    // The record has its status only in `statusFlagName`.
    asDetail: (order) => ({ ...order, statusName: undefined }),
  })

  read('/operationBudgetIncomeInfo/yearSearch', () => periodsOf(revenueBudgets, 'years'))
  read('/operationBudgetDisbursementInfo/yearSearch', () => periodsOf(portBudgets, 'years'))
  read('/operationMonthPlanInfo/monthSearch', () => periodsOf(monthPlans, 'month'))
  read('/operationConfigurationPlanInfo/query/getMonthList', () => periodsOf(allocationPlans, 'month'))
}

/** The years or months that have a plan. */
const periodsOf = (plans: Row[], field: string): Row[] =>
  [...new Set(plans.map((plan) => plan[field]))].map((period) => ({ [field]: period }))

/** The cargo and income budget of a ship for a year. */
function revenueBudget(index: number): Row {
  const ship = ships[index % ships.length]!
  // Each full round through the ships goes one year back, so a ship has one budget per year.
  const years = String(new Date().getFullYear() - Math.floor(index / ships.length))
  const details = many(between(1, 3), () => {
    // A freight of 50, 10,000 tonnes and 2 voyages give 20,000 tonnes and an income of 1,000,000 a
    // month. `shipmentTraffic` then holds the income of a year, 12,000,000, and not a weight.
    const [freight, voyageTraffic, voyageNumber] = [between(40, 90), between(50, 300) * 100, between(1, 3)]
    const monthTraffic = voyageTraffic * voyageNumber
    return {
      freight,
      voyageTraffic,
      voyageNumber,
      monthTraffic,
      monthIncome: monthTraffic * freight,
      monthYearTraffic: monthTraffic * 12,
      shipmentTraffic: monthTraffic * freight * 12,
      remarks: remark(),
    }
  })
  // The field type also admits the textual `remarks`, hence the `Number`. Summing the finished
  // details keeps the totals in line with them.
  const sumOf = (field: keyof (typeof details)[number]) => sum(details.map((item) => Number(item[field])))
  return {
    budgetNumber: `YS${years}${String(index + 1).padStart(2, '0')}`,
    years,
    imoNumber: ship.imoNumber,
    vesselId: ship.vesselId,
    preparedBy: oneOf(people).name,
    formDate: `${Number(years) - 1}-12-${String(1 + (index % 28)).padStart(2, '0')}`,
    remarks: remark(),
    details,
    monthTrafficSum: sumOf('monthTraffic'),
    monthIncomeSum: sumOf('monthIncome'),
    monthYearTrafficSum: sumOf('monthYearTraffic'),
    shipmentTrafficSum: sumOf('shipmentTraffic'),
  }
}

/** Each year has two budgets: the original one and its revision in July. */
function portBudget(index: number): Row {
  // Indexes 0 and 1 share the current year, 2 and 3 the year before. Even ones are the July
  // revision, odd ones the original drawn up the December before, so the newest comes first.
  const year = new Date().getFullYear() - Math.floor(index / 2)
  const formDate = index % 2 ? `${year - 1}-12-08` : `${year}-07-02`
  return {
    years: String(year),
    preparedBy: oneOf(people).name,
    formDate,
    remarks: index % 2 ? '' : '按上半年实际使费调整，引航费和拖轮费上调。',
    disbursementIds: index % 2 ? 'F4' : 'F4,F2',
    ...sheet(`${year}年港口使费预算${index % 2 ? '' : '（调整）'}.xlsx`, `${formDate} 10:20:00`),
  }
}

const addressOf = (file: string): string => `/files/${fileById(file).appendixPath}`

/**
 * The path leads to the same stored file whatever name is shown.
 */
const sheet = (sailingPlanTemplateName: string, createDate: string): Row => ({
  sailingPlanTemplateName,
  sailingPlanTemplatePath: addressOf('F4'),
  createDate,
})

const planRemarks = [
  '',
  '华南航煤需求增加，茂名至广州航线增开两个航次。',
  '长风轮进厂检修十天，原定航次由天山轮承运。',
  'Two cargoes for Busan are subject to confirmation by the charterer.',
  '大连港本月有三天因引航站检修暂停夜航，北方航线的靠泊计划已相应顺延；如遇冷空气，各船请提前与调度联系，按先航煤、后成品油的次序安排装货，并在每周五之前报告下一周的预计到港时间。',
]

/** The fields of a monthly plan. Index 0 is for the next month. */
function monthFields(index: number) {
  const today = new Date()
  // `Date` carries months that are out of range into the next or previous year, so in December
  // index 0 gives January. Leaving out the day means the first, which avoids skipping a short
  // month on the 31st.
  const month = monthText(new Date(today.getFullYear(), today.getMonth() + 1 - index))
  return { month, preparedBy: oneOf(people).name, formDate: daysFromToday(-index * 30 - 1), remarks: oneOf(planRemarks) }
}

function monthPlan(index: number): Row {
  // Called once per plan, because the month in the file name must match the month of the record.
  const plan = monthFields(index)
  return { ...plan, monthPlanId: index % 2 ? 'F4' : 'F4,F2', ...sheet(`${plan.month}月度计划.xlsx`, timeFromNow(-index * 30 - 1)) }
}

function allocationPlan(index: number): Row {
  const plan = monthFields(index)
  const configurationName = `${plan.month}航煤配置计划`
  return {
    ...plan,
    configurationName,
    appendix: {
      appendixId: 'F4',
      appendixPath: addressOf('F4'),
      configurationName: `${configurationName}.xlsx`,
      updateDate: timeFromNow(-index * 30),
    },
  }
}

function voyageOrder(index: number): Row {
  // `from` and `to` are port objects, so they are taken out of the spread and appear only as text
  // with a berth. Index 0 is drawn up yesterday, issued today and due to load in four days; each
  // further index moves all three dates back two days.
  const { from, to, ...names } = voyage(index)
  // Chosen once, so that the cargo field and the special instructions name the same goods.
  const goodsName = oneOf(cargoes)
  return {
    ...names,
    workNum: `RW${names.voyage}${between(100, 999)}`,
    shipperName: oneOf(['华东石化销售公司', '南方航油有限公司', '北海能源贸易有限公司']),
    businessType: oneOf(['内贸运输', '外贸运输']),
    washingFlag: index % 3 ? '否' : '是',
    loadingPort: `${from.name} ${between(1, 9)}号泊位`,
    dischargePort: `${to.name} ${between(1, 9)}号泊位`,
    expectLoadDate: daysFromToday(4 - index * 2),
    logisticsFlag: index % 2 ? '是' : '否',
    issuanceDate: daysFromToday(-index * 2),
    preparedBy: oneOf(people).name,
    formDate: daysFromToday(-index * 2 - 1),
    goodsName,
    goodsNumber: `${between(5000, 30_000)} t`,
    specialMatters: perhaps(`装载${goodsName}前须取得干舱证书。夜间靠泊时，首尾各留两人值守；开泵前与岸方核对阀门，并记录时间。`),
  }
}

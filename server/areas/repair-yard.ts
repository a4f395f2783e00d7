/*
 * Makes up 30 repairs at a yard and serves their bills from application to statement. The central
 * piece is itemsOf, which builds the tree of works for a repair at the prices of one yard;
 * application details, quotations, comparisons and statements all take it from there, so their
 * amounts agree. A yard is a number from 0 to 2 that selects a repairer, a price factor and a
 * discount. The rows hold little more than the bill itself, and details are often built on request
 * from the repair number that indexOf finds in the row. The list of comparisons has its own read,
 * as it shows quotations instead of bills.
 */
import { chain } from '../firm/chain'
import { holderOf } from '../firm/crew'
import { daysFromToday, many, people, shipAt, ships } from '../firm/fleet'
import { cost, formatMoney, percentageOf, roundToCents, total } from '../firm/money'
import {
  filesOf,
  remarkOf,
  repairBills,
  repairerOf,
  withStatusName,
  works,
  type Work,
} from '../firm/repairs'
import { splitDetails, type Kit, type Row } from '../kit'
import { pageOf } from '../pages'

/**
 * Prefix and days after the application. The order of the keys matters, because lastOf picks the
 * last bill by position.
 */
const steps = {
  application: ['CX', 0],
  quotation: ['CB', 7],
  comparison: ['CD', 14],
  completion: ['CG', 40],
  statement: ['CJ', 50],
} as const
type Bill = keyof typeof steps
/**
 * Repairs 0 and 5 end with the application, repair 1 with the quotation, repair 4 with the
 * statement. For repair 4 the start is 36 + 3 + 50 = 89 days ago, so its statement is 39 days old.
 */
const lastOf = (repair: number) => (Object.keys(steps) as Bill[])[repair % 5]!
/** The day of the application, counted from today. It makes the last bill of the latest repair three days old. */
const begunOn = (repair: number) => -repair * 9 - 3 - steps[lastOf(repair)][1]
/**
 * Two forms of the same date: madeOn gives a day number that can be calculated with, dateOf the
 * text for the bills.
 */
const { has, progressOf, madeOn, dateOf, numberOf, idOf, indexOf } = chain<Bill>(steps, begunOn, lastOf, 15)

/** Days from the application to the arrival at the yard. */
const arrival = 20
/**
 * The price factors and the discounts are lists with one entry per yard, so they must be extended
 * along with this number.
 */
const yards = 3

/** The price of a yard for one unit. */
const unitPrice = (work: Work, yard: number) => roundToCents(work.price * [1, 1.07, 0.95][yard]!)

/**
 * The unit price is rounded before it is multiplied, so the subtotal can be checked from the
 * fields shown: 68 becomes 72.76 at yard 1, and 420 units are charged at that price. The id is the
 * equipment code, so an item keeps it at each yard.
 */
const item = (work: Work, yard: number, children?: Row[]): Row => ({
  id: work.equipment,
  project: work.name,
  repairSpecifications: work.how,
  projectType: work.category,
  unit: work.unit,
  quantity: work.quantity,
  appendixFlag: filesOf(work.quantity),
  itemRemark: remarkOf(work.quantity),
  unitPrice: unitPrice(work, yard),
  subtotal: cost(unitPrice(work, yard), work.quantity),
  children,
})

/**
 * Placed below the first item of each category, whatever its own category says.
 */
const access: Work = {
  category: '甲板工程',
  name: '搭拆脚手架',
  how: '高度六米以内，按实际面积结算。',
  equipment: 'SC-01',
  unit: '平方米',
  quantity: 30,
  price: 22,
}

/** Work that is only possible in a dry dock, for the engine and the deck department. */
const keyWorks: Work[] = [
  {
    category: '重点工程',
    name: '艉轴抽检及密封装置换新',
    how: '测量轴承间隙，船级社验船师到场。',
    equipment: 'ST-01',
    unit: '项',
    quantity: 1,
    price: 14_800,
  },
  {
    category: '重点工程',
    name: '水线以下船体喷砂油漆',
    how: '喷砂至Sa2.5，油漆商现场指导。',
    equipment: 'HL-BW',
    unit: '平方米',
    quantity: 420,
    price: 68,
  },
]

/**
 * Walks the tree and collects a subtotal from each level. Headings have none and count as 0, and
 * an item counts in addition to its children.
 */
const costsOf = (rows: Row[]): number[] =>
  rows.flatMap((row) => [Number(row.subtotal ?? 0), ...costsOf((row.children as Row[]) ?? [])])
/**
 * The total includes nested items: an item of 1000 with scaffolding of 30 × 22 = 660 below it
 * gives 1660.
 */
const group = (about: Row, children: Row[]): Row => ({ ...about, totalPrice: total(costsOf(children)), children })

/** The items of a repair: work of the yard by category, key projects, and work that the crew does meanwhile. */
function itemsOf(repair: number, yard = 0): Row[] {
  // The set keeps the categories in the order of works. A repair gets the first two, three or four
  // of them, depending on its remainder by 3.
  const categories = [...new Set(works.map(({ category }) => category))].slice(0, 2 + (repair % 3))
  const sectionsOf = (category: string) => {
    // The category was taken from works, so a first item exists. It carries the scaffolding; the
    // second section appears only if other items remain.
    const [first, ...others] = works.filter((work) => work.category === category)
    return [
      { id: `${category}1`, project: `一、${category}检修`, children: [item(first!, yard, [item(access, yard)])] },
      ...(others.length ? [{ id: `${category}2`, project: '二、其他', children: others.map((work) => item(work, yard)) }] : []),
    ]
  }
  // The departments are matched to keyWorks by position, so both lists must keep the same order
  // and length.
  const keyProjects = keyWorks.map((work, place) =>
    group({ parentTypeKey: '2', deptName: ['轮机部', '甲板部'][place] }, [item(work, yard)]),
  )
  // Repair 3 has two categories, no key projects and a part for the crew; repair 4 has three
  // categories and key projects but no crew part. The crew part is not built with group and so has
  // no totalPrice, which keeps its cost out of quotations and statements.
  return [
    ...categories.map((category, place) =>
      group({ parentTypeKey: '1', projectTypeId: `${place}`, projectType: category }, sectionsOf(category)),
    ),
    ...(repair % 3 ? keyProjects : []),
    ...(repair % 2
      ? [{ parentTypeKey: '3', deptName: '轮机部', applyNo: `ZX-${dateOf('application', repair).replaceAll('-', '')}`, children: [item(works[2]!, yard)] }]
      : []),
  ]
}

/**
 * The planned arrival is counted from the day of the application: repair 0 applied 3 days ago, so
 * its planDate is 17 days ahead.
 */
const application = (repair: number): Row => ({
  id: idOf('application', repair),
  ...shipAt(repair),
  title: `${shipAt(repair).vesselName}厂修`,
  applicationNo: numberOf('application', repair),
  applyYear: dateOf('application', repair).slice(0, 4),
  planDate: daysFromToday(madeOn('application', repair) + arrival),
  producerName: holderOf('轮机长', shipAt(repair)),
  singleDate: dateOf('application', repair),
  inspectionCategory: ['特别检验', '中间检验', '坞内检验'][repair % 3],
  vesselPhone: `021-5500${1000 + repair}`,
  remark: remarkOf(repair),
  appendixFlag: filesOf(repair),
  vesselTypeName: ships[repair % ships.length]!.type,
  totalLength: `${118 + repair}.6米`,
  typeDepth: '9.2米',
  typeWidth: '17.6米',
  launchDate: `${2006 + (repair % 12)}-06-18`,
  shipyard: ['上海', '舟山', '大连'][repair % 3],
  hostOilConsumption: '13.8吨/天',
  backUpOilConsumption: '1.6吨/天',
})

/** The fields that an application gets when yards have been asked for quotations. */
const enquiry = (repair: number): Row => ({
  statusFlag: '13',
  openWay: '报价截止后统一开标比价',
  offerStartDate: dateOf('quotation', repair),
  offerEndDate: offerEnd(repair),
  repairShipyardEnquiryInfos: many(yards, (yard) => ({
    id: `${yard}`,
    shipyardName: repairerOf(repair + yard).name,
    linkmanName: repairerOf(repair + yard).linkMan,
    linkmanPhone: repairerOf(repair + yard).mobileNumber,
    linkmanAddress: `船厂路${repair + yard + 1}号`,
  })),
})

/** The deadline for quotations. Repair 1, the latest one with quotations, accepts more until tomorrow morning. */
const offerEnd = (repair: number) => (repair === 1 ? `${daysFromToday(1)} 08:00:00` : dateOf('comparison', repair))

/** The firm's server has two spellings for the field with the yard's name. */
const yardOf = (repair: number, yard: number): Row => ({
  [yard === 1 ? 'shipyardName' : 'shipYardName']: repairerOf(repair + yard).name,
})

/**
 * The id ends with the yard counted from 0, the number with the yard counted from 1. The list of
 * comparisons builds the same id for its quotedId, so both must change together.
 */
function quotation(repair: number, yard: number): Row {
  const details = itemsOf(repair, yard)
  // The crew part has no totalPrice and counts as 0.
  const totalPrice = total(details.map((items) => Number(items.totalPrice ?? 0)))
  // A discount is the percentage that remains to be paid: 95 turns 10000 into 9500. The last yard
  // has an empty one, which Number turns into 0 and the fallback into 100, so its price stays
  // whole.
  const discount = [95, 100, ''][yard]!
  return {
    id: `${idOf('quotation', repair)}-${yard}`,
    ...shipAt(repair),
    // These repairs were requested by telephone, before their applications had a number.
    applicationNo: repair === 6 || repair === 11 ? '' : numberOf('application', repair),
    offerNo: `${numberOf('quotation', repair)}-${yard + 1}`,
    ...yardOf(repair, yard),
    makeUser: repairerOf(repair + yard).linkMan,
    makeDate: dateOf('quotation', repair),
    offerStartDate: dateOf('quotation', repair),
    offerEndDate: offerEnd(repair),
    quotationStandard: ['中国修船价格标准', '厂家标准'][yard % 2],
    cycle: `${14 + yard * 3}天`,
    totalPrice,
    discount,
    discountTotalPrice: percentageOf(totalPrice, Number(discount) || 100),
    remark: remarkOf(repair + yard, 'quoted'),
    appendixFlag: filesOf(repair + yard),
    details,
  }
}

/** A quotation in a comparison. The last yard has no price for one item. */
function compared(repair: number, yard: number): Row {
  // The quotation is built again from the same numbers, so the comparison shows the amounts of the
  // quotation's own page.
  const { id, discountTotalPrice, quotationStandard, cycle, details } = quotation(repair, yard)
  // Flattens the tree to the rows with a unit price. Section headings are dropped, but the items
  // below them are kept. The result is a new array, so reversing it leaves the quotation
  // unchanged.
  const itemsIn = ({ children }: Row): Row[] =>
    ((children as Row[]) ?? []).flatMap((row) => (row.unitPrice ? [row, ...itemsIn(row)] : itemsIn(row)))
  /** The second yard lists the items in another order. */
  const inOwnOrder = (items: Row[]) => (yard === 1 ? items.reverse() : items)
  // A completion means that a yard was chosen. The first yard's buttonStatus then changes from 1
  // to 3 and the last yard's from 2 to 4, while the second keeps 2.
  const isDecided = has('completion', repair)
  // The average is taken over the discounted totals of all yards, so it is the same in each
  // quotation of the comparison. The crew part is left out of parityViews.
  return {
    id,
    ...yardOf(repair, yard),
    discountTotalPrice,
    quotationStandard,
    cycle,
    buttonStatus: yard ? (yard === 2 && isDecided ? 4 : 2) : isDecided ? 3 : 1,
    unpriced: yard === 2 ? 1850 : 0,
    average: total(many(yards, (other) => Number(quotation(repair, other).discountTotalPrice) / yards)),
    parityViews: (details as Row[])
      .filter(({ parentTypeKey }) => parentTypeKey !== '3')
      .map((items) => ({
        projectType: items.projectType ?? items.deptName,
        parentTypeKey: items.parentTypeKey,
        totalPrice: items.totalPrice,
        children: inOwnOrder(itemsIn(items)).map(({ project, subtotal }) => ({
          project,
          content: `${formatMoney(Number(subtotal))}元`,
        })),
      })),
  }
}

const comparison = (repair: number): Row => ({
  id: idOf('comparison', repair),
  ...shipAt(repair),
  parityNo: numberOf('comparison', repair),
  openParityWay: '统一开标',
  makeDate: dateOf('comparison', repair),
  appendixFlag: filesOf(repair),
})

/**
 * Repair 3 has one unit, repair 4 two and repair 5 three. The first is the yard itself, further
 * ones are listed as specialists.
 */
const completion = (repair: number): Row => ({
  id: idOf('completion', repair),
  ...shipAt(repair),
  title: '',
  parityNo: numberOf('completion', repair),
  shipYard: repairerOf(repair).name,
  makeUser: holderOf('轮机长', shipAt(repair)),
  makeDate: dateOf('completion', repair),
  appendixFlag: filesOf(repair),
  remark: remarkOf(repair, 'done'),
  details: many(1 + (repair % 3), (place) => ({
    id: `${place}`,
    repairUnit: repairerOf(repair + place).name,
    repairUnitType: place ? '专业服务商' : '船厂',
    appendixFlag: filesOf(repair + place),
  })),
})

/**
 * Charges the works at the prices of yard 0, the default of itemsOf, and names the repairer of
 * that yard.
 */
function statement(repair: number): Row {
  // The filter drops the crew part, which has no total. Key projects have a department instead of
  // a projectType, hence the fallback name.
  const details = itemsOf(repair)
    .filter(({ totalPrice }) => totalPrice)
    .map((items, place) => ({
      itemId: `${place}`,
      repairUnit: repairerOf(repair).name,
      projectType: items.projectType ?? '重点工程',
      money: items.totalPrice,
      itemRemark: '',
    }))
  return {
    id: idOf('statement', repair),
    ...shipAt(repair),
    title: '',
    settlementNo: numberOf('statement', repair),
    shipyardName: repairerOf(repair).name,
    totalAmount: total(details.map(({ money }) => Number(money))),
    fillUser: people[7].name,
    singleDate: dateOf('statement', repair),
    remark: remarkOf(repair, 'charged'),
    appendixId: filesOf(repair),
    details,
  }
}

/** Repairs at a yard, with all their bills from the application to the statement. */
export default function (kit: Kit) {
  const repairs = many(30, (repair) => repair)
  const having = (bill: Bill) => repairs.filter((repair) => has(bill, repair))

  // The application list takes all repairs, the others only those that have reached the bill.
  // Quotations add three rows per repair. The returned rows are kept because the list of
  // comparisons below reads them.
  const bills: Record<Bill, Row[]> = {
    application: repairBills(kit, '/repairYardApplyInfo', {
      page: 'query/getPageBy',
      detail: 'query/getOneById',
      queueParam: 'statusFlagArr',
      dateField: 'singleDate',
      periodParams: ['hopeRepairStartDate', 'hopeRepairEnDate'],
      // The fields of enquiry are spread last, so their statusFlag replaces the one in the row.
      // Without a quotation the condition is false, and spreading false adds nothing.
      asDetail(info) {
        const repair = indexOf(info)
        return { info: { ...info, ...(has('quotation', repair) && enquiry(repair)) }, details: itemsOf(repair), taskId: info.taskId }
      },
      progress: progressOf('application'),
      rows: repairs.map(application),
    }),
    quotation: repairBills(kit, '/repairYardOfferInfo', {
      page: 'query/getPageByCondition',
      detail: 'query/getOneById',
      dateField: 'makeDate',
      periodParams: ['startMakeDate', 'endMakeDate'],
      statusParam: 'queryStatus',
      // Only the second yard's row has shipyardName, so the other spelling is copied into it for
      // the detail page.
      asDetail: (info) => splitDetails({ ...info, shipyardName: info.shipyardName ?? info.shipYardName }),
      progress: progressOf('quotation'),
      rows: having('quotation').flatMap((repair) => many(yards, (yard) => quotation(repair, yard))),
    }),
    comparison: repairBills(kit, '/repairYardParityInfo', {
      detail: 'query/getOneById',
      dateField: 'makeDate',
      // The id of the comparison is also returned as enquiryId, and the quotations are computed
      // from the repair number, not stored in the row.
      asDetail: (info) => ({
        info,
        details: many(yards, (yard) => compared(indexOf(info), yard)),
        enquiryId: info.id,
        workFlowId: info.workflowId,
        taskId: info.taskId,
      }),
      progress: progressOf('comparison'),
      rows: having('comparison').map(comparison),
    }),
    completion: repairBills(kit, '/repairYardCompletionInfo', {
      page: 'query/getPageBy',
      detail: 'query/getOneById',
      queueParam: 'statusFlagArr',
      dateField: 'makeDate',
      periodParams: ['startDate', 'endDate'],
      asDetail: splitDetails,
      progress: progressOf('completion'),
      rows: having('completion').map(completion),
    }),
    statement: repairBills(kit, '/repairYardSettlementInfo', {
      page: 'query/getPageByCondition',
      detail: 'query/getSettlementInfo',
      queueParam: 'statusFlagArr',
      dateField: 'singleDate',
      periodParams: ['startDate', 'endDate'],
      asDetail: splitDetails,
      progress: progressOf('statement'),
      rows: having('statement').map(statement),
    }),
  }
  /** The list of comparisons has a row for each quotation. */
  const quotationsOf = (bill: Row) =>
    many(yards, (yard) => ({
      ...bill,
      ...yardOf(indexOf(bill), yard),
      shipyardId: repairerOf(indexOf(bill) + yard).id,
      quotedId: `${idOf('quotation', indexOf(bill))}-${yard}`,
    }))
  kit.read('/repairYardParityInfo/query/getPageBy', ({ query, account }) => {
    // An account with a ship sees the comparisons of that ship; one without sees them all.
    const comparisons = bills.comparison.filter(({ vesselId }) => !account.vesselId || vesselId === account.vesselId)
    // Comparisons are expanded before paging, so page size and total count quotations: 5
    // comparisons make 15 rows. The three rows of a comparison share its id and differ in
    // quotedId.
    const { records, total } = pageOf(comparisons.flatMap(quotationsOf), query, {
      queueParam: 'statusFlagArr',
      dateField: 'makeDate',
      periodParams: ['startDate', 'endDate'],
    })
    // Status names are added after paging, just for the rows that are returned.
    return { records: records.map(withStatusName), total }
  })
}

/*
 * Makes up the bills of 72 repairs done during voyages and serves their lists, details and links.
 * A repair is just a number from which the builder functions derive ships, works, dates and ids,
 * so bills of one repair agree without sharing stored data. The functions from chain decide which
 * bills a repair has, and indexOf leads from a bill back to its repair. The rows that repairBills
 * returns are kept in bills, because relatedTo and the reads for related bills search them
 * afterwards.
 */
import { chain } from '../firm/chain'
import { daysFromToday, many, people, ports } from '../firm/fleet'
import { roundToCents, total } from '../firm/money'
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
import { since, until } from '../pages'

/**
 * Each bill has a prefix and its days after the start. Repair 0 starts 14 days ago, and each
 * further repair two days earlier. The remainder by 6 sets the last bill: repair 2 ends with a
 * quotation, repair 3 with a completion, repair 4 with a statement. Repair 4 starts 22 days ago,
 * so its statement is 10 days old.
 */
const { has, progressOf, dateOf, numberOf, idOf, indexOf } = chain(
  { application: ['LX', 0], quotation: ['LB', 4], completion: ['LG', 8], statement: ['LJ', 12] },
  (repair) => -repair * 2 - 14,
  (repair) => (['application', 'application', 'quotation', 'completion', 'statement', 'statement'] as const)[repair % 6]!,
  30,
)
type Bill = Parameters<typeof has>[0]

/** The second quotation of a repair is more expensive than the first. */
const quoted = (work: Work, offer: number) => roundToCents(costOf(work) * (1 + offer * 0.08))

/**
 * The id is the position within the repair, so it is unique only inside one bill.
 */
const item = (work: Work, index: number): Row => ({
  id: `${index}`,
  project: work.name,
  repairSpecifications: work.how,
  specification: work.equipment,
  projectType: work.category,
  unit: work.unit,
  quantity: work.quantity,
  itemRemark: remarkOf(index),
  appendixFlag: filesOf(index),
})

/**
 * Shared by applications and quotations. A quotation therefore carries the date of its
 * application, which is also the date its list is filtered by.
 */
const common = (repair: number): Row => ({
  ...repairedShip(repair),
  deptName: departmentOf(repair).deptName,
  applyUser: officerOf(repair, repairedShip(repair)),
  applicationDate: dateOf('application', repair),
  project: worksFor(repair)
    .map(({ name }) => name)
    .join('；'),
  remark: remarkOf(repair),
})

/**
 * The desired start and end are the dates of the quotation and the completion, 4 and 8 days after
 * the application. Repairs 4, 9, 14 and so on have null instead of a list of repairers.
 */
const application = (repair: number): Row => ({
  id: idOf('application', repair),
  ...common(repair),
  applicationNo: numberOf('application', repair),
  contactInfo: `1370000${1000 + repair}`,
  shipDocks: `${ports[repair % ports.length]!.name}锚地`,
  hopeRepairStartDate: dateOf('quotation', repair),
  hopeRepairEnDate: dateOf('completion', repair),
  appendixFlag: filesOf(repair),
  repairVoyageApplyRepairItems: worksFor(repair).map(item),
  // Some applications suggest no repairer.
  repairShipyardEnquiryInfos:
    repair % 5 === 4
      ? null
      : many(2, (place) => ({
          id: `${place}`,
          shipyardName: repairerOf(repair + place).name,
          linkmanName: repairerOf(repair + place).linkMan,
          linkmanPhone: repairerOf(repair + place).mobileNumber,
          linkmanAddress: `${ports[(repair + place) % ports.length]!.name}市港区路${repair + 10}号`,
        })),
})

/**
 * Offer is 0 or 1 and becomes the suffix -1 or -2 of id and number. The remark must follow the
 * common fields, whose remark it replaces.
 */
const quotation = (repair: number, offer: number): Row => {
  // Each amount is rounded before the total is taken, so the total equals the sum of the amounts
  // shown. An item that costs 1000 in the first offer costs 1080 in the second.
  const details = worksFor(repair).map((work, index) => ({ ...item(work, index), quotesAmount: quoted(work, offer) }))
  return {
    id: `${idOf('quotation', repair)}-${offer + 1}`,
    ...common(repair),
    remark: remarkOf(repair + offer, 'quoted'),
    quotesNo: `${numberOf('quotation', repair)}-${offer + 1}`,
    repairer: repairerOf(repair + offer).name,
    quotesTotalAmount: total(details.map(({ quotesAmount }) => quotesAmount)),
    instructions: offer ? '报价不含船级社检验费；夜间施工另加20%。' : '',
    appendixId: filesOf(repair + offer),
    details,
  }
}

/**
 * The remainder by 3 gives the number of repairers in detailList: repair 3 has null, repair 4 one
 * and repair 5 two, the first being the repairer of the bill itself.
 */
const completion = (repair: number): Row => ({
  id: idOf('completion', repair),
  ...repairedShip(repair),
  completeNo: numberOf('completion', repair),
  repairer: repairerOf(repair).name,
  repairerId: repairerOf(repair).id,
  makeUser: officerOf(repair, repairedShip(repair)),
  makeDate: dateOf('completion', repair),
  project: common(repair).project,
  remark: remarkOf(repair, 'done'),
  projectAppendixIds: filesOf(repair),
  completeAppendixIds: filesOf(repair + 2),
  detailList: repair % 3 ? many(repair % 3, (place) => ({ repairer: repairerOf(repair + place).name })) : null,
})

/**
 * Charges the amounts of offer 0 and names the repairer of that offer, so the statement matches
 * the first quotation.
 */
const statement = (repair: number): Row => {
  const settlementDetailList = worksFor(repair).map((work, index) => ({
    id: `${index}`,
    projectType: work.category,
    amountMoney: quoted(work, 0),
    remark: work.name,
  }))
  return {
    id: idOf('statement', repair),
    ...repairedShip(repair),
    settlementNo: numberOf('statement', repair),
    shipyardName: repairerOf(repair).name,
    shipyardId: repairerOf(repair).id,
    totalAmount: total(settlementDetailList.map(({ amountMoney }) => amountMoney)),
    fillUser: people[7].name,
    singleDate: dateOf('statement', repair),
    remark: remarkOf(repair, 'charged'),
    appendixId: filesOf(repair),
    settlementDetailList,
  }
}

/** Repairs during voyages, with all their bills from the application to the statement. */
export default function (kit: Kit) {
  // The numbers from 0 to 71. Each is the identity of a repair in the functions above.
  const repairs = many(72, (repair) => repair)
  const having = (bill: Bill) => repairs.filter((repair) => has(bill, repair))

  // Applications are built for all repairs, since each chain starts with one; the other bills only
  // for repairs that have reached them. A repair with quotations adds two rows to that list.
  const bills: Record<Bill, Row[]> = {
    application: repairBills(kit, '/repairVoyageRepairApplyInfo', {
      page: 'query/getPageByCondition',
      detail: 'query/getRepairVoyageRepairApplyInfo',
      queueParam: 'statusFlagArr',
      dateField: 'applicationDate',
      customFilters: { hopeRepairStartDate: since('hopeRepairStartDate'), hopeRepairEnDate: until('hopeRepairEnDate') },
      progress: progressOf('application'),
      rows: repairs.map(application),
    }),
    quotation: repairBills(kit, '/repairVoyageRepairQuotesInfo', {
      page: 'query/getPageByCondition',
      detail: 'query/getOneById',
      queueParam: 'statusFlagArr',
      dateField: 'applicationDate',
      periodParams: ['hopeRepairStartDate', 'hopeRepairEnDate'],
      asDetail: splitDetails,
      progress: progressOf('quotation'),
      rows: having('quotation').flatMap((repair) => [quotation(repair, 0), quotation(repair, 1)]),
    }),
    completion: repairBills(kit, '/repairVoyageRepairCompleteInfo', {
      page: 'query/getPageByCondition',
      detail: 'query/getOneById',
      queueParam: 'statusFlagArr',
      dateField: 'makeDate',
      periodParams: ['startDate', 'endDate'],
      progress: progressOf('completion'),
      rows: having('completion').map(completion),
    }),
    statement: repairBills(kit, '/repairVoyageSettlementInfo', {
      page: 'query/getPageByCondition',
      detail: 'query/getSettlementInfo',
      queueParam: 'statusFlagArr',
      dateField: 'singleDate',
      periodParams: ['startDate', 'endDate'],
      progress: progressOf('statement'),
      rows: having('statement').map(statement),
    }),
  }
  /** The bills of a repair, except for its completion, to which no other bill links. */
  function relatedTo(repair: number): Row[] {
    // The id comes before the number in the parameters, unlike in the row.
    const related = (billName: string, billId: string, billNo: string): Row => ({ billName, billNo, billId, billType: '' })
    // The application is in each result, and the statement only if it exists. Repairs 0 to 35 also
    // have a work order, dated three days back per repair number: repair 5 gets the date of 15
    // days ago, without hyphens. Quotations come from the stored rows, so a repair without any
    // adds none.
    return [
      related('申请单', idOf('application', repair), numberOf('application', repair)),
      // The part that the crew repaired itself.
      ...(repair < 36 ? [related('工程单', `ZX${repair}`, `ZX-${daysFromToday(-repair * 3).replaceAll('-', '')}`)] : []),
      ...bills.quotation
        .filter((row) => indexOf(row) === repair)
        .map(({ id, quotesNo }) => related('报价单', String(id), String(quotesNo))),
      ...(has('statement', repair) ? [related('结算单', idOf('statement', repair), numberOf('statement', repair))] : []),
    ]
  }
  for (const [bill, path] of [
    ['quotation', '/repairVoyageRepairQuotesInfo/query/getRelevanceBill'],
    ['completion', '/repairVoyageRepairCompleteInfo/query/getRelevanceBill'],
    ['statement', '/repairVoyageSettlementInfo/query/getSettlementRelevanceBill'],
  ] as const) {
    // The id must match a stored bill of this kind before the repair is derived from it; otherwise
    // the result is undefined.
    kit.read(path, ({ query }) => (bills[bill].some(({ id }) => id === query.id) ? relatedTo(indexOf(query)) : undefined))
  }
}

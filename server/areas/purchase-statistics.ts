/*
 * Turns purchase orders into statistics on request: one read lists groups of goods with totals,
 * the other sums costs by kind and month. Both begin with allGroups, which takes the orders of
 * each kind and has toStatistics turn each device group into a row whose children are the
 * purchased lines, priced in yuan. The list is then filtered and paged by pageOf, while the
 * monthly costs filter by ship and year before costsOf adds up the lines. Nothing is kept between
 * requests.
 */
import { cost, roundPrice, total } from '../firm/money'
import type { Kit, Row } from '../kit'
import { pageOf, type Filters } from '../pages'

/** Statistics about purchases, computed from all orders. */
export default function ({ read, rowsOf }: Kit) {
  // Runs on each request, so it works on the orders that rowsOf has at that moment. A kind without
  // rows adds nothing.
  const allGroups = () =>
    Object.entries(kinds).flatMap(([path, kind]) =>
      (rowsOf(`${path}PurchasInfo`) ?? []).flatMap((order) => toStatistics(order, kind)),
    )

  read('/purchaseStatisticsCost/query/getSummaryStatistics', ({ query }) => {
    // Both 'all' and a missing billType become an empty string; the other parameters pass
    // unchanged.
    const params = { ...query, billType: query.billType === 'all' ? '' : (query.billType ?? '') }
    const groups = allGroups()
    const filters: Filters = { dateField: 'makeDate', periodParams: ['startDate', 'endDate'] }
    // The sums in info must cover the whole selection and not just the page shown, so the same
    // filters run again with one page of up to 10000 groups.
    const selected = pageOf(groups, { ...params, currentPage: '1', pageSize: '10000' }, filters).records
    const lines = selected.flatMap(({ children }) => children as Row[])
    const totalOf = (field: string) => total(lines.map((line) => Number(line[field])))
    const { records, total: count } = pageOf(groups, params, filters)
    return {
      list: records,
      total: count,
      size: Number(query.pageSize),
      info: { amount: totalOf('inStoreQuantity'), money: totalOf('purchaseCost') },
    }
  })
  read('/purchaseStatisticsCost/query/getPageBy', ({ query }) =>
    costsOf(allGroups().filter(({ vesselId, makeDate }) => vesselId === query.vesselId && String(makeDate).startsWith(query.billYear!))),
  )
}

/** The kinds of goods. `classField` is the field with the type of the goods. */
const kinds = {
  purSp: { billType: 'SPAREPART', classField: 'spTypeId', name: '备件采购', nameEn: 'Spare parts' },
  purMa: { billType: 'MATERIAL', classField: 'maTypeId', name: '物料采购', nameEn: 'Materials' },
  purMap: { billType: 'NAVIGATION', classField: 'mcTypeId', name: '航海资料采购', nameEn: 'Charts and publications' },
}

/** The type id of each group in the filter options. */
const classes: Record<string, string> = {
  主机: '1',
  '1号发电机': '2',
  货油泵: '4',
  油漆: '1',
  缆绳索具: '2',
  劳保用品: '3',
  纸质海图: '1',
  航路指南: '3',
  潮汐表: '5',
}

/**
 * The first name present wins. It also serves as the key into classes, so a name absent there
 * gives an undefined type id.
 */
const nameOf = (group: Row) => String(group.deviceName ?? group.maTypeName ?? group.mcTypeName)

/** Converts the groups of an order to rows of the statistics. Prices are in yuan. */
function toStatistics(order: Row, { billType, classField }: (typeof kinds)['purSp']): Row[] {
  // Prices are divided by the rate: 7 in currency 2 becomes 7 / 0.14 = 50 yuan. In each row the
  // computed classField must follow the three blank type ids, because it overwrites one of them.
  const rate = order.currencyId === 2 ? 0.14 : 1
  return (order.deviceList as Row[]).map((group) => ({
    vesselId: order.vesselId,
    billType,
    makeDate: order.makeDate,
    spMaTypeName: nameOf(group),
    spTypeId: '',
    maTypeId: '',
    mcTypeId: '',
    [classField]: classes[nameOf(group)],
    leaveFacCode: group.leaveFacCode,
    deviceModel: group.deviceModel,
    manufacturer: group.manufacturer,
    children: (group.partList as Row[]).map((line) => {
      // The purchase cost is derived from this rounded price, so it agrees with the bargainPrice
      // in the same row.
      const inYuan = roundPrice(Number(line.decidePrice) / rate)
      return {
        name: line.spName ?? line.materialName ?? line.mcName,
        systemCode: line.spCode ?? line.materialCode ?? line.mcNumber,
        vesselName: order.vesselName,
        vesselNameEn: order.vesselNameEn,
        inStoreQuantity: line.verifyQuantity,
        measurementUnitName: line.measurementUnit,
        bargainPrice: inYuan,
        purchaseCost: cost(inYuan, Number(line.verifyQuantity)),
        makeUserName: order.makeUserName,
        makeDate: order.makeDate,
        vendorName: order.vendorName,
      }
    }),
  }))
}

/**
 * The position is the month number minus one: index 0 is oneMonth, for January.
 */
const months = ['one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine', 'ten', 'eleven', 'twelve'].map(
  (name) => `${name}Month`,
)

/** Costs by kind and month. Kinds without purchases have no row. */
function costsOf(groups: Row[]) {
  // Lines don't carry their kind, so it is copied from the group before the groups are flattened.
  const lines = groups.flatMap(({ billType, children }) => (children as Row[]).map((line): Row => ({ ...line, billType })))
  const costs = Object.values(kinds).flatMap(({ billType, name, nameEn }): Row[] => {
    // A line belongs to the month in characters 5 and 6 of its date: '2024-03-05' gives 3, which
    // is index 2, threeMonth.
    const bought = lines.filter((line) => line.billType === billType)
    const amounts = months.map((_, month) =>
      total(bought.flatMap(({ makeDate, purchaseCost }) => (Number(String(makeDate).slice(5, 7)) === month + 1 ? Number(purchaseCost) : []))),
    )
    const byMonth = Object.fromEntries(months.map((name, month) => [name, amounts[month]]))
    return bought.length ? [{ billType: name, billTypeEn: nameEn, ...byMonth, purchaseCost: total(amounts) }] : []
  })
  // Adds the rows of all kinds field by field, so the yearly sum is built from the same rounded
  // amounts as the list.
  const ofAll = Object.fromEntries(
    [...months, 'purchaseCost'].map((field) => [field, total(costs.map((row) => Number(row[field])))]),
  )
  return { total: [ofAll], list: costs }
}

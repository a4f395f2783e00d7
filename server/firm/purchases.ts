import { statusList, type Row } from '../kit'
import { chain } from './chain'
import { holderOf } from './crew'
import {
  between,
  chandlers,
  company,
  daysFromToday,
  departments,
  many,
  oneOf,
  people,
  ships,
  sisterCompany,
  timeFromNow,
} from './fleet'
import type { GoodsGroup } from './goods'
import { amountInWords, cost, percentageOf, roundPrice, roundToCents, total } from './money'

/** A type of goods. `letter` is the first letter in the numbers of its bills. */
export interface PurchaseType {
  letter: string
  name: string
  groups: GoodsGroup[]
  /** The largest quantity of an item in a purchase. */
  maxQuantity: number
}

/** `rate` converts an amount from the company's currency to that of the bill. */
const currencies = [
  { currencyId: '1', currencyName: '人民币', rate: 1 },
  { currencyId: 2, currencyName: '美元', rate: 0.14 },
]

const currenciesOfSister = [{ ...currencies[0]!, currencyName: '新加坡元' }, currencies[1]!]

const kinds = {
  application: '申请单',
  inquiry: '询价单',
  quotation: '报价单',
  comparison: '比价单',
  order: '采购单',
  statement: '结算单',
}
type Kind = keyof typeof kinds

/** The latest purchases are unfinished: two have only an application, three end with a quotation, and so on. */
const unfinished = Object.entries({ application: 2, quotation: 3, comparison: 7, order: 7 })
const lastBills = unfinished.flatMap(([kind, count]) => many(count, () => kind as Kind))

/** A comparison has the number of its inquiry. */
export const bills = chain<Kind>(
  {
    application: ['S', 0],
    inquiry: ['X', 2],
    quotation: ['Q', 6],
    comparison: ['X', 13],
    order: ['C', 15],
    statement: ['J', 24],
  },
  (index) => -1 - index * 3,
  (index) => lastBills[index] ?? 'statement',
)

const appendixes = ['', 'F5', 'F2,F4']
const deliverInFull =
  '供应商须随货提供合格证书和原产地证明，包装上注明船名、申请单号和存放部门；如不能一次交齐，请先交付标注紧急的项目，其余随下一航次补齐，并提前两天通知船舶代理安排交通艇和吊机，送货前请与大副确认靠泊时间。'
const remarks: Record<Kind, string[]> = {
  application: ['', '请在开航前送到码头。', '船上仅剩一件备用，请尽快安排。', deliverInFull],
  inquiry: ['', '请分别报原厂件和国产件。', deliverInFull],
  quotation: ['', '现货，可随时送船。', "Delivered with the maker's certificate."],
  comparison: ['选用报价最低的供应商，交货期满足船期。', '三家均能按期交货，选用总价最低的一家。'],
  order: ['', '请在靠泊当天上午送到。', deliverInFull],
  statement: ['', '已收到发票，与采购单核对无误。'],
}

/** The sum of a bill's lines, each rounded to cents. */
const goodsOf = (groups: { partList: Row[] }[], quantity: string): number =>
  total(groups.flatMap(({ partList }) => partList.map((line) => cost(Number(line.unitPrice), Number(line[quantity])))))

/** The status of a bill that needs no approval. */
function inState(isDone: boolean, index: number): Row {
  const place = isDone ? 2 : index % 2
  return { state: ['pending', 'tracked', 'done'][place], ...statusList()[place] }
}

/**
 * All bills of a purchase, from the application to the statement. Each follows from the previous one: the order has the
 * prices of the chosen quotation, and the statement has those of the order.
 */
export function purchase({ letter, name, groups, maxQuantity }: PurchaseType, index: number) {
  const ship = ships[index % ships.length]!
  const isForSister = index % 5 === 2
  const has = (kind: Kind) => bills.has(kind, index)
  const at = bills.madeOn('application', index)
  const idOf = (kind: Kind, place: number | string = '') => `${letter}${bills.idOf(kind, index)}${place}`
  const numberOf = (kind: Kind) => `${letter}${bills.numberOf(kind, index)}-${index + 1}`
  const [deptId, applicant] =
    index % 2 && groups.some((group) => group.deptId !== 'D11') ? (['D12', '轮机长'] as const) : (['D11', '大副'] as const)
  const wanted = groups.filter((group) => !group.deptId || group.deptId === deptId)
  const first = Math.floor(index / 2) % wanted.length
  const bought = wanted.slice(first, first + 1 + (index % 3)).map((group) => ({
    ...group,
    lines: group.goods.map((goods) => ({
      ...goods,
      requested: between(1, maxQuantity),
      appendixId: oneOf(appendixes),
      remark: oneOf(['', '', '与本批其他物品一并送船。', '下一航次前需要。']),
    })),
  }))
  /** The goods in groups. `lineFields` returns the fields that only this bill has. */
  const deviceList = (lineFields: (line: (typeof bought)[number]['lines'][number], place: string) => Row) =>
    bought.map(({ heading, lines }, group) => ({
      ...heading,
      partList: lines.map((line, place) => ({
        ...line.fields,
        appendixId: line.appendixId,
        remark: line.remark,
        ...lineFields(line, `${group}${place}`),
      })),
    }))
  const approved = (requested: number) => requested - (requested > 4 && requested % 5 === 0 ? 1 : 0)
  const content = bought.map((group) => group.name).join('；')
  const applUserName = holderOf(applicant, ship)
  const buyer = people[index % 3 ? 5 : 7].name

  const shared = (kind: Kind): Row => ({
    id: idOf(kind),
    vesselId: ship.vesselId,
    vesselName: ship.vesselName,
    vesselNameEn: ship.vesselNameEn,
    compId: isForSister ? sisterCompany.compId : company.compId,
    title: `${ship.vesselName}${name}采购`,
    deviceName: content,
    makeUserName: buyer,
    makeDate: bills.dateOf(kind, index),
    remark: oneOf(remarks[kind]),
    appendixId: oneOf(appendixes),
    workFlowId: '',
  })
  const terms = {
    purchaseTypeName: `${name}采购`,
    demandPlace: '上海外高桥码头',
    demandDate: daysFromToday(at + 40),
    deliveryTerm: `${3 + (index % 12)}天`,
    settlementFlag: String(1 + (index % 3)),
    invoiceFlag: String(1 + (index % 2)),
    deliveryType: '送船',
    taxRate: 13,
  }
  const inquired = {
    applNo: numberOf('inquiry'),
    enquiryId: idOf('inquiry'),
    enquiryNo: numberOf('inquiry'),
    inquiryEffectiveStart: daysFromToday(at + 2),
    inquiryEffectiveEnd: daysFromToday(at + 12),
    openParityWay: String(1 + (index % 2)),
  }

  const { rate, ...currency } = (isForSister ? currenciesOfSister : currencies)[index % 3 === 1 ? 1 : 0]!
  const discount = [95, 100, '', 97.5][index % 4]!
  const quotations = chandlers.map((_, place): Row => {
    const supplier = chandlers[(index + place) % chandlers.length]!
    // The first quotation is the cheapest.
    const lines = deviceList((line, lineId) => ({
      id: `${idOf('quotation', place)}-${lineId}`,
      applQuantity: approved(line.requested),
      unitPrice: roundPrice(line.price * rate * (1 + place * 0.06)),
      taxRate: 13,
      enquiryBrandName: '不限',
      brandName: oneOf(['原厂', '国产', '']),
    }))
    const goods = goodsOf(lines, 'applQuantity')
    return {
      ...shared('quotation'),
      ...inState(has('comparison'), index),
      ...terms,
      ...inquired,
      ...currency,
      quotesId: idOf('quotation', place),
      quotesNo: `${numberOf('quotation')}-${place + 1}`,
      vendorName: supplier.name,
      linkName: supplier.linkMan,
      linkPhone: supplier.mobileNumber,
      stockingTime: `${3 + place * 2}天`,
      deliveryPlace: '上海外高桥码头',
      quotesDeliveryPlace: '上海外高桥码头',
      quotesValid: daysFromToday(at + 45),
      transFee: place === 2 ? '' : roundToCents((120 + index * 3.5) * rate).toFixed(2),
      discountFlag: Number(discount) === 100 ? 1 : '',
      discount,
      totalAmountLower: goods,
      afterDiscountLower: percentageOf(goods, Number(discount) || 100),
      deviceList: lines,
    }
  })
  const chosen = quotations[0]!
  const linesOf = (bill: Row) => (bill.deviceList as Row[]).flatMap(({ partList }) => partList as Row[])
  const chosenPrice = (place: string) =>
    Number(linesOf(chosen).find(({ id }) => id === `${chosen.quotesId}-${place}`)!.unitPrice)

  const application: Row = {
    ...shared('application'),
    ...inState(has('quotation'), index),
    ...terms,
    applId: idOf('application'),
    applNo: numberOf('application'),
    makeUserName: applUserName,
    applUserName,
    applOperateDate: daysFromToday(at),
    applTypeId: index % 3 ? String(index % 3) : 3,
    materielTypeName: content,
    deptId,
    deptName: departments.find((department) => department.deptId === deptId)!.deptName,
    deviceList: deviceList(({ requested }) => ({
      applQuantity: requested,
      verifyQuantity: approved(requested),
      brandName: '不限',
    })),
  }
  const inquiry: Row = {
    ...shared('inquiry'),
    ...inState(has('comparison'), index),
    ...terms,
    ...inquired,
    responsibilityDeptName: '机务部',
    vendorList: quotations.map(({ vendorName, afterDiscountLower, statusName, remark }) => ({
      vendorName,
      afterDiscountLower,
      statusName,
      remark,
    })),
    deviceList: deviceList(({ requested }) => ({
      applQuantity: approved(requested),
      verifyQuantity: approved(requested),
      brandName: '不限',
    })),
  }
  const comparison: Row = {
    ...shared('comparison'),
    ...inquired,
    openParityWay: index % 2 ? '手动开启' : '到期自动开启',
    openFlag: index % 7 === 6 ? '' : 'OK',
    deviceList: deviceList((_, place) => ({ quotesDetailId: `${chosen.quotesId}-${place}` })),
  }

  const ordered = deviceList(({ requested }, place) => ({
    applQuantity: approved(requested),
    verifyQuantity: approved(requested),
    bargainPrice: chosenPrice(place),
    decidePrice: chosenPrice(place),
    enquiryBrandName: '原厂',
    taxRate: 13,
  }))
  const freight = Number(chosen.transFee)
  const after = total([chosen.afterDiscountLower as number, freight])
  const order: Row = {
    ...shared('order'),
    ...terms,
    ...currency,
    purchaseId: idOf('order'),
    purchaseNo: numberOf('order'),
    vendorName: chosen.vendorName,
    linkMan: index % 4 ? chosen.linkName : '',
    telNumber: chosen.linkPhone,
    quotesDeliveryPlace: chosen.quotesDeliveryPlace,
    supplyPlace: chosen.quotesDeliveryPlace,
    quotesValid: chosen.quotesValid,
    invoiceTypeName: index % 2 ? '增值税普通发票' : '增值税专用发票',
    createDate: timeFromNow(bills.madeOn('order', index)),
    transFee: chosen.transFee,
    discountFlag: chosen.discountFlag,
    discount,
    // Some orders have no exchange rate.
    exchangeRate: index % 4 ? rate : '',
    taxPoint: 13,
    totalAmountLower: total([chosen.totalAmountLower as number, freight]).toFixed(2),
    afterDiscountLower: after,
    afterDiscountUpper: amountInWords(after),
    deviceList: ordered,
  }

  const settled = deviceList(({ requested }, place) => {
    const unitPrice = roundPrice((chosenPrice(place) * (Number(discount) || 100)) / 100)
    const bargainPrice = roundPrice(unitPrice / 1.13)
    return {
      applQuantity: approved(requested),
      inStoreQuantity: approved(requested),
      unitPrice,
      bargainPrice,
      taxes: cost(unitPrice - bargainPrice, approved(requested)),
      brandName: '原厂',
    }
  })
  const statement: Row = {
    ...shared('statement'),
    ...terms,
    ...currency,
    billId: idOf('statement'),
    billNo: numberOf('statement'),
    purchaseId: idOf('order'),
    makeDate: timeFromNow(bills.madeOn('statement', index)),
    vendorName: chosen.vendorName,
    supplyPlace: chosen.quotesDeliveryPlace,
    transFee: chosen.transFee,
    exchangeRate: rate,
    totalAmountLower: goodsOf(settled, 'inStoreQuantity'),
    deviceList: settled,
  }

  const related = (kind: Kind, billType: string, bills: [id: unknown, number: unknown][]) => ({
    billType,
    billName: kinds[kind],
    billList: bills.map(([billId, billNO]) => ({ billId, billNO })),
  })
  /** The other bills of the purchase that exist so far. */
  const relatedTo = (kind: Kind) =>
    [
      related('application', '0', [[application.id, application.applNo]]),
      related('inquiry', '1', [[inquiry.id, inquiry.enquiryNo]]),
      related(
        'quotation',
        '2',
        quotations.map(({ quotesId, quotesNo }) => [quotesId, quotesNo]),
      ),
      ...(has('comparison') ? [related('comparison', '3', [[comparison.id, comparison.enquiryNo]])] : []),
      ...(has('order') ? [related('order', '4', [[order.id, order.purchaseNo]])] : []),
      // On an order, code 4 means the statement.
      ...(has('statement') && kind === 'order'
        ? [related('statement', '4', [[statement.id, statement.billNo]])]
        : []),
    ].filter(({ billName }) => billName !== kinds[kind])

  return { application, inquiry, quotations, comparison, order, statement, relatedTo }
}

/** Latest first. */
export const purchases = (family: PurchaseType, count: number) => many(count, (index) => purchase(family, index))

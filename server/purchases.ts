import { product, roundTo, sum } from '../src/utils/numbers'
import { between, company, day, departments, many, moment, oneOf, people, ships, suppliers } from './fleet'
import type { GoodsGroup } from './goods'
import { statusList, type Row } from './kit'

/** What the chain of a purchase buys, and the letter with which the numbers of its bills begin. */
export interface Family {
  letter: string
  name: string
  groups: GoodsGroup[]
  /** Of one thing, nobody asks for more. */
  most: number
}

/** What a unit of the company's currency is in that of a bill. */
const currencies = [
  { currencyId: '1', currencyName: '人民币', rate: 1 },
  { currencyId: 2, currencyName: '美元', rate: 0.14 },
]

const kinds = {
  application: '申请单',
  inquiry: '询价单',
  quotation: '报价单',
  comparison: '比价单',
  order: '采购单',
  statement: '结算单',
}
type Kind = keyof typeof kinds
/** How far a purchase has come. */
export type Stage = 'quoted' | 'compared' | 'ordered' | 'settled'

/** A comparison goes by the number of its inquiry. */
const marks: Record<Kind, string> = {
  application: 'S',
  inquiry: 'X',
  quotation: 'Q',
  comparison: 'X',
  order: 'C',
  statement: 'J',
}

const rounded = (amount: number, decimals = 2) => Number(roundTo(amount, decimals))
const appendixes = ['', 'F5', 'F2,F4']
const remark = () =>
  oneOf([
    '',
    '请在开航前送到码头。',
    '船上仅剩一件备用，请尽快安排。',
    "Deliver with the maker's certificate.",
    '供应商须随货提供合格证书和原产地证明，包装上注明船名、申请单号和存放部门；如不能一次交齐，请先交付标注紧急的项目，其余随下一航次补齐，并提前两天通知船舶代理安排交通艇和吊机，送货前请与大副确认靠泊时间。',
  ])

/** The bills that nobody decides go by what has become of them. */
function inState(index: number): Row {
  const place = [0, 1, 0, 2, 2][index % 5]!
  return { state: ['pending', 'tracked', 'done'][place], ...statusList()[place] }
}

/**
 * One purchase from the application to the statement. Every bill rests on the one before it: the order takes the
 * prices of the chosen quotation, and the statement those of the order.
 */
export function purchase({ letter, name, groups, most }: Family, index: number) {
  const ship = ships[index % ships.length]!
  const at = -5 - index * 3
  const idOf = (kind: Kind, place: number | string = '') => `${letter}${marks[kind]}${index + 1}${place}`
  const numberOf = (kind: Kind) => `${letter}${marks[kind]}-${day(at).replaceAll('-', '')}-${index + 1}`
  const bought = groups.slice(index % 2, 1 + (index % 2) + (index % 3)).map((group) => ({
    ...group,
    lines: group.goods.map((goods) => ({
      ...goods,
      asked: between(1, most),
      appendixId: oneOf(appendixes),
      remark: remark(),
    })),
  }))
  /** The bill's groups with its own view of each line. */
  const deviceList = (view: (line: (typeof bought)[number]['lines'][number], place: string) => Row) =>
    bought.map(({ heading, lines }, group) => ({
      ...heading,
      partList: lines.map((line, place) => ({
        ...line.fields,
        appendixId: line.appendixId,
        remark: line.remark,
        ...view(line, `${group}${place}`),
      })),
    }))
  const approved = (asked: number) => asked - (asked > 4 && asked % 5 === 0 ? 1 : 0)
  const content = bought.map((group) => group.name).join('；')
  const maker = people[(index + 5) % people.length]!.name

  const shared = (kind: Kind, ageOfBill: number): Row => ({
    id: idOf(kind),
    vesselId: ship.vesselId,
    vesselName: ship.vesselName,
    vesselNameEn: ship.vesselNameEn,
    compId: company.compId,
    title: `${ship.vesselName}${name}采购`,
    deviceName: content,
    makeUserName: maker,
    makeDate: day(at + ageOfBill),
    remark: remark(),
    appendixId: oneOf(appendixes),
    workFlowId: '',
  })
  const terms = {
    purchaseTypeName: `${name}采购`,
    demandPlace: '上海外高桥码头',
    demandDate: day(at + 40),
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
    inquiryEffectiveStart: day(at + 2),
    inquiryEffectiveEnd: day(at + 12),
    openParityWay: String(1 + (index % 2)),
  }

  const { rate, ...currency } = currencies[index % 3 === 1 ? 1 : 0]!
  const discount = [95, 100, '', 97.5][index % 4]!
  const quotations = suppliers.slice(index % 3, (index % 3) + 3).map((supplier, place): Row => {
    // The first one is the cheapest.
    const priceOf = (price: number) => rounded(price * rate * (1 + place * 0.06), 3)
    const lines = deviceList((line, lineId) => ({
      id: `${idOf('quotation', place)}-${lineId}`,
      applQuantity: approved(line.asked),
      unitPrice: priceOf(line.price),
      taxRate: 13,
      enquiryBrandName: '不限',
      brandName: oneOf(['原厂', '国产', '']),
    }))
    const goods = sum(
      lines.flatMap(({ partList }) =>
        partList.map((line: Row) => product(Number(line.applQuantity), Number(line.unitPrice))),
      ),
    )
    return {
      ...shared('quotation', 6),
      ...inState(index),
      ...terms,
      ...inquired,
      ...currency,
      quotesId: idOf('quotation', place),
      quotesNo: `${numberOf('quotation')}-${place + 1}`,
      vendorName: supplier.name,
      linkName: people[(index + place) % people.length]!.name,
      linkPhone: `1390000${1000 + index * 10 + place}`,
      stockingTime: `${3 + place * 2}天`,
      deliveryPlace: '上海外高桥码头',
      quotesDeliveryPlace: '上海外高桥码头',
      quotesValid: day(at + 45),
      transFee: place === 2 ? '' : rounded((120 + index * 3.5) * rate),
      discountFlag: Number(discount) === 100 ? 1 : '',
      discount,
      totalAmountLower: rounded(goods),
      afterDiscountLower: rounded(product(goods, Number(discount) || 100, 0.01)),
      deviceList: lines,
    }
  })
  const chosen = quotations[0]!
  const linesOf = (bill: Row) => (bill.deviceList as Row[]).flatMap(({ partList }) => partList as Row[])
  const chosenPrice = (place: string) =>
    Number(linesOf(chosen).find(({ id }) => id === `${chosen.quotesId}-${place}`)!.unitPrice)

  const application: Row = {
    ...shared('application', 0),
    ...inState(index + 3),
    ...terms,
    applId: idOf('application'),
    applNo: numberOf('application'),
    applUserName: people[(index + 6) % people.length]!.name,
    applOperateDate: day(at),
    applTypeId: index % 3 ? String(index % 3) : 3,
    materielTypeName: content,
    deptId: departments[5 + (index % 2)]!.deptId,
    deptName: departments[5 + (index % 2)]!.deptName,
    deviceList: deviceList(({ asked }) => ({
      applQuantity: asked,
      verifyQuantity: approved(asked),
      brandName: '不限',
    })),
  }
  const inquiry: Row = {
    ...shared('inquiry', 2),
    ...inState(index),
    ...terms,
    ...inquired,
    responsibilityDeptName: '机务部',
    vendorList: quotations.map(({ vendorName, afterDiscountLower, statusName, remark }) => ({
      vendorName,
      afterDiscountLower,
      statusName,
      remark,
    })),
    deviceList: deviceList(({ asked }) => ({
      applQuantity: approved(asked),
      verifyQuantity: approved(asked),
      brandName: '不限',
    })),
  }
  const comparison: Row = {
    ...shared('comparison', 13),
    ...inquired,
    openParityWay: index % 2 ? '手动开启' : '到期自动开启',
    openFlag: index % 7 === 6 ? '' : 'OK',
    deviceList: deviceList((_, place) => ({ quotesDetailId: `${chosen.quotesId}-${place}` })),
  }

  const ordered = deviceList(({ asked }, place) => ({
    applQuantity: approved(asked),
    verifyQuantity: approved(asked),
    bargainPrice: chosenPrice(place),
    decidePrice: chosenPrice(place),
    enquiryBrandName: '原厂',
    taxRate: 13,
  }))
  const freight = Number(chosen.transFee)
  const after = sum([chosen.afterDiscountLower as number, freight])
  const order: Row = {
    ...shared('order', 15),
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
    createDate: moment(at + 15),
    transFee: chosen.transFee,
    discountFlag: chosen.discountFlag,
    discount,
    // Some orders were made before their rate was known.
    exchangeRate: index % 4 ? rate : '',
    taxPoint: 13,
    totalAmountLower: sum([chosen.totalAmountLower as number, freight]),
    afterDiscountLower: after,
    afterDiscountUpper: inWords(after),
    deviceList: ordered,
  }

  const settled = deviceList(({ asked }, place) => {
    const unitPrice = rounded(product(chosenPrice(place), Number(discount) || 100, 0.01), 3)
    const bargainPrice = rounded(unitPrice / 1.13, 3)
    return {
      applQuantity: approved(asked),
      inStoreQuantity: approved(asked),
      unitPrice,
      bargainPrice,
      taxes: rounded((unitPrice - bargainPrice) * approved(asked)),
      brandName: '原厂',
    }
  })
  const statement: Row = {
    ...shared('statement', 24),
    ...terms,
    ...currency,
    billId: idOf('statement'),
    billNo: numberOf('statement'),
    purchaseId: idOf('order'),
    makeDate: moment(at + 24),
    vendorName: chosen.vendorName,
    supplyPlace: chosen.quotesDeliveryPlace,
    transFee: chosen.transFee,
    exchangeRate: rate,
    totalAmountLower: sum(
      settled.flatMap(({ partList }) =>
        partList.map((line: Row) => rounded(product(Number(line.inStoreQuantity), Number(line.unitPrice)))),
      ),
    ),
    deviceList: settled,
  }

  const related = (kind: Kind, billType: string, bills: [id: unknown, number: unknown][]) => ({
    billType,
    billName: kinds[kind],
    billList: bills.map(([billId, billNO]) => ({ billId, billNO })),
  })
  /** The bills before and after one, as far as the purchase has come. */
  const relatedTo = (kind: Kind, stage: Stage) =>
    [
      related('application', '0', [[application.id, application.applNo]]),
      related('inquiry', '1', [[inquiry.id, inquiry.enquiryNo]]),
      related(
        'quotation',
        '2',
        quotations.map(({ quotesId, quotesNo }) => [quotesId, quotesNo]),
      ),
      ...(stage === 'quoted' ? [] : [related('comparison', '3', [[comparison.id, comparison.enquiryNo]])]),
      ...(stage === 'ordered' || stage === 'settled' ? [related('order', '4', [[order.id, order.purchaseNo]])] : []),
      // For an order, the same code stands for the statement.
      ...(stage === 'settled' && kind === 'order'
        ? [related('statement', '4', [[statement.id, statement.billNo]])]
        : []),
    ].filter(({ billName }) => billName !== kinds[kind])

  return { application, inquiry, quotations, comparison, order, statement, relatedTo }
}

/** So many purchases, the latest first. */
export const purchases = (family: Family, count: number) => many(count, (index) => purchase(family, index))

const digits = '零壹贰叁肆伍陆柒捌玖'
const places = ['', '拾', '佰', '仟']

const thousands = (number: number) =>
  [...String(number)]
    .map((digit, place, all) => digits[Number(digit)] + (digit === '0' ? '' : places[all.length - place - 1]!))
    .join('')
    .replace(/零+/g, '零')
    .replace(/零$/, '')

/** An amount below a hundred million as it is written out on a bill. */
export function inWords(amount: number): string {
  const [whole, cents] = roundTo(amount, 2).split('.').map(Number) as [number, number]
  const [high, low] = [Math.floor(whole / 10_000), whole % 10_000]
  const yuan = (high ? `${thousands(high)}万${low && low < 1000 ? '零' : ''}` : '') + thousands(low)
  if (!cents) return `${yuan}元整`
  const [tenths, hundredths] = [Math.floor(cents / 10), cents % 10]
  return `${yuan}元${tenths ? `${digits[tenths]}角` : '零'}${hundredths ? `${digits[hundredths]}分` : ''}`
}

import { between, company, day, many, moment, oneOf, people, perhaps, remark, ships, suppliers } from '../fleet'
import type { Kit, Row } from '../kit'

interface Material {
  code: string
  name: string
  specification: string
  unit: string
  price: number
}

/** What ships order, by kind; some prices have three decimals. */
const materials: Record<string, Material[]> = {
  缆绳索具: [
    { code: '211034', name: '八股丙纶缆绳', specification: 'φ64mm × 220m', unit: '根', price: 6850 },
    { code: '211207', name: '弓形卸扣', specification: '8.5t', unit: '个', price: 46.5 },
  ],
  油漆: [
    { code: '250113', name: '环氧底漆', specification: '20L/桶', unit: '桶', price: 918.4 },
    { code: '250118', name: '稀释剂 7号', specification: '5L/桶', unit: '桶', price: 87.125 },
  ],
  劳保用品: [
    { code: '190101', name: '防静电工作服', specification: '175/96A', unit: '套', price: 168 },
    { code: '190312', name: '耐油手套', specification: 'L', unit: '双', price: 7.365 },
    { code: '190334', name: '防尘口罩', specification: 'KN95', unit: '只', price: 0.875 },
  ],
}

const line = ({ code, name, specification, unit, price }: Material): Row => {
  const applied = between(2, 60)
  return {
    materialName: name,
    materialCode: code,
    specification,
    maDescription: perhaps('按船用标准提供合格证书'),
    measurementUnit: unit,
    enquiryBrandName: perhaps(oneOf(['巨力', '佐敦', '双安'])),
    applQuantity: applied,
    verifyQuantity: applied - (applied % 5 ? 0 : 2),
    bargainPrice: Number((price * 1.05).toFixed(2)),
    decidePrice: price,
    taxRate: oneOf([13, 6, '']),
    appendixId: oneOf(['', 'F5', 'F2,F4']),
    remark: perhaps('请在开航前送到码头'),
  }
}

const kinds = Object.keys(materials)

/** The bills that led to an order, and the one that follows it. */
const chain = (index: number) => {
  const bill = (billType: string, billName: string, letters: string) => ({
    billType,
    billName,
    billList: [{ billId: `${letters}${index}`, billNO: `${letters}-${day(-index * 3 - 9).replaceAll('-', '')}` }],
  })
  return [bill('0', '申请单', 'WS'), bill('1', '询价单', 'WX'), bill('3', '比价单', 'WB'), bill('4', '结算单', 'WJ')]
}

function materialOrder(index: number): Row {
  const foreign = index % 3 === 1
  const supplier = oneOf(suppliers)
  return {
    vesselId: ships[index % ships.length]!.vesselId,
    vesselName: ships[index % ships.length]!.vesselName,
    compId: company.compId,
    purchaseNo: `WC-${day(-index * 3).replaceAll('-', '')}-${between(10, 99)}`,
    deviceName: kinds.slice(0, 1 + (index % 3)).join('；'),
    vendorName: supplier.name,
    linkMan: oneOf(people).name,
    telNumber: `1390000${between(1000, 9999)}`,
    makeUserName: oneOf(people).name,
    makeDate: day(-index * 3),
    createDate: moment(-index * 3),
    quotesDeliveryPlace: oneOf(['上海外高桥码头', '宁波大榭', '新加坡锚地']),
    quotesValid: day(30 - index),
    transFee: index % 4 ? between(100, 900, 2) : '',
    discountFlag: index % 2,
    discount: [95, 100, '', 88.5][index % 4],
    purchaseTypeName: '物料采购',
    currencyId: foreign ? 2 : '1',
    deliveryTerm: `${between(3, 15)}天`,
    settlementFlag: String(between(1, 3)),
    deliveryType: '送船',
    invoiceTypeName: '增值税专用发票',
    taxRate: 13,
    // Some orders were made before their rate was known.
    exchangeRate: foreign ? (index % 2 ? 0.14 : '') : 1,
    remark: remark(),
    relevantBillList: index % 5 === 4 ? [] : chain(index),
    deviceList: kinds.slice(0, 1 + (index % 3)).map((maTypeName) => ({ maTypeName, partList: materials[maTypeName]!.map(line) })),
  }
}

/** A purchase has its ids under names of its own. */
const asBill = (idName: string) => (row: Row) => ({
  ...row,
  [idName]: row.id,
  workFlowId: row.workflowId,
  appendixId: row.appendixIds,
})

export default function ({ resource, read, write, decide, taskOf }: Kit) {
  resource('/purMaPurchasInfo', {
    page: 'query/selectPage',
    detail: 'query/selectDetail',
    date: 'makeDate',
    asDetail: asBill('purchaseId'),
    rows: many(23, materialOrder),
  })
  write('/purchase-se/purMaPurchasInfo/api/approveWorkFlow', ({ body, account }) => {
    decide(`T${body.purchaseId}`, body.isApprove === 1, body.auditMind ?? '', account)
    return null
  })

  read('/purSupplyMatCommon/query/selectBillHistory', ({ query }) => {
    const { steps = [] as Row[], operations = [] as Row[] } = taskOf(String(query.billId)) ?? {}
    const made = {
      taskName: '编制采购单',
      taskNameEn: 'Order made',
      endTime: operations.at(-1)?.operateDate,
      operatorName: '孙丽',
      operatorMajorRoleName: '商务主管',
      approved: null,
      auditMind: '',
    }
    const approved: Row[] = steps.map((step) => ({ ...step, taskName: '审核采购单', taskNameEn: 'Order approval' }))
    return [{ state: '', datas: [made] }, ...approved.reverse().map((step) => ({ state: Number(step.approved), datas: [step] }))]
  })
  read('/newsExchangeRate/query/getExchangeRate', ({ query }) => ({ '2': 0.1391, '3': 0.1868 })[query.currencyKey ?? ''] ?? 1)
}

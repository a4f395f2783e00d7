import { product, sum } from '../../src/utils/numbers'
import { charts, materials, spareParts } from '../goods'
import { pageOf, type Kit, type Row } from '../kit'
import { purchases, type Stage } from '../purchases'

type Purchase = ReturnType<typeof purchases>[number]

const families = [
  { path: 'purSp', letter: 'B', name: '备件', groups: spareParts, most: 12 },
  { path: 'purMa', letter: 'W', name: '物料', groups: materials, most: 60 },
  { path: 'purMap', letter: 'H', name: '航海资料', groups: charts, most: 4 },
]

/** The bills of a list that have been approved when the server starts: an order follows a comparison, a statement an order. */
const decided = <Bill>(bills: Bill[]): Bill[] => bills.filter((_, index) => index % 5 > 2)

/** The codes of a comparison and of its quotations while it waits, and when it has been decided. */
function comparisonDetail(row: Row, { quotations }: Purchase): Row {
  const isDone = row.state === 'done'
  const statuses = isDone ? ['60', '45', '31'] : ['33', '33', '31']
  return {
    ...row,
    workFlowId: row.workflowId,
    status: isDone ? '46' : row.state === 'returned' ? '34' : '44',
    btnApprove: !isDone,
    btnEdit: false,
    quotesList: quotations.map((quotation, place) => ({
      ...quotation,
      status: statuses[place],
      controlBtn1: isDone && !place,
      gyRecommend: String(place === 1 ? 0 : ''),
      settlementFlagName: ['月结', '货到付款', '预付'][Number(quotation.settlementFlag) - 1],
      invoice: quotation.invoiceFlag === '1' ? '增值税专用发票' : '增值税普通发票',
      currencyRates: quotation.currencyId === 2 ? '0.14' : '1',
    })),
  }
}

const steps: Record<string, [name: string, nameEn: string]> = {
  appl: ['申请单', 'Application'],
  enquiry: ['询价单', 'Inquiry'],
  parity: ['比价单', 'Comparison'],
  purchas: ['采购单', 'Order'],
  bill: ['结算单', 'Statement'],
}

/** The purchases of the firm: spare parts, materials and charts, from the application to the statement. */
export default function ({ resource, read, write, decide, taskOf }: Kit) {
  const orderedGroups: Row[] = []

  for (const { path, ...family } of families) {
    const all = purchases(family, 40)
    // The latest ones are still open for quotations.
    const compared = all.slice(3)
    const ordered = decided(compared)
    const settled = decided(ordered)
    const chainOf = (id: unknown) =>
      all.find(({ inquiry, order, quotations }) => [inquiry.id, order.id, ...quotations.map(({ quotesId }) => quotesId)].includes(id))!
    const stageOf = (chain: Purchase): Stage => {
      if (settled.includes(chain)) return 'settled'
      if (ordered.includes(chain)) return 'ordered'
      return compared.includes(chain) ? 'compared' : 'quoted'
    }
    const withRelated = (kind: 'inquiry' | 'quotation' | 'comparison' | 'order') => (row: Row) => {
      const chain = chainOf(row.quotesId ?? row.id)
      return { ...row, relevantBillList: chain.relatedTo(kind, stageOf(chain)) }
    }
    const stage = (name: string) => `/${path}${name}`
    const calls = { page: 'query/selectPage', detail: 'query/selectDetail', date: 'makeDate' }
    const inWorkflow = (row: Row) => ({ ...row, workFlowId: row.workflowId, btnApprove: !!row.taskId })

    resource(stage('ApplInfo'), { ...calls, noWorkflow: true, rows: all.map(({ application }) => application) })
    resource(stage('EnquiryInfo'), { ...calls, noWorkflow: true, asDetail: withRelated('inquiry'), rows: all.map(({ inquiry }) => inquiry) })
    resource(stage('QuotesInfo'), {
      page: calls.page,
      date: calls.date,
      noWorkflow: true,
      rows: all.map(({ inquiry, quotations }) => ({ ...inquiry, id: quotations[0]!.quotesId, quotesVendorList: quotations })),
    })
    const quotations = all.flatMap((chain) => chain.quotations)
    read(`${stage('QuotesInfo')}/${calls.detail}`, ({ query }) => {
      const found = quotations.find(({ quotesId }) => quotesId === query.quotesId)
      return found && withRelated('quotation')(found)
    })
    resource(stage('ParityInfo'), {
      ...calls,
      asDetail: (row) => comparisonDetail(withRelated('comparison')(row), chainOf(row.id)),
      rows: compared.map(({ comparison }) => comparison),
    })
    resource(stage('PurchasInfo'), { ...calls, asDetail: (row) => withRelated('order')(inWorkflow(row)), rows: ordered.map(({ order }) => order) })
    resource(stage('BillInfo'), { ...calls, asDetail: inWorkflow, rows: settled.map(({ statement }) => ({ ...statement, approveStatus: '' })) })

    for (const call of [`purchase-se/${path}PurchasInfo`, `purchase-se/${path}BillInfo`, `${path}PurchasInfo`, `${path}BillInfo`, `${path}ParityInfo`]) {
      write(`/${call}/api/approveWorkFlow`, ({ body, account }) => {
        decide(`T${body.purchaseId ?? body.billId ?? body.enquiryId}`, body.isApprove === 1, body.auditMind ?? '', account)
        return null
      })
    }

    orderedGroups.push(...ordered.flatMap(({ order }) => asBought(order, family.name)))
  }

  read('/billOperateHis/query/getBillOperateHis', ({ query }) => {
    const [name, nameEn] = steps[query.queryType ?? ''] ?? steps.appl!
    const made = { approveResult: '', operateUser: '孙丽', operateDate: '', verifyRemark: '', dealMsg: `编制${name}`, dealMsgEn: `${nameEn} made` }
    return ['appl', 'enquiry'].includes(query.queryType ?? '') ? [made] : (taskOf(String(query.billId))?.operations ?? [])
  })
  read('/purSupplyMatCommon/query/selectBillHistory', ({ query }) => {
    const { steps: approvals = [] as Row[], operations = [] as Row[] } = taskOf(String(query.billId)) ?? {}
    const [name, nameEn] = steps[query.queryType ?? ''] ?? steps.appl!
    const made = {
      taskName: `编制${name}`,
      taskNameEn: `${nameEn} made`,
      endTime: operations.at(-1)?.operateDate,
      operatorMajorRoleName: '商务主管',
      operatorName: '孙丽',
      approved: true,
      auditMind: '',
    }
    const approved: Row[] = approvals.map((step) => ({ ...step, taskName: `审核${name}`, taskNameEn: `${nameEn} approval` }))
    return [{ state: '', datas: [made] }, ...approved.reverse().map((step) => ({ state: Number(step.approved), datas: [step] }))]
  })
  read('/newsExchangeRate/query/getExchangeRate', ({ query }) => ({ '2': 0.1391, '3': 0.1868 })[query.currencyKey ?? ''] ?? 1)

  read('/purchaseStatisticsCost/query/getSummaryStatistics', ({ query }) => {
    const asked = { ...query, billType: query.billType === 'all' ? '' : (query.billType ?? '') }
    const every = pageOf(orderedGroups, { ...asked, currentPage: '1', pageSize: '10000' }, 'makeDate').records
    const lines = every.flatMap(({ children }) => children as Row[])
    const total = (field: string) => sum(lines.map((line) => Number(line[field])))
    const { records, total: count } = pageOf(orderedGroups, asked, 'makeDate')
    return { list: records, total: count, size: Number(query.pageSize), info: { amount: total('inStoreQuantity'), money: total('purchaseCost') } }
  })
  read('/purchaseStatisticsCost/query/getPageBy', ({ query }) => costsOf(query.vesselId ?? '', Number(query.billYear)))
}

const billTypes: Record<string, string> = { 备件: 'SPAREPART', 物料: 'MATERIAL', 航海资料: 'NAVIGATION' }

/** The groups of an order as the statistics count them, in yuan. */
function asBought(order: Row, family: string): Row[] {
  const rate = order.currencyId === 2 ? 0.14 : 1
  return (order.deviceList as Row[]).map((group) => ({
    vesselId: order.vesselId,
    billType: billTypes[family],
    makeDate: order.makeDate,
    spMaTypeName: group.deviceName ?? group.maTypeName ?? group.mcTypeName,
    leaveFacCode: group.leaveFacCode,
    deviceModel: group.deviceModel,
    manufacturer: group.manufacturer,
    children: (group.partList as Row[]).map((line) => {
      const price = Number((Number(line.decidePrice) / rate).toFixed(2))
      return {
        name: line.spName ?? line.materialName ?? line.mcName,
        systemCode: line.spCode ?? line.materialCode ?? line.mcNumber,
        vesselName: order.vesselName,
        vesselNameEn: order.vesselNameEn,
        inStoreQuantity: line.verifyQuantity,
        measurementUnitName: line.measurementUnit,
        bargainPrice: price,
        purchaseCost: product(price, Number(line.verifyQuantity)),
        makeUserName: order.makeUserName,
        makeDate: order.makeDate,
        vendorName: order.vendorName,
      }
    }),
  }))
}

const months = ['one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine', 'ten', 'eleven', 'twelve'].map((name) => `${name}Month`)

/** What a ship cost in a year, by kind of purchase. Charts are not bought every year. */
function costsOf(vesselId: string, year: number) {
  const ship = Number(vesselId.replace(/\D/g, ''))
  const thisYear = new Date().getFullYear()
  const monthsOver = year < thisYear ? 12 : year > thisYear ? 0 : new Date().getMonth() + 1
  const costs = [
    { billType: '备件采购', billTypeEn: 'Spare parts', scale: 2315.75 },
    { billType: '航海资料采购', billTypeEn: 'Charts and publications', scale: 128.5 },
    { billType: '物料采购', billTypeEn: 'Materials', scale: 874.2 },
  ]
    .filter(({ scale }) => scale > 200 || (ship + year) % 3)
    .map(({ scale, ...kind }) => {
      const amounts = months.map((_, month) => (month < monthsOver ? product(((ship + year) * (month + 1)) % 17, scale) : 0))
      return { ...kind, ...Object.fromEntries(months.map((name, month) => [name, amounts[month]])), purchaseCost: sum(amounts) } as Row
    })
  const total = Object.fromEntries([...months, 'purchaseCost'].map((field) => [field, sum(costs.map((row) => Number(row[field])))]))
  return { total: [total], list: costs }
}

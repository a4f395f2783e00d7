import { between, cargoes, day, many, oneOf, people, perhaps, remark, reported, voyage } from '../fleet'
import { normal, pageOf, type Kit, type Row } from '../kit'

const owners = [
  ['东海石化', '东海石油化工股份有限公司', '中国银行宁波镇海支行', '4033 5836 1174'],
  ['南方航油', '南方航空油料有限责任公司', '工商银行广州白云支行', '3602 0281 0920'],
  ['北方能源贸易', '北方能源贸易（大连）有限公司', '建设银行大连中山支行', '2120 1501 2005'],
] as const
const ownerOf = (index: number) => owners[index % owners.length]!

/** Under the keys by which lists ask for them. */
const businessTypes: Record<string, string> = { 1: '航次租船', 2: '期租', 3: '包运合同' }
const businessName = () => oneOf(Object.values(businessTypes))

const cents = (amount: number) => Number(amount.toFixed(2))
const tons = (amount: number) => Number(amount.toFixed(3))
const total = (rows: Row[], field: string) => cents(rows.reduce((sum, row) => sum + Number(row[field]), 0))

const digits = '零壹贰叁肆伍陆柒捌玖'
const places = ['', '拾', '佰', '仟', '万', '拾', '佰', '仟', '亿']

/** An amount as it is written on bills. */
function inWords(amount: number): string {
  const [yuan, fen] = amount.toFixed(2).split('.') as [string, string]
  const whole = [...yuan]
    .map((digit, index) => [digit, yuan.length - 1 - index] as const)
    .map(([digit, place]) => (digit !== '0' ? digits[Number(digit)]! + places[place] : place === 4 ? '万' : '零'))
    .join('')
    .replace(/零+/g, '零')
    .replace(/零万/, '万')
    .replace(/零$/, '')
  return fen === '00' ? `${whole}元整` : `${whole}元${digits[Number(fen[0])]}角${digits[Number(fen[1])]}分`
}

/** A voyage and its cargo, as every record of this area names them. */
function carried(index: number): Row {
  const { vesselId, vesselName, vesselNameEn, voyage: voyageNo, from, to } = voyage(index)
  return {
    vesselId,
    vesselName,
    vesselNameEn,
    voyageNo,
    goodsName: oneOf(cargoes),
    loadingDate: day(-index * 5 - 12),
    unloadingDate: day(-index * 5 - 8),
    loadingPort: from.name,
    dischargePort: to.name,
  }
}

const madeBy = (index: number) => ({ preparedBy: oneOf(people).name, makeDate: day(-index * 5 - 2) })

/** The freight of one voyage; the figures add up. */
function freight(index: number): Row {
  const [quantity, unitPrice, additionalUnitPrice] = [between(2000, 9000, 3), between(30, 90, 2), oneOf([0, 1.5, 2])]
  const amount = cents(quantity * unitPrice)
  const [prepaidExpenses, additionalSubstitute] = [between(0, 4) * 500, between(0, 3) * 120]
  const additionalFreight = cents(quantity * additionalUnitPrice)
  const subtotalExpenses = cents(amount + prepaidExpenses)
  const taxes = cents((subtotalExpenses + additionalFreight + additionalSubstitute) * 0.09)
  return {
    ...carried(index),
    quantity,
    unitPrice,
    amount,
    prepaidExpenses,
    subtotalExpenses,
    additionalUnitPrice,
    additionalSubstitute,
    additionalFreight,
    taxes,
    totalReceivables: cents(subtotalExpenses + additionalFreight + additionalSubstitute + taxes),
  }
}

function settlement(index: number): Row {
  const detailList = many(1 + (index % 4), (line) => freight(index + line))
  const totalAmount = total(detailList, 'totalReceivables')
  return {
    shipperName: ownerOf(index)[1],
    ...madeBy(index),
    month: day(-index * 6 - 30).slice(0, 7),
    businessName: businessName(),
    totalAmount,
    totalAmountCapitalization: inWords(totalAmount),
    detailList,
  }
}

const jetFuel = (index: number): Row => ({ ...freight(index), shipperName: ownerOf(index)[1], goodsName: cargoes[0] })

/** Hours at both ports beyond those agreed are paid for. */
function demurrage(index: number): Row {
  const [loaded, discharged] = [-index * 5 - 12, -index * 5 - 8]
  const [loading, unloading, agreed] = [between(20, 70), between(20, 60), 72]
  const late = Math.max(0, loading + unloading - agreed)
  const demurrageRate = between(30, 60) * 1000
  const cargo = carried(index)
  return {
    ...cargo,
    ...madeBy(index),
    businessName: businessName(),
    contractCode: `HT-${day(loaded).slice(0, 4)}-${String(300 - index)}`,
    shipperName: ownerOf(index)[1],
    voyageLine: `${String(cargo.loadingPort)} - ${String(cargo.dischargePort)}`,
    goodsNum: between(2000, 9000, 3),
    loadingPeriod: `${day(loaded - 1)} - ${day(loaded + 1)}`,
    arrivalAnchorageDate: reported(loaded - loading / 24),
    loadingPortBerthingDate: reported(loaded - 0.8),
    loadingPortDepartureDate: reported(loaded),
    loadingPortTotalDate: `${loading}小时`,
    arrivalUnloadingDate: reported(discharged - unloading / 24),
    unloadingBerthingDate: reported(discharged - 0.7),
    dischargeDate: reported(discharged),
    unloadingOperationTime: `${unloading}小时`,
    actualBerthingTime: `${loading + unloading}小时`,
    agreedTime: `${agreed}小时`,
    lagTime: late ? `${late}小时` : '',
    demurrageRate: `${demurrageRate}元/天`,
    demurrage: cents((late / 24) * demurrageRate),
  }
}

/** The freight of a voyage with its demurrage, less what was lost beyond the allowance. */
function invoice(index: number, { demurrage, contractCode, ...late }: Row): Row {
  const [, shipperName, bankDeposit, paymentAccountNumber] = ownerOf(index)
  const primaryQuantity = between(2000, 9000, 3)
  const storageQuantity = tons(primaryQuantity * (1 - between(5, 45) / 10_000))
  const reasonableLoss = tons(primaryQuantity * 0.003)
  const excessLossQuantity = tons(Math.max(0, primaryQuantity - storageQuantity - reasonableLoss))
  const overConsumptionUnitPrice = between(5200, 7400)
  const excessiveConsumption = cents(excessLossQuantity * overConsumptionUnitPrice)
  const freightRate = between(30, 90, 2)
  const totalFreight = cents(primaryQuantity * freightRate)
  return {
    ...late,
    contractCode,
    contractSignDate: day(-index * 5 - 40),
    primaryQuantity,
    storageQuantity,
    lossGain: tons(storageQuantity - primaryQuantity),
    reasonableLoss,
    excessLossQuantity,
    overConsumptionUnitPrice,
    excessiveConsumption,
    freightRate,
    totalFreight,
    settlementTonnage: primaryQuantity,
    demurrage,
    amountReceivable: cents(totalFreight + Number(demurrage) - excessiveConsumption),
    remarks: remark(),
    shipperName,
    bankDeposit,
    paymentAccountNumber,
    invoiceRemarks: perhaps(`${String(late.vesselName)} ${String(late.voyageNo)}航次运费`),
    payeeAccount: 'Corvana航运有限公司',
    receivingBank: '交通银行上海外滩支行',
    collectionAccount: '3100 6672 8018',
    billingParty: oneOf(people).name,
    invoiceConfirmationDate: day(-index * 5 - 2),
    confirmingParty: perhaps('王芳'),
    confirmingPartyDate: perhaps(day(-index * 5 - 1)),
  }
}

const portPair = (index: number): Row => {
  const { from, to } = voyage(index)
  const domesticTrade = between(35, 80, 1)
  return {
    loadingPort: from.name,
    dischargePort: to.name,
    domesticTrade,
    bonded: cents(domesticTrade * 1.06),
    domesticTradeExceed: cents(domesticTrade * 0.8),
    bondedExceed: perhaps(cents(domesticTrade * 0.85)),
  }
}

/** What a list asks, with the business type by the name that stands in the rows. */
const byName = (query: Record<string, string>) => ({
  ...query,
  businessName: businessTypes[query.businessName ?? ''] ?? '',
})

export default function ({ resource, read, reads }: Kit) {
  const bills = (path: string, rows: Row[]) => {
    const calls = { page: 'query/selectPage', detail: 'query/selectDetail', statuses: 'query/getStatusList' }
    const complete = resource(path, { ...calls, date: 'makeDate', rows })
    const page = reads.get(normal(`${path}/query/selectPage`))!
    read(`${path}/query/selectPage`, (call) => page({ ...call, query: byName(call.query) }))
    return complete
  }

  const late = many(24, demurrage)
  bills('/operationDemurrageConfirmation', late)
  bills('/operationInvoiceConfirmation', late.map((row, index) => invoice(index, row)))
  bills('/operationFreightSettlementInfo', many(19, settlement))
  const fuel = bills(
    '/operationAviationOilSettleSum',
    many(26, (index) => ({ ...jetFuel(index), ...madeBy(index), businessName: businessName() })),
  )
  read('/operationAviationOilSettleSum/query/getStatistics', ({ query }) => {
    const { records } = pageOf(fuel, { ...byName(query), currentPage: '1', pageSize: '1000' }, 'makeDate')
    return { totalReceivablesSum: total(records, 'totalReceivables') }
  })
  resource('/operationAviationCoalRateInfo', {
    page: 'query/selectPage',
    noWorkflow: true,
    rows: owners.map(([shipperShortName, shipperName], index) => ({
      shipperShortName,
      shipperName,
      years: index + 1,
      detailList: many(2 + index, (pair) => portPair(index * 3 + pair)),
    })),
  })
}

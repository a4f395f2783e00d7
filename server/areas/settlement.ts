/*
 * Produces the sample bills for freight, demurrage, invoices and jet fuel, plus a table of rates
 * by cargo owner. `voyageFields` gives the voyage records a common timeline, and invoices are
 * built from the demurrage rows so that both show the same amount. Freight is grouped into monthly
 * settlements per owner. The inner `bills` function gives each kind its filtered page route and
 * returns the page function, which the jet fuel statistics use again.
 */
import { between, cargoes, cargoOwners, daysFromToday, many, oneOf, people, perhaps, reportTime, voyage } from '../firm/fleet'
import { amountInWords, roundToCents, total } from '../firm/money'
import type { Call, Kit, Row } from '../kit'
import { containsText, pageOf } from '../pages'

const ownerOf = (index: number) => cargoOwners[index % cargoOwners.length]!

/** The bank accounts of the cargo owners. */
const accounts = [
  ['中国银行宁波镇海支行', '4033 5836 1174'],
  ['工商银行广州白云支行', '3602 0281 0920'],
  ['建设银行大连中山支行', '2120 1501 2005'],
] as const

/** The business types by the keys that the application sends. */
const businessTypes: Record<string, string> = { 1: '航次租船', 2: '连续航次租船', 3: '包运合同' }
const businessName = () => oneOf(Object.values(businessTypes))

const tons = (amount: number) => Number(amount.toFixed(3))
const totalOf = (rows: Row[], field: string) => total(rows.map((row) => Number(row[field])))

/** How many days ago a voyage was loaded. There is one every three days. */
const loadedAgo = (index: number) => 12 + index * 3

/** The fields about the voyage and its cargo in every record. */
function voyageFields(index: number): Row {
  // All dates derive from the loading date: index 0 was loaded 12 days ago, unloaded 8 days ago
  // and recorded 2 days ago, so nothing lies in the future.
  const ago = loadedAgo(index)
  const { vesselId, vesselName, vesselNameEn, voyage: voyageNo, from, to } = voyage(index)
  return {
    vesselId,
    vesselName,
    vesselNameEn,
    voyageNo,
    goodsName: oneOf(cargoes),
    loadingDate: daysFromToday(-ago),
    unloadingDate: daysFromToday(4 - ago),
    loadingPort: from.name,
    dischargePort: to.name,
    preparedBy: oneOf(people).name,
    makeDate: daysFromToday(10 - ago),
  }
}

/** The freight of one voyage. */
function freight(index: number): Row {
  // For 3000 tons at 50, with 1.5 extra per ton, 500 prepaid and 120 substitute, the amount is
  // 150000, the subtotal 150500 and the additional freight 4500. Tax is 9% of 155120, which is
  // 13960.80, and the total is 169080.80. Each step is rounded to cents, so the total adds up from
  // the figures shown.
  const [quantity, unitPrice, additionalUnitPrice] = [between(2000, 9000, 3), between(30, 90, 2), oneOf([0, 1.5, 2])]
  const amount = roundToCents(quantity * unitPrice)
  const [prepaidExpenses, additionalSubstitute] = [between(0, 4) * 500, between(0, 3) * 120]
  const additionalFreight = roundToCents(quantity * additionalUnitPrice)
  const subtotalExpenses = roundToCents(amount + prepaidExpenses)
  const taxes = roundToCents((subtotalExpenses + additionalFreight + additionalSubstitute) * 0.09)
  return {
    ...voyageFields(index),
    shipperName: ownerOf(index).fullName,
    quantity,
    unitPrice,
    amount,
    prepaidExpenses,
    subtotalExpenses,
    additionalUnitPrice,
    additionalSubstitute,
    additionalFreight,
    taxes,
    totalReceivables: roundToCents(subtotalExpenses + additionalFreight + additionalSubstitute + taxes),
  }
}

/** A settlement for each past month and cargo owner, with the voyages that were loaded in the month. */
function settlements(): Row[] {
  // The voyages are generated once and shared by all settlements. They run from latest to oldest,
  // so the months do too. The current month is left out; comparing text works because months are
  // written as year and two digits.
  const voyages = many(64, freight)
  const months = [...new Set(voyages.map((row) => String(row.loadingDate).slice(0, 7)))]
  return months
    .filter((month) => month < daysFromToday().slice(0, 7))
    .flatMap((month) => cargoOwners.map(({ fullName }) => settlement(month, fullName, voyages)))
}

/**
 * An owner without voyages in the month still gets a settlement, with an empty list and no
 * `makeDate`. Otherwise the date is that of the latest voyage, which comes first.
 */
function settlement(month: string, shipperName: string, voyages: Row[]): Row {
  const detailList = voyages.filter((row) => row.shipperName === shipperName && String(row.loadingDate).startsWith(month))
  const totalAmount = totalOf(detailList, 'totalReceivables')
  return {
    shipperName,
    preparedBy: oneOf(people).name,
    makeDate: detailList[0]?.makeDate,
    month,
    businessName: businessName(),
    totalAmount,
    totalAmountCapitalization: amountInWords(totalAmount),
    detailList,
  }
}

/** The owner pays for the hours at both berths that exceed the agreed time. */
function demurrage(index: number): Row {
  // Both are day offsets from today, four days apart. Waiting and unloading together take at most
  // 60 hours, so the ship reaches the second port at least a day and a half after leaving the
  // first.
  const [left, discharged] = [-loadedAgo(index), 4 - loadedAgo(index)]
  const [loading, unloading, agreed] = [between(14, 40), between(14, 40), 48]
  const [waitedToLoad, waitedToDischarge] = [between(2, 20), between(2, 20)]
  // Only the hours at berth count, not the waiting. With 30 and 25 hours, 7 exceed the agreed 48;
  // at 48000 a day that costs 7 / 24 * 48000 = 14000. Within the agreed time the result is 0 and
  // `lagTime` stays empty.
  const late = Math.max(0, loading + unloading - agreed)
  const demurrageRate = between(30, 60) * 1000
  const cargo = voyageFields(index)
  return {
    ...cargo,
    businessName: businessName(),
    contractCode: `HT-${daysFromToday(left).slice(0, 4)}-${String(300 - index)}`,
    shipperName: ownerOf(index).fullName,
    voyageLine: `${String(cargo.loadingPort)} - ${String(cargo.dischargePort)}`,
    goodsNum: between(2000, 9000, 3),
    loadingPeriod: `${daysFromToday(left - 3)} - ${daysFromToday(left)}`,
    arrivalAnchorageDate: reportTime(left - (waitedToLoad + loading) / 24),
    loadingPortBerthingDate: reportTime(left - loading / 24),
    loadingPortDepartureDate: reportTime(left),
    loadingPortTotalDate: `${waitedToLoad + loading}小时`,
    arrivalUnloadingDate: reportTime(discharged - (waitedToDischarge + unloading) / 24),
    unloadingBerthingDate: reportTime(discharged - unloading / 24),
    dischargeDate: reportTime(discharged),
    unloadingOperationTime: `${unloading}小时`,
    actualBerthingTime: `${loading + unloading}小时`,
    agreedTime: `${agreed}小时`,
    lagTime: late ? `${late}小时` : '',
    demurrageRate: `${demurrageRate}元/天`,
    demurrage: roundToCents((late / 24) * demurrageRate),
  }
}

const remarks = [
  '',
  '运费按装船数量结算。',
  '收货数量以岸罐计量为准。',
  '货主对入库数量有异议。双方与商检重新核对了岸罐计量记录和温度换算，差异来自卸货前的管线余量，已按核对后的数量重新计算超耗和扣款。货主邮件确认无误，请在本月底前开票。',
  'Payment within 30 days of the invoice.',
]

/** An invoice for the freight and demurrage of a voyage, minus the losses above the allowance. */
function invoice(index: number, { demurrage, contractCode, ...cargo }: Row): Row {
  // `index` must be that of the demurrage row, because the contract and confirmation dates are
  // calculated from `loadedAgo(index)` and have to fit the voyage in `cargo`.
  const [bankDeposit, paymentAccountNumber] = accounts[index % accounts.length]!
  const primaryQuantity = between(2000, 9000, 3)
  const storageQuantity = tons(primaryQuantity * (1 - between(5, 45) / 10_000))
  const reasonableLoss = tons(primaryQuantity * 0.003)
  // Losses up to 0.3% are accepted. If 5000 tons shrink to 4980, then 15 of the 20 lost tons are
  // allowed and 5 are charged. A smaller loss would give a negative figure, which is raised to 0.
  const excessLossQuantity = tons(Math.max(0, primaryQuantity - storageQuantity - reasonableLoss))
  const overConsumptionUnitPrice = between(5200, 7400)
  const excessiveConsumption = roundToCents(excessLossQuantity * overConsumptionUnitPrice)
  const freightRate = between(30, 90, 2)
  // At a rate of 50, 5000 tons earn 250000. With 14000 demurrage and 5 excess tons at 6000, the
  // amount receivable is 250000 + 14000 - 30000 = 234000.
  const totalFreight = roundToCents(primaryQuantity * freightRate)
  return {
    ...cargo,
    contractCode,
    contractSignDate: daysFromToday(-loadedAgo(index) - 28),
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
    amountReceivable: roundToCents(totalFreight + Number(demurrage) - excessiveConsumption),
    remarks: oneOf(remarks),
    bankDeposit,
    paymentAccountNumber,
    invoiceRemarks: perhaps(`${String(cargo.vesselName)} ${String(cargo.voyageNo)}航次运费`),
    payeeAccount: 'Corvana航运有限公司',
    receivingBank: '交通银行上海外滩支行',
    collectionAccount: '3100 6672 8018',
    billingParty: oneOf(people).name,
    invoiceConfirmationDate: daysFromToday(10 - loadedAgo(index)),
    confirmingParty: perhaps('王芳'),
    confirmingPartyDate: perhaps(daysFromToday(11 - loadedAgo(index))),
  }
}

/**
 * The other rates follow from the domestic one: 50 gives 53 bonded, 40 for the domestic excess
 * and, where present, 42.5 for the bonded excess.
 */
const portPair = (index: number): Row => {
  const { from, to } = voyage(index)
  const domesticTrade = between(35, 80, 1)
  return {
    loadingPort: from.name,
    dischargePort: to.name,
    domesticTrade,
    bonded: roundToCents(domesticTrade * 1.06),
    domesticTradeExceed: roundToCents(domesticTrade * 0.8),
    bondedExceed: perhaps(roundToCents(domesticTrade * 0.85)),
  }
}

/** A monthly bill matches a filter if one of its voyages does. */
const voyagesOf = (bill: Row): Row[] => [bill, ...((bill.detailList as Row[] | undefined) ?? [])]
/**
 * Settlements have the ship only in their voyages, while the other bills have it themselves;
 * `voyagesOf` covers both.
 */
const isForShip = (bill: Row, vesselId: string) => voyagesOf(bill).some((voyage) => voyage.vesselId === vesselId)

/** Freight and demurrage that the cargo owners pay, as monthly bills and as invoices. */
export default function ({ resource, read }: Kit) {
  const bills = (path: string, rows: Row[]) => {
    const complete = resource(path, { detail: 'query/selectDetail', statuses: 'query/getStatusList', rows })
    // Needs just the query and the account, so it can be called without a request. An account with
    // a ship is limited to bills for that ship before any filter of the query applies.
    const page = ({ query, account }: Pick<Call, 'query' | 'account'>) =>
      pageOf(account.vesselId ? complete.filter((bill) => isForShip(bill, account.vesselId!)) : complete, query, {
        queueParam: 'statusType',
        dateField: 'makeDate',
        periodParams: ['beginDate', 'endDate'],
        customFilters: {
          vesselId: isForShip,
          searchKeyword: (bill, words) => voyagesOf(bill).some((voyage) => containsText(voyage, words)),
          // The query sends a key, while the rows hold the name. An unknown key finds no name and
          // so matches none of these bills.
          businessName: ({ businessName }, type) => businessName === businessTypes[type],
        },
      })
    read(`${path}/query/selectPage`, page)
    return page
  }

  // Kept in a variable because the invoices below are made from the same rows.
  const demurrages = many(24, demurrage)
  bills('/operationDemurrageConfirmation', demurrages)
  bills('/operationInvoiceConfirmation', demurrages.map((row, index) => invoice(index, row)))
  bills('/operationFreightSettlementInfo', settlements())
  const jetFuel = bills(
    '/operationAviationOilSettleSum',
    many(26, (index) => ({ ...freight(index), goodsName: cargoes[0], businessName: businessName() })),
  )
  // Sums all bills that match the filters, not just the page on screen. The page settings of the
  // query are overridden with one page of 1000, which is enough for the 26 bills; a longer list
  // would need a larger size.
  read('/operationAviationOilSettleSum/query/getStatistics', ({ query, account }) => {
    const { records } = jetFuel({ account, query: { ...query, currentPage: '1', pageSize: '1000' } })
    return { totalReceivablesSum: totalOf(records, 'totalReceivables') }
  })
  resource('/operationAviationCoalRateInfo', {
    page: 'query/selectPage',
    noWorkflow: true,
    rows: cargoOwners.map(({ name, fullName }, index) => ({
      shipperShortName: name,
      shipperName: fullName,
      years: index + 1,
      detailList: many(2 + index, (pair) => portPair(index * 3 + pair)),
    })),
  })
}

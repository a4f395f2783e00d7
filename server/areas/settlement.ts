import { between, cargoes, day, many, oneOf, people, perhaps, voyage } from '../fleet'
import type { Kit, Row } from '../kit'

const owners = ['东海石化', '南方航油', '北方能源贸易']

const cents = (amount: number) => Number(amount.toFixed(2))

/** The freight of one voyage; the figures add up. */
function freight(index: number): Row {
  const { vesselName, voyage: voyageNo, from, to } = voyage(index)
  const [quantity, unitPrice, additionalUnitPrice] = [between(2000, 9000, 3), between(30, 90, 2), oneOf([0, 1.5, 2])]
  const amount = cents(quantity * unitPrice)
  const [prepaidExpenses, additionalSubstitute] = [between(0, 4) * 500, between(0, 3) * 120]
  const additionalFreight = cents(quantity * additionalUnitPrice)
  const subtotalExpenses = cents(amount + prepaidExpenses)
  const taxes = cents((subtotalExpenses + additionalFreight + additionalSubstitute) * 0.09)
  return {
    vesselName,
    voyageNo,
    goodsName: oneOf(cargoes),
    loadingDate: day(-index * 5 - 12),
    unloadingDate: day(-index * 5 - 8),
    loadingPort: from.name,
    dischargePort: to.name,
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

const settlement = (index: number): Row => ({
  shipperName: owners[index % owners.length],
  preparedBy: oneOf(people).name,
  makeDate: day(-index * 6),
  month: day(-index * 6).slice(0, 7),
  businessName: oneOf(['航次租船', '期租', '包运合同']),
  totalAmountCapitalization: perhaps('壹佰贰拾叁万肆仟伍佰元整'),
  detailList: many(1 + (index % 4), (line) => freight(index + line)),
})

export default function ({ resource }: Kit) {
  resource('/operationFreightSettlementInfo', {
    page: 'query/selectPage',
    detail: 'query/selectDetail',
    date: 'makeDate',
    rows: many(19, settlement),
  })
}

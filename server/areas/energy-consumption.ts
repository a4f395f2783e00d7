import { between, oneOf, people, perhaps, shipFields, sum } from '../firm/fleet'
import {
  daysAfter,
  endOf,
  engineRemark,
  fuelMonths,
  tonnes,
  voyageFields,
  type Balance,
  type FuelMonth,
} from '../firm/fuel'
import type { Kit, Row } from '../kit'

const lubes = [
  { oilName: '主机气缸油', oilBrand: '5070', usedBy: 'mainEngineOil' },
  { oilName: '副机机油', oilBrand: '4030', usedBy: 'auxiliaryEngineOil' },
]

const balanceId = ({ ship, month }: FuelMonth, { fuel }: Balance) => `${ship.vesselId}-${month}-${fuel.oilNameId}`

function monthReport(fuelMonth: FuelMonth): Row {
  const { ship, month, consumptions, balances } = fuelMonth
  const both = (getAmount: (balance: Balance) => number) => balances.map(getAmount).join('/')
  return {
    ...shipFields(ship),
    oilMonth: month,
    heavyFlexibleTotal: both(({ burnt }) => burnt),
    loConstantTotal: both(({ after }) => after),
    fillUser: oneOf(people).name,
    fillDate: daysAfter(endOf(month), 3),
    remark: engineRemark(),
    oilVoyageInformation: consumptions.map((consumption) => ({
      voyageName: consumption.voyage.voyageNum,
      ...voyageFields(consumption.voyage),
      oilInformation: consumption.reported,
    })),
    fuelBalanceSummaries: balances.map((balance) => ({
      id: balanceId(fuelMonth, balance),
      oilName: balance.fuel.oilName,
      oilBrand: balance.fuel.oilMark,
      unit: '吨',
      lastVoyageBalance: balance.before,
      thisVoyageOperationConsumption: balance.burnt,
      thisVoyageAdd: tonnes(balance.bunkerings.map(({ taken }) => taken)),
      thisVoyageOilModified: 0,
      thisVoyageBalance: balance.after,
      itemRemark: perhaps('与机舱日志一致'),
    })),
    oilGreasde: lubes.map(({ usedBy, ...lube }) => {
      const [before, added] = [between(600, 1800), between(0, 1) * 800]
      const used = sum(consumptions.map(({ reported }) => Number(reported[usedBy])))
      return {
        ...lube,
        unit: '升',
        lastVoyageBalance: before,
        thisVoyageOperationConsumption: used,
        thisVoyageAdd: added,
        thisVoyageOilModified: 0,
        thisVoyageBalance: before + added - used,
        itemRemark: '',
      }
    }),
  }
}

/** In these records, `status` is the name of the status, not its code. */
const withStatusName = (row: Row): Row => ({ ...row, approveStatus: '', status: row.statusName, appendixArray: row.appendixIds })

const asRecord = ({ id, workflowId, taskId, oilVoyageInformation, fuelBalanceSummaries, oilGreasde, ...info }: Row) => ({
  id,
  workflowId,
  taskId,
  info: withStatusName(info),
  oilVoyageInformation,
  fuelBalanceSummaries,
  oilGreasde,
})

/** The monthly fuel reports of the ships. */
export default function ({ resource, read }: Kit) {
  resource('/oilVoyageConsumptionInfo', {
    page: 'query/getPageByCondition',
    detail: 'query/getInfo',
    queueParam: 'statusFlagArr',
    dateField: 'fillDate',
    periodParams: ['beginDate', 'endDate'],
    rows: fuelMonths.slice(0, 70).map(monthReport),
    asRow: withStatusName,
    asDetail: asRecord,
  })
  read('/oilVoyageConsumptionInfo/query/getIosOilDetail', ({ query }) =>
    fuelMonths
      .flatMap((fuelMonth) => fuelMonth.balances.filter((balance) => balanceId(fuelMonth, balance) === query.id))
      .flatMap(({ bunkerings }) => bunkerings)
      .map(({ date, port, taken }) => ({ bunkeringDate: date, roadstead: port, stockTotalWeight: taken })),
  )
}

import {
  between,
  cargoes,
  daysFromToday,
  formFields,
  many,
  measuredOnBoard,
  oneOf,
  perhaps,
  previousPort,
  remark,
  reportTime,
  sum,
  timeFromNow,
  voyage,
} from '../firm/fleet'
import type { Kit, Row } from '../kit'

const calls = { page: 'query/getPageByCondition', detail: 'findInfoById', statuses: 'status' }

/** Hours by activity with their total. The activities in `others` often take no time. */
function hours(total: string, main: string, others: string): Record<string, number> {
  const spent = {
    ...Object.fromEntries(main.split(' ').map((field) => [field, between(8, 18, 1)])),
    ...Object.fromEntries(others.split(' ').map((field) => [field, oneOf([0, 0, between(0.5, 6, 1)])])),
  }
  return { [total]: sum(Object.values(spent)), ...spent }
}

function voyageEnd(index: number): Row {
  const { from, to } = voyage(index)
  const production = hours(
    'productionTotal',
    'inGoods outGoods',
    'inOutPrepare arrangeShip supply wholeClass laboratoryTests shifting workersRest otherProduction',
  )
  const idle = hours(
    'nonProductionTotal',
    'waitBerth',
    'waitCommand inWater waitGoods waitTide waitSupply notWorkingNight shiftingNonProduction toolFailure average ' +
      'engineFailure waitMorning holidayRest otherNonProduction',
  )
  const weather = hours('weatherTotal', 'windWeather', 'fogWeather rainWeather otherWeather')
  const [working, waiting, stopped] = [production.productionTotal!, idle.nonProductionTotal!, weather.weatherTotal!]
  const [ballast, laden] = [between(20, 60, 1), between(30, 80, 1)]
  const [ballastMiles, ladenMiles] = [Math.round(ballast * 12.1), Math.round(laden * 11.4)]
  const totalTime = sum([ballast, laden, working, waiting, stopped])
  const primaryQuantity = between(5000, 30000, 3)
  const end = -index * 6 - 0.3
  const start = end - totalTime / 24
  const loading = start + (ballast + waiting) / 24
  const loaded = loading + production.inGoods! / 24
  return {
    ...formFields(index),
    navigationMileage: ballastMiles + ladenMiles,
    startVoyageDate: reportTime(start),
    endVoyageDate: reportTime(end),
    operatingTime: sum([ballast, laden, working]),
    nonOperatingTime: sum([waiting, stopped]),
    totalTime,
    totalStopTime: sum([working, waiting, stopped]),
    otherOperatingTime: 0,
    turnover: Math.round(primaryQuantity * ladenMiles),
    seaImpactTime: stopped,
    transmittingDate: daysFromToday(end),
    details:
      index % 7 === 6
        ? []
        : [
            {
              ...production,
              ...idle,
              ...weather,
              rvePort: previousPort(index),
              inPort: from.name,
              outPort: to.name,
              voyageStartTime: reportTime(start),
              voyageEndTime: reportTime(end),
              voyageAmountTime: totalTime,
              primaryQuantity,
              inOilDeckAmount: measuredOnBoard(primaryQuantity),
              outOilDeckAmount: measuredOnBoard(primaryQuantity),
              commodity: oneOf(cargoes),
              goodsFlow: `${from.name}至${to.name}`,
              operatingNoLoad: ballast,
              operatingFullLoad: laden,
              operatingAnchoringTime: waiting,
              operatingTerminalOperation: working,
              operatingSeaImpact: stopped,
              operatingOther: 0,
              workNoLoad: ballastMiles,
              workFullLoad: ladenMiles,
              combined: ballastMiles + ladenMiles,
              actualLoadingTime: reportTime(loading),
              loadingCompletedTime: reportTime(loaded),
              actualDischargingTime: reportTime(loaded + laden / 24),
              afterDischargeTime: reportTime(loaded + (laden + production.outGoods!) / 24),
              remarks: remark(),
            },
          ],
  }
}

/** Reports about finished voyages, and declarations before entering a port. */
export default function ({ resource }: Kit) {
  resource('/operationVoyageEndInfo', { ...calls, rows: many(33, voyageEnd) })

  const declarations: [path: string, file: string, name: string][] = [
    ['/operationShipDangerousApplyInfo', 'applyId', '载运危险货物申报单'],
    ['/operationDangerousAnchoringApplyInfo', 'applyIds', '锚泊申请'],
    ['/operationNorthChannelApplyInfo', 'applyIds', '北槽航道申请单'],
  ]
  for (const [path, file, name] of declarations) {
    const rows = many(27, (index) => {
      const { from, to, vesselName } = voyage(index)
      const [kind, id] = [['pdf', 'F2'], ['JPG', 'F5']][index % 2]!
      return {
        ...formFields(index),
        [file]: id,
        sailingPlanTemplateName: perhaps(`${vesselName}${name}.${kind}`),
        createDate: timeFromNow(-index * 2),
        beforePort: from.name,
        nextPort: to.name,
        importExport: oneOf(['进口', '出口']),
      }
    })
    resource(path, { ...calls, rows })
  }
}

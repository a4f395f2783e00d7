import {
  between,
  cargoes,
  daysFromToday,
  formFields,
  many,
  measuredOnBoard,
  oneOf,
  people,
  perhaps,
  previousPort,
  reportTime,
  sum,
  voyage,
} from '../firm/fleet'
import type { Kit, Row } from '../kit'

const calls = { page: 'query/getPageByCondition', detail: 'findInfoById', statuses: 'status' }

/** The daily reports of the ships, and the logs and statistics of the dispatchers. */
export default function ({ resource, read }: Kit) {
  resource('/operationSchedulingDynamicInfo', { ...calls, dateField: 'reportDate', rows: many(41, dynamicReport) })
  resource('/operationSchedulingLogInfo', {
    ...calls,
    dateField: 'departureDate',
    periodParams: ['departureStartDate', 'departureEndDate'],
    rows: many(24, schedulingLog),
  })

  read('/operationShipDynamicInfo/query/getPageByCondition', ({ query }) =>
    many(14, (index) => {
      const { vesselName, voyage: voyageNo, from, to } = voyage(index)
      const doing = [
        `航行中，预计明日抵达${to.name}`,
        `在${to.name}锚地锚泊，等待泊位`,
        `靠泊${to.name}港，卸货中`,
        `靠泊${from.name}港，装货中`,
      ]
      return {
        vesselName,
        voyageNo,
        startPort: previousPort(index),
        loadingPort: from.name,
        dischargePort: to.name,
        cargoCapacity: 5000 + index * 1250,
        goodsName: cargoes[index % cargoes.length],
        shipDynamic: `${query.beginDate || daysFromToday()} ${doing[index % doing.length]}`,
        statusFlag: index % 4 ? '1' : '0',
      }
    }),
  )
  const figures = many(12, (index) => {
    const [jetLoaded, oilLoaded, jetDischarged, oilDischarged] = [handled(), handled(), handled(), handled()]
    return {
      operationDate: daysFromToday(-index),
      statusFlag: index % 5 ? '1' : '0',
      loadingVesselNum: jetLoaded.ships,
      shippingLoad: jetLoaded.tonnes,
      oilLoadingVesselNum: oilLoaded.ships,
      productOilTanker: oilLoaded.tonnes,
      totalLoadingTimes: jetLoaded.ships + oilLoaded.ships,
      totalShipmentVolume: jetLoaded.tonnes + oilLoaded.tonnes,
      unloadingVesselNum: jetDischarged.ships,
      aviationCoalShip: jetDischarged.tonnes,
      oilUnloadingVesselNum: oilDischarged.ships,
      cargoVolumeProduct: oilDischarged.tonnes,
      totalUnloadingNumber: jetDischarged.ships + oilDischarged.ships,
      totalShipDischarge: jetDischarged.tonnes + oilDischarged.tonnes,
    }
  })
  read('/operationDynamicStatisticsInfo/query/getPageByCondition', ({ query }) => ({
    records: figures.filter(
      ({ operationDate }) =>
        (!query.operationDateStart || operationDate >= query.operationDateStart) &&
        (!query.operationDateEnd || operationDate <= query.operationDateEnd),
    ),
  }))
}

/** How many ships loaded or discharged cargo on a day, and how much. */
function handled() {
  const ships = between(0, 4)
  return { ships, tonnes: ships * between(5000, 12000) }
}

const reportKinds: [string, string][] = [
  ['SAILING_REPORT', 'SAILING_MORNING'],
  ['SAILING_REPORT', 'SAILING_AFTERNOON'],
  ['ANCHORING_REPORT', 'ANCHORING_MORNING'],
  ['ANCHORING_REPORT', 'ANCHORING_AFTERNOON'],
  ['LIFE_REPORT', ''],
  ['DYNAMIC_REPORT', 'DYNAMIC_ANCHORING_MORNING'],
  ['DYNAMIC_REPORT', 'DYNAMIC_ANCHORING_AFTERNOON'],
  ['DYNAMIC_REPORT', 'DYNAMIC_BERTHING_MORNING'],
  ['DYNAMIC_REPORT', 'DYNAMIC_BERTHING_AFTERNOON'],
  ['DYNAMIC_REPORT', 'DYNAMIC_ANCHOR_BERTHING'],
  ['ARRIVAL_REPORT', 'ARRIVAL_REPORT_BERTHING'],
  ['ARRIVAL_REPORT', 'ARRIVAL_REPORT_ANCHORING'],
  ['LEAVE_PORT_REPORT', 'LEAVE_LOADING'],
  ['LEAVE_PORT_REPORT', 'LEAVE_DISCHARGE'],
  ['LEAVE_PORT_REPORT', 'LEAVE_PORT_OTHER'],
  ['DIVERT_REPORT', ''],
  ['OTHER_REPORT', ''],
]

const officers = people.filter(({ role }) => ['船长', '大副', '二副'].includes(role))

/** The seas along the coast from north to south. */
const seas = [
  { name: '渤海', lat: 38.6, lng: 119.7 },
  { name: '黄海', lat: 34.6, lng: 122.7 },
  { name: '东海', lat: 29.3, lng: 123.1 },
  { name: '台湾海峡', lat: 24.9, lng: 119.7 },
  { name: '南海北部', lat: 21.1, lng: 115.2 },
  { name: '南海', lat: 11.5, lng: 111.3 },
]
const seaStates = ['小浪', '轻浪', '轻浪', '中浪', '大浪', '巨浪']

function degrees(value: number): string {
  const minutes = Math.round(value * 60)
  return `${Math.floor(minutes / 60)}°${String(minutes % 60).padStart(2, '0')}′`
}

function dynamicReport(index: number): Row {
  const { from, to } = voyage(index)
  const [reportType, reportSpecies] = reportKinds[index % reportKinds.length]!
  const halfway = (from.lat + to.lat) / 2
  const sea = seas.reduce((nearest, next) =>
    Math.abs(next.lat - halfway) < Math.abs(nearest.lat - halfway) ? next : nearest,
  )
  const windForce = between(2, 7)
  const bowDraught = between(5.2, 8.6, 1)
  const primaryQuantity = between(5000, 30000, 3)
  const written = -Math.floor(index / 3) - 0.1
  return {
    ...formFields(index),
    reportType,
    reportSpecies,
    reportMan: oneOf(officers).name,
    reportDate: daysFromToday(written),
    weather: oneOf(['晴', '多云', '小雨', '雾']),
    windDirection: oneOf(['东北', '北', '西南']),
    windForce: `${windForce}级`,
    seaLevel: seaStates[windForce - 2],
    bowDraught,
    sternDraught: sum([bowDraught, between(0.3, 1.2, 1)]),
    shipLatitude: `${degrees(sea.lat + between(-0.4, 0.4, 2))}N`,
    shipLongitude: `${degrees(sea.lng + between(-0.2, 0.4, 2))}E`,
    course: to.lat > from.lat ? between(5, 45) : between(185, 225),
    speed: between(10, 13.5, 1),
    purposePort: to.name,
    expectArrivalDate: reportTime(written + between(1, 3, 1)),
    freshStock: between(80, 300),
    freshConsumption: between(5, 15),
    lightOilStock: between(30, 120, 1),
    lightOilConsumption: between(0, 3, 1),
    heavyOilStock: between(100, 600, 1),
    heavyOilConsumption: between(8, 22, 1),
    berthLatitude: `${degrees(to.lat - 0.1)}N`,
    berthLongitude: `${degrees(to.lng + 0.3)}E`,
    anchoringInfo: perhaps('等待泊位'),
    lifeTime: reportTime(written - 0.1),
    lifeLocation: sea.name,
    prePort: `${to.name}港3号泊位`,
    preTime: reportTime(written + 0.6),
    berthingPort: `${to.name}港2号泊位`,
    portWork: oneOf(['装货', '卸货']),
    anchorTime: reportTime(written - 0.3),
    berthingTime: reportTime(written - 0.1),
    arrivalName: to.name,
    anchoringTime: reportTime(written - 0.1),
    expectBerthingTime: reportTime(written + 0.7),
    leavePortName: from.name,
    berthingLeaveTime: reportTime(written - 0.1),
    portNextTime: to.name,
    loadingOilStartTime: reportTime(written - 1),
    loadingOilOverTime: reportTime(written - 0.3),
    primaryQuantity,
    loadingOilPlankingAmount: measuredOnBoard(primaryQuantity),
    oilDischargeStartTime: reportTime(written - 1.1),
    oilDischargeEndTime: reportTime(written - 0.2),
    oilPlankingQuantity: measuredOnBoard(primaryQuantity),
    divertLocation: sea.name,
    divertTime: reportTime(written - 0.05),
  }
}

function schedulingLog(index: number): Row {
  const { from, to, voyage: voyageNum } = voyage(index)
  const departure = -index * 3.7 - 4.8
  const calls = [
    { port: from.name, work: '装货', arrival: departure + 1 },
    { port: to.name, work: '卸货', arrival: departure + 3.6 },
  ].map((call) => ({ ...call, aweigh: call.arrival + 0.4, berthed: call.arrival + 0.5, left: call.arrival + 1.3 }))
  const happened = [
    { at: departure, text: `从${previousPort(index)}开航，前往${from.name}。` },
    ...calls.flatMap(({ port, work, arrival, aweigh, berthed, left }) => [
      { at: arrival, text: `抵达${port}锚地抛锚，等待泊位。` },
      { at: aweigh, text: '引航员登轮，起锚进港。' },
      { at: berthed, text: `靠妥${port}港2号泊位，准备${work}。` },
      { at: left, text: `${work}完毕，离泊。` },
    ]),
  ]
    .filter(({ at }) => at < 0)
    .map(({ at, text }) => ({ time: reportTime(at), text }))
  const messages = (date: string, isMorning: boolean) =>
    happened
      .filter(({ time }) => time.startsWith(date) && time.slice(11) <= '12:00' === isMorning)
      .map(({ time, text }) => ({ value: `${time.slice(11)} ${text}` }))
  const past = (offset: number) => (offset < 0 ? reportTime(offset) : undefined)
  const shipped = between(5000, 30000, 3)
  return {
    ...formFields(index),
    voyageNum,
    portRev: previousPort(index),
    loadingPort: from.name,
    dischargePort: to.name,
    departurePlace: previousPort(index),
    departureDate: reportTime(departure),
    dischargeDate: past(calls[1]!.berthed),
    loadingDate: daysFromToday(calls[0]!.berthed),
    unloadingDate: daysFromToday(calls[1]!.berthed),
    shipsWeightDataLoadingList: [
      {
        primaryQuantityName: `${from.name}原发量（吨）`,
        primaryQuantityValue: shipped,
        afterLoadingName: `${from.name}装货后船板量（吨）`,
        afterLoadingValue: measuredOnBoard(shipped),
      },
    ],
    shipsWeightDataDischargeList: [
      { beforeUnloadingName: `${to.name}卸货前船板量（吨）`, beforeUnloadingValue: perhaps(measuredOnBoard(shipped)) },
    ],
    schedulingLogDynamicInfoVoList: calls.map(({ port, work, arrival, aweigh, berthed, left }) => ({
      portName: port,
      dynamicType: work,
      anchoragePlace: `${port}锚地`,
      anchoragePlaceDate: reportTime(arrival),
      anchoringAnchoragePlace: `${port}锚地`,
      anchoringAnchorageDate: reportTime(aweigh),
      berthingPlace: `${port}港2号泊位`,
      berthingDate: reportTime(berthed),
      unBerthingPlace: past(left) && `${port}港2号泊位`,
      unBerthingDate: past(left),
    })),
    schedulingLogDynamicReportList: [...new Set(happened.map(({ time }) => time.slice(0, 10)))].map((date) => ({
      dynamicDate: date,
      dynamicMessageAmList: messages(date, true),
      dynamicMessagePmList: messages(date, false),
    })),
  }
}

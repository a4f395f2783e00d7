import { between, cargoes, day, many, moment, oneOf, people, perhaps, ports, remark, suppliers, voyage } from '../fleet'
import type { Kit, Row } from '../kit'

const calls = { page: 'query/getPageByCondition', detail: 'findInfoById', statuses: 'status' }

/** What nearly every record of the operations area holds. */
function base(index: number): Row {
  const { from: _from, to: _to, ...names } = voyage(index)
  return {
    ...names,
    preparedBy: oneOf(people).name,
    formDate: day(-index * 2),
    remarks: remark(),
    createDate: moment(-index * 2),
    sailingPlanTemplateName: perhaps(oneOf(['货舱检查表.pdf', 'Cargo document.docx', '现场照片.PNG'])),
    sailingPlanTemplatePath: '/files/F1',
    templateName: perhaps(oneOf(['航次文件.pdf', 'Statement of facts.xlsx', '签字页.JPG'])),
  }
}

const documentOf = (...fields: string[]) => Object.fromEntries(fields.map((field) => [field, oneOf(['F1', 'F2', 'F4'])]))

export default function ({ resource, read }: Kit) {
  resource('/operationSchedulingDynamicInfo', { ...calls, date: 'reportDate', rows: many(41, dynamicReport) })
  resource('/operationSchedulingLogInfo', { ...calls, date: 'departureDate', rows: many(24, schedulingLog) })
  resource('/operationVoyageEndInfo', { ...calls, rows: many(33, voyageEnd) })

  for (const [path, file] of [
    ['/operationShipDangerousApplyInfo', 'applyId'],
    ['/operationDangerousAnchoringApplyInfo', 'applyIds'],
    ['/operationNorthChannelApplyInfo', 'applyIds'],
  ] as const) {
    const rows = many(27, (index) => {
      const { from, to } = voyage(index)
      const importExport = oneOf(['进口', '出口'])
      return { ...base(index), ...documentOf(file), beforePort: from.name, nextPort: to.name, importExport }
    })
    resource(path, { ...calls, rows })
  }

  resource('/operationAgentEntrustedInfo', {
    ...calls,
    rows: many(23, (index) => ({
      ...base(index),
      loadingOutPort: oneOf(['装港', '卸港']),
      dischargePort: oneOf(ports).name,
      goodsName: oneOf(cargoes),
      partyAName: 'Corvana航运有限公司',
      agentCompanyName: oneOf(suppliers).name,
      proxySource: oneOf(['船东指定', '租家指定']),
      portPrepaid: between(20000, 90000),
      portPrepaidRemarks: perhaps('含引航费和拖轮费'),
      portPayment: perhaps(between(1000, 20000)),
      accountName: '广州南沙外轮代理有限公司',
      paymentAccount: '6222 0000 1234 5678',
      accountBank: '中国银行南沙支行',
    })),
  })
  resource('/operationAgencyCompaniesInfo', {
    ...calls,
    noWorkflow: true,
    rows: many(14, (index) => ({
      ...base(index),
      port: oneOf(['装港', '卸港']),
      companyName: suppliers[index % suppliers.length]!.name,
      contact: oneOf(people).name,
      contactPhone: '020-55508888',
      mobilePhone: '13900000000',
      address: `${oneOf(ports).name}市港口路${between(1, 300)}号`,
      agencyFeeStandard: `${between(2, 9)}000元/航次`,
      validityContract: `${day(-200)} ~ ${day(165)}`,
      accountName: suppliers[index % suppliers.length]!.name,
      accountPayment: '6222 0000 8765 4321',
      accountBank: '中国工商银行',
    })),
  })

  read('/operationShipDynamicInfo/query/getPageByCondition', ({ query }) =>
    many(14, (index) => {
      const { vesselName, from, to } = voyage(index)
      return {
        vesselName,
        voyageNo: String(index + 1),
        startPort: from.name,
        loadingPort: from.name,
        dischargePort: to.name,
        cargoCapacity: 5000 + index * 1250,
        goodsName: cargoes[index % cargoes.length],
        shipDynamic: `${query.beginDate || day()} 航行中，预计明日抵达${to.name}`,
        statusFlag: index % 4 ? '1' : '0',
      }
    }),
  )
  const figures = many(12, (index) => ({
    operationDate: day(-index),
    statusFlag: index % 5 ? '1' : '0',
    loadingVesselNum: between(0, 5),
    shippingLoad: perhaps(between(5000, 30000)),
    oilLoadingVesselNum: between(0, 4),
    productOilTanker: between(0, 20000),
    totalLoadingTimes: between(1, 9),
    totalShipmentVolume: between(9000, 50000),
    unloadingVesselNum: between(0, 5),
    aviationCoalShip: between(0, 30000),
    oilUnloadingVesselNum: between(0, 4),
    cargoVolumeProduct: between(0, 20000),
    totalUnloadingNumber: between(1, 9),
    totalShipDischarge: between(9000, 50000),
  }))
  read('/operationDynamicStatisticsInfo/query/getPageByCondition', ({ query }) => ({
    records: figures.filter(
      ({ operationDate }) =>
        (!query.operationDateStart || operationDate >= query.operationDateStart) &&
        (!query.operationDateEnd || operationDate <= query.operationDateEnd),
    ),
  }))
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

function dynamicReport(index: number): Row {
  const { from, to } = voyage(index)
  const [reportType, reportSpecies] = reportKinds[index % reportKinds.length]!
  return {
    ...base(index),
    reportType,
    reportSpecies,
    reportMan: oneOf(people).name,
    reportDate: day(-Math.floor(index / 3)),
    weather: oneOf(['晴', '多云', '小雨', '雾']),
    windDirection: oneOf(['东北', '北', '西南']),
    windForce: `${between(2, 8)}级`,
    seaLevel: between(1, 6),
    bowDraught: between(5, 9, 1),
    sternDraught: between(6, 10, 1),
    shipLatitude: `${between(20, 38)}°${between(10, 59)}′N`,
    shipLongitude: `${between(115, 125)}°${between(10, 59)}′E`,
    course: between(0, 359),
    speed: between(8, 14, 1),
    purposePort: to.name,
    expectArrivalDate: moment(2),
    freshStock: between(80, 300),
    freshConsumption: between(5, 15),
    lightOilStock: between(30, 120, 1),
    lightOilConsumption: between(0, 3, 1),
    heavyOilStock: between(100, 600, 1),
    heavyOilConsumption: between(8, 30, 1),
    berthLatitude: '29°58′N',
    berthLongitude: '122°12′E',
    anchoringInfo: perhaps('等待泊位'),
    lifeTime: moment(-0.2),
    lifeLocation: `${from.name}外海`,
    prePort: `${to.name} 3号泊位`,
    preTime: moment(0.5),
    berthingPort: `${to.name} 2号泊位`,
    portWork: oneOf(['装货', '卸货']),
    anchorTime: moment(-0.4),
    berthingTime: moment(-0.1),
    arrivalName: to.name,
    anchoringTime: moment(-0.6),
    expectBerthingTime: moment(0.7),
    leavePortName: from.name,
    berthingLeaveTime: moment(-0.3),
    portNextTime: to.name,
    loadingOilStartTime: moment(-1.2),
    loadingOilOverTime: moment(-0.5),
    primaryQuantity: between(5000, 30000, 3),
    loadingOilPlankingAmount: between(5000, 30000, 3),
    oilDischargeStartTime: moment(-1.1),
    oilDischargeEndTime: moment(-0.4),
    oilPlankingQuantity: between(5000, 30000, 3),
    divertLocation: '东海',
    divertTime: moment(-0.8),
  }
}

function schedulingLog(index: number): Row {
  const { from, to } = voyage(index)
  return {
    ...base(index),
    voyageNum: String(index + 1),
    portRev: from.name,
    loadingPort: from.name,
    dischargePort: to.name,
    departurePlace: from.name,
    departureDate: moment(-index * 3 - 2),
    dischargeDate: perhaps(moment(-index * 3)),
    loadingDate: day(-index * 3 - 2),
    unloadingDate: perhaps(day(-index * 3)),
    shipsWeightDataLoadingList: [
      {
        primaryQuantityName: `${from.name}原发量`,
        primaryQuantityValue: between(5000, 30000, 3),
        afterLoadingName: `${from.name}装货后船板量`,
        afterLoadingValue: between(5000, 30000, 3),
      },
    ],
    shipsWeightDataDischargeList: [
      { beforeUnloadingName: `${to.name}卸货前船板量`, beforeUnloadingValue: perhaps(between(5000, 30000, 3)) },
    ],
    schedulingLogDynamicInfoVoList: [from, to].map((port, call) => ({
      portName: port.name,
      dynamicType: call ? '卸货' : '装货',
      anchoragePlace: `${port.name}锚地`,
      anchoragePlaceDate: moment(-index * 3 - 2),
      anchoringAnchoragePlace: perhaps(`${port.name}锚地`),
      anchoringAnchorageDate: moment(-index * 3 - 1.5),
      berthingPlace: `${port.name}2号泊位`,
      berthingDate: moment(-index * 3 - 1.3),
      unBerthingPlace: call ? undefined : `${port.name}2号泊位`,
      unBerthingDate: call ? undefined : moment(-index * 3 - 1),
    })),
    schedulingLogDynamicReportList: many(3, (ago) => ({
      dynamicDate: day(-index * 3 - ago),
      dynamicMessageAmList: [{ value: '08:00 航行中，航速11.5节，海况良好。' }],
      dynamicMessagePmList: ago ? [{ value: '16:00 抵达锚地，等待引航。' }, { value: '20:30 开始靠泊。' }] : [],
    })),
  }
}

function voyageEnd(index: number): Row {
  const { from, to } = voyage(index)
  const hours = Object.fromEntries(
    [
      'productionTotal inOutPrepare inGoods outGoods arrangeShip supply wholeClass laboratoryTests shifting workersRest',
      'otherProduction nonProductionTotal waitCommand inWater waitBerth waitGoods waitTide waitSupply notWorkingNight',
      'shiftingNonProduction toolFailure average engineFailure waitMorning holidayRest otherNonProduction weatherTotal',
      'windWeather fogWeather rainWeather otherWeather operatingNoLoad operatingFullLoad operatingAnchoringTime',
      'operatingTerminalOperation operatingSeaImpact operatingOther workNoLoad workFullLoad combined',
    ]
      .join(' ')
      .split(' ')
      .map((field) => [field, between(0, 40, 1)]),
  )
  return {
    ...base(index),
    navigationMileage: between(300, 2400),
    startVoyageDate: moment(-index * 6 - 8),
    endVoyageDate: moment(-index * 6),
    operatingTime: between(80, 190, 1),
    nonOperatingTime: perhaps(between(0, 20, 1)),
    totalTime: between(100, 210, 1),
    totalStopTime: between(20, 90, 1),
    otherOperatingTime: between(0, 9, 1),
    turnover: between(2_000_000, 30_000_000),
    seaImpactTime: perhaps(between(0, 12, 1)),
    transmittingDate: day(-index * 6),
    details:
      index % 7 === 6
        ? []
        : [
            {
              ...hours,
              rvePort: from.name,
              inPort: from.name,
              outPort: to.name,
              voyageStartTime: moment(-index * 6 - 8),
              voyageEndTime: moment(-index * 6),
              voyageAmountTime: between(100, 210, 1),
              primaryQuantity: between(5000, 30000, 3),
              inOilDeckAmount: between(5000, 30000, 3),
              outOilDeckAmount: between(5000, 30000, 3),
              commodity: oneOf(cargoes),
              goodsFlow: `${from.name}至${to.name}`,
              actualLoadingTime: moment(-index * 6 - 7),
              loadingCompletedTime: moment(-index * 6 - 6),
              actualDischargingTime: moment(-index * 6 - 2),
              afterDischargeTime: moment(-index * 6 - 1),
              remarks: remark(),
            },
          ],
  }
}

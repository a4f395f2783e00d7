/*
 * Makes up the records of the operations area and hands them to the kit's resource and read
 * functions under their paths. Rows given to resource start from base, which ties them to the
 * voyage of their index, and are built once, when the exported function runs. The builders for
 * dynamic reports, scheduling logs and voyage ends place a few moments as offsets in days from now
 * and derive dates, texts and totals from them. Several helpers further down are constants, so the
 * exported function must run after the module has loaded.
 */
import { between, cargoes, day, many, moment, oneOf, people, perhaps, ports, remark, suppliers, voyage } from '../fleet'
import type { Kit, Row } from '../kit'

/**
 * Spread into each resource call below, so a changed endpoint name applies to all of them at once.
 */
const calls = { page: 'query/getPageByCondition', detail: 'findInfoById', statuses: 'status' }

/** What nearly every record of the operations area holds. */
function base(index: number): Row {
  // The two ports are objects and stay out of the row; lists that show them add the names under
  // fields of their own. Callers ask voyage for the same index again, so it has to give the same
  // ship and ports each time.
  const { from: _from, to: _to, ...names } = voyage(index)
  // Both dates step back two days per index, so index 3 is dated six days ago and the newest row
  // comes first.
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

/**
 * Draws one file id for each field name given: documentOf('applyIds') may give { applyIds: 'F2' }.
 */
const documentOf = (...fields: string[]) => Object.fromEntries(fields.map((field) => [field, oneOf(['F1', 'F2', 'F4'])]))

export default function ({ resource, read }: Kit) {
  // The 41 rows go through the 17 report kinds twice and begin a third round, so each kind has at
  // least two reports.
  resource('/operationSchedulingDynamicInfo', { ...calls, date: 'reportDate', rows: many(41, dynamicReport) })
  resource('/operationSchedulingLogInfo', { ...calls, date: 'departureDate', rows: many(24, schedulingLog) })
  resource('/operationVoyageEndInfo', { ...calls, rows: many(33, voyageEnd) })

  // The applications differ in the field that holds their file: applyId for the first, applyIds
  // for the other two. The const assertion keeps each entry typed as a pair.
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

  // Maps a path to the fields its records add to base. The values are functions so that each row
  // draws its own numbers; a plain object would be drawn once and repeated in all 26 rows. An
  // empty object means that base is enough.
  const cargoPapers: Record<string, () => Row> = {
    '/operationAmountHandoverInfo': () => ({ amountHandoverDoc: `JL-${between(1000, 9999)}` }),
    '/operationDryTankProveInfo': () => ({ dryTankDoc: `GC-${between(1000, 9999)}` }),
    '/operationSealCheckProveInfo': () => ({ dryTankDoc: `QF-${between(1000, 9999)}` }),
    '/operationCleanProveInfo': () => ({ dryTankDoc: perhaps(`QJ-${between(1000, 9999)}`) }),
    '/operationShipSafetyHandoverInfo': () => ({}),
    '/operationSamplingRecordInfo': () => ({}),
    '/operationCleaningRecordsInfo': () => ({ tankNumber: perhaps(`${between(1, 6)}P/${between(1, 6)}S`) }),
    '/operationVefStatisticsInfo': () => ({ updateDate: day(-between(0, 30)) }),
    '/operationAbnormalReportInfo': () => documentOf('abnormalReportId'),
    '/operationVoyageInstructionInfo': () => documentOf('voyageInstructionId'),
    '/operationLaytimeCalculationInfo': () => documentOf('laytimeCalculationId'),
    '/operationShippingBillInfo': () => documentOf('shippingBillId'),
    '/operationOilSewageRecordInfo': () => ({
      beforeGoodsName: oneOf(cargoes),
      cleanTankPlace: `${oneOf(ports).name}锚地`,
      sewageReceivePlace: `${oneOf(ports).name}港`,
      measurementDate: day(-between(0, 60)),
      letStand: `${between(2, 24)}h`,
      oilVolume: perhaps(between(1, 40, 2)),
      sewageVolume: between(10, 300, 2),
    }),
    '/operationVoyageTransportInfo': () => ({
      goodsName: oneOf(cargoes),
      planCmount: perhaps(between(3000, 30000)),
      oilReceived: oneOf(['是', '否', '']),
    }),
    '/operationEntrustedInspectionInfo': () => ({
      inspectionCompanyName: oneOf(suppliers).name,
      serviceProject: oneOf(['数量检验', '质量检验、数量检验', '干舱检验']),
      reportNo: `SJ${between(100000, 999999)}`,
      loadingPort: oneOf(ports).name,
      dischargePort: oneOf(ports).name,
      loadingPortPeople: oneOf(people).name,
      loadingPortContact: '021-55501234',
      dischargeContactPeople: oneOf(people).name,
      dischargePortContact: perhaps('0574-55504321'),
    }),
    '/operationGoodsDocumentsInfo': () => ({
      portRev: oneOf(ports).name,
      portLoading: oneOf(ports).name,
      portDischarge: oneOf(ports).name,
      cargoSingle: between(2000, 30000, 3),
    }),
  }
  for (const [path, own] of Object.entries(cargoPapers)) {
    // The own fields come last, so they win over a field of the same name in base.
    resource(path, { ...calls, rows: many(26, (index) => ({ ...base(index), ...own() })) })
  }

  // One row per supplier, so the list grows with suppliers. The details hold the two services of
  // serviceProject as separate entries, followed by one without text.
  resource('/operationInspectionCompanyInfo', {
    ...calls,
    noWorkflow: true,
    rows: suppliers.map(({ name }, index) => ({
      ...base(index),
      companyName: name,
      serviceProject: '数量检验、质量检验',
      taxInformation: `9131${between(100000, 999999)}`,
      billingInfo: '增值税专用发票',
      details: [{ serviceProject: '数量检验' }, { serviceProject: '质量检验' }, { serviceProject: '' }],
    })),
  })
  resource('/operationAgentEntrustedInfo', {
    ...calls,
    rows: many(23, (index) => {
      const { from, to } = voyage(index)
      // Label and port are drawn as a pair, so loadingOutPort cannot name one end of the voyage
      // while the agent belongs to the other.
      const [loadingOutPort, port] = oneOf([
        ['装港', from],
        ['卸港', to],
      ] as const)
      // The port is found by identity, so voyage must hand out the very objects held in ports; a
      // copy would give -1 and agency would fail on a missing port. An index below ports.length
      // selects the first of the port's two agents.
      const { companyName, accountName, accountPayment, accountBank } = agency(ports.indexOf(port))
      // The amounts are drawn in hundreds: 350 becomes a portPrepaid of 35000. The dischargePort
      // stays the end of the voyage even when the agent works at the loading port.
      return {
        ...base(index),
        loadingOutPort,
        dischargePort: to.name,
        goodsName: oneOf(cargoes),
        partyAName: 'Corvana航运有限公司',
        agentCompanyName: companyName,
        proxySource: oneOf(['船东指定', '租家指定']),
        portPrepaid: between(200, 900) * 100,
        portPrepaidRemarks: perhaps('含引航费和拖轮费'),
        portPayment: perhaps(between(10, 200) * 100),
        accountName,
        paymentAccount: accountPayment,
        accountBank,
      }
    }),
  })
  // Twice the number of ports, because agency gives the first agent of each port in one round of
  // indexes and the second agent in the next.
  resource('/operationAgencyCompaniesInfo', {
    ...calls,
    noWorkflow: true,
    rows: many(2 * ports.length, (index) => ({ ...base(index), ...agency(index), port: oneOf(['装港', '卸港']) })),
  })

  // Built inside the handler because the text quotes beginDate from the query, or day() when that
  // is missing or empty.
  read('/operationShipDynamicInfo/query/getPageByCondition', ({ query }) =>
    many(14, (index) => {
      const { vesselName, voyage: voyageNo, from, to } = voyage(index)
      // Rows take these texts in turn by index % 4. The statusFlag below uses the same remainder,
      // so '0' goes with the first text, a ship under way; a change in the order or number of
      // texts breaks that match.
      const doing = [
        `航行中，预计明日抵达${to.name}`,
        `在${to.name}锚地锚泊，等待泊位`,
        `靠泊${to.name}港，卸货中`,
        `靠泊${from.name}港，装货中`,
      ]
      // Capacity and cargo follow from the index instead of a draw, so repeated requests agree:
      // index 3 has 5000 + 3 * 1250 = 8750.
      return {
        vesselName,
        voyageNo,
        startPort: origin(index),
        loadingPort: from.name,
        dischargePort: to.name,
        cargoCapacity: 5000 + index * 1250,
        goodsName: cargoes[index % cargoes.length],
        shipDynamic: `${query.beginDate || day()} ${doing[index % doing.length]}`,
        statusFlag: index % 4 ? '1' : '0',
      }
    }),
  )
  // Drawn once, outside the handler below, so that repeated requests and different date ranges see
  // the same figures for a day.
  const figures = many(12, (index) => {
    // Four separate draws. The totals add the two loaded and the two discharged ones: 2 and 3
    // ships loaded make a totalLoadingTimes of 5.
    const [jetLoaded, oilLoaded, jetDischarged, oilDischarged] = [handled(), handled(), handled(), handled()]
    return {
      operationDate: day(-index),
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
  // Both bounds are inclusive, and a missing or empty one sets no limit. Dates are compared as
  // text, which gives their order in time as long as day writes year, month and day with leading
  // zeros.
  read('/operationDynamicStatisticsInfo/query/getPageByCondition', ({ query }) => ({
    records: figures.filter(
      ({ operationDate }) =>
        (!query.operationDateStart || operationDate >= query.operationDateStart) &&
        (!query.operationDateEnd || operationDate <= query.operationDateEnd),
    ),
  }))
}

/** What some ships loaded or discharged on one day. */
function handled() {
  const ships = between(0, 4)
  // One rate is drawn for all ships of the day: 3 ships at 8000 give 24000 tonnes, and no ships
  // give 0.
  return { ships, tonnes: ships * between(5000, 12000) }
}

/** Where a ship came from before it went to load. */
const origin = (index: number): string => ports[(index + 7) % ports.length]!.name

/** A moment as ships report it, to the ten minutes. */
const reported = (offset: number): string => `${moment(offset).slice(0, 15)}0`

/** What the ship measured in its own tanks: a little less than the shore did. */
const shipsFigure = (shore: number): number => Number((shore * (1 - between(2, 25) / 10_000)).toFixed(3))

/**
 * Rounds to one decimal, the precision of the numbers added here, because binary fractions leave a
 * tail: 0.1 + 0.2 would otherwise show as 0.30000000000000004. An empty list gives 0.
 */
const sum = (numbers: number[]): number => Number(numbers.reduce((total, number) => total + number, 0).toFixed(1))

/**
 * Read with the index of a port, so the codes must follow the order of ports and have an entry for
 * each; a thirteenth port would get the text "undefined" in its phone number.
 */
const areaCodes = ['021', '0574', '0411', '0532', '022', '020', '0755', '0668', '0592', '00852', '0065', '0082']

/** Two agents in each port. */
function agency(index: number): Row {
  // The index wraps around the ports: with 12 of them, 3 and 15 mean the same place and differ
  // only in which agent is named next.
  const port = ports[index % ports.length]!.name
  const companyName = `${port}${index < ports.length ? '海联' : '远帆'}船舶代理有限公司`
  // Names, bank and area code follow from the index. The person and the phone and account numbers
  // are drawn anew at each call, so two calls for one agent may differ in them.
  return {
    companyName,
    contact: oneOf(['张伟', '何芳', '郑凯', '许晴', '唐敏']),
    contactPhone: `${areaCodes[index % ports.length]}-5550${between(1000, 9999)}`,
    mobilePhone: `1390000${between(1000, 9999)}`,
    address: `${port}港口路${between(1, 300)}号`,
    agencyFeeStandard: `${between(2, 9)}000元/航次`,
    validityContract: `${day(-200)} ~ ${day(165)}`,
    accountName: companyName,
    accountPayment: `6222 0000 ${between(1000, 9999)} ${between(1000, 9999)}`,
    accountBank: `中国银行${port}分行`,
  }
}

/**
 * Pairs of reportType and reportSpecies, taken in turn by dynamicReport: index 20 gives 20 % 17 =
 * 3, the afternoon report at anchor. A kind without species has an empty text.
 */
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

/**
 * The reportMan of a dynamic report is drawn from these three ranks, so people must contain at
 * least one of them.
 */
const officers = people.filter(({ role }) => ['船长', '大副', '二副'].includes(role))

/** The waters off the coast, from north to south. */
const seas = [
  { name: '渤海', lat: 38.6, lng: 119.7 },
  { name: '黄海', lat: 34.6, lng: 122.7 },
  { name: '东海', lat: 29.3, lng: 123.1 },
  { name: '台湾海峡', lat: 24.9, lng: 119.7 },
  { name: '南海北部', lat: 21.1, lng: 115.2 },
  { name: '南海', lat: 11.5, lng: 111.3 },
]
/**
 * Indexed by wind force minus 2, with six entries for the forces 2 to 7 that dynamicReport draws.
 * Forces 3 and 4 share a sea state, so the repeated entry must stay, and a wider range of forces
 * needs more entries.
 */
const seaStates = ['小浪', '轻浪', '轻浪', '中浪', '大浪', '巨浪']

function degrees(value: number): string {
  // Rounding to whole minutes before the split lets 60 minutes carry into the degree: 38.995 gives
  // 2340 minutes and 39°00′, not 38°60′. The value must not be negative, since floor and remainder
  // would then not fit together.
  const minutes = Math.round(value * 60)
  return `${Math.floor(minutes / 60)}°${String(minutes % 60).padStart(2, '0')}′`
}

/**
 * Fills the fields of all report kinds in each row, whatever its reportType, so a row does not
 * depend on the kind it is given.
 */
function dynamicReport(index: number): Row {
  const { from, to } = voyage(index)
  const [reportType, reportSpecies] = reportKinds[index % reportKinds.length]!
  const halfway = (from.lat + to.lat) / 2
  // Compares latitudes only: ports at 31 and 23 have their middle at 27, which is 2.1 from 台湾海峡
  // and 2.3 from 东海, so the strait is chosen. On a tie the sea listed earlier stays.
  const sea = seas.reduce((nearest, next) =>
    Math.abs(next.lat - halfway) < Math.abs(nearest.lat - halfway) ? next : nearest,
  )
  // Drawn once because wind and sea must agree: force 5 reads seaStates[3], 中浪.
  const windForce = between(2, 7)
  // The stern draught adds 0.3 to 1.2 to this, so the ship lies deeper aft: 6.4 and 0.8 make 7.2.
  const bowDraught = between(5.2, 8.6, 1)
  const primaryQuantity = between(5000, 30000, 3)
  // Three reports share a day: index 7 gives -2.1. The extra tenth of a day, 2.4 hours, puts even
  // the newest report in the past.
  const filed = -Math.floor(index / 3) - 0.1
  // Event times are set relative to filed, which keeps their order within the row: anchored at
  // filed - 0.3, berthed at filed - 0.1, expected events after filed. The course points north, 5
  // to 45, when the destination has the higher latitude, otherwise south, 185 to 225.
  return {
    ...base(index),
    reportType,
    reportSpecies,
    reportMan: oneOf(officers).name,
    reportDate: day(filed),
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
    expectArrivalDate: reported(filed + between(1, 3, 1)),
    freshStock: between(80, 300),
    freshConsumption: between(5, 15),
    lightOilStock: between(30, 120, 1),
    lightOilConsumption: between(0, 3, 1),
    heavyOilStock: between(100, 600, 1),
    heavyOilConsumption: between(8, 22, 1),
    berthLatitude: `${degrees(to.lat - 0.1)}N`,
    berthLongitude: `${degrees(to.lng + 0.3)}E`,
    anchoringInfo: perhaps('等待泊位'),
    lifeTime: reported(filed - 0.1),
    lifeLocation: sea.name,
    prePort: `${to.name}港3号泊位`,
    preTime: reported(filed + 0.6),
    berthingPort: `${to.name}港2号泊位`,
    portWork: oneOf(['装货', '卸货']),
    anchorTime: reported(filed - 0.3),
    berthingTime: reported(filed - 0.1),
    arrivalName: to.name,
    anchoringTime: reported(filed - 0.1),
    expectBerthingTime: reported(filed + 0.7),
    leavePortName: from.name,
    berthingLeaveTime: reported(filed - 0.1),
    portNextTime: to.name,
    loadingOilStartTime: reported(filed - 1),
    loadingOilOverTime: reported(filed - 0.3),
    primaryQuantity,
    loadingOilPlankingAmount: shipsFigure(primaryQuantity),
    oilDischargeStartTime: reported(filed - 1.1),
    oilDischargeEndTime: reported(filed - 0.2),
    oilPlankingQuantity: shipsFigure(primaryQuantity),
    divertLocation: sea.name,
    divertTime: reported(filed - 0.05),
  }
}

/**
 * Tells one voyage twice, as a list of port calls and as messages per day. Both come from the same
 * offsets, so they agree.
 */
function schedulingLog(index: number): Row {
  const { from, to, voyage: voyageNum } = voyage(index)
  // Voyages are four days apart. Index 0 leaves at -4.8 and would finish discharging at -4.8 + 3.6
  // + 1.3 = 0.1, so it is still under way; index 1 finishes at -3.9 and is complete.
  const departure = -index * 4 - 4.8
  // Both ports follow one timetable, in days after arrival. The second arrival at 3.6 must stay
  // later than the first departure at 1 + 1.3 = 2.3. Within this function the name hides the
  // module's calls.
  const calls = [
    { port: from.name, work: '装货', arrival: departure + 1 },
    { port: to.name, work: '卸货', arrival: departure + 3.6 },
  ].map((call) => ({ ...call, aweigh: call.arrival + 0.4, berthed: call.arrival + 0.5, left: call.arrival + 1.3 }))
  // The events are written in order of time, which the daily lists rely on. Future ones are
  // dropped while the moment is still a number; for index 0 that removes the last departure and
  // leaves eight of nine.
  const happened = [
    { at: departure, text: `从${origin(index)}开航，前往${from.name}。` },
    ...calls.flatMap(({ port, work, arrival, aweigh, berthed, left }) => [
      { at: arrival, text: `抵达${port}锚地抛锚，等待泊位。` },
      { at: aweigh, text: '引航员登轮，起锚进港。' },
      { at: berthed, text: `靠妥${port}港2号泊位，准备${work}。` },
      { at: left, text: `${work}完毕，离泊。` },
    ]),
  ]
    .filter(({ at }) => at < 0)
    .map(({ at, text }) => ({ time: reported(at), text }))
  // Picks one half of a day. The <= is evaluated before the ===, so the test asks whether "at or
  // before 12:00" equals isMorning: 12:00 counts as morning, 12:10 as afternoon.
  const messages = (date: string, isMorning: boolean) =>
    happened
      .filter(({ time }) => time.startsWith(date) && time.slice(11) <= '12:00' === isMorning)
      .map(({ time, text }) => ({ value: `${time.slice(11)} ${text}` }))
  // Gives undefined for what has not happened yet, which also leaves out the unberthing place that
  // depends on it.
  const past = (offset: number) => (offset < 0 ? reported(offset) : undefined)
  const shipped = between(5000, 30000, 3)
  // The Set keeps dates in the order they first occur, so the days run forward in time, and a day
  // without events has no entry. A half day without events gets an empty list.
  return {
    ...base(index),
    voyageNum,
    portRev: origin(index),
    loadingPort: from.name,
    dischargePort: to.name,
    departurePlace: origin(index),
    departureDate: reported(departure),
    dischargeDate: past(calls[1]!.berthed),
    loadingDate: day(calls[0]!.berthed),
    unloadingDate: day(calls[1]!.berthed),
    shipsWeightDataLoadingList: [
      {
        primaryQuantityName: `${from.name}原发量（吨）`,
        primaryQuantityValue: shipped,
        afterLoadingName: `${from.name}装货后船板量（吨）`,
        afterLoadingValue: shipsFigure(shipped),
      },
    ],
    shipsWeightDataDischargeList: [
      { beforeUnloadingName: `${to.name}卸货前船板量（吨）`, beforeUnloadingValue: perhaps(shipsFigure(shipped)) },
    ],
    schedulingLogDynamicInfoVoList: calls.map(({ port, work, arrival, aweigh, berthed, left }) => ({
      portName: port,
      dynamicType: work,
      anchoragePlace: `${port}锚地`,
      anchoragePlaceDate: reported(arrival),
      anchoringAnchoragePlace: `${port}锚地`,
      anchoringAnchorageDate: reported(aweigh),
      berthingPlace: `${port}港2号泊位`,
      berthingDate: reported(berthed),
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

/** Hours by what they were spent on, many of them none, with their total. */
function hours(total: string, main: string, others: string): Record<string, number> {
  // Main activities get 8 to 18 hours each; for the others two of the three choices are 0. The
  // names are split at single spaces, so a doubled space would add a field with an empty name.
  const spent = {
    ...Object.fromEntries(main.split(' ').map((field) => [field, between(8, 18, 1)])),
    ...Object.fromEntries(others.split(' ').map((field) => [field, oneOf([0, 0, between(0.5, 6, 1)])])),
  }
  return { [total]: sum(Object.values(spent)), ...spent }
}

/**
 * Draws the hours first and derives totals, miles and dates from them, so that the summary and its
 * details agree.
 */
function voyageEnd(index: number): Row {
  const { from, to } = voyage(index)
  const production = hours(
    'productionTotal',
    'inGoods outGoods',
    'inOutPrepare arrangeShip supply wholeClass laboratoryTests shifting workersRest otherProduction',
  )
  // The blank that ends the first part of the joined text separates average from engineFailure;
  // without it the two would become one field.
  const idle = hours(
    'nonProductionTotal',
    'waitBerth',
    'waitCommand inWater waitGoods waitTide waitSupply notWorkingNight shiftingNonProduction toolFailure average ' +
      'engineFailure waitMorning holidayRest otherNonProduction',
  )
  const weather = hours('weatherTotal', 'windWeather', 'fogWeather rainWeather otherWeather')
  const [working, waiting, stopped] = [production.productionTotal!, idle.nonProductionTotal!, weather.weatherTotal!]
  const [ballast, laden] = [between(20, 60, 1), between(30, 80, 1)]
  // Miles follow from the hours under way: 40 hours in ballast give 484 miles and 50 laden give
  // 570.
  const [ballastMiles, ladenMiles] = [Math.round(ballast * 12.1), Math.round(laden * 11.4)]
  // These five parts make up the whole voyage. The operating and non-operating times below split
  // the same five, so together they give this total.
  const totalTime = sum([ballast, laden, working, waiting, stopped])
  const primaryQuantity = between(5000, 30000, 3)
  const end = -index * 6 - 0.3
  // Offsets count days while the sums count hours, hence the 24: a total of 138 hours is 5.75
  // days, so index 0 starts at -6.05.
  const start = end - totalTime / 24
  // All waiting is placed before loading. With 40 hours in ballast, 12 waiting, 10 loading, 50
  // laden and 12 discharging, loading starts at hour 52, ends at 62, and discharge runs from 112
  // to 124. This cannot pass the end of the voyage, because the total includes these hours and
  // more.
  const loading = start + (ballast + waiting) / 24
  const loaded = loading + production.inGoods! / 24
  // Rows 6, 13, 20 and 27 have no details, though their summary stays filled. The turnover counts
  // laden miles only: 10000 tonnes over 570 miles give 5700000.
  return {
    ...base(index),
    navigationMileage: ballastMiles + ladenMiles,
    startVoyageDate: reported(start),
    endVoyageDate: reported(end),
    operatingTime: sum([ballast, laden, working]),
    nonOperatingTime: sum([waiting, stopped]),
    totalTime,
    totalStopTime: sum([working, waiting, stopped]),
    otherOperatingTime: 0,
    turnover: Math.round(primaryQuantity * ladenMiles),
    seaImpactTime: stopped,
    transmittingDate: day(end),
    details:
      index % 7 === 6
        ? []
        : [
            {
              ...production,
              ...idle,
              ...weather,
              rvePort: origin(index),
              inPort: from.name,
              outPort: to.name,
              voyageStartTime: reported(start),
              voyageEndTime: reported(end),
              voyageAmountTime: totalTime,
              primaryQuantity,
              inOilDeckAmount: shipsFigure(primaryQuantity),
              outOilDeckAmount: shipsFigure(primaryQuantity),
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
              actualLoadingTime: reported(loading),
              loadingCompletedTime: reported(loaded),
              actualDischargingTime: reported(loaded + laden / 24),
              afterDischargeTime: reported(loaded + (laden + production.outGoods!) / 24),
              remarks: remark(),
            },
          ],
  }
}

/*
 * Builds fuel requisitions, bunkering reports and monthly inventories, and registers them as lists
 * next to a lookup of fuel names. Requisitions are made up from the ships and their fuels, while
 * the other two are derived from the shared bunkerings and fuel months. All rows are made once at
 * registration; only the lookup is computed per request. Amounts per tank come from
 * splitIntoTanks, whose parts are matched with the tanks of the fuel by position.
 */
import { between, daysFromToday, many, oneOf, people, perhaps, ports, shipFields, ships } from '../firm/fleet'
import {
  bunkerings,
  daysAfter,
  endOf,
  engineRemark,
  fuelMonths,
  fuels,
  fuelsOf,
  isLight,
  splitIntoTanks,
  tanksFor,
  tonnes,
  voyageOn,
  type Bunkering,
  type Fuel,
} from '../firm/fuel'
import type { Kit, Row } from '../kit'

const fuelOption = ({ oilNameId, oilName, oilMark }: Fuel) => ({ oilNameId, oilNameAndMark: `${oilName} ${oilMark}` })

function requisition(index: number): Row {
  const ship = ships[index % ships.length]!
  const { vesselId } = ship
  // Every third requisition, starting with index 0, asks for all fuels of the ship, the others for
  // a single one. The first entry also fills the fuel fields of the row, so the list must not be
  // empty.
  const requested = index % 3 ? [oneOf(fuelsOf(vesselId))] : fuelsOf(vesselId)
  // The bunkering is planned five days after the application, since 5 - index is -index plus 5.
  // Amounts applied for are round: a draw of 3 means 60 of light fuel or 120 of heavy fuel.
  return {
    ...fuelOption(requested[0]!),
    ...shipFields(ship),
    voyageNumber: voyageOn(vesselId, daysFromToday(-index)),
    billNo: `JY${daysFromToday(-index).replaceAll('-', '')}${String(index + 1).padStart(2, '0')}`,
    applicant: oneOf(people).name,
    applyDate: daysFromToday(-index),
    bunkeringDate: daysFromToday(5 - index),
    bunkeringAddress: `${oneOf(ports).name}锚地`,
    approveStatus: '',
    recordMemo: engineRemark(),
    oilDetails: requested.map((fuel) => ({
      oilName: fuel.oilName,
      oilMarkReal: fuel.oilMark,
      oilUnitName: '吨',
      totalStockNumber: isLight(fuel) ? between(25, 60, 1) : between(80, 200, 1),
      applyNumber: isLight(fuel) ? between(2, 4) * 20 : between(3, 6) * 40,
      lastBunkeringDate: daysFromToday(-index - between(15, 40)),
      recordMemo: perhaps(isLight(fuel) ? '请随货提供化验单' : '加油前后双方测深'),
      outStoreQuantity: between(0, 3) * 10,
    })),
  }
}

function bunkeringReport({ ship, fuel, date, port, supplier, barge, taken }: Bunkering, index: number): Row {
  const chief = oneOf(people).name
  // The parts of the delivered amount are paired with tanks by position, so tanksFor must offer at
  // least as many tanks as there are parts. Only the first tank carries a remark.
  return {
    ...shipFields(ship),
    oilNameId: fuel.oilNameId,
    billNo: `JB${date.replaceAll('-', '')}${String(index + 1).padStart(3, '0')}`,
    voyageNumber: voyageOn(ship.vesselId, date),
    oilSupplierName: supplier,
    bunkeringDate: date,
    applicant: chief,
    applyDate: date,
    roadstead: port,
    bargeName: barge,
    approveStatus: '',
    oilDetails: [
      {
        oilName: `${fuel.oilName} ${fuel.oilMark}`,
        oilIosList: splitIntoTanks(taken).map((stockTotalWeight, place) => ({
          tankName: tanksFor(fuel)[place]!.tankName,
          stockTotalWeight,
          recordMemo: place ? '' : '加油前后均已测深，样品封存。',
        })),
      },
    ],
  }
}

/** The fuel that was measured at the end of a month. It differs a little from the ship's own figures. */
function inventory({ ship, month, balances }: (typeof fuelMonths)[number], index: number): Row {
  const measured = daysAfter(endOf(month), 0)
  return {
    ...shipFields(ship),
    billNo: `CL${measured.replaceAll('-', '')}${String(index + 1).padStart(2, '0')}`,
    surveyPort: oneOf(ports).name,
    reporter: oneOf(people).name,
    reportDate: measured,
    companyRepresentative: perhaps(oneOf(people).name),
    approveStatus: '',
    recordMemo: engineRemark(),
    oilDetail: balances.map(({ fuel, after }) => {
      const oilErrorNum = between(-1.5, 1.5, 2)
      // The measured total is the ship's own figure plus the difference: 120 reported and a
      // difference of 1 give 121. This total, not the ship's figure, is then divided among the
      // tanks.
      const total = tonnes([after, oilErrorNum])
      return {
        oilName: fuel.oilName,
        oilSg: fuel.oilSg,
        total,
        oilErrorNum,
        shipReport: after,
        oilIosList: splitIntoTanks(total).map((weight, place) => {
          // Takes capacity out of the tank so that it reaches the row only under the field name
          // used below.
          const { capacity, ...tank } = tanksFor(fuel)[place]!
          // Weight divided by density gives volume: 95 t at 0.95 fill 100. In a tank with a
          // capacity of 200 that is 50.0%.
          const volume = Number((weight / fuel.oilSg).toFixed(2))
          // Despite their names, oilStoragePercentage and oilWeightPercentage hold the full
          // capacity by volume and by weight. The actual filling level is in percentage.
          return {
            ...tank,
            oilStoragePercentage: capacity,
            oilStorageActual: volume,
            oilWeightPercentage: Number((capacity * fuel.oilSg).toFixed(2)),
            oilWeightActual: weight,
            percentage: `${((100 * volume) / capacity).toFixed(1)}%`,
            temperature: `${between(28, 52)}℃`,
          }
        }),
      }
    }),
  }
}

const withFiles = (row: Row): Row => ({ ...row, appendixArray: row.appendixIds })

/** Fuel requisitions, bunkering reports and fuel inventories. */
export default function ({ resource, read }: Kit) {
  // Without a ship, the choice covers all fuels.
  read('/oilTank/query/getOilInfos', ({ query }) => (query.vesselId ? fuelsOf(query.vesselId) : fuels).map(fuelOption))
  resource('/oilBunkeringApply', {
    page: 'query/page',
    detail: 'query/one',
    idParam: 'oilBunkeringApplyId',
    queueParam: 'statusType',
    dateField: 'applyDate',
    periodParams: ['beginDate', 'endDate'],
    rows: many(45, requisition),
    asDetail: withFiles,
  })
  resource('/oilBunkeringReport', {
    page: 'query/page',
    detail: 'query/one',
    queueParam: 'statusType',
    dateField: 'bunkeringDate',
    periodParams: ['beginDate', 'endDate'],
    rows: bunkerings.slice(0, 60).map(bunkeringReport),
  })
  resource('/oilFuelInventoryReport', {
    page: 'query/page',
    detail: 'query/getIosOne',
    idParam: 'oilFuelInventoryReportId',
    dateField: 'reportDate',
    periodParams: ['formDateStart', 'formDateEnd'],
    rows: fuelMonths.slice(0, 42).map(inventory),
    asDetail: withFiles,
  })
}

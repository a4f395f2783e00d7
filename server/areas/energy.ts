import { between, day, many, oneOf, people, perhaps, ports, remark, voyage } from '../fleet'
import { bunkerings, fuelMonths, fuels, fuelsOf, inTanks, tanksFor, tonnes, type Bunkering, type Fuel } from '../fuel'
import type { Kit, Row } from '../kit'
import { namesOf } from '../voyages'

const offered = ({ oilNameId, oilName, oilMark }: Fuel) => ({ oilNameId, oilNameAndMark: `${oilName} ${oilMark}` })

function requisition(index: number): Row {
  const { vesselId, vesselName, vesselNameEn, voyage: voyageNumber } = voyage(index)
  const asked = index % 3 ? [oneOf(fuelsOf(vesselId))] : fuelsOf(vesselId)
  return {
    ...offered(asked[0]!),
    vesselId,
    vesselName,
    vesselNameEn,
    voyageNumber,
    billNo: `JY${day(-index).replaceAll('-', '')}${String(index + 1).padStart(2, '0')}`,
    applicant: oneOf(people).name,
    applyDate: day(-index),
    bunkeringDate: day(5 - index),
    bunkeringAddress: `${oneOf(ports).name}锚地`,
    approveStatus: '',
    recordMemo: remark(),
    oilDetails: asked.map((fuel) => ({
      oilName: fuel.oilName,
      oilMarkReal: fuel.oilMark,
      oilUnitName: '吨',
      totalStockNumber: between(30, 200, 1),
      applyNumber: between(2, 16) * 25,
      lastBunkeringDate: day(-index - between(15, 40)),
      recordMemo: perhaps('硫含量不超过0.5%'),
      outStoreQuantity: between(0, 3) * 10,
    })),
  }
}

function bunkeringReport({ ship, fuel, date, port, supplier, barge, taken }: Bunkering, index: number): Row {
  const chief = oneOf(people).name
  return {
    ...namesOf(ship),
    vesselId: ship.vesselId,
    oilNameId: fuel.oilNameId,
    billNo: `JB${date.replaceAll('-', '')}${String(index + 1).padStart(3, '0')}`,
    voyageNumber: `${date.slice(2, 4)}${date.slice(5, 7)}`,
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
        oilIosList: inTanks(taken).map((stockTotalWeight, place) => ({
          tankName: tanksFor(fuel)[place]!.tankName,
          stockTotalWeight,
          recordMemo: place ? '' : '加油前后均已测深，样品封存。',
        })),
      },
    ],
  }
}

/** What was measured on the last day of a month: a little less or more than the ship had counted. */
function inventory({ ship, month, balances }: (typeof fuelMonths)[number], index: number): Row {
  const measured = month === day().slice(0, 7) ? day(-1) : `${month}-28`
  return {
    ...namesOf(ship),
    vesselId: ship.vesselId,
    billNo: `CL${measured.replaceAll('-', '')}${String(index + 1).padStart(2, '0')}`,
    surveyPort: oneOf(ports).name,
    reporter: oneOf(people).name,
    reportDate: measured,
    companyRepresentative: perhaps(oneOf(people).name),
    approveStatus: '',
    recordMemo: remark(),
    oilDetail: balances.map(({ fuel, after }) => {
      const oilErrorNum = between(-15, 15, 1) / 10
      const total = tonnes([after, oilErrorNum])
      return {
        oilName: fuel.oilName,
        oilSg: fuel.oilSg,
        total,
        oilErrorNum,
        shipReport: after,
        oilIosList: inTanks(total).map((weight, place) => {
          const { room, ...tank } = tanksFor(fuel)[place]!
          const volume = Number((weight / fuel.oilSg).toFixed(2))
          return {
            ...tank,
            oilStoragePercentage: room,
            oilStorageActual: volume,
            oilWeightPercentage: Number((room * fuel.oilSg).toFixed(2)),
            oilWeightActual: weight,
            percentage: `${((100 * volume) / room).toFixed(1)}%`,
            temperature: `${between(28, 52)}℃`,
          }
        }),
      }
    }),
  }
}

const withFiles = (row: Row): Row => ({ ...row, appendixArray: row.appendixIds })

/** Fuel that is asked for, taken on and measured on board. */
export default function ({ resource, read }: Kit) {
  read('/oilTank/query/getOilInfos', ({ query }) => (query.vesselId ? fuelsOf(query.vesselId) : fuels).map(offered))
  resource('/oilBunkeringApply', {
    page: 'query/page',
    detail: 'query/one',
    date: 'applyDate',
    rows: many(45, requisition),
    asDetail: withFiles,
  })
  resource('/oilBunkeringReport', {
    page: 'query/page',
    detail: 'query/one',
    date: 'bunkeringDate',
    rows: bunkerings.slice(0, 60).map(bunkeringReport),
  })
  resource('/oilFuelInventoryReport', {
    page: 'query/page',
    detail: 'query/getIosOne',
    date: 'reportDate',
    rows: fuelMonths.slice(0, 42).map(inventory),
    asDetail: withFiles,
  })
}

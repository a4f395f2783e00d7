/*
 * Generates distance tables and sailing plans for voyages and registers both under the same kind
 * of routes. A distance table interpolates between the two ports of its voyage, leg by leg, while
 * a plan only refers to a file. Both start from the common fields of `passage`.
 */
import { sampleDocument } from '../files'
import { daysFromToday, many, oneOf, people, ports, remark, reportTime, voyage } from '../firm/fleet'
import type { Kit, Row } from '../kit'

const rounded = (figure: number) => Number(figure.toFixed(1))
const degrees = (radians: number) => (radians * 180) / Math.PI

/** Splits a latitude or longitude into degrees, minutes and hemisphere. */
function position(value: number, [positive, negative]: [string, string]) {
  // Rounds to tenths of a minute before splitting, so the minutes never show as 60.0: 31.9999
  // becomes 1920.0 minutes, hence 32 degrees and 0.0 minutes. The sign survives only in the
  // hemisphere, and zero counts as positive.
  const minutes = Math.round(Math.abs(value) * 600) / 10
  return [String(Math.floor(minutes / 60)), (minutes % 60).toFixed(1), value < 0 ? negative : positive] as const
}

type Port = (typeof ports)[number]

/** A straight route in `count` legs, followed by a row with its total length. */
function legsBetween(from: Port, to: Port, count: number, departure: number): Row[] {
  // A minute of latitude is about one nautical mile. Minutes of longitude get shorter towards the
  // poles, so they are scaled by the cosine of the middle latitude.
  const north = (to.lat - from.lat) * 60
  const east = (to.lng - from.lng) * 60 * Math.cos((((from.lat + to.lat) / 2) * Math.PI) / 180)
  const dist = rounded(Math.hypot(north, east) / count)
  // Measured clockwise from north. `atan2` gives -90 for due west; adding 360 makes that 270. The
  // remainder comes after rounding, so 359.7 becomes 000 and not 360.
  const course = String(Math.round(degrees(Math.atan2(east, north)) + 360) % 360).padStart(3, '0')
  const speeds = 11.5
  // The position is where a leg starts, but `accDist`, `distGo` and `etaDate` apply to its end.
  // Sums use the rounded `dist`, so the last leg agrees with the total row.
  const legs = many(count, (leg) => {
    const [latDegree, latBranch, latNs] = position(from.lat + ((to.lat - from.lat) * leg) / count, ['N', 'S'])
    const [longDegree, longBranch, longEw] = position(from.lng + ((to.lng - from.lng) * leg) / count, ['E', 'W'])
    return {
      ...{ latDegree, latBranch, latNs, longDegree, longBranch, longEw },
      riskSafetyTips: ['渔船密集，加强瞭望。', '', '通过分道通航制水域，遵守船舶报告规定。', '注意横流和碍航沉船。'][leg % 4],
      course,
      dist,
      accDist: rounded(dist * (leg + 1)),
      distGo: rounded(dist * (count - leg - 1)),
      speeds,
      surplusWaterDepth: rounded(3 + ((leg * 7) % 20)),
      etaDate: reportTime(departure + (dist * (leg + 1)) / speeds / 24),
      locationFreq: leg ? '30 min' : '10 min',
      locationMethod: leg ? 'GPS' : 'GPS / RADAR',
      chartsNo: `${10011 + leg * 10}, ${13170 + leg}`,
    }
  })
  return [...legs, { accDist: rounded(dist * count) }]
}

function passage(index: number): Row {
  const { vesselId, vesselName, vesselNameEn, voyage: voyageNumber } = voyage(index)
  return {
    ...{ vesselId, vesselName, vesselNameEn, voyageNumber },
    producerUser: oneOf(people).name,
    makeDate: daysFromToday(-index * 2),
    remarks: remark(),
  }
}

/**
 * The tables have three to seven legs and depart the day after their make date.
 */
function distanceTable(index: number): Row {
  const { from, to } = voyage(index)
  return {
    ...passage(index),
    departurePortName: from.name,
    arrivalPortName: to.name,
    approveStatus: index % 5 === 1 ? '待航运经理审核' : '',
    detailInfoList: legsBetween(from, to, 3 + (index % 5), 1 - index * 2),
  }
}

/** A sailing plan, whose file is a PDF or a photo. */
function plan(index: number): Row {
  const { routes, voyage: number } = voyage(index)
  const isPhoto = index % 3 === 2
  const name = `航行计划 ${routes}.${isPhoto ? 'JPG' : 'pdf'}`
  return {
    ...passage(index),
    sailingPlanTemplateName: name,
    sailingPlanTemplateId: isPhoto ? 'F5' : sampleDocument(name, `Passage plan, voyage ${number}`),
    sailingPlanTemplatePath: '',
    updateDate: daysFromToday(-index * 2),
  }
}

/** Distance tables and sailing plans. */
export default function ({ resource }: Kit) {
  // `as const` keeps `periodParams` a pair; otherwise its type would widen to an array of strings.
  const calls = {
    page: 'query/getPageByCondition',
    detail: 'api/getDetailById',
    queueParam: 'statusFlagArr',
    dateField: 'makeDate',
    periodParams: ['startDate', 'endDate'] as const,
  }
  resource('/monitorLegDistanceInfo', { ...calls, rows: many(33, distanceTable) })
  resource('/monitorSailingPlanInfo', { ...calls, rows: many(31, plan) })
}

/*
 * Counts inspections and non-conformities by ship, kind and year for charts and tables. The events
 * are drawn once at registration and kept in the closures of the handlers, so a chart and its
 * table agree and repeated requests give the same numbers. The inner function registers one chart
 * and one table and returns its event filter, which the yearly count uses to work on the same
 * inspections.
 */
import { between, daysFromToday, many, oneOf, ships } from '../firm/fleet'
import type { Call, Kit, Row } from '../kit'

type Kinds = Record<string, string>

/**
 * The keys are field names in the table rows, and their order matters: eventsOf takes the smaller
 * of two draws, which favours the front. Draws beyond the list start again from the front, so 17
 * and 19 give 17 % 15 = 2, the third kind.
 */
const inspections: Kinds = {
  cqgInspection: '船旗国监督检查',
  destinationInspection: '港口国监督检查',
  supervisoryInspection: '主管机关检查',
  bigOilCompanyInspection: '大石油公司检查',
  supervisorInspection: '上级单位检查',
  managementAgencyInspection: '海事管理机构检查',
  otherThirdInspection: '其他外部检查',
  specialInspection: '专项检查',
  otherInspection: '其他检查',
  quarterlyInspection: '季度检查',
  deckInspection: '甲板部检查',
  captionInspectio: '船长检查',
  engineeringDepartmentInspectio: '轮机部检查',
  remoteVideoInspection: '远程视频检查',
  flightInspection: '飞行检查',
}

const clauses: Kinds = {
  safetyManagementGoals: '安全管理目标',
  companySResponsibilitiesAndRights: '公司的责任和权力',
  designatedPersonnel: '指定人员',
  captainSResponsibilitiesAndRights: '船长的责任和权力',
  resourcesAndPersonnel: '资源和人员',
  operationPlanOnBoard: '船上操作方案',
  emergencyPreparedness: '应急准备',
  nonComplianceAccidentsAndDangers: '不符合、事故和险情报告',
  maintenanceOfShipsAndEquipment: '船舶和设备的维护',
  file: '文件',
  auditReviewAndEvaluation: '公司审核、复查和评价',
  issuance: '发证',
  other: '其他',
}

interface Event {
  vesselId: string
  kind: string
  date: string
}

/** Creates random events of the last 1,000 days. Kinds at the end of the list are rare. */
const eventsOf = (kinds: Kinds, count: number): Event[] =>
  many(count, () => ({
    vesselId: oneOf(ships).vesselId,
    kind: Object.keys(kinds)[Math.min(between(0, 20), between(0, 20)) % Object.keys(kinds).length]!,
    date: daysFromToday(-between(0, 1000)),
  }))

const count = (events: Event[], field: keyof Event, value: string) =>
  events.filter((event) => event[field] === value).length

/** The row of one ship or of all ships. */
const rowOf = (events: Event[], kinds: Kinds, name: Row): Row => ({
  ...name,
  ...Object.fromEntries(Object.keys(kinds).map((kind) => [kind, count(events, 'kind', kind)])),
  totalInspectionX: events.length,
})

/** Numbers of inspections and non-conformities by ship and by kind. */
export default function ({ read }: Kit) {
  function statistics(kinds: Kinds, events: Event[], [chart, graphics]: [string, string], table: string, nameField: string) {
    const findEvents = ({ query, account }: Call) => {
      // An empty parameter counts as missing. Dates are compared as text, so an empty start
      // precedes every date and '9' follows every date of the present millennium. Both ends of the
      // range are included.
      const from = query.checkDateStart || query.reportDateStart || ''
      const to = query.checkDateEnd || query.reportDateEnd || '9'
      const vesselId = account.vesselId ?? query.vesselId
      const ofShip = vesselId ? events.filter((event) => event.vesselId === vesselId) : events
      return ofShip.filter(({ date }) => date >= from && date <= to)
    }
    // Names and values are matched by position, which works because both lists follow the key
    // order of kinds.
    read(chart, (call) => ({
      [graphics]: {
        nameList: Object.values(kinds).map((name) => ` ${name}`),
        valueList: Object.keys(kinds).map((kind) => count(findEvents(call), 'kind', kind)),
      },
    }))
    read(table, (call) => {
      const all = findEvents(call)
      const rows = ships.flatMap(({ vesselId, vesselName }) => {
        const ofShip = all.filter((event) => event.vesselId === vesselId)
        // Ships without events in the selection get no row.
        return ofShip.length ? [rowOf(ofShip, kinds, { [nameField]: vesselName })] : []
      })
      // The total row is there even if nothing was found, with zeros in all columns.
      return [...rows, rowOf(all, kinds, { [nameField]: '合计' })]
    })
    return findEvents
  }

  const root = '/ship/statisticalAnalysisInfo/query'
  // The filter is kept because a second call of eventsOf would draw different inspections.
  const findInspections = statistics(
    inspections,
    eventsOf(inspections, 420),
    [`${root}/queryStatisticalAnalysisInfo`, 'statisticalAnalysisGraphics'],
    `${root}/selectStatisticalAnalysisInfo`,
    'sname',
  )
  statistics(
    clauses,
    eventsOf(clauses, 160),
    [`${root}/queryNoConformInfo`, 'noConformGraphics'],
    `${root}/selectNoConformInfo`,
    'bname',
  )

  read(`${root}/yearAccountedInfo`, (call) => {
    const all = findInspections(call)
    const years = [...new Set(all.map(({ date }) => date.slice(0, 4)))].sort()
    // A missing or empty year selects all years that occur. A year without inspections gives two
    // empty lists.
    const selected = years.filter((year) => [year, '', undefined].includes(call.query.checkDateYear))
    return {
      nameList: selected.map((year) => `${year}年`),
      valueList: selected.map((year) => all.filter(({ date }) => date.startsWith(year)).length),
    }
  })
}

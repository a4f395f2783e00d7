/*
 * Builds the rows for four lists of energy-efficiency reports and hands them to resource with the
 * settings for paging, details and filters. The rows are made once, when the exported function
 * runs, from the shared ships and voyages. A builder gets its position in the list and uses it to
 * vary the ship, the date or the attachments. Two lists start from ended voyages, the other two
 * cycle through the ships.
 */
import { between, daysFromToday, many, oneOf, people, perhaps, shipFields, ships, timeFromNow } from '../firm/fleet'
import { daysAfter, engineRemark, voyageFields } from '../firm/fuel'
import { endDateOf, isEnded, voyages, type Voyage } from '../firm/voyages'
import type { Kit, Row } from '../kit'

const withFiles = (row: Row): Row => ({ ...row, appendixArray: row.appendixIds })

/** Measures to save fuel, by topic. */
const measures: [about: string, ...measures: string[]][] = [
  ['航行优化', '按公司推荐航速航行，误差不超过0.3节', '采用气象导航航线', '到港前与代理核对泊位计划，避免抢航'],
  ['船体与推进', '检查螺旋桨并抛光', '按水尺调整吃水差'],
  ['能源使用', '停泊时只开一台发电机', '关闭无人舱室照明和通风'],
]

const explanations = [
  '本航次受冷空气影响，第三、四天降速航行，油耗比计划高百分之四；其余措施均按计划执行。',
  '到港后锚泊待泊两天，停泊油耗高于计划；航行油耗比计划低百分之二。',
  '各项措施均按计划执行，油耗与计划相符。',
]

/**
 * Takes a run of topics from the start of measures, so a later topic appears only together with
 * those before it. The field surveyPort holds the topic on the outer level and a single measure on
 * the inner one.
 */
function execution(voyage: Voyage, index: number): Row {
  return {
    ...shipFields(voyage.ship),
    ...voyageFields(voyage),
    voyageNumber: voyage.voyageNum,
    reporter: oneOf(people).name,
    reportDate: daysAfter(endDateOf(voyage), between(1, 3)),
    approveStatus: '',
    recordMemo: engineRemark(),
    oilIosDetail: measures.slice(0, between(1, 3)).map(([surveyPort, ...list]) => ({
      surveyPort,
      oilDetail: list.map((measure) => ({ surveyPort: measure, reporter: oneOf(people).name })),
    })),
    master_description: perhaps(explanations[index % explanations.length]),
  }
}

function assessment(index: number): Row {
  const ship = ships[index % ships.length]!
  // A negative number of days, six per report: index 5 is dated 30 days back, in createDate and
  // reportDate alike.
  const date = -index * 6
  // Every fourth report is a photo, and every seventh has no file.
  const templateName = index % 7 === 6 ? '' : `${ship.vesselName}能效自评报告.${index % 4 ? 'pdf' : 'JPG'}`
  return {
    ...shipFields(ship),
    templateName,
    filePathId: index % 4 ? 'F2' : 'F5',
    createDate: timeFromNow(date),
    reporter: oneOf(people).name,
    reportDate: daysFromToday(date),
    approveStatus: '',
    recordMemo: engineRemark(),
  }
}

function yearReport(index: number): Row {
  const ship = ships[index % ships.length]!
  // Each full round through the ships goes back one more year, so a ship does not get two reports
  // for the same year.
  const year = new Date().getFullYear() - 1 - Math.floor(index / ships.length)
  return {
    ...shipFields(ship),
    oilYear: String(year),
    reporter: oneOf(people).name,
    reportDate: `${year + 1}-01-${String(5 + (index % 20)).padStart(2, '0')}`,
    recordMemo: engineRemark(),
  }
}

function portReport({ ship, voyageNum, from, to }: Voyage, index: number): Row {
  // File ids joined by commas: index 6 gives 'F1,F2,F3' and index 4 gives none. The field already
  // has the name that withFiles would add, so this list is registered without asDetail.
  const appendixArray = ['', 'F1', 'F1,F2,F3', 'F2,F4'][index % 4]
  return { ...shipFields(ship), voyageNum, lastPort: from, thisPort: to, appendixArray }
}

/** Reports of the ships about their energy efficiency. */
export default function ({ resource }: Kit) {
  resource('/oilEnergyEfficiencyManagement', {
    page: 'query/page',
    detail: 'query/getIosOne',
    idParam: 'oilManagementId',
    dateField: 'reportDate',
    periodParams: ['formDateStart', 'formDateEnd'],
    rows: voyages.filter(isEnded).slice(0, 38).map(execution),
    asDetail: withFiles,
  })
  resource('/oilSelfAssessmentReport', {
    page: 'query/page',
    detail: 'query/one',
    queueParam: 'statusType',
    dateField: 'reportDate',
    rows: many(32, assessment),
    asDetail: withFiles,
  })
  resource('/oilEfficiencyReport', {
    page: 'query/page',
    detail: 'query/one',
    idParam: 'oilReportId',
    queueParam: 'statusType',
    dateField: 'reportDate',
    periodParams: ['formDateStart', 'formDateEnd'],
    rows: many(28, yearReport),
    asDetail: withFiles,
  })
  resource('/oilMaritimeEnergyEfficiency', {
    page: 'query/page',
    detail: 'query/one',
    idParam: 'oilEfficiencyId',
    queueParam: 'statusType',
    rows: voyages.filter(isEnded).slice(0, 40).map(portReport),
  })
}

/*
 * Creates sample training records and applications and serves each kind as a resource with a paged
 * list. The builders take only an index and compute people, dates, scores and signatures from it.
 * Most share the report fields of `filed`, spread in first so that a builder can override them, as
 * `programme` does with the date. Six kinds go through the `records` table and one common loop;
 * applications are registered separately because their detail view has another shape.
 */
import { ashore, attachmentFields, crewPage, onBoard, pick, withStatusNames } from '../firm/crew'
import { daysFromToday, isLongAgo, many, people, ports, ships } from '../firm/fleet'
import type { Kit, Row } from '../kit'

const stroke = 'M10 35q15-40 22-8t18-12q8-14 12 10t20-9 18 7 36-12'
/**
 * The drawing has to be encoded, since the # of its colour would otherwise start a URL fragment
 * and cut the image off.
 */
const signature = `data:image/svg+xml,${encodeURIComponent(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 150 50"><path d="${stroke}" fill="none" stroke="#1d2733"/></svg>`,
)}`
/**
 * Accepts any value and tests its truthiness, so callers can pass a remainder directly: 0 means
 * unsigned and gives ''.
 */
const signed = (isSigned: unknown) => (isSigned ? signature : '')
/**
 * These words become parts of field names, such as `rowOneName` and `rowNameOne`, so their
 * spelling and capitals matter.
 */
const numbers = ['One', 'Two', 'Three', 'Four', 'Five', 'Six', 'Seven', 'Eight', 'Nine', 'Ten']

/**
 * The position plus one is sent as `trainingId`.
 */
const trainees = ['全体船员', '甲板部船员', '轮机部船员', '岸基人员']
/**
 * `programme` refers to these by fixed position, so reordering them changes its yearly plan.
 */
const topics = [
  '货油系统操作与应急停泵',
  '封闭处所进入程序',
  '救生艇筏释放与回收',
  '压载水管理计划',
  '机舱消防与二氧化碳系统',
]
const crewing = '林静'
const remarks = ['', '请各部门按计划准备。', '']
/** The states of records repeat every five rows. The additional offset gives records of one state different topics. */
const topic = (index: number) => pick(topics, index + Math.floor(index / topics.length))

/** The fields of every training record. */
const filed = (index: number): Row => ({
  report: crewing,
  reportDate: daysFromToday(-index * 4 - 1),
  remark: pick(remarks, index),
})

/** The role ids have the order of `people`. */
const roleOf = (name: string) => `R0${people.findIndex(({ role }) => role === name) + 1}`

/** Office staff who are trained in the management system. */
const superintendents = [
  { name: '许峰', job: '机务监督', jobId: 'R21', trainingId: 'B' },
  { name: '沈悦', job: '海务监督', jobId: 'R22', trainingId: 'B' },
]

/**
 * Supplies the person for `familiarity`. Only the result for a seafarer has a `vesselId`; office
 * staff belong to no ship.
 */
function learner(index: number): Row {
  if (index % 6 === 5) return pick(superintendents, index / 6)
  const { name, duty, ship } = pick(onBoard, index * 5)
  return { name, job: duty.dutyName, jobId: roleOf(duty.dutyName), trainingId: 'V', vesselId: ship.vesselId }
}

/**
 * Scores run from 62 to 97; index 6 gives 62 + 42 % 36 = 68. The last score comes as text, as the
 * number 0 and as the text '0', so a reader has to cope with all three. The first `index % 7 + 1`
 * of the six rows are signed: three at index 2, all of them at remainder 5 or 6.
 */
const familiarity = (index: number): Row => ({
  ...filed(index),
  ...learner(index),
  testScore: 62 + ((index * 7) % 36),
  testScoreLast: ['88', 0, '0'][index % 3],
  detail: Object.fromEntries(numbers.slice(0, 6).map((number, row) => [`row${number}Name`, signed(row <= index % 7)])),
})

/** Everybody on board except for the masters, who give the instructions. */
const mates = onBoard.filter(({ duty }) => duty.dutyName !== '船长')

/**
 * Index 0 has neither signatures nor answers. Later records leave a gap wherever `index + row` is
 * divisible by 5: at index 3 the third and the eighth row are unsigned.
 */
const instruction = (index: number): Row => {
  const one = pick(mates, index * 3)
  // The search runs over `onBoard`, not `mates`, because the masters are missing there. It relies
  // on the master being listed first on his ship.
  const master = onBoard.find(({ ship }) => ship === one.ship)!
  // Order and receipt carry the same date, one day before the report date from `filed`.
  return {
    ...filed(index),
    vesselId: one.ship.vesselId,
    orderIssuer: master.name,
    orderIssuerDate: daysFromToday(-index * 4 - 2),
    conceitName: one.name,
    conceitJob: one.duty.dutyName,
    conceitDate: daysFromToday(-index * 4 - 2),
    // The latest arrival hasn't had the instructions yet.
    detail: Object.fromEntries(
      numbers.flatMap((number, row) => [
        [`rowName${number}`, signed(index && (index + row) % 5)],
        [`implementation${number}`, index ? ((index + row) % 9 ? '0' : '1') : ''],
      ]),
    ),
  }
}

const departments = ['甲板部', '轮机部']

/**
 * The id and the name of the department both alternate with the index, which holds only while
 * there are two departments. The training itself lies at least 20 days ahead.
 */
const need = (index: number): Row => ({
  ...filed(index),
  trainingDepartmentId: String((index % 2) + 1),
  trainingDepartment: pick(departments, index),
  trainingDate: daysFromToday(20 + index),
  trainingObject: `${pick(departments, index)}全体船员`,
  trainingContent: topic(index),
  departmentOpinion: '近期外部检查在这方面开出缺陷，建议在下一航次前完成。',
})

/** From late November on, there are plans for the next year. */
const latestYear = Number(daysFromToday(35).slice(0, 4))

/**
 * Four programmes share a year, one for each group of trainees. Index 5 belongs to the year before
 * `latestYear` and was reported on 20 November of the year before that.
 */
const programme = (index: number): Row => {
  const year = latestYear - Math.floor(index / 4)
  // A heading row: it names the type and leaves month and content empty. The rows from `item` do
  // the reverse and are linked to it by `trainingTypeId`.
  const type = (trainingTypeId: string, trainingType: string, trainingMethodsAndRequirements: string): Row => ({
    trainingTypeId,
    trainingType,
    trainingMethodsAndRequirements,
    crewMonth: '',
    trainingContent: '',
  })
  const item = (trainingTypeId: string, crewMonth: string, trainingContent: string, methods = ''): Row => ({
    trainingTypeId,
    trainingType: '',
    trainingMethodsAndRequirements: methods,
    crewMonth,
    trainingContent,
  })
  return {
    ...filed(index),
    reportDate: `${year - 1}-11-${25 - (index % 4) * 5}`,
    title: `${year}年度${pick(trainees, index)}培训计划`,
    crewYear: String(year),
    trainingId: String((index % trainees.length) + 1),
    training: pick(trainees, index),
    detail: [
      type('1', '安全培训', '船上实操，由部门长组织，完成后签字'),
      item('1', '1月', topics[1]!),
      item('1', '3月', topics[2]!),
      item('1', '6月', topics[4]!),
      type('4', '其他培训', ''),
      item('4', '4月', topics[3]!, '视频学习，岸基考试'),
      item('4', '', '新规则宣贯', '随规则生效时间安排'),
      // The type of this training has no row.
      item('2', '9月', topics[0]!),
    ],
  }
}

/**
 * The dates run backwards from 9 days ahead in steps of four, so the first three plans (9, 5 and
 * 1) lie in the future and the others in the past.
 */
const plan = (index: number): Row => ({
  ...filed(index),
  remaks: pick(remarks, index),
  training: pick(trainees, index),
  trainingDate: daysFromToday(9 - index * 4),
  planNum: 8 + (index % 15),
  trainingLocation: index % 2 ? '公司培训室' : `${pick(ships, index).vesselName}餐厅`,
  trainingContent: topic(index),
  trainingPurpose: '掌握操作要点，能在演习中独立完成本岗位任务。',
  crewDepartmentViews: '同意，请提前一周通知参加人员。',
})

/**
 * `trainingNum` must agree with the detail rows: three seafarers, plus one office worker at odd
 * indexes. The third seafarer hasn't signed.
 */
const training = (index: number): Row => ({
  ...filed(index),
  trainingTitle: topic(index),
  trainingId: String((index % trainees.length) + 1),
  training: pick(trainees, index),
  trainingDate: daysFromToday(-index * 4 - 3),
  trainingDept: pick(['海务部', '机务部', '船员部'], index),
  trainingHours: 2 + (index % 6),
  trainingLocation: '公司培训室',
  trainingNum: 3 + (index % 2),
  trainingContent: `${topic(index)}：理论讲解、视频案例和现场提问。`,
  assessmentSituation: '现场提问全部回答正确。',
  assessmentSituationDate: daysFromToday(-index * 4 - 3),
  assessmentSituationSignature: signature,
  detail: [
    ...many(3, (place) => ({ type: '1', trainedName: pick(ashore, index + place).name, sign: signed(place < 2) })),
    ...many(index % 2, () => ({ type: '2', trainedName: crewing, sign: signature })),
  ],
})

/**
 * The position plus one is the id of the type; the same holds for `results` below.
 */
const types = ['安全培训', '技能培训', '体系培训']
const results = ['优秀', '良好', '一般', '较差', '合格', '极差']

/** A training of seafarers ashore for their next ships. Every fourth one has three seafarers, the others one. */
function application(index: number): Row {
  // The same seafarer as place 0 in the list below, so the ids of ship and duty fit the names
  // spread in from `trained`.
  const one = pick(ashore, index * 3)
  // The latest training hasn't ended yet.
  const trainingOverDate = index ? daysFromToday(-index * 6 + 2) : ''
  // Steps of three keep the groups apart: index 2 takes the places 6 to 8, and index 3 starts at
  // 9. While the training has no end date, the result stays ''.
  const seafarers = many(index % 4 === 2 ? 3 : 1, (place): Row => {
    const { name, ship, duty } = pick(ashore, index * 3 + place)
    return {
      seafarerName: name,
      intendedShipName: ship.vesselName,
      intendedDutyName: duty.dutyName,
      trainResult: trainingOverDate && pick(results, index + place),
      ...attachmentFields(index + place, 'appendixFileUrl', 'addressCount'),
    }
  })
  // Its fields are copied to the top level, so a list row shows the first seafarer's name, ship
  // and result without opening `seafarers`.
  const trained = seafarers[0]!
  return {
    ...trained,
    seafarers,
    seafarerNames: seafarers.map(({ seafarerName }) => seafarerName).join(','),
    intendedDutyId: one.duty.dutyId,
    dutyId: one.duty.dutyId,
    vesselId: one.ship.vesselId,
    trainTypeId: String((index % types.length) + 1),
    trainType: pick(types, index),
    trainResultId: trainingOverDate && String(results.indexOf(String(trained.trainResult)) + 1),
    trainingPlace: index % 2 ? '公司培训室' : pick(ports, index).name,
    trainingBeginDate: daysFromToday(-index * 6),
    trainingOverDate,
    operateUserName: crewing,
    operateDate: daysFromToday(-index * 6 - 4),
    trainPerson: '黄伟',
    trainStyle: pick(['集中授课', '船上实操'], index),
    remark: '公司安全管理体系、油船货物操作、应急反应和个人防护。考试合格后方可派船；不合格者在一周内补考一次，仍不合格的重新参加培训。',
  }
}

/**
 * The rows are built while the module loads, so the table has to stay below the builders and
 * constants it uses; higher up, reading them would throw.
 */
const records: [path: string, rows: Row[]][] = [
  ['/crewSystemFamiliarityRecord', many(26, familiarity)],
  ['/crewBeforeSailingInstruction', many(24, instruction)],
  ['/crewTrainingNeeds', many(18, need)],
  ['/crewAnnualTrainingProgram', many(12, programme)],
  ['/crewTrainingPlan', many(21, plan)],
  ['/crewTrainingRecord', many(23, training)],
]

/** Training applications and six kinds of training records. */
export default function (kit: Kit) {
  for (const [path, sampleRows] of records) {
    const rows = kit.resource(path, {
      detail: 'findInfoById',
      dateField: 'reportDate',
      // Only the programmes have a `crewYear`, and they are done once their year is before
      // `latestYear`. The other kinds go by the age of their report.
      progress: ({ crewYear, reportDate }) =>
        (crewYear ? Number(crewYear) < latestYear : isLongAgo(reportDate)) ? 'done' : undefined,
      rows: sampleRows,
    })
    crewPage(kit, `${path}/query/getPage`, rows, { queueParam: 'statusType' })
  }
  const applications = kit.resource('/crewTrainingInfo', {
    detail: 'query/getInfoById',
    dateField: 'operateDate',
    progress: ({ operateDate }) => (isLongAgo(operateDate) ? 'done' : undefined),
    // Splits a row for the detail view: the seafarers become a list of their own, and the rest
    // gets its status names.
    asDetail: ({ seafarers, ...row }) => ({ applyInfo: withStatusNames(row), applyDetailInfos: seafarers }),
    rows: many(25, application),
  })
  // The period filter looks at the start of the training, although the resource itself is dated by
  // `operateDate`.
  crewPage(kit, '/crewTrainingInfo/query/getListByCondition', applications, {
    queueParam: 'searchType',
    dateField: 'trainingBeginDate',
    periodParams: ['trainingStartDate', 'trainingEndDate'],
    customFilters: { intendedShipIdArr: 'vesselId' },
  })
}

/*
 * Builds sample rows for interviews, crew changes, handovers and evaluations, and serves them
 * through the kit. Each builder derives its row from an index, with a seafarer or a `CrewChange`
 * where it has one, so a record comes out the same whenever the same inputs meet the same day. The
 * exported function maps the builders over the crew data, hands the rows to `resource` and passes
 * what that returns to `crewPage` for the paged lists. The `progress` callbacks read the state
 * back from the row's own fields, so a builder and its callback must change together.
 */
import {
  ashore,
  attachmentFields,
  crewPage,
  dateAfterJoining,
  daysOnBoard,
  nextChangeOf,
  nextChanges,
  onBoard,
  pastChanges,
  pick,
  timeOf,
  withStatusNames,
  type CrewChange,
  type Seafarer,
} from '../firm/crew'
import { company, daysFromToday, isLongAgo, many, people, ports, shipFields, ships, timeFromNow } from '../firm/fleet'
import type { Kit, Row } from '../kit'
import { ignored } from '../pages'

/**
 * Roles are taken by position: entries 0, 4 and 7 of `people`. Reordering that list would silently
 * put other names into interviews, handovers and evaluations.
 */
const [operations, , , , manager, , , technical] = people

/**
 * The keys are the grades that `evaluation` and `examination` pick from `grades`. A grade without
 * a key here would give a row whose opinion is undefined.
 */
const opinions: Record<string, string> = {
  优秀: '工作认真负责，业务熟练，能带好新人。',
  良好: '货油系统操作规范，能独立值班。需加强英语口语，特别是与引航员和码头的沟通；建议下一船期继续担任原职务，并安排参加公司的沟通技巧培训。',
  一般: '基本称职，需要督促。',
  较差: '值班记录多次不完整，经提醒后有改进。',
  极差: '两次未按时交接班，不建议再派。',
}
/**
 * Repeated grades are deliberate entries of the sequence, so removing one shifts the grades of
 * later records.
 */
const grades = ['优秀', '良好', '良好', '一般', '较差', '优秀', '极差']

/** The supervisor who interviews a candidate first. */
const interviewerOf = ({ duty }: Seafarer) => (/轮|机工|电气/.test(duty.dutyName) ? technical : operations).name

/** The interviews of a seafarer ashore: first with a supervisor, then with the manager. */
function interview(one: Seafarer, index: number): Row {
  // A seafarer who joins a ship soon has passed both.
  const next = nextChangeOf(one)?.ship
  // Number of interviews already held, from 0 to 2. Without a coming change it follows the index:
  // 3 gives 0, 4 gives 1 and 5 gives 2.
  const steps = next ? 2 : index % 3
  // Days since the first interview. The second follows one day later, so the minimum of 2 keeps
  // both before today: index 0 has them two days ago and yesterday.
  const seen = 2 + index * 3
  // '1' is a pass, '0' a failure and '' means that the second interview is still to come. Index 2
  // passes, while index 5 fails because 5 % 4 is 1, unless a coming change forces the pass.
  const result = steps === 2 ? String(Number(!!next || index % 4 !== 1)) : ''
  // Goes into `firstUserName` even when no interview has been held; `firstInterviewer` and
  // `interviewPersons` stay empty until then, and `progress` depends on that.
  const first = interviewerOf(one)
  return {
    seafarerId: one.id,
    seafarerName: one.name,
    dutyId: one.duty.dutyId,
    dutyName: one.duty.dutyName,
    certDutyName: one.duty.dutyName,
    certLevelName: '无限航区3000总吨及以上',
    phone: one.phone,
    education: one.education,
    idNumber: one.idNumber,
    birthdayDate: one.birthday,
    seafarerAge: one.age,
    ownedOutCompId: one.agent.id,
    ownedOutCompName: one.agent.name,
    createDate: timeFromNow(-seen - 6),
    vesselId: (next ?? one.ship).vesselId,
    intendedShipName: (next ?? one.ship).vesselName,
    firstUserId: steps ? 'U1' : '',
    firstUserName: first,
    suggestionsDepartment: '证书齐全，资历符合要求，建议面试。',
    firstInterviewer: steps ? first : '',
    interviewDatesFirst: steps ? daysFromToday(-seen) : '',
    supervisorSuggestion: steps ? '业务熟练，应急处置回答正确。' : '',
    secondUserId: steps === 2 ? 'U2' : '',
    secondUserName: steps ? manager.name : '',
    secondInterviewer: steps === 2 ? manager.name : '',
    interviewDatesSecond: steps === 2 ? daysFromToday(-seen + 1) : '',
    managerOpinion: steps < 2 ? '' : result === '1' ? '同意录用，先安排公司体系培训。' : '英语沟通能力不足，暂不录用。',
    interviewPersons: steps ? first : '',
    interviewDates: steps ? daysFromToday(-seen) : '',
    interviewResult: result,
    interviewResults: { '0': '未通过', '1': '通过', '': '' }[result],
    ...attachmentFields(index, 'appendixFileUrl', 'addressCount'),
  }
}

/** A planned or past change of crew. */
function changePlan({ ship, inDays, pairs }: CrewChange, index: number): Row {
  // `inDays` is negative for a past change. Leaving and joining share this one date and the one
  // port.
  const date = daysFromToday(inDays)
  const port = portOf(index)
  // The order within a pair is leaving, then joining. `index * 3 + place` numbers the contracts,
  // so ids stay distinct for up to three pairs per change: change 2 with place 1 gives CT7. The
  // request for transport stands only on the first pair of a change that isn't past.
  const lines = pairs.map(([leaving, joining], place) => ({
    dutyNameOn: leaving.duty.dutyName,
    seafarerNameDown: leaving.name,
    seafarerNameOn: joining.name,
    disembarkationDate: date,
    embarkationDate: date,
    disembarkationPlace: port,
    embarkationPlace: port,
    downReason: leaving.reason ?? '合同期满',
    remarks: place || inDays < 0 ? '' : '请代理安排车辆接送。',
    // One contract hasn't been signed yet.
    contractInfoTemp: index === 1 && place ? undefined : contractOf(joining, leaving, inDays, index * 3 + place),
  }))
  // The form is dated 20 days before the change but at the latest yesterday: a change in 5 days
  // was filed 15 days ago, one in 30 days yesterday. A single line with the reason 伤病 turns the
  // whole batch into 临时调配.
  return {
    ...shipFields(ship),
    formDate: daysFromToday(Math.min(-1, inDays - 20)),
    batchNo: `DP-${date.replaceAll('-', '')}-${index + 1}`,
    shiftsType: lines.some(({ downReason }) => downReason === '伤病') ? '临时调配' : '到期换班',
    shiftsUser: '林静',
    changeDate: date,
    seafarerOn: lines.map(({ seafarerNameOn }) => seafarerNameOn).join('、'),
    seafarerDown: lines.map(({ seafarerNameDown }) => seafarerNameDown).join('、'),
    remark: pick(['', `靠${port}港期间完成换班。`], index),
    detailInfos: lines,
  }
}

/**
 * Being a const, this exists only once the module has been evaluated. The builders above may use
 * it because they first run inside the exported function.
 */
const portOf = (index: number) => pick(ports, index).name

/**
 * Ship and duty come from the seafarer who is relieved, since the contract is for the post he
 * gives up. A contract that starts today already counts as 履行中, because only `inDays` above 0
 * leaves it pending.
 */
const contractOf = (one: Seafarer, before: Seafarer, inDays: number, index: number): Row => ({
  id: `CT${index}`,
  contractNo: `HT-${daysFromToday(inDays).replaceAll('-', '')}-${index + 1}`,
  signDate: daysFromToday(inDays - 15),
  contractStatusValue: inDays > 0 ? '待履行' : '履行中',
  contractTermBegin: '8',
  contractTermEnd: '1',
  compName: company.compName,
  ...shipFields(before.ship),
  servDutyName: before.duty.dutyName,
  onBoardDate: daysFromToday(inDays),
  upBoardDate: '',
  ownedOutCompName: one.agent.name,
  successionUser: one.name,
  ...attachmentFields(index, 'appendixFileUrl', 'addressCount'),
})

/** The handover when a seafarer leaves the ship. */
function handover({ ship, pairs }: CrewChange, index: number): Row {
  // Only the first pair of a change gets a handover record. A change with no pairs would throw
  // here.
  const [before, one] = pairs[0]!
  // More `days` means an earlier arrival, so the master supervises only if he was there before the
  // newcomer. If the newcomer is the master himself, the two numbers are equal and the manager
  // steps in.
  const master = masterOf(ship)
  // The port is offset by `nextChanges.length` because the plans list the coming changes first.
  // With six of them, the first past change is plan row 6, and both records take `portOf(6)`.
  return {
    ...shipFields(ship),
    seafarers: [one.id, before.id],
    dutyId: one.duty.dutyId,
    dutyName: one.duty.dutyName,
    seafarerNameDown: before.name,
    seafarerNameOn: one.name,
    supervisor: master.days > one.days ? master.name : manager.name,
    handoverDate: dateAfterJoining(one),
    handoverTime: timeOf(index),
    handoverPort: portOf(index + nextChanges.length),
    editData:
      '本班工作日志、设备台账和钥匙已当面清点。二号货油泵机械密封轻微渗漏，备件已申请，预计下港送船；左舷救生艇艇机已更换启动电瓶。下次年度检验前需完成压载舱涂层检查。',
    remarks: pick(['', '交接双方已签字。'], index),
    ...attachmentFields(index, 'addressUrl', 'addressCount'),
  }
}

/**
 * Takes the first seafarer found on the ship, so `onBoard` has to list the master before the rest
 * of his crew. Ships are compared by identity; a copied ship object would match nobody.
 */
const masterOf = (ship: Seafarer['ship']) => onBoard.find((one) => one.ship === ship)!

/** The evaluation of a seafarer when he left his last ship. */
function evaluation(one: Seafarer, index: number): Row {
  // Three days before the end of the term, which `upBroadDate` gives below.
  const evaluateDate = dateAfterJoining(one, daysOnBoard - 3)
  // Kept in a variable because the grade also selects the opinion, and appears again in the detail
  // row.
  const evaluateResult = pick(grades, index)
  // If the present master joined later, the manager evaluated the seafarer.
  const master = masterOf(one.ship)
  // `one.days - daysOnBoard + 3` is how many days ago the evaluation took place. If a term were
  // 240 days, a seafarer who joined 300 days ago was evaluated 63 days ago, and a master with 50
  // days on board is too recent.
  const evaluatePerson = (master.days > one.days - daysOnBoard + 3 ? master : manager).name
  return {
    seafarerId: one.id,
    seafarerName: one.name,
    vesselId: one.ship.vesselId,
    onShipName: one.ship.vesselName,
    dutyId: one.duty.dutyId,
    dutyName: one.duty.dutyName,
    evaluateTypeValue: '离船考核',
    evaluateDate,
    evaluatePerson,
    evaluateResult,
    onBroadDate: dateAfterJoining(one),
    onBroadPort: pick(ports, index).name,
    upBroadDate: dateAfterJoining(one, daysOnBoard),
    upBroadPort: pick(ports, index + 4).name,
    evaluateOpinion: opinions[evaluateResult],
    evaluateDetailInfos: [{ evaluateDate, evaluatePerson, evaluateResult, evaluateOpinion: opinions[evaluateResult] }],
    ...attachmentFields(index, 'appendixUrl', 'appendixNum'),
  }
}

/**
 * The position plus one is sent as `evaluateTypeKey`, so new periods belong at the end.
 */
const periods = ['月度考核', '季度考核', '年度考核', '中期考核']

/**
 * The first of the remaining crew evaluates the others, and so has no detail row himself. If
 * nobody had joined by that date, `makerUser` is undefined, and the exported function drops the
 * row.
 */
function examination(index: number): Row {
  const ship = pick(ships, index)
  const ago = index * 5 + 2
  // Seafarers who joined later can't have been evaluated.
  const crew = onBoard.filter((one) => one.ship === ship && one.days > ago)
  // Selects both the key and the text, so the two can't disagree: index 5 gives kind 1, key '2'
  // and 季度考核.
  const kind = index % periods.length
  const date = daysFromToday(-ago)
  return {
    ...shipFields(ship),
    evaluateTitle: `${ship.vesselName}${date.slice(0, 7)}${periods[kind]}`,
    evaluateTypeKey: String(kind + 1),
    evaluateTypeValue: periods[kind],
    makerDate: date,
    makerUser: crew[0]?.name,
    overallEvaluation: pick(['全船配合良好，货物作业无差错。', '甲板部与机舱沟通顺畅；演习中救生艇释放较慢，下月重点训练。'], index),
    ...attachmentFields(index, 'appendixUrl', 'appendixNum'),
    crewEvaluateTypeDetailInfo: crew.slice(1).map((one, place): Row => ({
      seafarerName: one.name,
      dutyName: one.duty.dutyName,
      evaluatePerson: crew[0]!.name,
      evaluateDate: date,
      evaluateResult: pick(grades, index + place),
      evaluate: opinions[pick(grades, index + place)],
      ...attachmentFields(place, 'appendixUrl', 'appendixNum'),
    })),
  }
}

/** Interviews, crew changes and evaluations. */
export default function (kit: Kit) {
  const { resource, read } = kit

  // Filtering comes before mapping, so the index that drives `interview` counts only these
  // candidates.
  const candidates = ashore.filter(({ statusKey }) => statusKey !== 'LEFT')
  /** An interview without a result waits for its first or second interviewer. */
  const progress = ({ interviewResult, interviewPersons }: Row) =>
    interviewResult ? undefined : interviewPersons ? 'tracked' : 'pending'
  const interviews = resource('/crewInterviewInfo', { dateField: 'createDate', progress, rows: candidates.map(interview) })
  crewPage(kit, '/crewInterviewInfo/query/getPageByCondition', interviews, {
    queueParam: 'statusFlagArr',
    customFilters: { intendedShipIdArr: 'vesselId', companyId: ignored },
  })
  // The index starts again at 0 after the slice. The fifth candidate is index 4 in the interviews,
  // with one interview held, but index 0 here, with none, unless a change is coming.
  const resumes = resource('/crewInterviewResumeInfo', {
    dateField: 'createDate',
    progress,
    rows: candidates.slice(4).map(interview),
  })
  crewPage(kit, '/crewInterviewResumeInfo/query/getPageByCondition', resumes, { queueParam: 'statusFlagArr' })
  // One detail route serves both lists, so it searches both, interviews first. They are joined on
  // each request, and an unknown id returns undefined.
  read('/crewInterviewInfo/query/getInfoById', ({ query }) => {
    const row = [...interviews, ...resumes].find(({ id }) => id === query.id)
    return row && withStatusNames(row)
  })

  // The coming changes must stay in front: the handover ports count on it, and so does the row at
  // index 1 that lacks contracts.
  const plans = resource('/crewBatchShiftsPlanInfo', {
    detail: 'query/getBatchShiftsInfoById',
    // Dates in year-month-day form sort correctly as text. A change planned for today isn't done
    // yet.
    progress: ({ changeDate }) => (String(changeDate) < daysFromToday() ? 'done' : undefined),
    rows: [...nextChanges, ...pastChanges].map(changePlan),
  })
  // The filter `statusFlag` acts only on the value '5', which keeps pending rows; other values let
  // every row through. It reads `state`, not the `statusFlag` that `asRow` puts into the answer.
  crewPage(kit, '/crewBatchShiftsPlanInfo/query/getPageByCondition', plans, {
    dateField: 'changeDate',
    periodParams: ['changeStartDate', 'changeEndDate'],
    customFilters: { vesselIdArr: 'vesselId', statusFlag: ({ state }, wanted) => wanted !== '5' || state === 'pending' },
    asRow: (row) => ({ ...withStatusNames(row), statusFlag: row.taskId ? '3' : '4' }),
  })

  const handovers = resource('/crewChangeShiftsInfo', {
    detail: 'query/getChangeShiftsInfo',
    dateField: 'handoverDate',
    progress: ({ handoverDate }) => (isLongAgo(handoverDate) ? 'done' : undefined),
    rows: pastChanges.map(handover),
  })
  crewPage(kit, '/crewChangeShiftsInfo/query/getPageByCondition', handovers, {
    dateField: 'handoverDate',
    periodParams: ['startDate', 'endDate'],
    customFilters: {
      vesselIdArr: 'vesselId',
      dutyIdArr: 'dutyId',
      // `seafarers` holds the ids of both the joining and the leaving seafarer, so a search for
      // either finds the handover.
      seafarerId: ({ seafarers }, id) => (seafarers as string[]).includes(id),
    },
  })

  // Covers everybody ashore, including those with the status LEFT, who have no interviews.
  const evaluations = resource('/crewEvaluateInfo', {
    detail: 'query/getInfoById',
    dateField: 'evaluateDate',
    progress: ({ evaluateDate }) => (isLongAgo(evaluateDate) ? 'done' : undefined),
    rows: ashore.map(evaluation),
  })
  crewPage(kit, '/crewEvaluateInfo/query/getPageByCondition', evaluations, {
    queueParam: 'searchType',
    dateField: 'evaluateDate',
    periodParams: ['evaluateStartDate', 'evaluateEndDate'],
    customFilters: { onShipId: 'vesselId', documentType: ignored },
  })
  const examinations = resource('/crewEvaluateTypeInfo', {
    detail: 'query/getInfoById',
    dateField: 'makerDate',
    progress: ({ makerDate }) => (isLongAgo(makerDate) ? 'done' : undefined),
    rows: many(30, examination).filter(({ makerUser }) => makerUser),
  })
  crewPage(kit, '/crewEvaluateTypeInfo/query/getPageByCondition', examinations, { queueParam: 'searchType' })
}

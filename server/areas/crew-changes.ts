import {
  ashore,
  attached,
  crewPage,
  momentOfJoining,
  named,
  onBoard,
  pick,
  reliefOf,
  sinceJoining,
  withStates,
  type Seafarer,
} from '../crew'
import { company, day, many, moment, people, ports, ships } from '../fleet'
import type { Kit, Row } from '../kit'

const [, , , , manager] = people
const grades = ['优秀', '良好', '良好', '一般', '较差', '优秀', '极差']
const opinions = [
  '工作认真负责，业务熟练，服从安排。',
  '货油系统操作规范，能独立值班。需加强英语口语，特别是与引航员和码头的沟通；建议下一船期继续担任原职务，并安排参加公司的沟通技巧培训。',
  '基本称职。',
]

/** Interviews of those who wait ashore: first with a supervisor, then with the manager. */
function interview(one: Seafarer, index: number): Row {
  const steps = index % 3
  const seen = 2 + index * 3
  const result = steps === 2 ? String(Number(index % 4 !== 1)) : ''
  const first = pick(people, index + 5).name
  return {
    seafarerId: one.id,
    seafarerName: one.name,
    dutyId: one.duty.dutyId,
    dutyName: one.duty.dutyName,
    certDutyName: one.duty.dutyName,
    certLevelName: '无限航区3000总吨及以上',
    phone: one.phone,
    education: one.education,
    idNumber: `370602${one.birthday.replaceAll('-', '')}001X`,
    birthdayDate: one.birthday,
    seafarerAge: one.age,
    ownedOutCompId: one.agent.id,
    ownedOutCompName: one.agent.name,
    createDate: moment(-seen - 6),
    vesselId: one.ship.vesselId,
    intendedShipName: one.ship.vesselName,
    firstUserId: steps ? 'U1' : '',
    firstUserName: first,
    suggestionsDepartment: '证书齐全，资历符合要求，建议面试。',
    firstInterviewer: steps ? first : '',
    interviewDatesFirst: steps ? day(-seen) : '',
    supervisorSuggestion: steps ? opinions[0] : '',
    secondUserId: steps === 2 ? 'U2' : '',
    secondUserName: steps ? manager.name : '',
    secondInterviewer: steps === 2 ? manager.name : '',
    interviewDatesSecond: steps === 2 ? day(-seen + 1) : '',
    managerOpinion: steps === 2 ? opinions[1] : '',
    interviewPersons: steps ? first : '',
    interviewDates: steps ? day(-seen) : '',
    interviewResult: result,
    interviewResults: { '0': '未通过', '1': '通过', '': '' }[result],
    ...attached(index, 'appendixFileUrl', 'addressCount'),
  }
}

const reasons = ['合同期满', '公休', '伤病', '换船']

/** Two or three of a ship's crew go home together. */
function changePlan(index: number): Row {
  const ship = pick(ships, index)
  const inDays = 12 - index * 4
  const date = day(inDays)
  const port = pick(ports, index).name
  const leaving = onBoard.filter((one) => one.ship === ship).slice(index % 3, (index % 3) + 2 + (index % 2))
  const lines = leaving.map((one, place) => {
    const relief = reliefOf(one, index + place)
    return {
      dutyNameOn: one.duty.dutyName,
      seafarerNameDown: one.name,
      seafarerNameOn: relief.name,
      disembarkationDate: date,
      embarkationDate: date,
      disembarkationPlace: port,
      embarkationPlace: port,
      downReason: pick(reasons, index + place),
      remarks: place ? '' : '请代理安排车辆接送。',
      // The last contract is still being signed.
      contractInfoTemp: place === 2 ? undefined : contractOf(relief, one, inDays, index * 3 + place),
    }
  })
  return {
    ...named(ship),
    batchNo: `DP-${date.replaceAll('-', '')}`,
    shiftsType: pick(['到期换班', '临时调配'], index),
    shiftsUser: '林静',
    changeDate: date,
    seafarerOn: lines.map(({ seafarerNameOn }) => seafarerNameOn).join('、'),
    seafarerDown: lines.map(({ seafarerNameDown }) => seafarerNameDown).join('、'),
    remark: pick(['', `靠${port}港期间完成换班。`], index),
    detailInfos: lines,
  }
}

const contractOf = (one: Seafarer, before: Seafarer, inDays: number, index: number): Row => ({
  id: `CT${index}`,
  contractNo: `HT-${day(inDays).replaceAll('-', '')}-${index + 1}`,
  signDate: day(inDays - 15),
  contractStatusValue: '待履行',
  contractTermBegin: '8',
  contractTermEnd: '1',
  compName: company.compName,
  ...named(before.ship),
  servDutyName: before.duty.dutyName,
  onBoardDate: day(inDays),
  upBoardDate: '',
  ownedOutCompName: one.agent.name,
  successionUser: before.name,
  ...attached(index, 'appendixFileUrl', 'addressCount'),
})

/** Everybody on board took over from somebody. */
function handover(one: Seafarer, index: number): Row {
  const before = reliefOf(one, index)
  const master = onBoard.find(({ ship }) => ship === one.ship)!
  return {
    ...named(one.ship),
    seafarers: [one.id, before.id],
    dutyId: one.duty.dutyId,
    dutyName: one.duty.dutyName,
    seafarerNameDown: before.name,
    seafarerNameOn: one.name,
    supervisor: master === one ? manager.name : master.name,
    handoverDate: sinceJoining(one),
    handoverTime: momentOfJoining(one).slice(11, 16),
    handoverPort: pick(ports, index).name,
    editData:
      '本班工作日志、设备台账和钥匙已当面清点。二号货油泵机械密封轻微渗漏，备件已申请，预计下港送船；左舷救生艇艇机已更换启动电瓶。下次年度检验前需完成压载舱涂层检查。',
    remarks: pick(['', '交接双方已签字。'], index),
    ...attached(index, 'addressUrl', 'addressCount'),
  }
}

/** Whoever is ashore was evaluated when he left his ship. */
function evaluation(one: Seafarer, index: number): Row {
  const evaluateDate = sinceJoining(one, 262)
  const evaluateResult = pick(grades, index)
  const evaluatePerson = onBoard.find(({ ship }) => ship === one.ship)!.name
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
    onBroadDate: sinceJoining(one),
    onBroadPort: pick(ports, index).name,
    upBroadDate: sinceJoining(one, 265),
    upBroadPort: pick(ports, index + 4).name,
    evaluateOpinion: pick(opinions, index),
    evaluateDetailInfos: [{ evaluateDate, evaluatePerson, evaluateResult, evaluateOpinion: pick(opinions, index) }],
    ...attached(index, 'appendixUrl', 'appendixNum'),
  }
}

const periods = ['月度考核', '季度考核', '年度考核', '中期考核']

function examination(index: number): Row {
  const ship = pick(ships, index)
  const crew = onBoard.filter((one) => one.ship === ship)
  const kind = index % periods.length
  const date = day(-index * 5 - 2)
  return {
    ...named(ship),
    evaluateTitle: `${ship.vesselName}${date.slice(0, 7)}${periods[kind]}`,
    evaluateTypeKey: String(kind + 1),
    evaluateTypeValue: periods[kind],
    makerDate: date,
    makerUser: crew[0]!.name,
    overallEvaluation: opinions[1],
    ...attached(index, 'appendixUrl', 'appendixNum'),
    crewEvaluateTypeDetailInfo: crew.slice(1).map((one, place) => ({
      seafarerName: one.name,
      dutyName: one.duty.dutyName,
      evaluatePerson: crew[0]!.name,
      evaluateDate: date,
      evaluateResult: pick(grades, index + place),
      evaluate: pick(opinions, index + place),
      ...attached(place, 'appendixUrl', 'appendixNum'),
    })),
  }
}

/** Interviews, crew changes and evaluations. */
export default function (kit: Kit) {
  const { resource, read } = kit

  const interviews = resource('/crewInterviewInfo', { rows: ashore.map(interview) })
  crewPage(kit, '/crewInterviewInfo/query/getPageByCondition', interviews)
  const resumes = resource('/crewInterviewResumeInfo', { rows: ashore.slice(4, 22).map(interview) })
  crewPage(kit, '/crewInterviewResumeInfo/query/getPageByCondition', resumes)
  read('/crewInterviewInfo/query/getInfoById', ({ query }) => {
    const found = [...interviews, ...resumes].find(({ id }) => id === query.id)
    return found && withStates(found)
  })

  const plans = resource('/crewBatchShiftsPlanInfo', {
    detail: 'query/getBatchShiftsInfoById',
    rows: many(24, changePlan),
  })
  crewPage(kit, '/crewBatchShiftsPlanInfo/query/getPageByCondition', plans, {
    date: 'changeDate',
    questions: { statusFlag: ({ state }, wanted) => wanted !== '5' || state === 'pending' },
    shown: (row) => ({ ...withStates(row), statusFlag: row.taskId ? '3' : '4' }),
  })

  const handovers = resource('/crewChangeShiftsInfo', {
    detail: 'query/getChangeShiftsInfo',
    rows: onBoard.map(handover),
  })
  crewPage(kit, '/crewChangeShiftsInfo/query/getPageByCondition', handovers, {
    date: 'handoverDate',
    questions: { seafarerId: ({ seafarers }, id) => (seafarers as string[]).includes(id) },
  })

  const evaluations = resource('/crewEvaluateInfo', { detail: 'query/getInfoById', rows: ashore.map(evaluation) })
  crewPage(kit, '/crewEvaluateInfo/query/getPageByCondition', evaluations, { date: 'evaluateDate' })
  const examinations = resource('/crewEvaluateTypeInfo', { detail: 'query/getInfoById', rows: many(30, examination) })
  crewPage(kit, '/crewEvaluateTypeInfo/query/getPageByCondition', examinations)
}

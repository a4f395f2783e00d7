import { between, day, many, oneOf, perhaps, voyage } from '../fleet'
import {
  defect,
  defectsOf,
  handledBy,
  inDays,
  inspectionTypes,
  person,
  place,
  report,
  reports,
  team,
} from '../inspections'
import type { Call, Kit, Row } from '../kit'

const items = ['消防泵启动试验', '救生艇降放装置', '应急发电机', '船员证书有效性', '货泵舱通风', '油水分离器', '海图和航海出版物']
const checks = ['月度检查', '季度检查', '专项检查']

function notice(index: number): Row {
  const checkTypeId = String((index % checks.length) + 1)
  return {
    ...report(index, 'TZ'),
    checkTypeId,
    type: checks[index % checks.length],
    typeName: checks[index % checks.length],
    preparedBy: person(),
    formDate: day(-index * 4),
    checkDate: day(-index * 4 + 7),
    groupLeader: person(),
    inspectionGroupMember: team(),
  }
}

/** A defect as the company or somebody from outside describes it. */
const found = (index: number): Row => {
  const { description, type, remedy, appendixIds } = defect(index)
  return { defectDesc: description, defectTypeName: type, handlingOpinions: remedy, ...handledBy(), appendixIds }
}

function companyInspection(index: number): Row {
  const details = many(defectsOf(index), found)
  return {
    ...report(index, 'AJ'),
    typeName: checks[index % checks.length],
    createDate: day(-index * 4),
    inspectionDate: day(-index * 4 - 1),
    inspectionLocation: place(),
    inspectionGroupLeader: person(),
    inspectionGroupMember: team(),
    defectNum: details.length,
    details,
    appendixFileUrl: ['F1,F2,F3', '', 'F5'][index % 3],
    verificationInstructions: index % 3 ? '' : '缺陷已全部整改，经海务部登轮复查合格。',
  }
}

function selfInspection(index: number): Row {
  const checkItem = items.slice(index % 3).map((content) => ({
    content,
    result: oneOf(['合格', '合格', '有缺陷']),
    remarks: perhaps('现场检查'),
  }))
  const projectDetails = many(defectsOf(index), (line) => {
    const { description, type, remedy, appendixIds } = defect(line)
    return {
      defectsOverview: description,
      defectTypeName: type,
      correctionRequest: remedy,
      responsible: person(),
      plannedCompletionDate: inDays(1, 20),
      ...handledBy(),
      appendixIds,
    }
  })
  return {
    ...report(index, 'ZC'),
    voyageNumber: voyage(index).voyage,
    typeName: oneOf(['月度自查', '季度自查', '抵港前自查']),
    createDate: day(-index * 4),
    inspectionDate: day(-index * 4 - 1),
    inspectionLocation: place(),
    inspectors: team(),
    // Older reports hold their items as a text.
    checkItem: index % 2 ? JSON.stringify(checkItem) : checkItem,
    defectNum: projectDetails.length,
    projectDetails,
  }
}

function externalInspection(index: number): Row {
  const defectProjectDetails = many(defectsOf(index), found)
  return {
    ...report(index, 'WJ'),
    typeName: inspectionTypes[index % inspectionTypes.length],
    voyage: voyage(index).voyage,
    numberOfPeopleOnBoard: between(1, 4),
    checker: oneOf(['M. Tanaka', 'J. de Vries', '海事局 张警官', 'Capt. R. Lim']),
    portCall: place(),
    receptionist: person(),
    escort: person(),
    feedbackFlag: index % 2 ? '1' : '0',
    feedbackDate: index % 2 ? inDays(3, 14) : '',
    feedbackMethod: index % 2 ? '电子邮件' : '',
    checkOfficialRequest: index % 3 ? '开航前整改全部缺陷，并将照片发送至港口国检查办公室。' : '',
    defectNum: defectProjectDetails.length,
    defectProjectDetails,
  }
}

const work = ['核查上次检查缺陷的整改情况', '检查货泵舱气体探测系统', '观摩消防救生演习', '与船员座谈', '抽查维护保养记录']

const followUp = (index: number): Row => ({
  ...report(index, 'GZ'),
  location: place(),
  leadership: person(),
  successor: person(),
  dateVisit: inDays(-index * 4 - 3, -index * 4 - 2),
  workContent: JSON.stringify(
    many(index % 5 === 4 ? 0 : work.length, (item) => ({
      project: work[item],
      result: ['1', '1', '2', '', '1'][(item + index) % 5],
      remarks: perhaps('已与船长沟通'),
    })),
  ),
  somethingElse: index % 2 ? '船舶申请增配两台对讲机，已转机务部处理。' : '',
})

export default function (kit: Kit) {
  reports(kit, '/ship/internal/securityCheckNotice', many(23, notice), 'formDate')
  reports(kit, '/ship/securityCheckReport', many(18, companyInspection))
  reports(kit, '/ship/internal/selfInspection', many(27, selfInspection))
  reports(kit, '/ship/externalInspection', many(31, externalInspection))
  reports(kit, '/ship/followUpReport', many(14, followUp), 'reportDate')

  // This list names the code of a status like the text of one.
  const path = 'ship/securityCheckReport/findPage'
  const page = kit.reads.get(path)!
  kit.read(path, (call: Call) => {
    const { approveStatus = '', ...query } = call.query
    return page({ ...call, query: { ...query, approveStatusCode: approveStatus } })
  })
}

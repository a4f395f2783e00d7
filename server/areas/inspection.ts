/*
 * Builds the rows for inspection notices, company, self and external inspections, and follow-up
 * visits, then registers them through reportResource. Everything about a report hangs on its
 * index: the common head, the people, the port and the defects are looked up with it, so the parts
 * of a report fit together. Defects come from defectsOf and are renamed to the fields that each
 * kind of report uses. The rows are made once, when the exported function runs.
 */
import { pick } from '../firm/crew'
import { many, voyage } from '../firm/fleet'
import {
  dayAfterReport,
  defectsOf,
  handlingFields,
  inspectionTypes,
  leader,
  officer,
  reportFields,
  reportResource,
  team,
} from '../firm/inspections'
import type { Kit, Row } from '../kit'
import { ignored } from '../pages'

/**
 * The position of a check gives its id in notice, counted from 1, so reordering the list changes
 * the ids.
 */
const checks = ['月度检查', '季度检查', '专项检查']
const port = (index: number) => voyage(index).from.name

function notice(index: number): Row {
  const type = pick(checks, index)
  // The check is set seven days after the date of the notice.
  return {
    ...reportFields(index, 'TZ'),
    checkTypeId: String(checks.indexOf(type) + 1),
    type,
    typeName: type,
    preparedBy: leader(index + 3),
    formDate: dayAfterReport(index, 0),
    checkDate: dayAfterReport(index, 7),
    groupLeader: leader(index),
    inspectionGroupMember: team(index),
    remarks: index % 2 ? '' : '请备好船舶证书、各类记录簿和上次检查的整改记录。',
  }
}

/** The defects with the field names of company and external inspections. */
const defectDetails = (index: number): Row[] =>
  defectsOf(index).map(({ description, type, remedy, handling, appendixIds }) => ({
    defectDesc: description,
    defectTypeName: type,
    handlingOpinions: remedy,
    ...handlingFields(handling),
    appendixIds,
  }))

function companyInspection(index: number): Row {
  // Built before the row, so that defectNum and the list come from the same array.
  const details = defectDetails(index)
  return {
    ...reportFields(index, 'AJ'),
    reporter: leader(index + 1),
    typeName: pick(checks, index),
    createDate: dayAfterReport(index, 0),
    inspectionDate: dayAfterReport(index, -1),
    inspectionLocation: port(index),
    inspectionGroupLeader: leader(index),
    inspectionGroupMember: team(index),
    defectNum: details.length,
    details,
    appendixFileUrl: pick(['F1,F2,F3', '', 'F5'], index),
    verificationInstructions: index % 3 === 2 ? '海务部已登轮复查，合格。' : '',
  }
}

/** The items of a self-inspection: what is checked, the type of its defects, and the remark if there are none. */
const items = [
  ['消防泵和消防栓', '消防设备', '出口压力正常'],
  ['救生艇降放装置', '救生设备', '降放一次，正常'],
  ['应急发电机', '应急设备', '自动启动正常'],
  ['船员证书和休息时间', '海事劳工', ''],
  ['货泵舱通风', '载重线', ''],
  ['油水分离器', '防污染', '报警试验正常'],
  ['海图和航海出版物', '航海设备', '已改正至最新通告'],
] as const

function selfInspection(index: number): Row {
  // Each further defect gets one more day: the first is due three days after the report, the
  // second four.
  const projectDetails = defectsOf(index).map(({ description, type, remedy, post, handling, appendixIds }, line) => ({
    defectsOverview: description,
    defectTypeName: type,
    correctionRequest: remedy,
    responsible: officer(index, post),
    plannedCompletionDate: `${dayAfterReport(index, 3 + line)} 12:00:00`,
    ...handlingFields(handling),
    appendixIds,
  }))
  const checkItem = items.map(([content, type, remarks]) => {
    // Links the checklist to the defects by the text of the type, so the types in items must be
    // spelled exactly as defectsOf gives them. A single defect of type 消防设备 marks the fire pumps
    // as faulty and replaces their normal remark; this is why projectDetails has to exist first.
    const isFaulty = projectDetails.some(({ defectTypeName }) => defectTypeName === type)
    return { content, result: isFaulty ? '有缺陷' : '合格', remarks: isFaulty ? '见缺陷项目' : remarks }
  })
  return {
    ...reportFields(index, 'ZC'),
    voyageNumber: voyage(index).voyage,
    typeName: pick(['月度自查', '季度自查', '抵港前自查'], index),
    createDate: dayAfterReport(index, 0),
    inspectionDate: dayAfterReport(index, -1),
    inspectionLocation: port(index),
    inspectors: `${officer(index, '船长')}、${officer(index, '轮机长')}`,
    // Every second report has its items as a JSON string, as older reports on the firm's server do.
    checkItem: index % 2 ? JSON.stringify(checkItem) : checkItem,
    defectNum: projectDetails.length,
    projectDetails,
  }
}

function externalInspection(index: number): Row {
  const defectProjectDetails = defectDetails(index)
  // Flag, date and method of the feedback depend on the same test, so a report has either all
  // three details or flag 0 with empty fields. The request of the inspector appears only with more
  // than one defect.
  return {
    ...reportFields(index, 'WJ'),
    typeName: pick(inspectionTypes, index),
    voyage: voyage(index).voyage,
    numberOfPeopleOnBoard: 1 + (index % 3),
    checker: pick(['J. de Vries', '海事局 张警官', 'Capt. R. Lim', '海事局 李警官'], index),
    portCall: port(index),
    receptionist: officer(index, '船长'),
    escort: officer(index, '大副'),
    feedbackFlag: index % 2 ? '1' : '0',
    feedbackDate: index % 2 ? dayAfterReport(index, 10) : '',
    feedbackMethod: index % 2 ? '电子邮件' : '',
    checkOfficialRequest: defectProjectDetails.length > 1 ? '开航前整改全部缺陷，并将照片发送给检查官。' : '',
    defectNum: defectProjectDetails.length,
    defectProjectDetails,
  }
}

const work = ['核查上次检查缺陷的整改情况', '检查货泵舱气体探测系统', '观摩消防救生演习', '与船员座谈', '抽查维护保养记录']

/**
 * The work content is a JSON string in every report here, unlike the checklists above. Every fifth
 * report, beginning with index 4, has no items and holds an empty array.
 */
const followUp = (index: number): Row => ({
  ...reportFields(index, 'GZ'),
  location: port(index),
  reporter: leader(index + 1),
  leadership: leader(index),
  successor: leader(index + 2),
  dateVisit: dayAfterReport(index, -2),
  workContent: JSON.stringify(
    many(index % 5 === 4 ? 0 : work.length, (item) => {
      // Adding the index moves the results along the items from report to report. Result 2 falls
      // on item 2 in report 0 and on item 1 in report 1, and only this result gets a remark. One
      // item per filled report has an empty result.
      const result = pick(['1', '1', '2', '', '1'], item + index)
      return { project: work[item], result, remarks: result === '2' ? '装卸货期间无法安排，改在下一港进行' : '' }
    }),
  ),
  somethingElse: index % 2 ? '船舶申请增配两台对讲机，已转机务部处理。' : '',
})

/** Inspections by the ships, the firm and others, with their notices and follow-ups. */
export default function (kit: Kit) {
  reportResource(kit, '/ship/internal/securityCheckNotice', many(23, notice), { dateField: 'formDate', customFilters: { companyId: ignored } })
  // The query parameter approveStatus is compared with the field status, whereas companyId is tied
  // to no field of the rows.
  reportResource(kit, '/ship/securityCheckReport', many(18, companyInspection), {
    customFilters: { approveStatus: 'status', companyId: ignored },
  })
  reportResource(kit, '/ship/internal/selfInspection', many(27, selfInspection))
  reportResource(kit, '/ship/externalInspection', many(31, externalInspection))
  reportResource(kit, '/ship/followUpReport', many(14, followUp), { dateField: 'reportDate' })
}

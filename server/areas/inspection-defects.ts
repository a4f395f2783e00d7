/*
 * Prepares four kinds of reports about faults and non-conformities and registers them through
 * reportResource. The texts come from fixed tables, and the index of a report decides which entry
 * it shows, how far its handling has come and how many items it has. The common head of a report
 * comes from reportFields; the builders add their own fields after it, so these win where names
 * coincide. Two of the lists share one builder and differ in the names of the defect fields.
 */
import { pick } from '../firm/crew'
import { many } from '../firm/fleet'
import { dayAfterReport, defectsOf, filesOf, inspectionTypes, leader, officer, reportFields, reportResource } from '../firm/inspections'
import type { Kit, Row } from '../kit'

/** Equipment with its faults: description, cause, repair, and who repairs it. */
const equipment = [
  {
    equipmentName: '主机二号缸燃油泵',
    equipmentModel: 'PFR-1DB',
    equipmentManufacturer: '潍柴重机',
    deptName: '机务部',
    type: '动力设备',
    faults: [
      ['柱塞漏油，二号缸排温偏低', '长期磨损', '更换柱塞偶件并试压', '船舶自修'],
      ['油量调节齿条卡滞', '燃油含杂质', '清洗齿条和燃油滤器', '船舶自修'],
    ],
  },
  {
    equipmentName: '二号副机增压器',
    equipmentModel: 'HPR 4000',
    equipmentManufacturer: 'KBB',
    deptName: '机务部',
    type: '动力设备',
    faults: [['运转时有异响', '轴承磨损', '降负荷使用，等待厂家更换轴承', '厂家服务']],
  },
  {
    equipmentName: '左舷锚机液压马达',
    equipmentModel: 'LMDB 20',
    equipmentManufacturer: 'Hägglunds',
    deptName: '机务部',
    type: '甲板机械',
    faults: [
      ['起锚速度不足', '内部泄漏', '调整溢流阀，起锚时两台油泵并用', '厂家服务'],
      ['油管接头渗油', '海水腐蚀', '更换接头并包扎防腐带', '船舶自修'],
    ],
  },
  {
    equipmentName: 'X波段雷达',
    equipmentModel: 'FAR-2117',
    equipmentManufacturer: 'Furuno',
    deptName: '海务部',
    type: '航海设备',
    faults: [['远距离目标回波弱', '磁控管老化', '更换磁控管，期间使用S波段雷达', '船舶自修']],
  },
  {
    equipmentName: '焚烧炉',
    equipmentModel: 'OG 200',
    equipmentManufacturer: 'TeamTec',
    deptName: '机务部',
    type: '防污染设备',
    faults: [['点火失败', '火焰探测器积炭', '清洁探测器，更换点火电极', '船舶自修']],
  },
] as const

function equipmentDefect(index: number): Row {
  // The rest, device, goes into the head of the report as it is, while type is repeated on each
  // fault as defectTypeName.
  const { type, faults, ...device } = pick(equipment, index)
  const common = reportFields(index, 'SB')
  // Reports pass through three stages by index % 3: 0 has no conclusion, 1 has a conclusion but is
  // unsolved, and 2 has both. A solved report therefore always has a conclusion.
  const isConcluded = index % 3 > 0
  const isSolved = index % 3 === 2
  return {
    ...common,
    ...device,
    checkDate: common.inspectionDate,
    typeName: pick(inspectionTypes, index),
    captain: officer(index, '船长'),
    deviceNumber: `E-${1200 + index * 7}`,
    details: faults.map(([defectDesc, defectAnalysis, repairMeasures, rectificationMethod], line) => ({
      defectDesc,
      defectTypeName: type,
      defectAnalysis,
      repairMeasures,
      solveProblem: isSolved ? '已解决' : '未解决',
      rectificationMethod,
      appendixIds: filesOf(line),
    })),
    responsibleDeptConclusion: isConcluded ? '同意船舶意见，备件随下航次供船。' : '',
    responsibleDeptResolvedResults: isSolved ? '备件已于靠港期间更换，运行正常。' : '',
  }
}

/** Non-conformities: description, clause of the management system, cause and corrective action. */
const nonConformities = [
  ['货油泵保养记录缺少两个月', '维护保养', '大副休假期间未移交保养计划', '补齐记录，将保养计划列入交接清单'],
  ['应急演习未按季度计划进行', '应急准备', '连续短航次，未安排替代日期', '补做演习，计划中为每次演习留出备用日期'],
  ['受控文件柜内有作废的操作须知', '文件控制', '换版后未收回旧版本', '收回旧版本，由二副每月核对一次'],
  ['一名新上船船员无熟悉记录', '资源和人员', '靠港时间短，熟悉培训未及时记录', '补做培训并记录，开航前由大副检查'],
  ['进入封闭处所前未签发许可证', '船上操作', '作业临时增加，未重新评估风险', '停止作业并重新评估，对相关船员培训一次'],
] as const

/**
 * Takes the report first and the line second, so that the inner function can be passed to many.
 * Adding both shifts the starting entry from report to report and keeps neighbouring lines
 * different.
 */
const nonConformity = (index: number) => (line: number): Row => {
  const [nonConformingDesc, nonConformingTypeName, causeAnalysis, correctiveAction] = pick(nonConformities, index + line)
  const planned = dayAfterReport(index, 14 + line)
  // The planned date must lie more than three days before the date of report 0. As the
  // verification follows two days after the planned date, it still falls before that date. Report
  // 0 itself is planned 14 days ahead and stays open.
  const isVerified = planned < dayAfterReport(0, -3)
  return {
    nonConformingDesc,
    nonCompliance: nonConformingTypeName === '船上操作' ? '重大不符合' : '一般不符合',
    nonConformingTypeName,
    causeAnalysis,
    correctiveAction,
    responsibleName: officer(index, '大副'),
    plannedCompletionDate: planned,
    responsibilityName: leader(index),
    verificationDate: isVerified ? dayAfterReport(index, 16 + line) : '',
    verifier: isVerified ? leader(index + 1) : '',
    verifySituation: isVerified ? '措施有效，关闭' : '',
    appendixIds: filesOf(line),
  }
}

function nonConformityReport(index: number): Row {
  const common = reportFields(index, 'BF')
  // Report 0 shows each non-conformity once; the others have one to three items, for example 1 + 4
  // % 3 = 2 for index 4.
  const details = many(index ? 1 + (index % 3) : nonConformities.length, nonConformity(index))
  // The number of items is taken from the array, because the length of the JSON string would count
  // characters.
  return {
    ...common,
    reporter: leader(index),
    operationName: common.vesselName,
    inspectionType: pick(['岸基访船', '船舶自查', 'PSC检查', 'FSC检查'], index),
    nonConformityReportNumber: details.length,
    // Every second report has its items as a JSON string, as older reports on the firm's server do.
    details: index % 2 ? JSON.stringify(details) : details,
  }
}

/** Checklists and defect reports have the same content, but other field names for the defects. */
const problems = (letters: string, defectFields: (defect: ReturnType<typeof defectsOf>[number]) => Row) => (index: number): Row => ({
  ...reportFields(index, letters),
  deptName: pick(['海务部', '机务部'], index),
  inspectionTypeName: pick(inspectionTypes, index),
  details: defectsOf(index, 1).map((defect) => ({
    ...defectFields(defect),
    handlingOpinions: defect.handling === '岸基供应' ? '下一港整改' : '开航前整改',
    appendixIds: defect.appendixIds,
  })),
})

/**
 * The callback only renames fields; problems adds the files and the handling, where supply from
 * shore allows time until the next port and anything else must be done before departure.
 */
const problemChecklist = problems('WT', ({ description, type, remedy }) => ({
  defectDesc: description,
  problemTypeName: type,
  measures: remedy,
}))

const defectReport = problems('QX', ({ description, type, remedy }) => ({
  description,
  typeName: type,
  measuresAdopted: remedy,
}))

/** Reports about defects and non-conformities on the ships. */
export default function (kit: Kit) {
  // The start and end of the period, in this order. The constant type keeps it a pair of exact
  // names instead of a plain string array.
  const periodParams = ['inspectionDateStart', 'inspectionDateStartEnd'] as const
  reportResource(kit, '/ship/equipmentDefectReport', many(19, equipmentDefect), { dateField: 'reportDate' })
  // This list receives the ship under the name operationId, so that parameter is mapped to
  // vesselId.
  reportResource(kit, '/ship/nonConformityReport', many(24, nonConformityReport), { periodParams, customFilters: { operationId: 'vesselId' } })
  reportResource(kit, '/ship/problemChecklist', many(16, problemChecklist), { periodParams })
  reportResource(kit, '/ship/defectReport', many(21, defectReport), { dateField: 'reportDate' })
}

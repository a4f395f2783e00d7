import { departments, many, oneOf } from '../fleet'
import { defect, defectsOf, inDays, inspectionTypes, person, report, reports } from '../inspections'
import type { Kit, Row } from '../kit'

const department = () => oneOf(departments).deptName
const typeOf = (index: number) => inspectionTypes[index % inspectionTypes.length]

const equipment = [
  ['主机二号缸燃油泵', 'PFR-1DB', '潍柴重机'],
  ['二号副机增压器', 'HPR 4000', 'KBB'],
  ['左舷锚机液压马达', 'LMDB 20', 'Hägglunds'],
  ['X波段雷达', 'FAR-2117', 'Furuno'],
  ['焚烧炉', 'OG 200', 'TeamTec'],
] as const

function equipmentDefect(index: number): Row {
  const [equipmentName, equipmentModel, equipmentManufacturer] = equipment[index % equipment.length]!
  const { inspectionDate, ...common } = report(index, 'SB')
  return {
    ...common,
    inspectionDate,
    checkDate: inspectionDate,
    deptName: department(),
    typeName: typeOf(index),
    captain: person(),
    equipmentName,
    equipmentModel,
    equipmentManufacturer,
    deviceNumber: `E-${1200 + index * 7}`,
    details: many(defectsOf(index), (line) => {
      const { description, type, remedy, appendixIds } = defect(line)
      return {
        defectDesc: description,
        defectTypeName: type,
        defectAnalysis: oneOf(['长期磨损', '海水腐蚀', '保养间隔过长']),
        repairMeasures: remedy,
        solveProblem: oneOf(['已解决', '部分解决', '未解决']),
        rectificationMethod: oneOf(['船舶自修', '厂家服务']),
        appendixIds,
      }
    }),
    responsibleDeptConclusion: index % 2 ? '同意船舶意见，备件随下航次供船。' : '',
    responsibleDeptResolvedResults: index % 3 ? '' : '备件已于靠港期间更换，运行正常。',
  }
}

const nonConformities = [
  ['货油泵保养记录缺少两个月', '维护保养', '大副休假期间未移交保养计划'],
  ['应急演习未按季度计划进行', '应急准备', '连续短航次，未安排替代日期'],
  ['受控文件柜内有作废的操作须知', '文件控制', '换版后未收回旧版本'],
] as const

const nonConformity = (index: number): Row => {
  const [nonConformingDesc, nonConformingTypeName, causeAnalysis] = nonConformities[index % nonConformities.length]!
  return {
    nonConformingDesc,
    nonCompliance: index % 3 ? '一般不符合' : '重大不符合',
    nonConformingTypeName,
    causeAnalysis,
    correctiveAction: '补齐记录，修订移交清单，并对相关船员培训一次。',
    responsibleName: person(),
    plannedCompletionDate: inDays(2, 30).slice(0, 10),
    responsibilityName: person(),
    verificationDate: index % 2 ? inDays(-9, -1).slice(0, 10) : '',
    verifier: index % 2 ? person() : '',
    verifySituation: index % 2 ? '措施有效，关闭' : '',
    appendixIds: defect(index).appendixIds,
  }
}

function nonConformityReport(index: number): Row {
  const common = report(index, 'BF')
  const details = many(defectsOf(index), nonConformity)
  return {
    ...common,
    operationId: common.vesselId,
    operationName: common.vesselName,
    inspectionType: ['岸基访船', '船舶自查', 'PSC检查', 'FSC检查'][index % 4],
    nonConformityReportNumber: details.length,
    // Older reports hold their items as a text.
    details: index % 2 ? JSON.stringify(details) : details,
  }
}

/** Checklists and defect reports, which name the same things in different ways. */
const problems = (letters: string, line: (found: ReturnType<typeof defect>) => Row) => (index: number): Row => ({
  ...report(index, letters),
  deptName: department(),
  inspectionTypeName: typeOf(index),
  details: many(defectsOf(index), (place) => {
    const found = defect(place)
    return { ...line(found), handlingOpinions: oneOf(['开航前整改', '下一港整改', '坞修时处理']), appendixIds: found.appendixIds }
  }),
})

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

export default function (kit: Kit) {
  reports(kit, '/ship/equipmentDefectReport', many(19, equipmentDefect), 'reportDate')
  reports(kit, '/ship/nonConformityReport', many(24, nonConformityReport))
  reports(kit, '/ship/problemChecklist', many(16, problemChecklist))
  reports(kit, '/ship/defectReport', many(21, defectReport), 'reportDate')
}

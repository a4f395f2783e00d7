/*
 * Answers lookups with short lists, each shaped with the field names of its path. The status lists
 * come from the kit, and a table pairs each format with its paths, which the exported function
 * registers in one loop. The other lists come from arrays here or from the firm's data, many of
 * them through numbered, which makes ids from positions. Such ids agree between calls as long as
 * the calls number the same array.
 */
import { duties, manningAgents } from '../firm/crew'
import { repairYards, suppliers } from '../firm/fleet'
import { statusList, statusNameList, type Kit } from '../kit'

/**
 * The value is the status name itself; this format carries no status code.
 */
const textStatuses = () =>
  statusList().map(({ statusName, statusNameEn }) => ({ value: statusName, valueEn: statusNameEn }))
const messageStatuses = () => statusList().map(({ status, statusName }) => ({ type: status, msg: statusName }))
/**
 * Adds the parameter fields and keeps the original ones, so status and parameterKey hold the same
 * code.
 */
const parameterStatuses = () =>
  statusList().map((row) => ({
    ...row,
    parameterKey: row.status,
    parameterValue: row.statusName,
    parameterValueEn: row.statusNameEn,
  }))

/** The calls for status lists, grouped by the format of their response. */
const statuses: [rows: () => object[], paths: string[]][] = [
  [parameterStatuses, ['purchaseParameterStatus/query/selectList']],
  [
    textStatuses,
    [
      'repairSelfApplyInfo/query/getApplyStatusList',
      'repairYardApplyInfo/query/getStatus',
      'repairAnnualPlanInfo/query/getStatus',
      'crewInterviewInfo/query/getStatus',
      'crewInterviewResumeInfo/query/getStatusByCompId',
    ],
  ],
  [
    statusNameList,
    [
      'repairVoyageRepairApplyInfo/query/getApplyStatusList',
      'repairVoyageRepairQuotesInfo/query/getStatusList',
      'repairVoyageRepairCompleteInfo/query/getStatusList',
      'repairVoyageSettlementInfo/query/getSettlementStatusList',
      'repairYardParityInfo/query/getStatusList',
      'repairYardCompletionInfo/query/getStatusList',
      'repairYardSettlementInfo/query/getStatusList',
      'repairQualityFeedbackInfo/query/getStatusList',
      'ismFileModificationApplyInfo/query/getStatusList',
      'ismFileModificationAppraisalInfo/query/getStatusList',
      'ismDocumentModificationInfo/query/getStatusList',
      'ismDocumentReceivingInfo/query/getStatusList',
      'ismDocumentRecoveryInfo/query/getStatusList',
    ],
  ],
  [
    statusList,
    [
      'repairServChargeApproveInfo/query/getStatusList',
      'repairYardOfferInfo/query/getStatusList',
      'crewTrainingNeeds/query/getStatusList',
      'crewAnnualTrainingProgram/query/getStatusList',
      'crewTrainingPlan/query/getStatusList',
      'crewTrainingRecord/query/getStatusList',
      'crewSystemFamiliarityRecord/query/getStatusList',
      'crewBeforeSailingInstruction/query/getStatusList',
    ],
  ],
  [
    messageStatuses,
    [
      'ship/internal/selfInspection/findApproveStatus',
      'ship/securityCheckReport/findApproveStatus',
      'ship/externalInspection/findApproveStatus',
      'ship/followUpReport/findApproveStatus',
      'ship/defectReport/findApproveStatus',
      'ship/equipmentDefectReport/findApproveStatus',
      'ship/nonConformityReport/findApproveStatus',
      'ship/problemChecklist/findApproveStatus',
    ],
  ],
]

/**
 * The supply and the maintenance calls both number this array, so a type has the same id in each.
 * Add new types at the end: one inserted earlier shifts the ids after it.
 */
const deviceTypes = [
  ['主机', 'Main engine'],
  ['发电机组', 'Generator sets'],
  ['甲板机械', 'Deck machinery'],
  ['货油系统', 'Cargo system'],
  ['救生消防设备', 'Life-saving and fire-fighting'],
]
const materialTypes = ['油漆', '缆绳', '劳保用品', '工具', '清洁用品']
const chartTypes = ['纸质海图', '电子海图', '航路指南', '灯标表', '潮汐表']

/**
 * Looked up by constCode. The position in a list becomes its constKey, so 较差 under
 * EVALUATION_RESULTS has the key '4'.
 */
const crewParameters: Record<string, [name: string, nameEn: string][]> = {
  DISEMBARK_REASON: [
    ['合同期满', 'End of contract'],
    ['公休', 'Leave'],
    ['伤病', 'Illness or injury'],
    ['换船', 'Transfer to another ship'],
  ],
  SOCIAL_SECURITY: [
    ['公司缴纳', 'Paid by the company'],
    ['个人缴纳', 'Paid by the seafarer'],
  ],
  TRAINING_TYPE: [
    ['安全培训', 'Safety'],
    ['技能培训', 'Skills'],
    ['体系培训', 'Management system'],
  ],
  EVALUATION_RESULTS: [
    ['优秀', 'Excellent'],
    ['良好', 'Good'],
    ['一般', 'Fair'],
    ['较差', 'Poor'],
    ['极差', 'Very poor'],
  ],
}

const certificates = ['适任证书', '基本安全培训合格证', '油船货物操作培训合格证', '海员证', '健康证明']
const trainees = ['全体船员', '甲板部船员', '轮机部船员', '岸基人员']
const defects = [
  ['救生设备', 'Life-saving appliances'],
  ['消防设备', 'Fire safety'],
  ['航行安全', 'Safety of navigation'],
  ['防污染', 'Pollution prevention'],
  ['船员证书', 'Certificates of the crew'],
]

/**
 * Ids are texts that count from '1', so the second device type gets '2'. An entry may be a plain
 * string or a tuple; make receives it unchanged and decides on the field names.
 */
const numbered = <Row>(names: readonly Row[], make: (id: string, name: Row) => object) =>
  names.map((name, index) => make(String(index + 1), name))

/** Filter options for purchasing, repair, maintenance, crew, system documents and inspections. */
export default function ({ read }: Kit) {
  // Hands over the builder itself and not its result, so a list is made when a call is answered.
  // To change the format of a path, move it to another group of the table.
  for (const [rows, paths] of statuses) for (const path of paths) read(path, rows)

  read('/supplyDeviceTypeInfo/query/selectList', () =>
    numbered(deviceTypes, (deviceTypeId, [deviceTypeName]) => ({ deviceTypeId, deviceTypeName })),
  )
  read('/supplyMaterielTypeInfo/query/selectList', () => numbered(materialTypes, (id, label) => ({ id, label })))
  read('/navigationType/query/getNavigationTypes', () => numbered(chartTypes, (id, typeName) => ({ id, typeName })))
  // This call answers in the form of a page. It ignores the query and returns all the types, so
  // total equals the number of records.
  read('/maintainDeviceType/query/getPageByCondition', () => ({
    records: numbered(deviceTypes, (id, [typeName, typeNameEn]) => ({ id, typeName, typeNameEn })),
    total: deviceTypes.length,
  }))

  // Shared by the completion and settlement calls, so a yard has the same repairerId in both. The
  // offer call below numbers the same yards under other field names, which makes its shipYardId
  // match too.
  const repairers = () => numbered(repairYards, (repairerId, { name }) => ({ repairerId, repairer: name }))
  read('/repairVoyageRepairCompleteInfo/query/getRepairerList', repairers)
  read('/repairVoyageSettlementInfo/query/getSettlementShipyardList', repairers)
  read('/repairYardOfferInfo/query/getShipyardList', () =>
    numbered(repairYards, (shipYardId, { name }) => ({ shipYardId, shipYardName: name })),
  )

  // The ids come from the duties themselves and not from their position, so reordering duties does
  // not change them.
  read('/dutyParameter/query/getQueryList', () =>
    duties.map(({ dutyId, dutyName, dutyNameEn }) => ({
      dutyId,
      aliasName: dutyName,
      chineseName: dutyName,
      englishName: dutyNameEn,
    })),
  )
  // A missing or unknown constCode gives an empty list instead of an error.
  read('/crewParameter/query/getListByCrewParmaeter', ({ query }) =>
    numbered(crewParameters[query.constCode ?? ''] ?? [], (constKey, [constValue, constValueEn]) => ({
      constKey,
      constValue,
      constValueEn,
    })),
  )
  // Plain texts without ids, unlike the other lists here.
  read('/crewInterviewResumeInfo/query/getResultInfo', () => ['通过', '待定', '未通过'])
  read('/certificateParameter/query/getQueryList', () =>
    numbered(certificates, (crtId, dataShowContent) => ({ crtId, dataShowContent })),
  )
  // Uses the agents' own ids, the same that the servicer list below returns for service type '6'.
  read('/outsourcingCompanyInfo/query/getQueryList', () =>
    manningAgents.map(({ id, name }) => ({ outsourcingId: id, outsourcingCompName: name })),
  )
  // Type '6' is the crewing entry of SERVICER_SERVICE_TYPE in the shared options and gives the
  // manning agents. Any other type, or none, gives all suppliers with ids such as S1, the form
  // that the bank list of the operation options also uses, so the two must change together.
  read('/servicerMerchantInfo/query/getListByCondition', ({ query }) =>
    query.serviceType === '6'
      ? manningAgents.map(({ id, name }) => ({ servicerId: id, servicerName: name, servicerEnName: '' }))
      : numbered(suppliers, (id, { name, nameEn }) => ({
          servicerId: `S${id}`,
          servicerName: name,
          servicerEnName: nameEn,
        })),
  )
  read('/crewTrainingNeeds/query/getVesselDept', () =>
    numbered(['甲板部', '轮机部'], (trainingDepartmentId, trainingDepartment) => ({
      trainingDepartmentId,
      trainingDepartment,
    })),
  )
  // Both record kinds offer the same trainees, so a trainingId means the same group in each.
  for (const records of ['crewAnnualTrainingProgram', 'crewTrainingRecord']) {
    read(`/${records}/query/getTrainingList`, () =>
      numbered(trainees, (trainingId, training) => ({ trainingId, training })),
    )
  }

  // Here the numbered id is returned as type: '2' stands for the quarterly inspection.
  read('/ship/internal/securityCheckNotice/findInspectionType', () =>
    numbered(['月度检查', '季度检查', '专项检查'], (type, msg) => ({ type, msg })),
  )
  read('/txParameterCompany/query/getParameterCompanyDefectCategory', () =>
    numbered(defects, (id, [parameterValue, parameterValueEn]) => ({ id, parameterValue, parameterValueEn })),
  )
}

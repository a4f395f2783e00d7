/**
 * Supplies the Chinese texts for defect reports, reports of non-conformity and lists of questions,
 * from the description through cause and corrective measures to verification. The key
 * `zs.common.responsible` also stands in `inspection.ts`, and a test requires both texts to be
 * equal. `causeAnalysis` and `eqiupCauseAnalysis` are separate keys with the same text, so
 * rewording one leaves the other as it was.
 */
export default {
  bj: {
    deviceManagement: {
      deviceName: '设备名称',
      deviceModel: '设备型号',
    },
  },
  home: {
    length: '船长',
  },
  zs: {
    common: {
      responsible: '责任人',
    },
  },
  insp: {
    title: {
      defectTreatment: '缺陷处理',
      equipmentDefectReport: '设备缺陷报告',
      equipmentDefectReportDetail: '设备缺陷报告详情',
      incompatibleReport: '不符合报告',
      incompatibleReportDetail: '不符合报告详情',
      listQuestions: '问题清单',
      defectReport: '缺陷报告',
    },
    supply: {
      questionDetailList: '问题清单详情',
      DefectreportDetail: '缺陷报告详情',
      responsibleDepartment: '责任部门',
      shipDept: '船舶/部门',
      nonConformingQuantity: '不符合项数量',
      nonConformingItems: '不符合项',
      nonConformingDescribe: '不符合描述',
      nonConformingNature: '不符合性质',
      nonConformingType: '不符合类型',
      causeAnalysis: '原因分析',
      correctiveMeasures: '纠正措施',
      shoreBasedPrincipal: '岸基负责人',
      verificationDate: '验证日期',
      verificationPeople: '验证人',
      verificationSituation: '验证情况',
      defects: '缺陷项目',
      equipmentManufacturer: '设备厂家',
      equipmentNumber: '设备编号',
      eqiupCauseAnalysis: '原因分析',
      measures: '采取措施',
      solveProblem: '问题是否解决',
      rectificationMethods: '整改方式',
      conclusionResponsibleDepartment: '责任部门结论',
      responsibleDepartmentResolutionResults: '责任部门解决结果',
      questionType: '问题类型',
    },
  },
}

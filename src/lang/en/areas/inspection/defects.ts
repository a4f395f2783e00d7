/*
 * Provides the English wording for defects, non-conformities and problem checklists. Titles under
 * insp.title name the lists and reports, while insp.supply labels their fields, from cause through
 * action to verification. A few labels come from the bj, home and zs groups, so the keys sit
 * outside insp as well.
 */
import type zh from '../../../zh/areas/inspection/defects'
import type { EnglishOf } from '../../../keys'

/**
 * Go by the text and not by the key: home.length is the label "Captain". Several keys share a
 * wording, such as causeAnalysis and eqiupCauseAnalysis, both "Cause", but they remain separate
 * entries, so rewording one leaves the other as it was.
 */
export default {
  bj: {
    deviceManagement: {
      deviceName: 'Equipment',
      deviceModel: 'Model',
    },
  },
  home: {
    length: 'Captain',
  },
  zs: {
    common: {
      responsible: 'Responsible',
    },
  },
  insp: {
    title: {
      defectTreatment: 'Defects',
      equipmentDefectReport: 'Equipment defects',
      equipmentDefectReportDetail: 'Equipment defect report',
      incompatibleReport: 'Non-conformity reports',
      incompatibleReportDetail: 'Non-conformity report',
      listQuestions: 'Problem checklists',
      defectReport: 'Defect reports',
    },
    supply: {
      questionDetailList: 'Problem checklist',
      DefectreportDetail: 'Defect report',
      responsibleDepartment: 'Department',
      shipDept: 'Ship / department',
      nonConformingQuantity: 'Non-conformities',
      nonConformingItems: 'Non-conformities',
      nonConformingDescribe: 'Non-conformity',
      nonConformingNature: 'Nature',
      nonConformingType: 'Type',
      causeAnalysis: 'Cause',
      correctiveMeasures: 'Corrective action',
      shoreBasedPrincipal: 'Responsible ashore',
      verificationDate: 'Verified on',
      verificationPeople: 'Verified by',
      verificationSituation: 'Verification',
      defects: 'Defects',
      equipmentManufacturer: 'Manufacturer',
      equipmentNumber: 'Equipment No.',
      eqiupCauseAnalysis: 'Cause',
      measures: 'Action taken',
      solveProblem: 'Problem solved',
      rectificationMethods: 'Rectified by',
      conclusionResponsibleDepartment: "Department's conclusion",
      responsibleDepartmentResolutionResults: 'How the department resolved it',
      questionType: 'Type of problem',
    },
  },
} satisfies EnglishOf<typeof zh>

/**
 * Supplies the Chinese texts for crew records, certificates, assessments, interviews and training.
 * `textFilesOf` picks this file for the area "crew" and for every area below it, so words that
 * several crew screens need can stand here once. The group `crew.statisticalAnalysis` also occurs
 * in `crew/statistics.ts`; loading merges the two groups key by key, so neither replaces the
 * other. Several words occur under more than one key, such as the date of leaving the ship under
 * `crew.crewLibrary` and `deploy`. No test compares different keys, so a new wording has to be
 * applied to each of them by hand.
 */
export default {
  crew: {
    basic: {
      educationBackground: '学历',
      nativePlace: '籍贯',
      workingYears: '工作年限',
      siLing: '司龄',
      mobileNum: '手机号',
      age: '年龄',
      idNumber: '身份证号',
    },
    crewLibrary: {
      certificatePosition: '证书职务',
      disembarkationDate: '离船日期',
    },
    statisticalAnalysis: {
      allDownShipReason: '全部离船原因',
    },
  },
  crewManage: {
    assessInfo: {
      allApplyPosition: '全部应聘职务',
      allProposedVessels: '全部拟派船舶',
      crewDepartmentOpinions: '船员部意见',
    },
    crews: {
      normal: '正常',
      warn: '预警',
      overDate: '过期',
    },
    crewCert: {
      statusAll: '全部证书',
      statusBefore: '正常',
      statusWarn: '预警',
    },
    common: {
      statusAll: '全部船员',
      onShip: '在船',
      outShip: '不在船',
      placeHolder: '请输入姓名、船名',
      remarks: '备注',
    },
    evaluation: {
      shipPosition: '职务',
      monthAssessment: '月度考核',
      quarterAssessment: '季度考核',
      yearAssessment: '年度考核',
      middleAssessment: '中期考核',
      assessmentType: '考核类型',
      ship: '船舶名称',
      appraisalDate: '考核日期',
    },
    training: {
      trainingObject: '培训对象',
    },
    title: {
      training: '培训管理',
    },
    library: {
      placeHolder: '请输入姓名',
      birthday: '出生日期',
    },
    interviewInfo: {
      status: '审核结果',
    },
  },
  deploy: {
    disembarkReason: '离船原因',
    disembarkationDate: '离船日期',
  },
  route: {
    interviewManagement: '面试管理',
    annualTrainingPlanList: '年度培训计划',
    annualTrainingPlanDetail: '年度培训计划详情',
    systemRecordsList: '体系熟悉记录表',
    systemRecordsDetail: '体系熟悉记录表详情',
    beforeSailingList: '开航前指令',
    beforeSailingDetail: '开航前指令详情',
    trainingNeedsList: '培训需求',
    trainingNeedsDetail: '培训需求详情',
    trainingProgrammeList: '培训实施方案',
    trainingProgrammeDetail: '培训实施方案详情',
    trainingRecordList: '培训情况记录',
    trainingRecordDetail: '培训情况记录详情',
    certificateLevel: '证书等级',
    outSourceCompany: '外派公司',
  },
  salaryInfo: {
    applicableShip: '适用船舶',
  },
  zs: {
    common: {
      allShipState: '全部状态',
      notOverDue: '正常',
      overDue: '已过期',
      birthday: '出生日期',
      dispatchCompany: '外派公司',
      stateOfTheInterview: '面试状态',
    },
  },
}

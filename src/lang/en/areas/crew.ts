import type zh from '../../zh/areas/crew'
import type { EnglishOf } from '../../keys'

export default {
  crew: {
    basic: {
      educationBackground: 'Education',
      workingYears: 'Years of work',
      siLing: 'Years with the company',
      idNumber: 'ID number',
    },
    statisticalAnalysis: {
      allDownShipReason: 'All reasons for leaving',
    },
    appliesToShip: 'Applies to ship',
    valid: 'Valid',
    expired: 'Expired',
    interviewStatus: 'Interview status',
  },
  crewManage: {
    assessInfo: {
      allApplyPosition: 'All positions applied for',
      allProposedVessels: 'All proposed ships',
      crewDepartmentOpinions: "Crewing department's opinion",
    },
    crews: {
      normal: 'Valid',
      warn: 'Expiring soon',
    },
    crewCert: {
      statusAll: 'All certificates',
      statusBefore: 'Valid',
      statusWarn: 'Expiring soon',
    },
    common: {
      statusAll: 'All seafarers',
      onShip: 'On board',
      outShip: 'Ashore',
      placeHolder: 'Seafarer or ship',
    },
    evaluation: {
      monthAssessment: 'Monthly',
      quarterAssessment: 'Quarterly',
      yearAssessment: 'Annual',
      middleAssessment: 'Mid-term',
      assessmentType: 'Type of evaluation',
      appraisalDate: 'Evaluated on',
    },
    training: {
      trainingObject: 'Trainees',
    },
    title: {
      training: 'Crew training',
    },
    library: {
      placeHolder: 'Name of the seafarer',
      birthday: 'Date of birth',
    },
    interviewInfo: {
      status: 'Outcome',
    },
  },
  route: {
    interviewManagement: 'Interview',
    annualTrainingPlanList: 'Training Plan',
    annualTrainingPlanDetail: 'Training Plan Detail',
    systemRecordsList: 'SystemRecordsList',
    systemRecordsDetail: 'SystemRecordsDetail',
    beforeSailingList: 'BeforeSailingList',
    beforeSailingDetail: 'BeforeSailingDetail',
    trainingNeedsList: 'TrainingNeedsList',
    trainingNeedsDetail: 'TrainingNeedsDetail',
    trainingProgrammeList: 'TrainingProgrammeList',
    trainingProgrammeDetail: 'TrainingProgrammeDetail',
    trainingRecordList: 'TrainingRecordList',
    trainingRecordDetail: 'TrainingRecordDetail',
    certificateLevel: 'Certificate grade',
  },
} satisfies EnglishOf<typeof zh>

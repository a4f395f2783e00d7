/*
 * English texts about seafarers: personal data, certificates, evaluations, training, interviews
 * and leaving a ship, together with the titles of the screens. They are grouped as in the Chinese
 * file, whose type the object is checked against, and not by the wording, so one term can occur in
 * several groups.
 */
import type zh from '../../zh/areas/crew'
import type { EnglishOf } from '../../keys'

/**
 * A term that is reworded has to be found in each group. "Valid" stands in `crews`, `crewCert` and
 * `zs.common`, "Manning agent" in `route` and `zs.common`, and "Date of leaving" in `crewLibrary`
 * and `deploy`. The reverse also occurs: `statusAll` means all certificates in `crewCert` but all
 * seafarers in `common`, and `placeHolder` mentions the ship in `common` but not in `library`. A
 * text is therefore looked up by its full path, not by the last key.
 */
export default {
  crew: {
    basic: {
      educationBackground: 'Education',
      nativePlace: 'Native place',
      workingYears: 'Years of work',
      siLing: 'Years with the company',
      mobileNum: 'Mobile number',
      age: 'Age',
      idNumber: 'ID number',
    },
    crewLibrary: {
      certificatePosition: 'Certified position',
      disembarkationDate: 'Date of leaving',
    },
    statisticalAnalysis: {
      allDownShipReason: 'All reasons for leaving',
    },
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
      overDate: 'Expired',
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
      remarks: 'Remarks',
    },
    evaluation: {
      shipPosition: 'Position',
      monthAssessment: 'Monthly',
      quarterAssessment: 'Quarterly',
      yearAssessment: 'Annual',
      middleAssessment: 'Mid-term',
      assessmentType: 'Type of evaluation',
      ship: 'Ship',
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
  deploy: {
    disembarkReason: 'Reason for leaving',
    disembarkationDate: 'Date of leaving',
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
    outSourceCompany: 'Manning agent',
  },
  salaryInfo: {
    applicableShip: 'Applies to ship',
  },
  zs: {
    common: {
      allShipState: 'All statuses',
      notOverDue: 'Valid',
      overDue: 'Expired',
      birthday: 'Date of birth',
      dispatchCompany: 'Manning agent',
      stateOfTheInterview: 'Interview status',
    },
  },
} satisfies EnglishOf<typeof zh>

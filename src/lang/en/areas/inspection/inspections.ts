/*
 * Holds the English texts for internal, external and self-inspections, and for the notices,
 * reports and follow-up reports around them. Titles sit partly in insp.title and partly in
 * insp.supply, next to field labels. Wording that inspections share with defects is kept in
 * reports.ts, which fills other keys of the same insp groups.
 */
import type zh from '../../../zh/areas/inspection/inspections'
import type { EnglishOf } from '../../../keys'

/**
 * A plural names a list and a singular names one record: safetyInspectionNotice is "Inspection
 * notices" and safetyInspectionNoticeDetail is "Inspection notice". Four search hints read "Report
 * No. or author" under separate keys: placeHolder, safetyInspecNoticePla, safeInspectReportPla and
 * ownPlaceHolder. If what a search matches changes, check which of them belongs to it.
 */
export default {
  insp: {
    title: {
      insideInspection: 'Internal inspections',
      outsideInspection: 'External inspections',
      own: 'Self-inspections',
      ownDetail: 'Self-inspection report',
    },
    common: {
      placeHolder: 'Report No. or author',
      tabCheck: 'Items checked',
      checkResult: 'Result',
      checkDate: 'Date of inspection',
    },
    supply: {
      safetyInspectionNotice: 'Inspection notices',
      safetyInspectionNoticeDetail: 'Inspection notice',
      safetyInspecNoticePla: 'Report No. or author',
      safetyInspectionReport: 'Inspection reports',
      safetyInspectionReportDetail: 'Inspection report',
      safeInspectReportPla: 'Report No. or author',
      ownPlaceHolder: 'Report No. or author',
      outsideInspectionDetail: 'External inspection',
      followUpReport: 'Follow-up reports',
      followUpReportDetail: 'Follow-up report',
      groupLeader: 'Lead inspector',
      checkGroupLeader: 'Lead inspector',
      checkPeople: 'Inspection team',
      verificationInstructions: 'Verification',
      needFeedback: 'Feedback required',
      feedbackTime: 'Feedback date',
      feedbackMode: 'Feedback by',
      place: 'Place',
      leader: 'Led by',
      successor: 'Followed up by',
      datOfVisit: 'Date of visit',
      workContent: 'Work done',
      otherMatters: 'Other matters',
    },
    own: {
      defectNum: 'Defects',
      reporter: 'Reported by',
    },
    outside: {
      voyage: 'Voyage',
      defectNum: 'Defects',
      port: 'Port of call',
      numOfBoarding: 'People boarding',
      checkUser: 'Inspected by',
      receptionPersonnel: 'Received by',
      entourage: 'Accompanied by',
      prosecutorsRequest: "Inspector's requests",
    },
    visit: {
      portOfVisit: 'Port of inspection',
      visitorName: 'Inspected by',
    },
    defect: {
      correctiveRequirements: 'Correction required',
      executionPerson: 'Responsible',
    },
  },
} satisfies EnglishOf<typeof zh>

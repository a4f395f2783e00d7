import type zh from '../zh/crewManage'
import type { EnglishOf } from '../keys'

export default {
  option: {
    allStatus: 'All statuses',
  },
  bankNo: {
    accountTitle: 'Account name',
  },
  statistics: {
    totalNum: 'Total',
  },
  assessInfo: {
    allApplyPosition: 'All positions applied for',
    allProposedVessels: 'All proposed ships',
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
    statusAfter: 'Expired',
  },
  common: {
    statusAll: 'All seafarers',
    onShip: 'On board',
    outShip: 'Ashore',
  },
  evaluation: {
    monthAssessment: 'Monthly',
    quarterAssessment: 'Quarterly',
    yearAssessment: 'Annual',
    middleAssessment: 'Mid-term',
  },
  training: {
    trainingObject: 'Trainees',
  },
} satisfies EnglishOf<typeof zh>

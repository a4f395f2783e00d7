/*
 * Labels the operating incentive in English: the time and loading awards, and the voyages they are
 * assessed on.
 */
import type zh from '../../../../zh/areas/operation/plans/incentives'
import type { EnglishOf } from '../../../../keys'

/**
 * Loading, discharge and assessment repeat one set of four: standard, actual, delay and reason.
 * Their middle label is just "Actual", so it needs its group or neighbouring column to tell which
 * stage is meant.
 */
export default {
  operation: {
    OperationalRewardsInfo: 'Operating incentive',
    monthAssessed: 'Month assessed',
    timeAwardAmount: 'Time award',
    loadingAwardAmount: 'Loading award',
    voyagesAssessed: 'Voyages',
    awardSummary: 'Summary',
    loadingStandard: 'Loading standard',
    loadingActual: 'Actual',
    loadingDelay: 'Loading delay',
    loadingDelayReason: 'Reason for delay',
    dischargeStandard: 'Discharge standard',
    dischargeActual: 'Actual',
    dischargeDelay: 'Discharge delay',
    dischargeDelayReason: 'Reason for delay',
    assessmentStandard: 'Assessment standard',
    assessmentActual: 'Actual',
    assessmentDelay: 'Assessment delay',
    assessmentDelayReason: 'Reason for delay',
    safetyIndex: 'Safety index',
    voyageEvaluation: 'Voyage evaluation',
    timeAward: 'Time award',
    people: 'People',
    loadingAward: 'Loading award',
  },
} satisfies EnglishOf<typeof zh>

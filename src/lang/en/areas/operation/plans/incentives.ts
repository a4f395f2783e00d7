import type zh from '../../../../zh/areas/operation/plans/incentives'
import type { EnglishOf } from '../../../../keys'

export default {
  operation: {
    OperationalRewardsInfo: 'Operating incentive',
    OperationalRewards02: 'Month assessed',
    OperationalRewards03: 'Time award',
    OperationalRewards04: 'Loading award',
    OperationalRewards09: 'Voyages',
    OperationalRewards10: 'Summary',
    OperationalRewards13: 'Loading standard',
    OperationalRewards14: 'Actual',
    OperationalRewards15: 'Loading delay',
    OperationalRewards16: 'Reason for delay',
    OperationalRewards17: 'Discharge standard',
    OperationalRewards18: 'Actual',
    OperationalRewards19: 'Discharge delay',
    OperationalRewards20: 'Reason for delay',
    OperationalRewards21: 'Assessment standard',
    OperationalRewards22: 'Actual',
    OperationalRewards23: 'Assessment delay',
    OperationalRewards24: 'Reason for delay',
    OperationalRewards25: 'Safety index',
    OperationalRewards26: 'Voyage evaluation',
    OperationalRewards27: 'Time award',
    OperationalRewards29: 'People',
    OperationalRewards31: 'Loading award',
  },
} satisfies EnglishOf<typeof zh>

/*
 * Supplies English labels for crew statistics, covering manpower, departures with their reasons,
 * and job transfers, with the shape checked against the Chinese module's type.
 */
import type zh from '../../../zh/areas/crew/statistics'
import type { EnglishOf } from '../../../keys'

export default {
  crew: {
    statisticalAnalysis: {
      manpowerStatistics: 'Manpower',
      disembarkedCrewStatistics: 'Seafarers who left',
      disembarkationReasonsStatistics: 'Reasons for leaving',
      jobTransferStatistics: 'Job transfers',
      placeHolder: 'Name of the seafarer',
      onShipNum: 'Embarked',
      downShipNum: 'Left',
      promotionNum: 'Promoted',
    },
  },
} satisfies EnglishOf<typeof zh>

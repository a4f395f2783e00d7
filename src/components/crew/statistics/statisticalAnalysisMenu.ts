import { menu } from '@/shared/menus/menu'

export const statisticalAnalysisMenu = menu({
  title: 'route.statisticalAnalysis',
  cells: [
    ['crew.statisticalAnalysis.manpowerStatistics', 'manpowerStatistics', 'HumanStatistics-Review'],
    [
      'crew.statisticalAnalysis.disembarkedCrewStatistics',
      'disembarkedCrewStatistics',
      'DisembarkationStatistics-Review',
    ],
    [
      'crew.statisticalAnalysis.disembarkationReasonsStatistics',
      'downShipReasonStatistics',
      'CrewTurnoverDetail-Review',
    ],
    ['crew.statisticalAnalysis.jobTransferStatistics', 'jobTransferStatistics', 'CrewTurnoverDetailGroupDuty-Review'],
  ],
})

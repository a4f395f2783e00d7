/*
 * Describes the menu that leads to the four crew statistics, each cell with its title, its target
 * and its own key.
 */
import { menu } from '@/shared/menus/menu'

/**
 * Titles and targets are matched by hand: the cell for disembarkation reasons opens
 * 'downShipReasonStatistics', which can't be derived from its title.
 */
export const statisticalAnalysisMenu = menu({
  title: 'route.statisticalAnalysis',
  cells: [
    { title: 'crew.statisticalAnalysis.manpowerStatistics', opens: 'manpowerStatistics', key: 'HumanStatistics-Review' },
    {
      title: 'crew.statisticalAnalysis.disembarkedCrewStatistics',
      opens: 'disembarkedCrewStatistics',
      key: 'DisembarkationStatistics-Review',
    },
    {
      title: 'crew.statisticalAnalysis.disembarkationReasonsStatistics',
      opens: 'downShipReasonStatistics',
      key: 'CrewTurnoverDetail-Review',
    },
    {
      title: 'crew.statisticalAnalysis.jobTransferStatistics',
      opens: 'jobTransferStatistics',
      key: 'CrewTurnoverDetailGroupDuty-Review',
    },
  ],
})

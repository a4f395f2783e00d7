import { operationVoyageDataStatisticsGetPage } from '@/api/operation/plans'
import { raw } from '@/shared/cells/values'
import { figuresTable } from '@/shared/figures/figuresTable'
import { voyageFilters } from './filters'
import VoyagePorts from './VoyagePorts.vue'

/** The ports of each voyage. */
export const StatisticsOfPortCharges = figuresTable({
  title: 'operation.StatisticsOfPortCharges',
  fetchPage: operationVoyageDataStatisticsGetPage,
  filters: voyageFilters,
  panels: [{ title: ['operation.PortCommission01', raw('voyageNum')], sections: [{ component: VoyagePorts }] }],
})

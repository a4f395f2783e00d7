import { coastalRefineryGetPage, coastalRefineryGetStatistics } from '@/api/customers'
import CoastalTotals from './CoastalTotals.vue'
import { customerList } from './customerList'

export const CoastalRefinery = customerList({
  title: 'route.coastalRefinery',
  placeholder: 'zs.common.customerInformationSearch05',
  page: coastalRefineryGetPage,
  totals: coastalRefineryGetStatistics,
  name: ['customerInformation.RefineryOffice', 'office'],
  fields: [
    ['customerInformation.region', 'area'],
    ['customerInformation.ProcessingCapacity', 'refineryAbility'],
    ['customerInformation.ExpansionAddition', 'expansionRefinery'],
    ['customerInformation.remarks', 'remarks'],
  ],
  below: CoastalTotals,
  opens: 'CoastalRefineryInfo',
})

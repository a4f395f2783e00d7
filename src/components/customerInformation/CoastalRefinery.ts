import { coastalRefineryGetDetail, coastalRefineryGetPage, coastalRefineryGetStatistics } from '@/api/customers'
import { asSent } from '@/shared/cells/values'
import { search } from '@/shared/lists/filters'
import { textBlock } from '@/shared/records/sections'
import CoastalTotals from './CoastalTotals.vue'
import { customerCard, customerList } from './customerList'
import { customerRecord, particulars } from './customerRecord'

export const CoastalRefinery = customerList({
  title: 'route.coastalRefinery',
  page: coastalRefineryGetPage,
  totals: coastalRefineryGetStatistics,
  filters: [search('zs.common.customerInformationSearch05')],
  card: customerCard(
    ['customerInformation.RefineryOffice', 'office'],
    [
      ['customerInformation.region', 'area'],
      ['customerInformation.ProcessingCapacity', 'refineryAbility'],
      ['customerInformation.ExpansionAddition', 'expansionRefinery'],
      ['customerInformation.remarks', 'remarks'],
    ],
  ),
  below: CoastalTotals,
  opens: 'CoastalRefineryInfo',
})

export const CoastalRefineryInfo = customerRecord({
  title: 'route.coastalRefineryInfo',
  record: coastalRefineryGetDetail,
  tabs: [
    particulars(
      [
        ['customerInformation.RefineryOffice', 'office'],
        ['customerInformation.region', 'area'],
        ['customerInformation.ProcessingCapacity', 'refineryAbility'],
        ['customerInformation.ExpansionAddition', 'expansionRefinery'],
      ],
      [],
    ),
    { title: 'customerInformation.remarks', sections: [textBlock(asSent('remarks'))] },
  ],
})

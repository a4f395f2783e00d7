import { aviationCoalRouteGetPage, cargoOwnerOptions } from '@/api/settlement'
import { asSent } from '@/shared/cells/values'
import { menu } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import PortPairRates from './PortPairRates.vue'

/** What each cargo owner pays for carrying jet fuel from port to port. */
export const AviationCoalRoute = recordList({
  title: 'route.aviationCoalRate',
  page: aviationCoalRouteGetPage,
  query: { compId: '', vesselDeptId: '', statusId: '', typeId: '' },
  // The server takes the owner under this name.
  filters: [menu('years', cargoOwnerOptions, { title: 'settlementManagement.CargoOwner', renewed: true })],
  card: {
    title: ['settlementManagement.table63', asSent('shipperShortName')],
    lines: [['settlementManagement.CargoOwner', asSent('shipperName')]],
    more: PortPairRates,
  },
  followUps: () => true,
})

import { aviationCoalRouteGetPage, cargoOwnerOptions } from '@/api/settlement'
import { cardBlocks } from '@/shared/cells/cardBlocks'
import { asSent } from '@/shared/cells/values'
import { menu } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'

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
    more: cardBlocks(
      'detailList',
      [
        [
          ['settlementManagement.table17', asSent('loadingPort')],
          ['settlementManagement.table18', asSent('dischargePort')],
        ],
        [
          ['settlementManagement.table64', asSent('domesticTrade')],
          ['settlementManagement.table65', asSent('bonded')],
        ],
        [
          ['settlementManagement.table66', asSent('domesticTradeExceed')],
          ['settlementManagement.table67', asSent('bondedExceed')],
        ],
      ],
      { colon: ': ' },
    ),
  },
  followUps: () => true,
})

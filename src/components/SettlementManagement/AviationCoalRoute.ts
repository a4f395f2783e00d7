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
  filters: [menu('years', cargoOwnerOptions, { title: 'word.cargoOwner', renewed: true })],
  card: {
    title: ['settlementManagement.ownersShortName', asSent('shipperShortName')],
    lines: [['word.cargoOwner', asSent('shipperName')]],
    more: cardBlocks(
      'detailList',
      [
        [
          ['word.loadingPort', asSent('loadingPort')],
          ['word.dischargePort', asSent('dischargePort')],
        ],
        [
          ['settlementManagement.domesticTrade', asSent('domesticTrade')],
          ['settlementManagement.bonded', asSent('bonded')],
        ],
        [
          ['settlementManagement.domesticExcess', asSent('domesticTradeExceed')],
          ['settlementManagement.bondedExcess', asSent('bondedExceed')],
        ],
      ],
      { colon: ': ' },
    ),
  },
  followUps: () => true,
})

import { aviationCoalRouteGetPage, cargoOwnerOptions } from '@/api/settlement'
import { cardBlocks } from '@/shared/cells/cardBlocks'
import { beside } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { menu } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'

/** The cargo owners' freight rates for jet fuel, by route. */
export const AviationCoalRoute = recordList({
  title: 'route.aviationCoalRate',
  fetchPage: aviationCoalRouteGetPage,
  query: { compId: '', vesselDeptId: '', statusId: '', typeId: '' },
  // The server expects the cargo owner in the field `years`.
  filters: [menu('years', cargoOwnerOptions, { title: 'settlementManagement.CargoOwner', reloadOnReturn: true })],
  card: {
    title: ['settlementManagement.table63', raw('shipperShortName')],
    lines: [['settlementManagement.CargoOwner', raw('shipperName')]],
    more: cardBlocks(
      'detailList',
      [
        beside(
          ['settlementManagement.table17', raw('loadingPort')],
          ['settlementManagement.table18', raw('dischargePort')],
        ),
        beside(['settlementManagement.table64', raw('domesticTrade')], ['settlementManagement.table65', raw('bonded')]),
        beside(
          ['settlementManagement.table66', raw('domesticTradeExceed')],
          ['settlementManagement.table67', raw('bondedExceed')],
        ),
      ],
      { colon: ': ' },
    ),
  },
  followUps: 'always',
})

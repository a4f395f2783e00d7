import { h } from 'vue'
import { operationDynamicStatisticsInfoGetPageByCondition } from '@/api/operation/dispatch'
import { asSent } from '@/shared/cells/values'
import { figuresTable } from '@/shared/figures/figuresTable'
import { allAtOnce } from '@/shared/lists/allAtOnce'
import type { RecordListState } from '@/shared/lists/useRecordList'
import { grid } from '@/shared/records/sections'
import RangeBar from './RangeBar.vue'
import StatusFlag from './StatusFlag.vue'

const days = { start: 'operationDateStart', end: 'operationDateEnd' }

/** What the fleet loaded and discharged, day by day. */
export const operationStatistics = figuresTable({
  title: 'operation.operationStatistics',
  page: allAtOnce(operationDynamicStatisticsInfoGetPageByCondition),
  query: { compId: undefined, [days.start]: '', [days.end]: '' },
  above: ({ list }: { list: RecordListState }) => h(RangeBar, { list, ...days }),
  panels: [
    {
      title: 'operationDate',
      more: StatusFlag,
      sections: [
        grid([
          ['operation.jetFuelShipsLoading', asSent('loadingVesselNum')],
          ['operation.jetFuelLoaded', asSent('shippingLoad')],
          ['operation.productTankersLoading', asSent('oilLoadingVesselNum')],
          ['operation.oilProductsLoaded', asSent('productOilTanker')],
          ['operation.shipsLoading', asSent('totalLoadingTimes')],
          ['operation.totalLoaded', asSent('totalShipmentVolume')],
          ['operation.jetFuelShipsDischarging', asSent('unloadingVesselNum')],
          ['operation.jetFuelDischarged', asSent('aviationCoalShip')],
          ['operation.productTankersDischarging', asSent('oilUnloadingVesselNum')],
          ['operation.oilProductsDischarged', asSent('cargoVolumeProduct')],
          ['operation.shipsDischarging', asSent('totalUnloadingNumber')],
          ['operation.totalDischarged', asSent('totalShipDischarge')],
        ]),
      ],
    },
  ],
  open: 2,
  followUps: () => true,
  comesBack: 'unchanged',
})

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
          ['operation.lable01', asSent('loadingVesselNum')],
          ['operation.lable02', asSent('shippingLoad')],
          ['operation.lable03', asSent('oilLoadingVesselNum')],
          ['operation.lable04', asSent('productOilTanker')],
          ['operation.lable05', asSent('totalLoadingTimes')],
          ['operation.lable06', asSent('totalShipmentVolume')],
          ['operation.lable07', asSent('unloadingVesselNum')],
          ['operation.lable08', asSent('aviationCoalShip')],
          ['operation.lable09', asSent('oilUnloadingVesselNum')],
          ['operation.lable10', asSent('cargoVolumeProduct')],
          ['operation.lable11', asSent('totalUnloadingNumber')],
          ['operation.lable12', asSent('totalShipDischarge')],
        ]),
      ],
    },
  ],
  open: 2,
  followUps: () => true,
  comesBack: 'unchanged',
})

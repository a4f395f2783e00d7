/*
 * Builds the screen of daily loading and discharge figures. The range bar above the panels works
 * on the same list that `fetchPage` fills, so new dates lead to a new request and new panels. The
 * figures arrive ready-made, totals included; nothing is added up here.
 */
import { h } from 'vue'
import { operationDynamicStatisticsInfoGetPageByCondition } from '@/api/operation/dispatch'
import { raw } from '@/shared/cells/values'
import { figuresTable } from '@/shared/figures/figuresTable'
import { unpaged } from '@/shared/lists/unpaged'
import type { RecordListState } from '@/shared/lists/useRecordList'
import { grid } from '@/shared/records/sections'
import RangeBar from './RangeBar.vue'
import StatusFlag from './StatusFlag.vue'

/**
 * The names of the two date parameters, kept in one place because the query and the range bar must
 * agree on them. If they differed, a picked date would not reach the parameter that the query
 * starts with.
 */
const days = { start: 'operationDateStart', end: 'operationDateEnd' }

/** What the fleet loaded and discharged, day by day. */
export const operationStatistics = figuresTable({
  title: 'operation.operationStatistics',
  fetchPage: unpaged(operationDynamicStatisticsInfoGetPageByCondition),
  query: { compId: undefined, [days.start]: '', [days.end]: '' },
  // Spreading `days` passes `start` and `end` as props next to the list.
  above: ({ list }: { list: RecordListState }) => h(RangeBar, { list, ...days }),
  panels: [
    {
      title: 'operationDate',
      more: StatusFlag,
      sections: [
        grid([
          ['operation.lable01', raw('loadingVesselNum')],
          ['operation.lable02', raw('shippingLoad')],
          ['operation.lable03', raw('oilLoadingVesselNum')],
          ['operation.lable04', raw('productOilTanker')],
          ['operation.lable05', raw('totalLoadingTimes')],
          ['operation.lable06', raw('totalShipmentVolume')],
          ['operation.lable07', raw('unloadingVesselNum')],
          ['operation.lable08', raw('aviationCoalShip')],
          ['operation.lable09', raw('oilUnloadingVesselNum')],
          ['operation.lable10', raw('cargoVolumeProduct')],
          ['operation.lable11', raw('totalUnloadingNumber')],
          ['operation.lable12', raw('totalShipDischarge')],
        ]),
      ],
    },
  ],
  open: 2,
  followUps: 'always',
  staysOffline: true,
})

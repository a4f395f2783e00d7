/*
 * Builds the table of ships with a date bar above the cards and the total capacity below them. The
 * total is computed from the rows that the list holds at the moment, so it follows each reload and
 * has no request of its own.
 */
import { h } from 'vue'
import type { Data } from '@/api/call'
import { operationShipDynamicInfoGetPageByCondition } from '@/api/operation/dispatch'
import { beside } from '@/shared/cells/lines'
import { unpaged, asFirstPage } from '@/shared/lists/unpaged'
import { listTotals } from '@/shared/lists/listTotals'
import { recordList } from '@/shared/lists/recordList'
import type { RecordListState } from '@/shared/lists/useRecordList'
import { sum } from '@/utils/numbers'
import RangeBar from './RangeBar.vue'
import StatusFlag from './StatusFlag.vue'

/** The server may send a capacity as a text such as "5,000". */
const numberIn = (text: unknown) => parseFloat(String(text).replaceAll(',', '')) || 0
/**
 * "5,000", 1250.5 and a missing capacity give 5000 + 1250.5 + 0 = 6250.5. Without ships the result
 * is an empty text, so that a failed or empty load doesn't look like a fleet with no capacity.
 */
const capacityOf = (ships: Data) =>
  ships.length ? sum(ships.map(({ cargoCapacity }: Data) => numberIn(cargoCapacity))) : ''

/** What each ship is doing now, and what the fleet can carry. */
export const shipDynamicTable = recordList({
  title: 'operation.shipDynamicTable',
  fetchPage: unpaged(asFirstPage(operationShipDynamicInfoGetPageByCondition)),
  query: {
    orderColunm: '',
    order: '',
    vesselId: '',
    beginDate: '',
    endDate: '',
    statusFlag: '',
    statusType: '1',
    oilNameId: '',
  },
  // The bar gets a start field and no end field, so it works with `beginDate` alone.
  above: ({ list }: { list: RecordListState }) => h(RangeBar, { list, start: 'beginDate' }),
  card: {
    title: 'vesselName',
    lines: [
      ['operation.voyageNumber', 'voyageNo'],
      beside(['operation.PortRev', 'startPort'], ['operation.loadingPort', 'loadingPort']),
      beside(['operation.PortDischarge', 'dischargePort'], ['operation.cargoCapacity', 'cargoCapacity']),
      ['operation.descriptionGoods', 'goodsName'],
      ['operation.shipDynamics', 'shipDynamic'],
    ],
    more: StatusFlag,
  },
  below: listTotals([['operation.totalCargoCapacity', capacityOf]], { sums: ({ list }) => list.rows }),
})

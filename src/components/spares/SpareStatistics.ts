import { h } from 'vue'
import type { Call, Data } from '@/api/call'
import {
  materialStatisticsGetPage,
  materialStatisticsGetTotal,
  spareStatisticsGetPage,
  spareStatisticsGetTotal,
} from '@/api/stores'
import type { MessageKey } from '@/lang'
import { departments, search, type Filter, type Query } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import type { RecordListState } from '@/shared/lists/useRecordList'
import type { Cell } from '@/shared/records/lines'
import { asSent } from '@/shared/records/values'
import ValueGrid from '@/shared/records/ValueGrid.vue'
import { formatDate } from '@/utils/dateFormat'
import { dates } from './bills'
import { devices, materialTypes, ship } from './trees'

const sums: Cell[] = [
  ['bj.statistics.beginningTotal', asSent('beginQuantity')],
  ['bj.statistics.inStoreTotal', asSent('instoreQuantity')],
  ['bj.statistics.outStoreTotal', asSent('outstoreQuantity')],
  ['bj.statistics.balanceTotal', asSent('endQuantity')],
]

/** What all items that the filters leave come to. */
const StoreTotals = ({ list }: { list: RecordListState }) =>
  (list.totals.value ?? []).map((record: Data) => h(ValueGrid, { record, cells: sums }))

const thisMonth = () => ({
  startDate: formatDate(new Date(), 'yyyy-MM-01'),
  endDate: formatDate(new Date(), 'yyyy-MM-dd'),
})

interface Statistics {
  title: MessageKey
  placeholder: MessageKey
  page: Call
  totals: Call
  query?: Query
  tree: Filter
  /** What the reset leaves of the period; by default nothing, which means all dates. */
  afterReset?: () => Query
  item: string
}

const statistics = ({ title, placeholder, page, totals, query, tree, afterReset, item }: Statistics) =>
  recordList({
    title,
    page,
    totals,
    query: { compId: '', ...query },
    filters: [
      search(placeholder),
      ship,
      tree,
      departments('ma.department'),
      dates('startDate', 'endDate', 'ma.date', { start: thisMonth, afterReset }),
    ],
    above: StoreTotals,
    card: {
      title: item,
      colon: '：',
      lines: [
        ['cg.cgsparedetail.specification1', 'specification'],
        [
          ['sparesSupplement.delivery.systemNumber', 'systemCode'],
          ['bj.statisticsList.company', 'measurementUnit'],
        ],
        [
          ['bj.statisticsList.openingQuantity', asSent('beginQuantity')],
          ['bj.deviceManual.storageQuantity', asSent('instoreQuantity')],
        ],
        [
          ['bj.deviceManual.outStoreQuantity', asSent('outstoreQuantity')],
          ['bj.statisticsList.balanceQuantity', asSent('endQuantity')],
        ],
      ],
    },
  })

/** How a ship's stock moved in a period. */
export const SpareStatistics = statistics({
  title: 'bj.deviceManual.sparePartsInventoryStatistics',
  placeholder: 'bj.deviceManual.deviceAnalysis',
  page: spareStatisticsGetPage,
  totals: spareStatisticsGetTotal,
  query: { parentDeviceId: '' },
  tree: devices,
  item: 'spName',
})

export const MaterialStatistics = statistics({
  title: 'ma.maInventoryStatistics',
  placeholder: 'ma.materialAnalysis',
  page: materialStatisticsGetPage,
  totals: materialStatisticsGetTotal,
  tree: materialTypes(['maTypeId', 'deviceId']),
  afterReset: thisMonth,
  item: 'materialName',
})

/*
 * Builds the two statistics screens, which show how the stock of spare parts or materials changed
 * over a period. One function describes both lists, and a block of totals stands above the rows.
 * The filters write the period into the query, which the totals read again to put the days in
 * their labels. Both screens open with the current month, but a reset leads them to different
 * periods.
 */
import { h } from 'vue'
import { listOf, type Call } from '@/api/call'
import {
  materialStatisticsGetPage,
  materialStatisticsGetTotal,
  spareStatisticsGetPage,
  spareStatisticsGetTotal,
} from '@/api/stores'
import { t, type MessageKey } from '@/lang'
import { beside, type Cell, type CustomLabel } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { dateRange, departments, search, type Filter, type Query } from '@/shared/lists/filters'
import type { RecordListState } from '@/shared/lists/useRecordList'
import ValueGrid from '@/shared/records/ValueGrid.vue'
import { formatDate } from '@/utils/dateFormat'
import { today } from '@/utils/today'
import { storeList } from './bills'
import { devices, materialTypes, oneShip } from './trees'

/** Adds the day to the label of a stock, because only the filters show the period. An open period has no such day. */
const onDay = (label: MessageKey, day: unknown): CustomLabel => ({ label: () => `${t(label)} ${day}` })

/** The totals of all items that match the filters. */
const StoreTotals = ({ list: { query, totals } }: { list: RecordListState }) => {
  // The cells are made anew whenever the component renders, because two labels contain days from
  // the current query. With a startDate of 2024-05-01, the first label is its translated text
  // followed by a space and 2024-05-01. A constant outside the component couldn't follow the
  // filters.
  const cells: Cell[] = [
    [onDay('bj.statistics.beginningTotal', query.startDate), raw('beginQuantity')],
    ['bj.statistics.inStoreTotal', raw('instoreQuantity')],
    ['bj.statistics.outStoreTotal', raw('outstoreQuantity')],
    [onDay('bj.statistics.balanceTotal', query.endDate), raw('endQuantity')],
  ]
  // Draws one grid for each record that listOf yields. An empty list draws nothing, so the space
  // above the rows stays free.
  return listOf(totals.value).map((record) => h(ValueGrid, { record, cells }))
}

/**
 * A function and not a constant, so that the day is read when the filter asks for it and not once
 * at loading. The 01 in the pattern is literal: on 17 May 2024 it gives 2024-05-01 to 2024-05-17.
 * The period ends today and not at the end of the month.
 */
const thisMonth = () => ({
  startDate: formatDate(today(), 'yyyy-MM-01'),
  endDate: formatDate(today(), 'yyyy-MM-dd'),
})

/**
 * What differs between the two statistics. The fields of the quantities have the same names in
 * both answers, so they're fixed in statistics.
 */
interface Statistics {
  title: MessageKey
  placeholder: MessageKey
  fetchPage: Call
  /**
   * Fetches the sums that StoreTotals shows above the rows.
   */
  totals: Call
  /**
   * Further entries for the query. They're spread after compId, so an entry with that name would
   * replace the empty one.
   */
  query?: Query
  tree: Filter
  /** The period after a reset; by default none, which means all dates. */
  resetTo?: () => Query
  /**
   * Name of the row's field that serves as the title of the card.
   */
  item: string
}

/**
 * Leaving out query is fine, since spreading undefined adds nothing. The initial period is the
 * same for both screens, while resetTo is passed on even when it's undefined.
 */
const statistics = ({ title, placeholder, fetchPage, totals, query, tree, resetTo, item }: Statistics) =>
  storeList({
    title,
    fetchPage,
    totals,
    query: { compId: '', ...query },
    filters: [
      search(placeholder),
      oneShip,
      tree,
      departments('ma.department'),
      dateRange('startDate', 'endDate', 'ma.date', { initial: thisMonth, resetTo }),
    ],
    above: StoreTotals,
    card: {
      title: item,
      lines: [
        ['cg.cgsparedetail.specification1', 'specification'],
        beside(
          ['sparesSupplement.delivery.systemNumber', 'systemCode'],
          ['bj.statisticsList.company', 'measurementUnit'],
        ),
        beside(
          ['bj.statisticsList.openingQuantity', raw('beginQuantity')],
          ['bj.deviceManual.storageQuantity', raw('instoreQuantity')],
        ),
        beside(
          ['bj.deviceManual.outStoreQuantity', raw('outstoreQuantity')],
          ['bj.statisticsList.balanceQuantity', raw('endQuantity')],
        ),
      ],
    },
  })

/** The movements of a ship's stock in a period. */
export const SpareStatistics = statistics({
  title: 'bj.deviceManual.sparePartsInventoryStatistics',
  placeholder: 'bj.deviceManual.deviceAnalysis',
  fetchPage: spareStatisticsGetPage,
  totals: spareStatisticsGetTotal,
  query: { parentDeviceId: '' },
  tree: devices,
  item: 'spName',
})

/**
 * Passes thisMonth as resetTo too, so a reset returns to the current month, whereas the spare
 * parts screen then covers all dates.
 */
export const MaterialStatistics = statistics({
  title: 'ma.maInventoryStatistics',
  placeholder: 'ma.materialAnalysis',
  fetchPage: materialStatisticsGetPage,
  totals: materialStatisticsGetTotal,
  tree: materialTypes(['maTypeId', 'deviceId']),
  resetTo: thisMonth,
  item: 'materialName',
})

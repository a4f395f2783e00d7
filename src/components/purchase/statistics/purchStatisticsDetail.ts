/*
 * Lists purchased goods under the heading of their group, with filters and with the totals of the
 * whole result below. The server returns groups with their purchases nested inside. fetchGroups
 * copies the overall totals onto each group, the list flattens groups and purchases into one run
 * of cards, and the card component picks the layout for each. The footer reads the totals back
 * from the last loaded group.
 */
import { h } from 'vue'
import { listOf, type Call, type Data } from '@/api/call'
import {
  navigationTypeOptions,
  purchaseStatisticsCostGetSummaryStatistics,
  supplyDeviceTypeOptions,
  supplyMaterielTypeOptions,
} from '@/api/purchase'
import { shipOptions } from '@/api/shared'
import { t } from '@/lang'
import type { Card } from '@/shared/cells/card'
import { beside } from '@/shared/cells/lines'
import RecordCard from '@/shared/cells/RecordCard.vue'
import { chips, dateRange, firstShip, menu } from '@/shared/lists/filters'
import { listTotals } from '@/shared/lists/listTotals'
import { recordList } from '@/shared/lists/recordList'
import type { PageResult } from '@/utils/request'
import { spareParts } from '../chains'

/** Each response contains the totals of all pages. They are copied to its rows, where `listTotals` reads them. */
const fetchGroups: Call<PageResult> = async (query) => {
  const { data } = await purchaseStatisticsCostGetSummaryStatistics(query)
  // Each group carries the same info, so the footer can take it from whichever row is last. A
  // response without groups leaves no row to hold the totals, and the footer then gets undefined.
  return {
    data: {
      records: listOf(data?.list).map((group) => ({ ...group, info: data.info })),
      total: data?.total ?? 0,
    },
  }
}

const kinds = () => [
  { text: t('common.all'), value: 'all' },
  { text: t('cg.spType'), value: 'SPAREPART' },
  { text: t('cg.maType'), value: 'MATERIAL' },
  { text: t('cg.naviType'), value: 'NAVIGATION' },
]

/**
 * The title and the colon come after the spread, so they replace those of the spare parts heading
 * and the rest of it is kept.
 */
const heading: Card = { ...spareParts.heading, title: ['cg.sparePurchase.deviceName', 'spMaTypeName'], colon: '：' }

const purchased: Card = {
  title: 'name',
  colon: '：',
  lines: [
    ['cg.systemMaterialCode', 'systemCode'],
    ['cg.applyShip', 'vesselName'],
    beside(
      ['bj.deviceManual.storageQuantity', 'inStoreQuantity'],
      ['cg.sparePurchase.measurementUnit', 'measurementUnitName'],
    ),
    beside(['cg.naviPurchase.price', 'bargainPrice'], ['cg.oilPurchase.subtotal', 'purchaseCost']),
    beside(['cg.cgPeople', 'makeUserName'], ['cg.purchaseHistory.purDate', 'makeDate']),
    ['cg.supplier.supplier', 'vendorName'],
  ],
}

/** All purchased goods, grouped by device or by type. */
export const purchStatisticsDetail = recordList({
  title: 'cg.purchasingStatisticsDetail',
  fetchPage: fetchGroups,
  query: { searchKeyword: '', orderColunm: '', order: '' },
  filters: [
    firstShip(shipOptions),
    menu('billType', kinds, { initial: () => 'all' }),
    chips('spTypeId', 'route.deviceSort', supplyDeviceTypeOptions),
    chips('maTypeId', 'route.materialClass', supplyMaterielTypeOptions),
    chips('mcTypeId', 'route.navigationClassifyList', navigationTypeOptions),
    dateRange('startDate', 'endDate'),
  ],
  // Puts each group directly before its own purchases: a group with two children becomes three
  // cards. Groups without children still get their heading.
  cards: (rows) => rows.flatMap((group) => [group, ...(group.children ?? [])]),
  // The test is for the key, not its content, so a group whose children are null or empty is still
  // drawn as a heading. A purchase must not have a key of that name, or it would be drawn as one
  // too.
  cardComponent: ({ record }: { record: Data }) =>
    'children' in record
      ? h(RecordCard, { record, card: heading, style: { background: 'var(--pale)' } })
      : h(RecordCard, { record, card: purchased }),
  below: listTotals(
    [
      ['cg.totalPurchaseNum', 'amount'],
      ['cg.totalPurchaseMoney', 'money'],
    ],
    { sums: ({ list }) => list.rows.at(-1)?.info },
  ),
})

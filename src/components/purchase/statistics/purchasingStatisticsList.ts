import { listOf, type Call, type Data } from '@/api/call'
import { purchaseStatisticsCostGetPageBy } from '@/api/purchase'
import { language, t } from '@/lang'
import { unpaged } from '@/shared/lists/unpaged'
import { recordList } from '@/shared/lists/recordList'
import { costInYuan } from './costs'
import { takeSelection, yearAndShip } from './yearAndShip'

/** The year's total and the costs of each kind of purchase. Each row keeps the query, because `monthsOf` needs it. */
const costsOfYear: Call = async (query) => {
  const { data } = await purchaseStatisticsCostGetPageBy(query)
  const total = listOf(data?.total).slice(0, 1).map((row) => ({ ...row, isTotal: true }))
  return { data: [...total, ...listOf(data?.list)].map((row) => ({ ...row, query })) }
}

const kindOf = (row: Data) => (language() === 'en' ? (row.billTypeEn ?? '') : row.billType || undefined)

/** The purchase costs of a year. */
export const purchasingStatisticsList = recordList(() => ({
  title: 'cg.yearPurchasingStatistics',
  fetchPage: unpaged(costsOfYear),
  filters: yearAndShip(takeSelection()),
  card: {
    mark: ({ isTotal }) =>
      isTotal
        ? { icon: 'balance-list-o', color: '#1766c2', meaning: t('cg.cgsmadetail.total') }
        : { icon: 'shopping-cart-o', color: '#a4620b', meaning: t('cg.oilPurchase.subtotal') },
    title: (row) => (row.isTotal ? t('cg.cgsmadetail.totalAmountLower') : kindOf(row)),
    lines: [['cg.cgsmadetail.total', costInYuan]],
    buttons: [{ text: () => t('cg.viewDetails'), tap: monthsOf }],
  },
  opens: monthsOf,
  // The list is not kept: on the way back, it starts with the year and the ship that were chosen on the other screen.
  followUps: [],
}))

function monthsOf({ query, isTotal, billType }: Data) {
  return { name: 'purchasingStatisticsDetail', query: { ...query, total: String(!!isTotal), billType } } as const
}

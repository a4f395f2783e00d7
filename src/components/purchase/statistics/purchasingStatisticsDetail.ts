import type { Call, Data } from '@/api/call'
import { purchaseStatisticsCostGetPageBy } from '@/api/purchase'
import { t } from '@/lang'
import type { Cell } from '@/shared/cells/lines'
import { money } from '@/shared/cells/values'
import { figuresTable } from '@/shared/figures/figuresTable'
import { unpaged } from '@/shared/lists/unpaged'
import type { Query } from '@/shared/lists/filters'
import { grid } from '@/shared/records/sections'
import { monthName } from '@/utils/dateFormat'
import { costInYuan } from './costs'
import { saveSelection, yearAndShip } from './yearAndShip'

const months = [
  'oneMonth',
  'twoMonth',
  'threeMonth',
  'fourMonth',
  'fiveMonth',
  'sixMonth',
  'sevenMonth',
  'eightMonth',
  'nineMonth',
  'tenMonth',
  'elevenMonth',
  'twelveMonth',
].map((field, index): Cell => [{ label: () => `${monthName(index + 1)} ${t('cg.month')}` }, money(field)])

/** The monthly costs of a year, for all purchases or for one kind. */
export const purchasingStatisticsDetail = figuresTable((address) => {
  const isTotal = address.total === 'true'
  // Look for the kind by name: for another year or ship, its row can be missing or at another position.
  const costs: Call = async (query) => {
    saveSelection(query as Query)
    const { data } = await purchaseStatisticsCostGetPageBy(query)
    const row = isTotal ? data?.total?.[0] : data?.list?.find(({ billType }: Data) => billType === address.billType)
    return { data: [row ?? {}] }
  }
  return {
    title: 'cg.yearPurchasingStatistics',
    fetchPage: unpaged(costs),
    filters: yearAndShip(address),
    panels: [
      {
        title: () => (isTotal ? t('cg.cgsmadetail.totalAmountLower') : address.billType),
        aside: ['cg.cgsmadetail.total', costInYuan],
        sections: [grid(months)],
      },
    ],
    open: 1,
  }
})

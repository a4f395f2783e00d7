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

/** The months of a year, for all purchases or for one kind. */
export const purchasingStatisticsDetail = figuresTable((asked) => {
  const ofAll = asked.total === 'true'
  // In another year, or on another ship, there may be no purchases of this kind, or in another place.
  const costs: Call = async (query) => {
    saveSelection(query as Query)
    const { data } = await purchaseStatisticsCostGetPageBy(query)
    const found = ofAll ? data?.total?.[0] : data?.list?.find(({ billType }: Data) => billType === asked.billType)
    return { data: [found ?? {}] }
  }
  return {
    title: 'cg.yearPurchasingStatistics',
    fetchPage: unpaged(costs),
    filters: yearAndShip(asked),
    panels: [
      {
        title: () => (ofAll ? t('cg.cgsmadetail.totalAmountLower') : asked.billType),
        aside: ['cg.cgsmadetail.total', costInYuan],
        sections: [grid(months)],
      },
    ],
    open: 1,
  }
})

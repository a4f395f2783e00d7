/*
 * Shows coastal refineries as a searchable list with totals below it, and a detail screen. The
 * totals come from a call of their own, not from adding up the loaded cards.
 */
import type { Data } from '@/api/call'
import { coastalRefineryGetDetail, coastalRefineryGetPage, coastalRefineryGetStatistics } from '@/api/customers'
import { t } from '@/lang'
import { raw } from '@/shared/cells/values'
import { search } from '@/shared/lists/filters'
import { listTotals } from '@/shared/lists/listTotals'
import { textBlock } from '@/shared/records/sections'
import { customerCard, customerList } from './customerList'
import { customerRecord, particulars } from './customerRecord'

/**
 * Takes the field first and the totals later, so it can serve as a cell value. A missing total
 * leaves just the unit, while a total of 0 is shown as 0, because `??` only replaces null and
 * undefined.
 */
const tons = (field: string) => (totals: Data) => `${totals[field] ?? ''} ${t('customerInformation.tjFont04')}`

/**
 * The fields in `below` belong to the answer of `coastalRefineryGetStatistics`, and those in
 * `card` to the rows of a page, so the two sets of names change independently.
 */
export const CoastalRefinery = customerList({
  title: 'route.coastalRefinery',
  fetchPage: coastalRefineryGetPage,
  totals: coastalRefineryGetStatistics,
  filters: [search('zs.common.customerInformationSearch05')],
  card: customerCard(
    ['customerInformation.RefineryOffice', 'office'],
    [
      ['customerInformation.region', 'area'],
      ['customerInformation.ProcessingCapacity', 'refineryAbility'],
      ['customerInformation.ExpansionAddition', 'expansionRefinery'],
      ['customerInformation.remarks', 'remarks'],
    ],
  ),
  below: listTotals(
    [
      ['customerInformation.tjFont01', tons('total')],
      ['customerInformation.tjFont02', tons('refineryAbilityTotal')],
      ['customerInformation.tjFont03', tons('expansionRefineryTotal')],
    ],
    { columns: 3 },
  ),
  opens: 'CoastalRefineryInfo',
})

/**
 * The remarks are left out of the particulars because they have a tab to themselves, whereas the
 * card lists them as its last line.
 */
export const CoastalRefineryInfo = customerRecord({
  title: 'route.coastalRefineryInfo',
  fetchRecord: coastalRefineryGetDetail,
  tabs: [
    particulars(
      [
        ['customerInformation.RefineryOffice', 'office'],
        ['customerInformation.region', 'area'],
        ['customerInformation.ProcessingCapacity', 'refineryAbility'],
        ['customerInformation.ExpansionAddition', 'expansionRefinery'],
      ],
      [],
    ),
    { title: 'customerInformation.remarks', sections: [textBlock(raw('remarks'))] },
  ],
})

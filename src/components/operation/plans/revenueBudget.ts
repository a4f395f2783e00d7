/*
 * Shows the yearly revenue budgets as a list of cards and one budget in full. A tap on a card
 * leads to the screen named in opens, which is the name the detail is exported under. The detail
 * reads the totals from the record itself and then makes a panel for each entry of its details.
 * Nothing is added up here: the totals and the figures of the entries are separate fields that
 * share their labels.
 */
import {
  operationBudgetIncomeInfoFindInfoById,
  operationBudgetIncomeInfoGetPageByCondition,
  operationBudgetIncomeInfoYearOptions,
} from '@/api/operation/plans'
import { t } from '@/lang'
import { createdBy } from '@/shared/cells/createdBy'
import { noValue } from '@/shared/cells/values'
import { childPanels } from '@/shared/figures/panels'
import { menu, search } from '@/shared/lists/filters'
import { recordList } from '@/shared/lists/recordList'
import { recordDetail } from '@/shared/records/recordDetail'
import { basicsTab, grid } from '@/shared/records/sections'

/**
 * The text in opens has to stay equal to the name of the export below; renaming one without the
 * other breaks the way from card to detail.
 */
export const revenueBudget = recordList({
  title: 'operation.revenueBudget',
  fetchPage: operationBudgetIncomeInfoGetPageByCondition,
  filters: [search('operation.message03'), menu('years', operationBudgetIncomeInfoYearOptions, { caption: 'operation.allYear' })],
  card: {
    title: ['operation.budgetSheet', 'budgetNumber'],
    lines: [
      ['operation.particularYear', 'years'],
      ['operation.imoNumber', 'imoNumber'],
      ...createdBy(),
    ],
  },
  opens: 'revenueBudgetDetail',
})

/**
 * The four totals come from fields ending in Sum, such as monthTrafficSum, while a panel reads
 * monthTraffic from its own entry under the same label.
 */
export const revenueBudgetDetail = recordDetail({
  title: 'operation.revenueBudgetDetails',
  fetchRecord: operationBudgetIncomeInfoFindInfoById,
  tabs: [
    basicsTab(
      [
        ['operation.budgetSheet', 'budgetNumber'],
        ['operation.particularYear', 'years'],
        ...createdBy(),
      ],
      { status: 'flagStatus' },
    ),
    {
      title: 'operation.revenueBudgetDetails',
      sections: [
        grid(
          [
            ['operation.monthlyVolume', 'monthTrafficSum'],
            ['operation.monthlyIncome', 'monthIncomeSum'],
            ['operation.monthlyAnnualTransportation', 'monthYearTrafficSum'],
            ['operation.monthlyTransportationIncome', 'shipmentTrafficSum'],
          ],
          { heading: 'crewManage.statistics.totalNum' },
        ),
        childPanels('details', {
          // Each panel has the same title. As a function, it looks the text up when the title is
          // needed and not once when the module loads.
          title: () => t('operation.budgetItem'),
          sections: [
            grid(
              [
                ['operation.freightRate', 'freight'],
                ['operation.voyageVolume', 'voyageTraffic'],
                ['operation.monthlyVoyages', 'voyageNumber'],
              ],
              { heading: 'operation.message01', columns: 3 },
            ),
            grid(
              [
                ['operation.freightRate', noValue],
                ['operation.voyageVolume', noValue],
                ['operation.monthlyVoyages', noValue],
              ],
              { heading: 'operation.message02', columns: 3 },
            ),
            grid([
              ['operation.monthlyVolume', 'monthTraffic'],
              ['operation.monthlyIncome', 'monthIncome'],
              ['operation.monthlyAnnualTransportation', 'monthYearTraffic'],
              ['operation.monthlyTransportationIncome', 'shipmentTraffic'],
            ]),
            grid([['sea.Remarks', 'remarks']], { columns: 1 }),
          ],
        }),
      ],
    },
  ],
})

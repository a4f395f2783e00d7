/*
 * Two linked tables: one shows the fleet's indicators for a month, the other the items behind
 * them. The first takes its single row from `operationStatistics` in the server's answer, and its
 * link passes the chosen `reportDate` on in the query of the route. The second gets that month as
 * the argument of its definition and puts it in its own query. Its rows are sorted, led by the
 * total and then numbered, and the titles of its panels depend on these numbers.
 */
import { h } from 'vue'
import type { Call, Data } from '@/api/call'
import {
  operationMonthlyIndexStatisticsDetails,
  operationMonthlyIndexStatisticsInitialization,
} from '@/api/operation/plans'
import { t, type MessageKey } from '@/lang'
import type { Target } from '@/router/navigation'
import CardLink from '@/shared/cells/CardLink.vue'
import type { Cell } from '@/shared/cells/lines'
import { figuresTable } from '@/shared/figures/figuresTable'
import { monthMenu } from '@/shared/figures/periodMenus'
import { totalFirst } from '@/shared/figures/totals'
import { isFilled } from '@/shared/forms/checks'
import { unpaged, asFirstPage, oneRow } from '@/shared/lists/unpaged'
import type { RecordListState } from '@/shared/lists/useRecordList'
import { grid } from '@/shared/records/sections'
import ReportMonth from './ReportMonth.vue'
import { voyageFilters } from './filters'

/**
 * Both entries are names of fields in the row, not values. As both are plain strings, the compiler
 * can't notice if they are swapped, and the figure for the month would appear under the caption
 * for the year.
 */
type PeriodFields = [month: string, yearToDate: string]

/** An indicator for the month and the year to date. Some indicators have values for other parties too. */
function indicator(title: MessageKey, own: PeriodFields, others?: PeriodFields) {
  const cells: Cell[] = [
    ['operation.BusinessAnalysis16', own[0]],
    ['operation.BusinessAnalysis17', own[1]],
  ]
  // Without `others` the panel keeps two cells, as for `stotalMileage`; with it there are four, as
  // for `svoyaNum` and `avoyaNum`.
  if (others) cells.push(['operation.BusinessAnalysis18', others[0]], ['operation.BusinessAnalysis19', others[1]])
  // The panels are built once, when the module loads. The title is a function so that it is
  // translated later, in the language that applies then.
  return { title: () => t(title), sections: [grid(cells)] }
}

const detailsOf = (reportDate: string): Target => ({ name: 'MonthlyOperationIndexStatisticsInfo', query: { reportDate } })

/** The fleet's indicators for a month. */
export const MonthlyOperationIndexStatistics = figuresTable({
  title: 'operation.BusinessAnalysis02',
  fetchPage: oneRow(asFirstPage(operationMonthlyIndexStatisticsInitialization), (data) => data.operationStatistics),
  query: { statusFlagArr: '1' },
  filters: [...voyageFilters, monthMenu('reportDate')],
  panels: [
    indicator('operation.BusinessAnalysis10', ['svoyaNum', 'syVoyaNum'], ['avoyaNum', 'ayVoyaNum']),
    indicator(
      'operation.BusinessAnalysis11',
      ['soriginalHairVolume', 'syOriginalHairVolume'],
      ['aoriginalHairVolume', 'ayOriginalHairVolume'],
    ),
    indicator('operation.BusinessAnalysis12', ['stotalMileage', 'syTotalMileage']),
    indicator('operation.BusinessAnalysis13', ['sthousandTurnover', 'syThousandTurnover']),
    indicator('operation.BusinessAnalysis14', ['sboatBoardPoorCargo', 'syBoatBoardPoorCargo']),
    indicator(
      'operation.BusinessAnalysis15',
      ['stotalIncomeWithoutTax', 'syTotalIncomeWithoutTax'],
      ['atotalIncomeWithoutTax', 'ayTotalIncomeWithoutTax'],
    ),
  ],
  open: 1,
  // The target is a function too, so the link takes the month from the current query of the list
  // when it needs it.
  action: ({ list: { query } }: { list: RecordListState }) =>
    // The text is Chinese in both languages.
    h(CardLink, { to: () => detailsOf(String(query.reportDate)), style: { color: 'inherit' } }, () => '查看详情'),
  followUps: ['MonthlyOperationIndexStatisticsInfo'],
})

/** Sends only the month and the filters that are set. */
const details: Call = (query) => {
  // `compId` is taken out first, then each falsy value is dropped: `{ compId: '7', status: '',
  // reportDate: '2026-05' }` becomes `{ reportDate: '2026-05' }`. A filter whose value is 0 or
  // false would be dropped as well.
  const { compId: _company, ...filters } = query as Record<string, unknown>
  return operationMonthlyIndexStatisticsDetails(Object.fromEntries(Object.entries(filters).filter(([, value]) => value)))
}

/** The server may send the numbers as texts, of which "10" would come before "2". */
const collator = new Intl.Collator(undefined, { numeric: true })
/** The total comes first. Its number is 0 or missing. */
const sortByNumber = (items: Data[]): Data[] => {
  // The copy is needed because `sort` changes its array in place. The subtraction turns texts into
  // numbers; if it gives 0 or NaN, as for a missing number, the collator decides. 10, 1, 2,
  // undefined become 1, 2, 10, undefined.
  const sorted = [...items].sort((a, b) => a.itemNum - b.itemNum || collator.compare(a.itemNum, b.itemNum))
  // The index is given only once the total is in front, so the total has 0 and the voyages count
  // from 1. It is a position, not the `itemNum`: with the numbers 1, 2 and 10, the last voyage
  // gets 3.
  return totalFirst(({ itemNum }) => !isFilled(itemNum))(sorted).map((item, index) => ({ ...item, index }))
}

/** The items from which the indicators of a month are calculated. */
export const MonthlyOperationIndexStatisticsInfo = figuresTable(({ reportDate }) => ({
  title: 'operation.BusinessAnalysis09',
  fetchPage: unpaged(details, sortByNumber),
  query: { reportDate },
  filters: voyageFilters,
  above: ReportMonth,
  panels: [
    {
      // Index 0 is falsy, so the total gets the title without a number.
      title: ({ index }) => (index ? `${index} ${t('operation.BusinessAnalysis21')}` : t('operation.BusinessAnalysis20')),
      sections: [
        grid([
          ['operation.monthly25', 'noLoad'],
          ['operation.monthly26', 'cargo'],
        ]),
        grid([
          ['operation.monthly28', 'thousandTurnover'],
          ['operation.monthly29', 'tenThousandTurnover'],
          ['operation.monthly31', 'shippingFeeWithoutTax'],
          ['operation.monthly32', 'disbursementFee'],
          ['operation.monthly34', 'excessLoss'],
          ['operation.monthly35', 'otherAdjustments'],
          ['operation.monthly37', 'totalIncomeWithoutTax'],
          ['operation.monthly38', 'settlementStatus'],
        ]),
        grid([['operation.monthly40', 'consignor']], { columns: 1 }),
      ],
    },
  ],
  open: 1,
}))

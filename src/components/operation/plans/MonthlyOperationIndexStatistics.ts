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
import { allAtOnce, asFirstPage, oneRow } from '@/shared/lists/allAtOnce'
import type { RecordListState } from '@/shared/lists/useRecordList'
import { grid } from '@/shared/records/sections'
import ReportMonth from './ReportMonth.vue'
import { voyageFilters } from './filters'

type InTime = [ofMonth: string, ofYear: string]

/** What the own ships achieved in the month and in the year so far, and other parties where that is counted. */
function indicator(title: MessageKey, own: InTime, others?: InTime) {
  const cells: Cell[] = [
    ['operation.ownShipsInMonth', own[0]],
    ['operation.ownShipsInYear', own[1]],
  ]
  if (others) cells.push(['operation.othersInMonth', others[0]], ['operation.othersInYear', others[1]])
  return { title: () => t(title), sections: [grid(cells)] }
}

const detailsOf = (reportDate: string): Target => ({ name: 'MonthlyOperationIndexStatisticsInfo', query: { reportDate } })

/** What the fleet achieved in a month. */
export const MonthlyOperationIndexStatistics = figuresTable({
  title: 'operation.monthlyOperations',
  page: oneRow(asFirstPage(operationMonthlyIndexStatisticsInitialization), (data) => data.operationStatistics),
  query: { statusFlagArr: '1' },
  filters: [...voyageFilters, monthMenu('reportDate')],
  panels: [
    indicator('operation.voyageCount', ['svoyaNum', 'syVoyaNum'], ['avoyaNum', 'ayVoyaNum']),
    indicator(
      'operation.quantityShipped',
      ['soriginalHairVolume', 'syOriginalHairVolume'],
      ['aoriginalHairVolume', 'ayOriginalHairVolume'],
    ),
    indicator('operation.totalDistance', ['stotalMileage', 'syTotalMileage']),
    indicator('operation.turnoverInThousands', ['sthousandTurnover', 'syThousandTurnover']),
    indicator('operation.shipsFigureDifference', ['sboatBoardPoorCargo', 'syBoatBoardPoorCargo']),
    indicator(
      'operation.totalIncomeWithoutTax',
      ['stotalIncomeWithoutTax', 'syTotalIncomeWithoutTax'],
      ['atotalIncomeWithoutTax', 'ayTotalIncomeWithoutTax'],
    ),
  ],
  open: 1,
  action: ({ list: { query } }: { list: RecordListState }) =>
    // One text in both languages.
    h(CardLink, { to: () => detailsOf(String(query.reportDate)), style: { color: 'inherit' } }, () => '查看详情'),
  followUps: ['MonthlyOperationIndexStatisticsInfo'],
})

/** Only the month is asked for until something is searched for or chosen. */
const details: Call = (query) => {
  const { compId: _company, ...chosen } = query as Record<string, unknown>
  return operationMonthlyIndexStatisticsDetails(Object.fromEntries(Object.entries(chosen).filter(([, value]) => value)))
}

const inOrder = (items: Data[]): Data[] =>
  [...items]
    .sort((one, other) => Number(one.itemNum > other.itemNum) - Number(one.itemNum < other.itemNum))
    .map((item, place) => ({ ...item, place }))

/** What stands behind the figures of that month, item by item. */
export const MonthlyOperationIndexStatisticsInfo = figuresTable(({ reportDate }) => ({
  title: 'operation.operatingFiguresDetail',
  page: allAtOnce(details, inOrder),
  query: { reportDate },
  filters: voyageFilters,
  above: ReportMonth,
  panels: [
    {
      title: ({ place }) => (place ? `${place} ${t('operation.details')}` : t('operation.figuresOfMonth')),
      sections: [
        grid([
          ['operation.distanceInBallast', 'noLoad'],
          ['operation.distanceLaden', 'cargo'],
        ]),
        grid([
          ['operation.turnoverInThousands', 'thousandTurnover'],
          ['operation.turnoverInTenThousands', 'tenThousandTurnover'],
          ['operation.freightWithoutTax', 'shippingFeeWithoutTax'],
          ['operation.portCharges', 'disbursementFee'],
          ['operation.excessLoss', 'excessLoss'],
          ['operation.otherAdjustments', 'otherAdjustments'],
          ['word.total', 'totalIncomeWithoutTax'],
          ['operation.settlementStatus', 'settlementStatus'],
        ]),
        grid([['operation.consignor', 'consignor']], { columns: 1 }),
      ],
    },
  ],
  open: 1,
}))

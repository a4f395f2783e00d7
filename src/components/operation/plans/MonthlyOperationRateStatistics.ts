/*
 * Asks for the total of the fleet and for the ships at the same time and joins both answers into
 * one list of rows. The total becomes a row like that of a ship, with a `vesselName` of its own,
 * so one definition of a panel serves both.
 */
import { listOf, type Call } from '@/api/call'
import {
  monthlyOperatingStatisticsSelectMonthIncomeInfo,
  monthlyOperatingStatisticsSelectMonthlyOperating,
} from '@/api/operation/plans'
import type { Cell } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { figuresTable } from '@/shared/figures/figuresTable'
import { unpaged } from '@/shared/lists/unpaged'
import { grid } from '@/shared/records/sections'
import { monthFilters } from './filters'

/** The total of the fleet, then each ship. If only one of the two requests fails, the other's figures are shown. */
const fleetAndShips: Call = async (query) => {
  // `allSettled` waits for both requests and doesn't reject, whereas `Promise.all` would lose the
  // good answer as soon as the other request failed.
  const [fleet, ships] = await Promise.allSettled([
    monthlyOperatingStatisticsSelectMonthlyOperating(query),
    monthlyOperatingStatisticsSelectMonthIncomeInfo(query),
  ])
  // With both requests failed, an empty list would look like a month without figures. Only the
  // error of the ships is passed on.
  if (fleet.status === 'rejected' && ships.status === 'rejected') throw ships.reason
  // This is false after a failure and undefined if the answer has no `data`; either way the row of
  // the total is left out.
  const total = fleet.status === 'fulfilled' && fleet.value.data
  const rows = ships.status === 'fulfilled' ? listOf(ships.value.data) : []
  // The text is Chinese in both languages.
  return { data: total ? [{ ...total, vesselName: '合计', vesselNameEn: '' }, ...rows] : rows }
}

/**
 * Both grids share these values, so a change here affects each caption that uses them.
 */
const [inBallast, laden, inAll] = [raw('noLoad'), raw('cargo'), raw('totalMileage')]

const distances: Cell[] = [
  ['operation.BusinessAnalysis31', inBallast],
  ['operation.BusinessAnalysis32', laden],
  ['operation.BusinessAnalysis33', inAll],
  ['operation.BusinessAnalysis34', inBallast],
  ['operation.BusinessAnalysis35', laden],
  ['operation.BusinessAnalysis36', inAll],
  ['operation.BusinessAnalysis37', inBallast],
]

/** How far each ship sailed in a month, with and without cargo. */
export const MonthlyOperationRateStatistics = figuresTable({
  title: 'operation.BusinessAnalysis06',
  fetchPage: unpaged(fleetAndShips),
  filters: monthFilters,
  panels: [
    {
      title: raw('vesselName'),
      sections: [
        grid(distances, { heading: 'operation.BusinessAnalysis30', columns: 3 }),
        grid(
          [
            ['operation.monthly25', inBallast],
            ['operation.monthly26', laden],
            ['operation.monthly37', inAll],
          ],
          { heading: 'operation.BusinessAnalysis38', columns: 3 },
        ),
      ],
    },
  ],
  open: 1,
})

/*
 * Shows the voyages of a ship in a year, with the total on top. lastFirst moves the total to the
 * front before the panels are chosen, and the panels recognise it by that position. The
 * arrangement of the rows and the two shown tests therefore have to change together.
 */
import { oilAnnualStatisticsGetPage, oilAnnualStatisticsYearOptions } from '@/api/energy'
import { shipOptions } from '@/api/shared'
import { t } from '@/lang'
import type { Cell } from '@/shared/cells/lines'
import { raw } from '@/shared/cells/values'
import { figuresTable } from '@/shared/figures/figuresTable'
import { lastFirst } from '@/shared/figures/totals'
import { unpaged, asFirstPage } from '@/shared/lists/unpaged'
import { menu } from '@/shared/lists/filters'
import { grid } from '@/shared/records/sections'

/**
 * The total and the voyages share these fields, so a cell added here appears in both panels.
 */
const consumptionCells: Cell[] = [
  ['energy.SailingDistance', 'sailingDistance'],
  ['energy.SailingHours', 'voyageTime'],
  ['energy.LightOil', 'lightOilConsume'],
  ['energy.LowSulphurHeavyOil', 'lowSulfurHeavyOil'],
  ['energy.HeavyOil', 'heavyOilConsume'],
]

/** The distance and fuel consumption of each voyage. The server sends the total last, but the screen shows it first. */
export const annualStatistics = figuresTable({
  title: 'energy.annualReturn',
  fetchPage: unpaged(asFirstPage(oilAnnualStatisticsGetPage, { currentPage: 1 }), lastFirst),
  filters: [menu('vesselId', shipOptions), menu('oilYear', oilAnnualStatisticsYearOptions)],
  panels: [
    {
      // Compares the row objects themselves, not their content. Rows sent as a, b, total arrive
      // here as total, a, b.
      shown: (row, { rows }) => row === rows[0],
      title: raw('voyageNum'),
      aside: () => t('cg.cgsmadetail.total'),
      sections: [grid(consumptionCells)],
    },
    {
      // The exact opposite of the first panel's test, so a row matches one of the two panels.
      shown: (row, { rows }) => row !== rows[0],
      title: ['cg.oilPurchase.voyageNo', 'voyageNum'],
      sections: [
        grid([
          ['energy.VoyageStartTime', 'voyageStartTime'],
          ['energy.EndVoyageTime', 'voyageEndTime'],
          ...consumptionCells,
          ['energy.others', 'oilOther'],
        ]),
      ],
    },
  ],
  open: Infinity,
})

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

const burnt: Cell[] = [
  ['energy.SailingDistance', 'sailingDistance'],
  ['energy.SailingHours', 'voyageTime'],
  ['energy.LightOil', 'lightOilConsume'],
  ['energy.LowSulphurHeavyOil', 'lowSulfurHeavyOil'],
  ['energy.HeavyOil', 'heavyOilConsume'],
]

/** How far each voyage went and what it burnt; the total, which comes last, stands first. */
export const annualStatistics = figuresTable({
  title: 'energy.annualReturn',
  fetchPage: unpaged(asFirstPage(oilAnnualStatisticsGetPage, { currentPage: 1 }), lastFirst),
  filters: [menu('vesselId', shipOptions), menu('oilYear', oilAnnualStatisticsYearOptions)],
  panels: [
    {
      shown: (row, rows) => row === rows[0],
      title: raw('voyageNum'),
      aside: () => t('cg.cgsmadetail.total'),
      sections: [grid(burnt)],
    },
    {
      shown: (row, rows) => row !== rows[0],
      title: ['cg.oilPurchase.voyageNo', 'voyageNum'],
      sections: [
        grid([
          ['energy.VoyageStartTime', 'voyageStartTime'],
          ['energy.EndVoyageTime', 'voyageEndTime'],
          ...burnt,
          ['energy.others', 'oilOther'],
        ]),
      ],
    },
  ],
  open: Infinity,
})

import type { Data } from '@/api/call'
import { oilVoyageConsumptionStatisticGetOilInfo } from '@/api/energy'
import { shipOptions } from '@/api/shared'
import { t } from '@/lang'
import { firstOf, unknown } from '@/shared/cells/values'
import { figuresTable } from '@/shared/figures/figuresTable'
import { lastFirst } from '@/shared/figures/totals'
import { allAtOnce, asFirstPage } from '@/shared/lists/allAtOnce'
import { dates, menu } from '@/shared/lists/filters'
import { cells, grid } from '@/shared/records/sections'
import { emptyTxt } from '@/utils/numbers'

const isTotal = ({ voyageName }: Data) => voyageName === '合计'

const period = ({ voyageStartTime, voyageEndTime }: Data) =>
  `${voyageStartTime || emptyTxt} ${t('energy.until')} ${voyageEndTime || emptyTxt}`

/** The figures of a voyage and those of the total have the same labels, but mostly other names. */
const figures = (value: (ofVoyage: string, ofTotal: string) => string) => [
  grid(
    [
      ['energy.auxiliaryEngines', value('auxLightOilConsume', 'totalLightOilConsumptionOfAuxiliaryEngine')],
      ['energy.mainEngine', value('mainLightOilConsume', 'mainEngineLightOilConsumption')],
    ],
    { heading: 'energy.lightFuelOilUsed' },
  ),
  grid(
    [
      ['energy.auxiliaryEngines', value('auxiliaryEngineHeavyOilConsumption', 'auxiliaryEngineHeavyOilConsumptionSum')],
      ['energy.totalHeavyOil', value('totalFuelConsumptionOfHeavyOilSum', 'totalFuelConsumptionOfHeavyOil')],
    ],
    { heading: 'energy.heavyFuelOilUsed' },
  ),
  grid([
    ['energy.totalLightOil', value('totalFuelConsumptionOfLightOilSum', 'totalFuelConsumptionOfLightOil')],
    ['energy.totalFuel', value('totalFuelConsumption', 'totalFuelConsumptionSum')],
    ['energy.fuelOil', value('fo', 'fosum')],
    ['energy.dieselOil', value('do', 'dosum')],
  ]),
  grid([
    [
      'energy.auxiliariesLightOil',
      value('totalLightOilConsumptionOfAuxiliaryEngine', 'totalLightOilConsumptionOfAuxiliaryEngineSum'),
    ],
    ['energy.mainEngineLightOil', value('mainEngineLightOilConsumption', 'mainEngineLightOilConsumptionSum')],
    ['word.other', unknown],
    ['energy.fuelPerMile', value('fuelConsumptionOfNauticalMiles', 'fuelConsumptionOfNauticalMilesSum')],
    ['energy.lightHeavyOilRatio', value('lightToWeightRatio', 'lightToWeightRatioSum')],
    ['energy.hoursOnHeavyOil', value('mainEngineHeavyFuelTime', 'mainEngineHeavyFuelTimeSum')],
    ['energy.mainEngineFuel', value('mainEngineFuelConsumption', 'mainEngineFuelConsumptionSum')],
    ['energy.mainEngineFuelPerMile', value('nauticalMileFuelConsumption', 'nauticalMileFuelConsumptionSum')],
  ]),
]

const inspected = ({ totalInspectionX }: Data) => (totalInspectionX ? `${t('word.total')}: ${totalInspectionX}` : '')

/** What each voyage burnt, and all of them together. */
export const fuelConsumptionAnalysis = figuresTable({
  title: 'energy.fuelConsumptionAnalysis',
  page: allAtOnce(asFirstPage(oilVoyageConsumptionStatisticGetOilInfo), lastFirst),
  query: { statusFlagArr: '2', checkTypeName: '', defectTypeId: '', searchKeyword: '', orderColumn: '', order: '' },
  filters: [menu('vesselId', shipOptions), dates('startTime', 'endTime', 'word.date', { precision: 'month' })],
  panels: [
    {
      shown: isTotal,
      title: (row: Data) => row.sname || t('word.total'),
      aside: inspected,
      sections: [
        cells([
          ['energy.voyagePeriod', unknown],
          ['energy.distanceSailed', 'actualVoyageSubtotal'],
          ['word.route', unknown],
        ]),
        ...figures((_, ofTotal) => ofTotal),
      ],
    },
    {
      shown: (row) => !isTotal(row),
      title: firstOf('sname', 'voyageName'),
      aside: inspected,
      sections: [
        cells([
          ['energy.voyagePeriod', period],
          ['energy.distanceSailed', 'actualVoyageSubtotal'],
          ['word.route', 'voyageLine'],
        ]),
        ...figures((ofVoyage) => ofVoyage),
      ],
    },
  ],
  open: Infinity,
})

/*
 * Shows the fuel consumption of voyages in panels, with the total first. lastFirst moves the last
 * row to the front, and isTotal then decides which of the two panel descriptions fits a row. Both
 * descriptions call figures, each with a function that picks one of two field names, so the labels
 * and their order stay the same for a voyage and the total.
 */
import type { Data } from '@/api/call'
import { oilVoyageConsumptionStatisticGetOilInfo } from '@/api/energy'
import { shipOptions } from '@/api/shared'
import { t } from '@/lang'
import { firstOf, noValue } from '@/shared/cells/values'
import { figuresTable } from '@/shared/figures/figuresTable'
import { lastFirst } from '@/shared/figures/totals'
import { unpaged, asFirstPage } from '@/shared/lists/unpaged'
import { dateRange, menu } from '@/shared/lists/filters'
import { cells, grid } from '@/shared/records/sections'
import { emptyTxt } from '@/utils/numbers'

/**
 * The text is a value in the row, not a label of the screen, so it mustn't be translated. If it
 * didn't match, the total would be drawn as a voyage and read the voyage's fields. Unlike in
 * annualStatistics, the position of the row plays no part.
 */
const isTotal = ({ voyageName }: Data) => voyageName === '合计'

/**
 * Each end falls back to emptyTxt on its own, so a voyage without an end time still shows its
 * start.
 */
const period = ({ voyageStartTime, voyageEndTime }: Data) =>
  `${voyageStartTime || emptyTxt} ${t('energy.until')} ${voyageEndTime || emptyTxt}`

/** A voyage and the total have the same labels, but different fields. `value` returns one of the two fields. */
const figures = (value: (ofVoyage: string, ofTotal: string) => string) => [
  grid(
    [
      ['sea.hint7', value('auxLightOilConsume', 'totalLightOilConsumptionOfAuxiliaryEngine')],
      ['sea.hint8', value('mainLightOilConsume', 'mainEngineLightOilConsumption')],
    ],
    { heading: 'sea.hint6' },
  ),
  grid(
    [
      ['sea.hint10', value('auxiliaryEngineHeavyOilConsumption', 'auxiliaryEngineHeavyOilConsumptionSum')],
      ['sea.hint11', value('totalFuelConsumptionOfHeavyOilSum', 'totalFuelConsumptionOfHeavyOil')],
    ],
    { heading: 'sea.hint9' },
  ),
  grid([
    ['sea.hint12', value('totalFuelConsumptionOfLightOilSum', 'totalFuelConsumptionOfLightOil')],
    ['sea.hint13', value('totalFuelConsumption', 'totalFuelConsumptionSum')],
    ['sea.hint14', value('fo', 'fosum')],
    ['sea.hint15', value('do', 'dosum')],
  ]),
  grid([
    ['sea.hint16', value('totalLightOilConsumptionOfAuxiliaryEngine', 'totalLightOilConsumptionOfAuxiliaryEngineSum')],
    ['sea.hint17', value('mainEngineLightOilConsumption', 'mainEngineLightOilConsumptionSum')],
    ['sea.hint18', noValue],
    ['sea.hint19', value('fuelConsumptionOfNauticalMiles', 'fuelConsumptionOfNauticalMilesSum')],
    ['sea.hint20', value('lightToWeightRatio', 'lightToWeightRatioSum')],
    ['sea.hint21', value('mainEngineHeavyFuelTime', 'mainEngineHeavyFuelTimeSum')],
    ['sea.hint22', value('mainEngineFuelConsumption', 'mainEngineFuelConsumptionSum')],
    ['sea.hint23', value('nauticalMileFuelConsumption', 'nauticalMileFuelConsumptionSum')],
  ]),
]

/**
 * Gives an empty text if totalInspectionX is missing or 0, so that the label doesn't stand there
 * without a number. A value of 5 gives the translated word for the total, followed by ": 5".
 */
const inspectionTotal = ({ totalInspectionX }: Data) =>
  totalInspectionX ? `${t('cg.cgsmadetail.total')}: ${totalInspectionX}` : ''

/** The fuel consumption of each voyage, and the total. */
export const fuelConsumptionAnalysis = figuresTable({
  title: 'energy.fuelConsumptionAnalysis',
  fetchPage: unpaged(asFirstPage(oilVoyageConsumptionStatisticGetOilInfo), lastFirst),
  query: { statusFlagArr: '2', checkTypeName: '', defectTypeId: '', searchKeyword: '', orderColumn: '', order: '' },
  filters: [
    menu('vesselId', shipOptions),
    dateRange('startTime', 'endTime', 'wb.inspection.checkDate', { precision: 'month' }),
  ],
  panels: [
    {
      shown: isTotal,
      // There is no fallback to voyageName here: in this row it is the fixed text that isTotal
      // looks for, and the translated word takes its place.
      title: (row: Data) => row.sname || t('cg.cgsmadetail.total'),
      aside: inspectionTotal,
      sections: [
        cells([
          ['sea.hint3', noValue],
          ['sea.hint4', 'actualVoyageSubtotal'],
          ['sea.hint5', noValue],
        ]),
        ...figures((_, ofTotal) => ofTotal),
      ],
    },
    {
      // The negation of the first panel's test, so a row matches exactly one of the two. These
      // rows do fall back to voyageName, which tells the voyages apart.
      shown: (row) => !isTotal(row),
      title: firstOf('sname', 'voyageName'),
      aside: inspectionTotal,
      sections: [
        cells([
          ['sea.hint3', period],
          ['sea.hint4', 'actualVoyageSubtotal'],
          ['sea.hint5', 'voyageLine'],
        ]),
        ...figures((ofVoyage) => ofVoyage),
      ],
    },
  ],
  open: Infinity,
})

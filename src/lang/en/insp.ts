/*
 * Supplies English inspection labels and the names of the chart views; imgList reads 'Charts' and
 * list reads 'List', two different ways to show the results.
 */
import type zh from '../zh/insp'
import type { EnglishOf } from '../keys'

export default {
  own: {
    voyage: 'Voyage',
  },
  common: {
    tabBase: 'Particulars',
  },
  defectSumStatistics: {
    barChart: 'Bar chart',
    figures: 'Show the figures',
    imgList: 'Charts',
    lineChart: 'Line chart',
    list: 'List',
    pieChart: 'Pie chart',
  },
  supply: {
    reportNo: 'Report No.',
  },
} satisfies EnglishOf<typeof zh>

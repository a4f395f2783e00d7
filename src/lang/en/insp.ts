import type zh from '../zh/insp'
import type { EnglishOf } from '../keys'

export default {
  defectSumStatistics: {
    pieChart: 'Pie chart',
    barChart: 'Bar chart',
    lineChart: 'Line chart',
    figures: 'Show the figures',
  },
  own: {
    voyage: 'Voyage',
  },
  common: {
    tabBase: 'Particulars',
  },
  defectSumStatistics: {
    barChart: 'Bar chart',
    imgList: 'Charts',
    lineChart: 'Line chart',
    list: 'List',
    pieChart: 'Pie chart',
  },
  supply: {
    reportNo: 'Report No.',
  },
} satisfies EnglishOf<typeof zh>

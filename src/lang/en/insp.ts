import type zh from '../zh/insp'
import type { EnglishOf } from '../keys'

export default {
  defectSumStatistics: {
    barChart: 'Bar chart',
    figures: 'Show the figures',
    imgList: 'Charts',
    lineChart: 'Line chart',
    list: 'List',
    pieChart: 'Pie chart',
  },
} satisfies EnglishOf<typeof zh>

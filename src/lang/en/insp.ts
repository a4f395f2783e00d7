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
} satisfies EnglishOf<typeof zh>

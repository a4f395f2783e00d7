/*
 * Names the monthly operating figures in English, from voyages and quantities to turnover and
 * income, split between own ships and other parties.
 */
import type zh from '../../../../zh/areas/operation/plans/monthFigures'
import type { EnglishOf } from '../../../../keys'

/**
 * BusinessAnalysis16 to 19 cross two owners with two periods, month and year to date. With
 * BusinessAnalysis28, month 3 reads "3 (month)"; trimming the text would give "3(month)".
 */
export default {
  operation: {
    BusinessAnalysis09: 'Operating figures in detail',
    BusinessAnalysis10: 'Voyages',
    BusinessAnalysis11: 'Quantity shipped',
    BusinessAnalysis12: 'Distance sailed',
    BusinessAnalysis13: 'Turnover (thousands)',
    BusinessAnalysis14: "Difference in ship's figures",
    BusinessAnalysis15: 'Total income, excl. tax',
    BusinessAnalysis16: 'Own ships, month',
    BusinessAnalysis17: 'Own ships, year to date',
    BusinessAnalysis18: 'Other parties, month',
    BusinessAnalysis19: 'Other parties, year to date',
    BusinessAnalysis20: 'Figures of the month',
    BusinessAnalysis21: '– details',
    // Follows the number of the month without a blank.
    BusinessAnalysis28: ' (month)',
  },
} satisfies EnglishOf<typeof zh>

/*
 * Labels revenue budgets and port charge estimates in English, with the cargo, freight rate,
 * voyages, volumes and income they contain.
 */
import type zh from '../../../../zh/areas/operation/plans/budgets'
import type { EnglishOf } from '../../../../keys'

/**
 * Two keys that begin with monthly hold yearly labels: monthlyAnnualTransportation is "Annual
 * volume" and monthlyTransportationIncome is "Annual income".
 */
export default {
  operation: {
    allMonth: 'All months',
    revenueBudgetDetails: 'Budget details',
    estimatesPortEnvoysDetail: 'Port charge budget',
    BudgetPortEnvoyFee: 'Port charge estimate',
    message01: 'Main cargo',
    message02: 'Other cargo',
    message03: 'Budget No. or author',
    budgetSheet: 'Budget No.',
    budgetItem: 'Budget item',
    particularYear: 'Year',
    imoNumber: 'IMO No.',
    freightRate: 'Freight rate',
    voyageVolume: 'Volume per voyage',
    monthlyVoyages: 'Voyages a month',
    monthlyVolume: 'Monthly volume',
    monthlyIncome: 'Monthly income',
    monthlyAnnualTransportation: 'Annual volume',
    monthlyTransportationIncome: 'Annual income',
  },
} satisfies EnglishOf<typeof zh>

import type zh from '../../../../zh/areas/operation/plans/budgets'
import type { EnglishOf } from '../../../../keys'

export default {
  operation: {
    allMonth: 'All months',
    revenueBudgetDetails: 'Budget details',
    BudgetPortEnvoyFee: 'Port charge estimate',
    mainCargo: 'Main cargo',
    otherCargo: 'Other cargo',
    budgetNoOrAuthor: 'Budget No. or author',
    budgetSheet: 'Budget No.',
    budgetItem: 'Budget item',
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

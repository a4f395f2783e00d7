import type zh from '../../../../zh/areas/operation/plans/settlement'
import type { EnglishOf } from '../../../../keys'

export default {
  operation: {
    oilLoadingDate: 'Date of loading',
    cargoType: 'Cargo',
    figureAfterLoading: "Ship's figure after loading",
    figureBeforeDischarge: "Ship's figure before discharge",
    quantityReceived: 'Quantity received',
    loadingDifference: 'Loading difference',
    loadingDifferenceRate: 'Loading difference rate',
    shipsFigureDifferenceRate: "Difference rate, ship's figures",
    dischargeDifference: 'Discharge difference',
    dischargeDifferenceRate: 'Discharge difference rate',
    totalDifference: 'Total difference',
    totalDifferenceRate: 'Total difference rate',
    distance: 'Distance',
    incomeWithoutTax: 'Shipping income, excl. tax',
    operatingStatus: 'Operating status',
  },
} satisfies EnglishOf<typeof zh>

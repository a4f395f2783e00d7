import type zh from '../../../../zh/areas/operation/plans/figures'
import type { EnglishOf } from '../../../../keys'

/** Words that the tables of plans, port charges and business figures share. */
export default {
  operation: {
    until: 'to',
    voyageStartDate: 'Voyage commenced',
    voyageEndDate: 'Voyage ended',
    distanceInBallast: 'Distance in ballast',
    distanceLaden: 'Distance laden',
    turnoverInThousands: 'Turnover (thousands)',
    turnoverInTenThousands: 'Turnover (ten thousands)',
    freightWithoutTax: 'Freight, excl. tax',
    portCharges: 'Port charges',
    excessLoss: 'Excess loss',
    otherAdjustments: 'Other adjustments',
    settlementStatus: 'Settlement status',
    consignor: 'Consignor',
  },
} satisfies EnglishOf<typeof zh>

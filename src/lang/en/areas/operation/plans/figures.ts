import type zh from '../../../../zh/areas/operation/plans/figures'
import type { EnglishOf } from '../../../../keys'

/** Words that the tables of plans, port charges and business figures share. */
export default {
  operation: {
    message04: 'Ship or voyage',
    until: 'to',
    PortCommission01: 'Voyage',
    PortCommission02: 'Route',
    PortCommission04: 'Loading port',
    rawData02: 'Voyage No.',
    monthly07: 'Voyage commenced',
    monthly09: 'Voyage ended',
    monthly25: 'Distance in ballast',
    monthly26: 'Distance laden',
    monthly28: 'Turnover (thousands)',
    monthly29: 'Turnover (ten thousands)',
    monthly31: 'Freight, excl. tax',
    monthly32: 'Port charges',
    monthly34: 'Excess loss',
    monthly35: 'Other adjustments',
    monthly37: 'Total',
    monthly38: 'Settlement status',
    monthly40: 'Consignor',
  },
} satisfies EnglishOf<typeof zh>

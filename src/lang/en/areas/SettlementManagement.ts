/*
 * English texts for settlement: the titles of its screens under `route` and two search hints under
 * `zs.common`.
 */
import type zh from '../../zh/areas/SettlementManagement'
import type { EnglishOf } from '../../keys'

/**
 * Keys differ in their capitals, as in `AviationFuelToBeSettledSummary`, and have to be spelled as
 * in the Chinese file. The second search hint names the cargo owner in addition to ship and
 * voyage.
 */
export default {
  route: {
    settlementManagement: 'Settlement management',
    demurrageConfirmation: 'Demurrage confirmation',
    invoiceConfirmation: 'Invoicing confirmation',
    invoiceConfirmationInfo: 'Billing confirmation details',
    freightSettlement: 'Freight settlement',
    freightSettlementInfo: 'Freight settlement details',
    aviationCoalRate: 'Aviation coal route freight rate',
    AviationFuelToBeSettledSummary: 'Aviation fuel to be settled summary',
    AviationFuelToBeSettledSummaryInfo: 'Summary details of aviation fuel to be settled',
    demurrageConfirmationInfo: 'Demurrage confirmation details',
  },
  zs: {
    common: {
      settlementManagementSearch01: 'Ship or voyage',
      settlementManagementSearch02: 'Cargo owner, ship or voyage',
    },
  },
} satisfies EnglishOf<typeof zh>

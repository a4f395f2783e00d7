/*
 * Labels port charges in English, with the voyage's origin, loading and discharge told apart by a
 * shared "Voyage:" prefix.
 */
import type zh from '../../../../zh/areas/operation/plans/portCharges'
import type { EnglishOf } from '../../../../keys'

export default {
  operation: {
    voyageOrigin: 'Voyage: origin',
    voyageLoadingPort: 'Voyage: loading',
    voyageDischargePort: 'Voyage: discharge',
    voyageDates: 'Voyage dates',
    chargedPer: 'Unit of charges',
    portChargeDetails: 'Port charges',
  },
} satisfies EnglishOf<typeof zh>

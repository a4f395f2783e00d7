import type zh from '../../../../zh/areas/operation/plans/portCharges'
import type { EnglishOf } from '../../../../keys'

export default {
  operation: {
    PortCommission18: 'Voyage: origin',
    PortCommission19: 'Voyage: loading',
    PortCommission20: 'Voyage: discharge',
    PortCommission27: 'Voyage dates',
    PortCommission28: 'Unit of charges',
    PortCommission29: 'Port charges',
  },
} satisfies EnglishOf<typeof zh>

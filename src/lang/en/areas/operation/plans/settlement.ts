import type zh from '../../../../zh/areas/operation/plans/settlement'
import type { EnglishOf } from '../../../../keys'

export default {
  operation: {
    monthly08: 'Date of loading',
    monthly11: 'Cargo',
    monthly13: "Ship's figure after loading",
    monthly14: "Ship's figure before discharge",
    monthly15: 'Quantity received',
    monthly16: 'Loading difference',
    monthly17: 'Loading difference rate',
    monthly19: "Difference rate, ship's figures",
    monthly20: 'Discharge difference',
    monthly21: 'Discharge difference rate',
    monthly22: 'Total difference',
    monthly23: 'Total difference rate',
    monthly24: 'Distance',
    monthly36: 'Shipping income, excl. tax',
    monthly39: 'Operating status',
  },
} satisfies EnglishOf<typeof zh>

/*
 * Labels the settlement of a voyage in English, from ports and dates through measured quantities
 * to freight and income.
 */
import type zh from '../../../../zh/areas/operation/plans/settlement'
import type { EnglishOf } from '../../../../keys'

/**
 * Numbers skipped here, such as monthly07 and monthly31, are defined in figures.ts. From monthly16
 * to monthly23 a difference is followed by its rate, so 16 goes with 17 and 22 with 23; keep the
 * wording of a pair parallel.
 */
export default {
  operation: {
    monthly01: 'Voyage',
    monthly02: 'Settlement month',
    monthly03: 'Actual month',
    monthly04: 'Port of origin',
    monthly05: 'Loading port',
    monthly06: 'Discharge port',
    monthly08: 'Date of loading',
    monthly10: 'Type of business',
    monthly11: 'Cargo',
    monthly12: 'Quantity shipped',
    monthly13: "Ship's figure after loading",
    monthly14: "Ship's figure before discharge",
    monthly15: 'Quantity received',
    monthly16: 'Loading difference',
    monthly17: 'Loading difference rate',
    monthly18: "Difference in ship's figures",
    monthly19: "Difference rate, ship's figures",
    monthly20: 'Discharge difference',
    monthly21: 'Discharge difference rate',
    monthly22: 'Total difference',
    monthly23: 'Total difference rate',
    monthly24: 'Distance',
    monthly30: 'Freight rate',
    monthly33: 'Demurrage',
    monthly36: 'Shipping income, excl. tax',
    monthly39: 'Operating status',
  },
} satisfies EnglishOf<typeof zh>

/*
 * Titles dangerous goods declarations, anchoring applications and north channel applications in
 * English, and labels the last port, next port and import or export.
 */
import type zh from '../../../../zh/areas/operation/shipDispatch/declarations'
import type { EnglishOf } from '../../../../keys'

export default {
  operation: {
    DeclarationCarriageDangerousGoodsVesselDetail: 'DG declaration',
    ApplicationAnchoringDangerousGoodsVesselDetail: 'DG anchoring application',
    ApplicationFormNorthTroughWaterwayDetail: 'North channel application',
    remark49: 'Last port',
    remark50: 'Next port',
    remark52: 'Import / export',
  },
} satisfies EnglishOf<typeof zh>

/*
 * Supplies English titles and field labels for port declarations. 'DG' shortens the dangerous
 * goods spelled out in the keys, while the remark keys say nothing of their content, so check the
 * text before using one.
 */
import type zh from '../../zh/operation/declarations'
import type { EnglishOf } from '../../keys'

export default {
  DeclarationCarriageDangerousGoodsVesselDetail: 'DG declaration',
  ApplicationAnchoringDangerousGoodsVesselDetail: 'DG anchoring application',
  ApplicationFormNorthTroughWaterwayDetail: 'North channel application',
  remark49: 'Last port',
  remark50: 'Next port',
  remark51: 'Ship or author',
  remark52: 'Import / export',
} satisfies EnglishOf<typeof zh>

/**
 * Chinese texts for an approved audit, a list's end and voyages.
 */
export default {
  common: {
    auditPass: '审核通过',
    finishedText: '没有更多了',
    voyageUnit: '航次',
  },
}

/**
 * Chinese labels for port charges: a voyage's ports, dates and charging unit.
 */
export default {
  operation: {
    voyageOrigin: '航次始发港',
    voyageLoadingPort: '航次装货港',
    voyageDischargePort: '航次卸货港',
    voyageDates: '航次起止日期',
    chargedPer: '计费单位',
    portChargeDetails: '港口使费明细',
  },
}

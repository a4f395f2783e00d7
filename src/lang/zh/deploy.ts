/**
 * Chinese labels for why and when someone leaves a ship.
 */
export default {
  disembarkReason: '离船原因',
  disembarkationDate: '离船日期',
}

/**
 * Chinese labels for applicable ships and the filing date.
 */
export default {
  applicableShip: '适用船舶',
  dateOfFiling: '建档日期',
}

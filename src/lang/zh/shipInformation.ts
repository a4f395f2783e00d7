/**
 * Chinese labels for a ship's crew and type.
 */
export default {
  Crew: '船员',
  typeShip: '船舶类型',
}

/**
 * The Chinese text for a choice that covers all ships.
 */
export default {
  common: {
    allShip: '全部船舶',
  },
}

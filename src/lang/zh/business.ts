export default {
  common: {
    allShip: '全部船舶',
    loadPort: '装港',
    unloadPort: '卸港',
  },
}

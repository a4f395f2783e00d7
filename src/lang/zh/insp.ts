export default {
  own: {
    voyage: '航次',
  },
}

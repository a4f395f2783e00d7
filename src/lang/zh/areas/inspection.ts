export default {
  zs: {
    common: {
      responsible: '责任人',
    },
  },
}

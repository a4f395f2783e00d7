/**
 * Chinese labels for supplies. The ship's name is needed in both groups.
 */
export default {
  application: {
    shipName: '船舶名称',
  },
  shipSupply: {
    inStoreQuantity: '入库数量',
    shipName: '船舶名称',
  },
}

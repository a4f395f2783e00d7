export default {
  application: {
    applUserName: '申请人',
    shipName: '船舶名称',
    sparepartno: '申请单号',
  },
  shipSupply: {
    applicationForm: '申请单',
    checkQuantity: '核定数量',
    dept: '部门',
    inStoreQuantity: '入库数量',
    notInStoreQuantity: '未入库数量',
    purchaseQuantity: '采购数量',
    shipName: '船舶名称',
  },
}

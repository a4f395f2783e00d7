/**
 * Chinese titles for dangerous goods, anchoring and channel applications, with the previous and
 * next port.
 */
export default {
  operation: {
    DeclarationCarriageDangerousGoodsVesselDetail: '船舶载运危险货物申报单详情',
    ApplicationAnchoringDangerousGoodsVesselDetail: '危险货物船舶锚泊申请详情',
    ApplicationFormNorthTroughWaterwayDetail: '北槽航道申请单详情',
    remark49: '上一港',
    remark50: '下一港',
    remark52: '进口/出口',
  },
}

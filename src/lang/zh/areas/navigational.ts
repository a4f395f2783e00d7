/**
 * Chinese texts for nautical publications in two stages, the application and the supply to the
 * ship. Each stage has its own states: an application can be awaiting review, returned or
 * abandoned, while a supply can be awaiting storage or closed by force. Partial and full storage
 * occur in both, under different keys.
 */
export default {
  bj: {
    deviceManual: {
      vesselQuantity: '船存数量',
    },
  },
  route: {
    navigational: '航海资料',
    navigationalSupply: '航海资料供船',
  },
  navigational: {
    apply: {
      placeHolder: '请输入申请单号、申请内容、标题、申请人',
      applyContent: '申请内容',
      allInStorage: '全部入库',
      passed: '已初审通过',
      abandonment: '已废弃',
      return: '已退回,待修改',
      examine: '待审核',
      partInStorage: '部分入库',
      applyDetail: '航海资料申请单详情',
      applyDetailed: '申请明细',
      buyReason: '申请原因',
    },
    supply: {
      supplyTitle: '航海资料供船',
      placeHolder: '请输入供船单号、供船内容、标题、验收人',
      supplyTime: '供船时间',
      supplyContent: '供船内容',
      acceptor: '验收人',
      toStorage: '待入库',
      partToStorage: '部分入库',
      allToStorage: '全部入库',
      forcedClosure: '强制关闭',
      supplyDetail: '航海资料供船详情',
      ship: '船舶',
      supplyPlace: '供船地点',
      supplyDetailed: '供船明细',
      latestVersion: '最新版本',
      noSuppliedNum: '未供船数量',
      supplyNum: '供船数量',
    },
  },
}

/**
 * Chinese texts for maintenance plans, inspections, reports and the lists that show them.
 * `common.returnReason` asks the user to enter a reason, whereas the key of that name in `cg.ts`
 * is only a label.
 */
export default {
  common: {
    allShips: '全部船舶',
    allstatus: '全部状态',
    auditPass: '审核通过',
    basicInfo: '基本信息',
    file: '附件',
    failedText: '加载失败',
    finishedText: '没有更多了',
    returnReason: '请输入退回原因',
    viewAll: '查看全部',
  },
  inspection: {
    voyageNumber: '航次',
    checkDate: '日期',
    checkType: '检查类型',
    notApplicable: '不适用',
  },
  report: {
    all: '全部',
    pending: '待处理',
    executionUser: '执行人',
    content: '内容',
  },
  plan: {
    operateDate: '操作日期',
    vesselName: '船舶名称',
    deptName: '部门',
    noPeriod: '无保养周期',
  },
}

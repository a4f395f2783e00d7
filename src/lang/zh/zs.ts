/**
 * Chinese texts shared by lists: filters, column labels, and what to show without data, messages,
 * tasks or a network. `warningState` means expiring soon, `overdueType` already overdue.
 */
export default {
  common: {
    allstatus: '全部状态',
    filter: '筛选',
    noData: '暂无数据',
    noMessage: '暂无消息',
    noNet: '网络连接已断开，请检查网络',
    noTask: '暂无任务',
    operator: '操作人',
    status: '状态',
    shipName: '船舶名称',
    startDate: '开始日期',
    endDate: '结束日期',
    warningState: '即将到期',
    englishName: '英文名称',
    responsibleDepartment: '责任部门',
    overdueType: '逾期',
  },
}

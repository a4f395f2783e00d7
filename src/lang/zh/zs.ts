export default {
  common: {
    allstatus: '全部状态',
    allShips: '全部船舶',
    companyName: '公司名称',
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
  },
}

export default {
  common: {
    filter: '筛选',
    noData: '暂无数据',
    noMessage: '暂无消息',
    noNet: '网络连接已断开，请检查网络',
    noTask: '暂无任务',
    startDate: '开始日期',
    endDate: '结束日期',
    warningState: '即将到期',
    englishName: '英文名称',
    responsibleDepartment: '责任部门',
  },
}

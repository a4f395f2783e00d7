/** Words that inspections and defects share. */
export default {
  insp: {
    common: {
      tabDefect: '缺陷项目',
      reportDate: '报告日期',
    },
    filter: {
      checkType: '检查类型',
      checkDate: '检查日期',
    },
    supply: {
      reportDate: '报告日期',
      defectDescription: '缺陷描述',
      defectType: '缺陷类型',
      handlingMode: '处理方式',
      handlingOpinions: '处理意见',
    },
    outside: {
      reportPerson: '报告人',
    },
    defect: {
      planFinishDate: '计划完成日期',
    },
  },
}

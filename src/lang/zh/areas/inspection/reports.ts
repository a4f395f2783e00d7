/** Words that inspections and defects share. */
export default {
  insp: {
    common: {
      tabDefect: '缺陷项目',
    },
    filter: {
      checkDate: '检查日期',
    },
    supply: {
      defectDescription: '缺陷描述',
      defectType: '缺陷类型',
      handlingMode: '处理方式',
      handlingOpinions: '处理意见',
    },
    defect: {
      planFinishDate: '计划完成日期',
    },
  },
}

/**
 * Chinese labels for inspections, their results and the defects found. Areas below "inspection"
 * load this file too. Some keys, such as `insp.supply.defectType`, are repeated in
 * `inspection/reports.ts` and must keep the same text there.
 */
export default {
  zs: {
    common: {
      responsible: '责任人',
    },
  },
  insp: {
    title: {
      ownDetail: '船舶自查报告详情',
    },
    common: {
      tabCheck: '检查项目',
      tabDefect: '缺陷项目',
      checkResult: '检查结果',
    },
    supply: {
      reportDate: '报告日期',
      defectDescription: '缺陷描述',
      defectType: '缺陷类型',
      handlingMode: '处理方式',
    },
    outside: {
      reportPerson: '报告人',
      voyage: '航次',
    },
    visit: {
      portOfVisit: '检查港口',
      visitorName: '检查人',
    },
    filter: {
      checkDate: '检查日期',
    },
    defect: {
      correctiveRequirements: '整改要求',
      executionPerson: '责任人',
      planFinishDate: '计划完成日期',
    },
  },
}

/**
 * Chinese labels for repair forms and page titles. The `knowledge` texts equal those in
 * `knowledge.ts`, so change both together.
 */
export default {
  annualTraining: {
    year: '年度',
  },
  cg: {
    applydetails: {
      deptName: '部门',
    },
  },
  knowledge: {
    makeAdult: '制单人',
    makeDate: '制单日期',
  },
  navigation: {
    shipSupply: {
      applicationForm: '申请单',
    },
  },
  route: {
    quotesDetail: '报价单详情',
    statement: '结算单',
  },
}

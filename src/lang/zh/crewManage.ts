export default {
  option: {
    allStatus: '全部状态',
  },
  bankNo: {
    accountTitle: '账户名称',
  },
  statistics: {
    totalNum: '合计',
  },
  assessInfo: {
    allApplyPosition: '全部应聘职务',
    allProposedVessels: '全部拟派船舶',
  },
  crews: {
    normal: '正常',
    warn: '预警',
    overDate: '过期',
  },
  crewCert: {
    statusAll: '全部证书',
    statusBefore: '正常',
    statusWarn: '预警',
    statusAfter: '过期',
  },
  common: {
    statusAll: '全部船员',
    onShip: '在船',
    outShip: '不在船',
  },
  evaluation: {
    monthAssessment: '月度考核',
    quarterAssessment: '季度考核',
    yearAssessment: '年度考核',
    middleAssessment: '中期考核',
  },
  training: {
    trainingObject: '培训对象',
  },
}

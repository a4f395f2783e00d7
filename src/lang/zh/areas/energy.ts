/**
 * Chinese labels for refuelling requests: applicant, bill number and oil grade.
 */
export default {
  cw: {
    cost: {
      bill: '单号',
    },
  },
  energy: {
    applyOil: '加油申请',
    NameBrandOil: '油品名称及牌号',
  },
  navigation: {
    application: {
      applUserName: '申请人',
    },
  },
}

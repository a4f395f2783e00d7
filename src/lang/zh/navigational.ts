/**
 * Chinese labels for an application: ship, applicant and date.
 */
export default {
  apply: {
    shipName: '船舶名称',
    applyPeople: '申请人',
    applyDate: '申请日期',
  },
}

/**
 * Two Chinese labels under `navigation`: `sparepartno` reads as an application number, `dept` as
 * the department.
 */
export default {
  navigation: {
    application: {
      sparepartno: '申请单号',
    },
    shipSupply: {
      dept: '部门',
    },
  },
}

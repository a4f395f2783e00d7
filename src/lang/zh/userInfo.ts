export default {
  chName: '中文名',
  enName: '英文名',
  phoneNum: '手机号',
  sex: '性别',
  company: '公司',
  dept: '部门',
  duty: '职务',
}

export default {
  hint2: '请输入船名、编制人',
  Remarks: '备注',
}

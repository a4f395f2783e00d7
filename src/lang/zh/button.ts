/**
 * Chinese button texts. `noapprove` sends something back (退回), whereas `reject` refuses it (拒绝).
 */
export default {
  reset: '重置',
  confirm: '确定',
  approve: '通过',
  noapprove: '退回',
  save: '保存',
  retry: '重试',
  quotation: '报价',
  agree: '同意',
  reject: '拒绝',
}

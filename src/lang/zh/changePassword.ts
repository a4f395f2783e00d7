/**
 * Chinese texts of the password form, the same three as in `areas/user.ts`.
 */
export default {
  oldPassword: '当前密码',
  newPassword: '新密码',
  oldPlaceholder: '请输入当前密码',
}

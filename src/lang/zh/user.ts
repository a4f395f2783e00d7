/**
 * Chinese user texts, repeated under `user` in `areas/user.ts`.
 */
export default {
  correlation: '关联船舶',
  updatePsd: '修改密码',
}

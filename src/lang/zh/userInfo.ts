/**
 * Chinese labels for company and duty; `areas/user.ts` holds further `userInfo` labels.
 */
export default {
  company: '公司',
  duty: '职务',
}

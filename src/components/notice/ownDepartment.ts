import { userInfo } from '@/utils/session'

/** Notices are asked for by the user's own department, whatever the account. */
export const ownDepartment = () => ({ vesselDeptId: userInfo().deptId ?? '' })

import { userInfo } from '@/utils/session'

/** Every user gets only the notices of his own department. */
export const ownDepartment = () => ({ vesselDeptId: userInfo().deptId ?? '' })

import { post } from '@/utils/request'
import { reads, writes, type Data } from './call'

export { authLogout } from '@/utils/request'

/** Changes nothing that could be lost: what went wrong is said as for a question. */
export const authLoginEnhanced = (login: object) => post<Data>('/auth/api/loginEnhanced', login)
export const authLoginInfo = reads('/auth/query/loginInfo')
export const authChangePassword = writes('/auth/api/changePassword')
export const staffChangeInfo = writes('/staff/api/changeInfo')

export const funcClickInfoSaveFuncClickInfo = writes('/funcClickInfo/api/saveFuncClickInfo')

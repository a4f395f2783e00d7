import { post } from '@/utils/request'
import { reads, writes, type Data } from './call'

export { authLogout } from '@/utils/request'

/** Uses `post` instead of `writes`, so that the HTTP client shows connection errors as it does for reads. */
export const authLoginEnhanced = (login: object) => post<Data>('/auth/api/loginEnhanced', login)
export const authLoginInfo = reads('/auth/query/loginInfo')
export const authChangePassword = writes('/auth/api/changePassword')
export const staffChangeInfo = writes('/staff/api/changeInfo')

export const funcClickInfoSaveFuncClickInfo = writes('/funcClickInfo/api/saveFuncClickInfo')

import { reads, writes } from './call'

export { authLogout } from '@/utils/request'

export const authLoginEnhanced = writes('/auth/api/loginEnhanced')
export const authLoginInfo = reads('/auth/query/loginInfo')
export const authChangePassword = writes('/auth/api/changePassword')
export const staffChangeInfo = writes('/staff/api/changeInfo')

/** Tells the server where this device receives its push messages. */
export const accountResultIdSetReg = writes('/accountResultId/api/setReg')
export const funcClickInfoSaveFuncClickInfo = writes('/funcClickInfo/api/saveFuncClickInfo')

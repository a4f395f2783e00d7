import { readRecord } from './deviceStore'

/** The response to the login. */
export interface UserInfo {
  token?: string
  compId?: string
  userId?: string
  tenantId?: string
  deptId?: string
  deptName?: string
  deptNameEn?: string
  /** "V" for an account on board a ship. */
  vesselBankFlag?: string
  vesselId?: string
  vesselName?: string
}

export interface Vessel {
  vesselId: string
  vesselName: string
  vesselNameEn?: string
}

/** The staff record of the current user. Its names are in the language in which it was loaded. */
export interface User {
  staffId?: string
  staffName?: string
  staffNameEn?: string
  staffMobilePhone?: string
  staffSex?: string
  staffHeadimg?: string
  roleName?: string
  majorRoleId?: string
  /** Not localized: `roleName` is Chinese. */
  majorRole?: { roleName?: string; roleNameEn?: string; roleId?: string }
  compId?: string
  compName?: string
  company?: Record<string, unknown>
  deptName?: string
  vessels?: Vessel[]
  [field: string]: unknown
}

const isCaptain = ({ majorRole, roleName }: User) => (majorRole?.roleName || roleName) === '船长'

export const userInfo = (): UserInfo => readRecord<UserInfo>('userInfo') ?? {}
export const user = (): User => readRecord<User>('user') ?? {}

/** On board, only the captain sees other departments than their own. */
export const boundToOwnDept = (): boolean => userInfo().vesselBankFlag === 'V' && !isCaptain(user())

/**
 * The id of the department that lists are limited to, or an empty text. It is empty until the `user` record has loaded,
 * because only that record shows who is the captain.
 */
export const deptId = (): string =>
  readRecord('user') !== undefined && boundToOwnDept() ? (userInfo().deptId ?? '') : ''

/** Whether the phone is online. `device.ts` stores each change. */
export const onlineStatus = (): boolean => readRecord<boolean>('isOnline') === true

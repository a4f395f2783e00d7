import { readRecord } from './deviceStore'

/** What the login answered. */
export interface UserInfo {
  token?: string
  compId?: string
  userId?: string
  tenantId?: string
  deptId?: string
  deptName?: string
  deptNameEn?: string
  /** "V" marks an account on board a ship. */
  vesselBankFlag?: string
  vesselId?: string
  vesselName?: string
}

export interface Vessel {
  vesselId: string
  vesselName: string
  vesselNameEn?: string
}

/** The staff record of the signed-in user, with names in the language in which it was fetched. */
export interface User {
  staffId?: string
  staffName?: string
  staffNameEn?: string
  staffMobilePhone?: string
  staffSex?: string
  staffHeadimg?: string
  roleName?: string
  majorRoleId?: string
  /** The role as the server names it. */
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

/** An account on board that is not the captain's sees only its own department. */
export const boundToOwnDept = (): boolean => userInfo().vesselBankFlag === 'V' && !isCaptain(user())

/** The department that a list must be limited to, or the empty text. */
export const deptId = (): string =>
  readRecord('user') !== undefined && boundToOwnDept() ? (userInfo().deptId ?? '') : ''

export const onlineStatus = (): boolean => readRecord<boolean>('isOnline') === true

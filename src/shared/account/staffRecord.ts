import { shallowRef, type ShallowRef } from 'vue'
import type { Data } from '@/api/call'
import { companyCompanyInfo, staffGetCurrentUserInfo } from '@/api/shared'
import { localizedField } from '@/lang'
import { writeRecord } from '@/utils/deviceStore'
import { user, type User } from '@/utils/session'

/** The record `user` as every screen reads it: the staff record, with its names in the current language. */
export function asUser(staff: Data, company?: Data): User {
  return {
    ...staff,
    staffName: localizedField(staff, 'staffName'),
    // The profile edits the Chinese name whatever the language.
    staffNameZh: staff.staffName,
    roleName: localizedField(staff.majorRole, 'roleName'),
    ...(company && { company, compName: localizedField(company, 'compName') }),
  }
}

/** Fetches the signed-in user's staff record and keeps it on the device. */
export async function fetchUser(): Promise<void> {
  const { data: staff } = await staffGetCurrentUserInfo()
  if (!staff?.majorRole) return
  const company = await companyCompanyInfo({ compId: staff.compId }).then(
    ({ data }) => data,
    () => undefined,
  )
  writeRecord('user', asUser(staff, company))
}

/** The signed-in user. For somebody who is new on the phone the record may still be on its way. */
export function useCurrentUser(): ShallowRef<User> {
  const own = shallowRef(user())
  if (!own.value.staffId) fetchUser().then(() => (own.value = user()), () => {})
  return own
}

import { shallowRef, type ShallowRef } from 'vue'
import type { Data } from '@/api/call'
import { companyCompanyInfo, staffGetCurrentUserInfo } from '@/api/shared'
import { localizedField } from '@/lang'
import { writeRecord } from '@/utils/deviceStore'
import { user, type User } from '@/utils/session'

/** The `user` record on the device: the staff record with its names in the current language. */
export function asUser(staff: Data, company?: Data): User {
  return {
    ...staff,
    staffName: localizedField(staff, 'staffName'),
    // The profile screen edits the Chinese name in both languages.
    staffNameZh: staff.staffName,
    roleName: localizedField(staff.majorRole, 'roleName'),
    ...(company && { company, compName: localizedField(company, 'compName') }),
  }
}

/** Fetches the current user's staff record and stores it on the device. */
export async function fetchUser(): Promise<void> {
  const { data: staff } = await staffGetCurrentUserInfo()
  if (!staff) return
  const company = await companyCompanyInfo({ compId: staff.compId }).then(
    ({ data }) => data,
    () => undefined,
  )
  writeRecord('user', asUser(staff, company))
}

/** The current user. After the first login on a phone, the record may still be loading. */
export function useCurrentUser(): ShallowRef<User> {
  const current = shallowRef(user())
  if (!current.value.staffId) fetchUser().then(() => (current.value = user()), () => {})
  return current
}

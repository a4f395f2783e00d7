/*
 * Checks the user record that fetchUser puts together from two mocked calls, as user() reads it
 * back. Before each test the storage is emptied, the language is Chinese and both calls succeed; a
 * test then changes one of these and fetches again.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { companyCompanyInfo, staffGetCurrentUserInfo } from '@/api/shared'
import { setLanguage } from '@/lang'
import { user } from '@/utils/session'
import { fetchUser } from './staffRecord'

vi.mock('@/api/shared', () => ({ staffGetCurrentUserInfo: vi.fn(), companyCompanyInfo: vi.fn() }))

const staff = {
  staffName: '王海涛',
  staffNameEn: 'Wang Haitao',
  majorRole: { roleName: '船长', roleNameEn: 'Master' },
  compId: 'C1',
}
const company = { compName: '航运公司', compNameEn: 'Shipping' }

beforeEach(() => {
  localStorage.clear()
  setLanguage('zh')
  vi.mocked(staffGetCurrentUserInfo).mockResolvedValue({ data: staff })
  vi.mocked(companyCompanyInfo).mockResolvedValue({ data: company })
})

test('stores the names in the current language, and the Chinese name', async () => {
  await fetchUser()
  expect(user()).toMatchObject({ staffName: '王海涛', roleName: '船长', compName: '航运公司', company })
  // The names are chosen while the record is built, so the new language needs another fetch to
  // show.
  setLanguage('en')
  await fetchUser()
  expect(user()).toMatchObject({ staffName: 'Wang Haitao', staffNameZh: '王海涛', roleName: 'Master', compName: 'Shipping' })
})

test('stores the user without a company or a role, but not without a staff record', async () => {
  vi.mocked(companyCompanyInfo).mockRejectedValue(new Error('502'))
  await fetchUser()
  expect(user()).toMatchObject({ roleName: '船长' })
  // After a failed company call, the key is left out altogether, not stored as undefined.
  expect(user()).not.toHaveProperty('company')

  // The order matters: null makes fetchUser return before it writes, so the second round must
  // still find the name from the first.
  for (const data of [{ staffName: '无职务', majorRole: null }, null]) {
    vi.mocked(staffGetCurrentUserInfo).mockResolvedValue({ data })
    await fetchUser()
    expect(user().staffName).toBe('无职务')
  }
})

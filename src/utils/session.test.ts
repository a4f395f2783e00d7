/*
 * Checks how the stored login response and staff record decide which department limits the lists,
 * and when the device counts as online. Each case stores its records first and then calls the
 * function, which reads them anew.
 */
import { beforeEach, expect, test } from 'vitest'
import { writeRecord } from './deviceStore'
import { deptId, onlineStatus } from './session'

beforeEach(() => localStorage.clear())

test.each([
  ['an officer on board', { vesselBankFlag: 'V', deptId: 'deck' }, { roleName: '大副' }, 'deck'],
  ['the captain', { vesselBankFlag: 'V', deptId: 'deck' }, { roleName: '船长' }, ''],
  ['a captain who uses English', { vesselBankFlag: 'V', deptId: 'deck' }, { roleName: 'Master', majorRole: { roleName: '船长' } }, ''],
  ['office staff', { vesselBankFlag: 'B', deptId: 'crewing' }, { roleName: '经理' }, ''],
  ['a user without a staff record', { vesselBankFlag: 'V', deptId: 'deck' }, undefined, ''],
])('the department that lists are limited to, for %s', (_who, userInfo, user, department) => {
  writeRecord('userInfo', userInfo)
  // Without this record `deptId` gives an empty text, even for an account on board with a
  // department.
  if (user) writeRecord('user', user)
  expect(deptId()).toBe(department)
})

test('the device counts as offline until a connection is stored', () => {
  expect(onlineStatus()).toBe(false)
  writeRecord('isOnline', true)
  expect(onlineStatus()).toBe(true)
})

import { beforeEach, expect, test, vi } from 'vitest'
import type { Router } from 'vue-router'
import { setLanguage } from '@/lang'
import { writeRecord } from '@/utils/deviceStore'
import { functionMenu, shortcuts } from './functions'
import { openFunction } from './openFunction'

beforeEach(() => setLanguage('zh'))

const counted = (ruleName: string, zhName = ruleName) => ({
  ruleName,
  zhName,
  icon: '/assets/old-release.png',
  routerName: 'GoneScreen',
  isShow: 1,
  businessType: 'OLD',
  count: 1,
})

test('the home screen finds counted functions again by the name of their group', () => {
  const [first, ...others] = shortcuts([counted('oilManagement', '油料'), counted('no longer there')])
  expect(first).toMatchObject({ zhName: '油料', routerName: 'oilMenu', icon: 'drop', businessType: 'OIL' })
  expect(others.map(({ routerName }) => routerName)).toEqual(['maintenance', 'SparesMenu', 'CrewHome'])

  const busy = ['news', 'notice', 'cloudDisk', 'shipInspection', 'procurement'].map((name) => counted(name))
  expect(shortcuts(busy).map(({ ruleName }) => ruleName)).toEqual(['news', 'notice', 'cloudDisk', 'shipInspection'])
})

test('a function opens for whoever holds one of its keys', () => {
  const push = vi.fn()
  const open = (ruleName: string) => {
    const entry = functionMenu().flatMap(({ entries }) => entries).find((one) => one.ruleName === ruleName)!
    push.mockClear()
    openFunction({ push } as unknown as Router, entry)
    return push.mock.calls[0]?.[0]
  }
  localStorage.clear()
  expect(open('news')).toMatchObject({ name: 'newsList' })
  expect(open('crewManagement')).toBeUndefined()

  writeRecord('rules', { resourceIds: ['CertificateManagement-Review', 'repairyardapplyinfo-review'] })
  expect(open('crewManagement')).toMatchObject({
    name: 'CrewHome',
    state: { handedOver: { title: '船员管理', businessType: 'CREW' } },
  })
  expect(open('certificateManagement')).toBeDefined()
  expect(open('repairManagement')).toBeUndefined()
})

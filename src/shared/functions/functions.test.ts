/*
 * Checks how stored entries become shortcuts, and which screens the entries of the function menu
 * reach with given permission keys. The second test sends menu entries through `openFunction` and
 * the application's own router, then reads the current route, so it covers the keys of lists and
 * the checks behind the menus together.
 */
import { beforeEach, expect, test } from 'vitest'
import { setLanguage } from '@/lang'
import { router } from '@/router'
import { writeRecord } from '@/utils/deviceStore'
import { saveAuthToken } from '@/utils/request'
import { functionMenu, shortcuts } from './functions'
import { openFunction } from './openFunction'

beforeEach(async () => {
  await setLanguage('zh')
  saveAuthToken('T1')
  writeRecord('userInfo', { userId: 'U1' })
})

/**
 * An entry as the device may have stored it, with a screen, icon and business type that the menu
 * doesn't have. `shortcuts` must take over just `ruleName` and `zhName`.
 */
const counted = (ruleName: string, zhName = ruleName) => ({
  ruleName,
  zhName,
  icon: '/assets/old-release.png',
  routerName: 'GoneScreen',
  isShow: 1,
  businessType: 'OLD',
  count: 1,
})

test('the home screen finds the most used functions by their ruleName', () => {
  // The unknown name matches no row and drops out, so one stored entry and the three defaults make
  // four.
  const [first, ...others] = shortcuts([counted('oilManagement', '油料'), counted('no longer there')])
  expect(first).toMatchObject({ zhName: '油料', routerName: 'oilMenu', icon: 'drop', businessType: 'OIL' })
  expect(others.map(({ routerName }) => routerName)).toEqual(['maintenance', 'SparesMenu', 'CrewHome'])

  // Five stored entries and three defaults make eight; the cut after four drops 'procurement' and
  // the defaults.
  const busy = ['news', 'notice', 'cloudDisk', 'shipInspection', 'procurement'].map((name) => counted(name))
  expect(shortcuts(busy).map(({ ruleName }) => ruleName)).toEqual(['news', 'notice', 'cloudDisk', 'shipInspection'])
})

test.each<[keys: string[], opens: string[]]>([
  [[], ['noticeHome', 'newsList']],
  [['CertificateManagement-Review', 'repairyardapplyinfo-review'], ['CertList', 'CrewHome', 'noticeHome', 'newsList']],
  [['HumanStatisticsChart-Review'], ['CrewHome', 'noticeHome', 'newsList']],
  // The key of a cell three menus below, in another area.
  [['OperationFreightSettlementInfo-View'], ['operationMenu', 'noticeHome', 'newsList']],
])('the permission keys %j open the screens %j', async (resourceIds, opens) => {
  writeRecord('rules', { resourceIds })
  const opened: unknown[] = []
  const functions = ['certificateManagement', 'crewManagement', 'repairManagement', 'serviceManagement', 'notice', 'news']
  // The entries keep the order of the menu, so `opens` must list the screens in that order too.
  for (const entry of functionMenu().flatMap(({ entries }) => entries).filter(({ ruleName }) => functions.includes(ruleName))) {
    // Each entry starts from here. A refused one leaves the route at 'Fun' instead of at the
    // screen that the previous entry opened, and the filter below can remove it.
    await router.push('/fun')
    await openFunction(router, entry)
    opened.push(router.currentRoute.value.name)
  }
  expect(opened.filter((name) => name !== 'Fun')).toEqual(opens)
})

/*
 * Mounts the seafarer's detail with a fake server and an in-memory router, to check which tabs a
 * permission unlocks and where an address without a seafarer leads.
 */
import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { afterEach, expect, test } from 'vitest'
import { fakeServer } from '@/api/fakeServer'
import { writeRecord } from '@/utils/deviceStore'
import { CrewDetail } from './CrewDetail'

// Unmounts each screen after its test, so none stays active while the next row replaces the stored
// permissions.
enableAutoUnmount(afterEach)

/**
 * These two tabs are shown whatever the permission, so the comparison below leaves them out.
 */
const tabsForEverybody = ['交接班', '考核']

test.each([
  ['BasicInfo-Review', '基本信息'],
  ['CertificateManagement-Review', '证书'],
  ['ServiceHistory-Review', '服务资历'],
  ['FamilyInfo-Review', '家庭信息'],
  ['InterviewManagement-Review', '面试'],
  ['Dispatch-Review', '劳动合同'],
  ['BankAccount-Review', '银行账户'],
  ['BlackList-Review', '黑名单'],
  ['Attachment-Review', '附件'],
])('the permission %s shows only the tab "%s"', async (key, title) => {
  writeRecord('isOnline', true)
  writeRecord('rules', { resourceIds: [key] })
  fakeServer.response = { data: {} }
  const router = createRouter({ history: createMemoryHistory(), routes: [{ name: 'CrewDetail', path: '/', component: CrewDetail }] })
  await router.push('/?seafarerId=7')
  const screen = mount(CrewDetail, { global: { plugins: [router] } })
  // The tabs can be read only after the promises of the fetch have settled.
  await flushPromises()
  const titles = screen.findAll('.van-tab').map((tab) => tab.text())
  // Comparing the whole array also fails if a further tab appears.
  expect(titles.filter((shown) => !tabsForEverybody.includes(shown))).toEqual([title])
})

test('an address without a seafarer keeps the current screen, or opens Home if there is none', async () => {
  const screen = { template: '' }
  const routes = ['/home', '/list'].map((path) => ({ path, component: screen }))
  const router = createRouter({ history: createMemoryHistory(), routes: [...routes, { path: '/crew', component: CrewDetail }] })
  await router.push('/crew')
  // The first navigation has no screen to return to, so the guard redirects.
  expect(router.currentRoute.value.path).toBe('/home')
  await router.push('/list')
  await router.push('/crew')
  // Here '/list' was open, so the guard cancels and the route stays.
  expect(router.currentRoute.value.path).toBe('/list')
})

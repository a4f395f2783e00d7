/*
 * Mounts the real screens on a stubbed server connection and checks what a user's rights change in
 * them. The first test compares the visible buttons with a permission and a status, and the second
 * looks for the user's department in the queries of the lists. Both write the rights or the user
 * to the device store before they open a screen, and share openScreen for the rest.
 */
import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import type { Component } from 'vue'
import { createMemoryHistory, createRouter } from 'vue-router'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { writeRecord } from '@/utils/deviceStore'
import { apiClient } from '@/utils/request'

enableAutoUnmount(afterEach)
beforeEach(() => writeRecord('isOnline', true))

/**
 * The modules are loaded at once and keyed by path, so the area 'cert' stands for
 * './cert/screens.ts' and a screen is found by its export name.
 */
const screensOf = import.meta.glob<Record<string, Component>>('./*/screens.ts', { eager: true })

/** Opens a screen with a server that has this record or none. Returns the screen and the queries that it has sent. */
async function openScreen(area: string, name: string, record?: object) {
  // One response serves both kinds of screen: a detail finds the fields directly in `data`, and a
  // list finds the same record in `records`.
  const response = record ? { data: { ...record, records: [record], total: 1 } } : {}
  // The reset drops the calls of earlier screens. Without it, a loop over several screens would
  // count old queries again.
  const send = vi.spyOn(apiClient, 'send').mockReset().mockResolvedValue(response)
  const router = createRouter({ history: createMemoryHistory(), routes: [{ name, path: '/', component: {} }] })
  // The navigation must be finished before the mount, so that the screen finds the id in its route
  // from the start.
  await router.push('/?id=7')
  const screen = mount(screensOf[`./${area}/screens.ts`]![name]!, { global: { plugins: [router] } })
  await flushPromises()
  return { screen, queries: send.mock.calls.map(([{ query }]) => query ?? {}) }
}

// Several rows differ in one value only, the status or the permission, to show that both are
// needed for the buttons.
test.each([
  ['CertificateManage-AddCrt', 'cert', 'CertList', '', ['新增证书']],
  ['CertificateManage-ChangeCrt', 'cert', 'CertList', '', ['换证']],
  ['CertificateManage-CheckCrt', 'cert', 'CertList', '', ['新增检验']],
  ['CertificateManage-DeleteCrt', 'cert', 'CertList', '', ['删除']],
  ['IsmFileChangeApprove', 'systemFile', 'fileChangeList', '1010', ['退回', '通过']],
  ['IsmFileChangeApprove', 'systemFile', 'fileChangeList', '1004', []],
  ['IsmFileChangeSend', 'systemFile', 'fileChangeList', '1004', ['发送至船舶']],
  ['IsmFileChangeSend', 'systemFile', 'fileChangeList', '1010', []],
  ['MaintainWorkOrderReport-Reply', 'maintain', 'maintenanceReportDetail', '20', ['退回', '通过']],
  ['MaintainWorkOrderReport-View', 'maintain', 'maintenanceReportDetail', '20', []],
])('the permission %s shows in %s, on %s with the status "%s", the buttons %j', async (key, area, name, statusFlag, labels) => {
  writeRecord('rules', { resourceIds: [key] })
  const { screen } = await openScreen(area, name, { id: '7', statusFlag })
  // The second selector adds the buttons in the navigation bar. Those with only an icon have no
  // text, so their aria-label is compared instead. The order counts too.
  const buttons = screen.findAll('.van-button, .van-nav-bar__right [role=button]')
  expect(buttons.map((button) => button.text() || button.attributes('aria-label'))).toEqual(labels)
})

test.each(
  Object.entries({
    maintain: 'maintenancePlan maintenanceReprot maintenanceHistory',
    navigational: 'navigationalApplyList navigationalSupplyList',
    notice: 'noticeList superviseNoticeList Statistics',
    purchase:
      'SpareApplyList SpareInquiryList SpareQuotationList spareParityList sparePurchaseList spareStatementList ' +
      'MaterialApplyList MaterialInquiryList MaterialQuotationList MaterialParityList materialPurchaseList ' +
      'materialStatementList naviApplyList naviInquiryList naviQuotationList naviParityList naviPurchaseList naviStatementList',
    repair: 'repairSummary',
    spares:
      'SparesApply SpareInventory SpareInventoryVerification SpareStatistics ' +
      'MaterialApply MaterialInStore MaterialInventory MaterialInventoryVerification MaterialStatistics',
    trainingManagement: 'performanceAppraisal JobResponsibilities departmentPlan departmentalTasks',
  }),
)('%s: an officer on board gets only the records of his own department', async (area, names) => {
  writeRecord('userInfo', { compId: 'C1', deptId: 'engine', vesselBankFlag: 'V', vesselId: 'V1' })
  writeRecord('user', { roleName: '二管轮', vessels: [{ vesselId: 'V1', vesselName: '海鸿' }] })
  // Collecting the names lets one run report every failing screen of an area, not just the first.
  const unfiltered: string[] = []
  for (const name of names.split(' ')) {
    const { queries } = await openScreen(area, name)
    const lists = queries.filter((query) => 'currentPage' in query)
    // The check on the length is needed because every() is true for an empty array, so a screen
    // that sent no list query would pass. The values are searched, not the keys, so the parameter
    // may have any name: { currentPage: 1, deptId: 'engine' } passes, { currentPage: 1 } fails.
    if (!lists.length || !lists.every((query) => Object.values(query).includes('engine'))) unfiltered.push(name)
  }
  expect(unfiltered).toEqual([])
})

/*
 * Mounts list screens of several areas as a user with a ship and a department, and checks that
 * their list queries carry that department. Requests are caught at `apiClient.send`, below the API
 * functions, so the test sees the query as the screens finally send it.
 */
import { enableAutoUnmount, flushPromises, mount } from '@vue/test-utils'
import type { Component } from 'vue'
import { createMemoryHistory, createRouter } from 'vue-router'
import { afterEach, beforeAll, expect, test, vi } from 'vitest'
import { writeRecord } from '@/utils/deviceStore'
import { apiClient } from '@/utils/request'

enableAutoUnmount(afterEach)
beforeAll(() => {
  writeRecord('isOnline', true)
  // `engine` is the value that the test looks for. It differs from the company and ship ids, so
  // neither can pass for the department.
  writeRecord('userInfo', { compId: 'C1', deptId: 'engine', vesselBankFlag: 'V', vesselId: 'V1' })
  writeRecord('user', { roleName: '二管轮', vessels: [{ vesselId: 'V1', vesselName: '海鸿' }] })
})

/**
 * The keys are relative paths such as `./repair/screens.ts`, from which the test picks an area.
 */
const screensOf = import.meta.glob<Record<string, Component>>('./*/screens.ts', { eager: true })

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
)('%s: an officer on board finds the records of his own department alone', async (area, names) => {
  const screens = screensOf[`./${area}/screens.ts`]!
  const open: string[] = []
  for (const name of names.split(' ')) {
    // The reset drops the calls of the previous screen, which would otherwise count for this one.
    const send = vi.spyOn(apiClient, 'send').mockReset().mockResolvedValue({})
    const router = createRouter({ history: createMemoryHistory(), routes: [{ name, path: '/', component: {} }] })
    await router.push('/')
    mount(screens[name]!, { global: { plugins: [router] } })
    await flushPromises()
    // Requests without `currentPage`, such as those for options, are not list queries and are left
    // out.
    const queries = send.mock.calls.map(([{ query }]) => query ?? {}).filter((query) => 'currentPage' in query)
    // Any parameter may carry the department, since its name is not checked. A screen that sends
    // no list query is reported too, so it can't pass by staying silent.
    if (!queries.length || !queries.every((query) => Object.values(query).includes('engine'))) open.push(name)
  }
  // Comparing the collected names shows all failing screens of an area at once.
  expect(open).toEqual([])
})

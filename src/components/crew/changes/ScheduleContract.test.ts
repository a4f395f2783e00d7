/*
 * Opens a contract from a fake server and checks how its term is written.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { createMemoryHistory, createRouter } from 'vue-router'
import { expect, test } from 'vitest'
import { fakeServer } from '@/api/fakeServer'
import { t } from '@/lang'
import { writeRecord } from '@/utils/deviceStore'
import { ScheduleContract } from './ScheduleContract'

// A margin of 0 counts as filled and is shown, but if either number is empty or null, the whole
// term becomes "--".
test.each([
  [12, 0, '12±0'],
  ['12', '1', '12±1'],
  [12, '', '--'],
  [null, 1, '--'],
])('the term of a contract over %j months, give or take %j, is %s', async (contractTermBegin, contractTermEnd, term) => {
  writeRecord('isOnline', true)
  fakeServer.response = { data: { detailInfos: [{ contractInfoTemp: { contractTermBegin, contractTermEnd } }] } }
  const router = createRouter({ history: createMemoryHistory(), routes: [{ name: 'ScheduleContract', path: '/', component: {} }] })
  // The index picks the first line of the plan, the only one in the response.
  await router.push('/?id=7&index=0')
  const contract = mount(ScheduleContract, { global: { plugins: [router] } })
  await flushPromises()
  expect(contract.text()).toContain(`${t('crewManage.allocateContract.term')}${term}`)
  contract.unmount()
})

/*
 * Checks which screen a task or message leads to and what happens when it is opened. The two
 * tables send items through `linkOf` and `targetOf` by way of `addressOf`, which turns the result
 * into one string that is easy to compare. The last group calls `openWorkItem` itself with a
 * stubbed router and the fake server, then looks at the screens pushed and the request sent. Mock,
 * fake server and local storage are shared, so they are reset before each of those tests.
 */
import { beforeEach, describe, expect, it, test, vi } from 'vitest'
import type { Router } from 'vue-router'
import { fakeServer } from '@/api/fakeServer'
import type { TaskMessage } from '@/api/tasks'
import { writeRecord } from '@/utils/deviceStore'
import type { ItemList } from './links'
import { linkOf, openWorkItem, targetOf } from './openWorkItem'

/**
 * The type defaults to the part of the code before the first hyphen or underscore:
 * 'CERTIFICATE-CRTWARNING' gives 'CERTIFICATE'. Rows pass a second argument where the two differ,
 * as 'HANDOVER_WARK_FILL' would otherwise give 'HANDOVER' instead of 'CREW'.
 */
const item = (businessCode: string, businessType = businessCode.split(/[-_]/)[0]!): TaskMessage => ({
  id: 7,
  businessType,
  businessCode,
  businessId: 'B1',
})

/** The screen that an item opens, with its query. */
function addressOf(item: TaskMessage, list: ItemList): string | undefined {
  const link = linkOf(item, list)
  const target = link && targetOf(link, item)
  // Without a target this is an empty string, and a target with an empty query is shown by its
  // name alone, without a question mark.
  const query = String(new URLSearchParams(target?.query as Record<string, string>))
  return target && target.name + (query && `?${query}`)
}

// The columns after the item are the results for home, tasks and messages. A row that stops early
// expects undefined for the rest, which means that the item opens nothing there.
test.each<[item: TaskMessage, home?: string, tasks?: string, messages?: string]>([
  // The home screen and the task list have different links.
  [item('CERTIFICATE-CRTWARNING'), 'CertChange?id=B1', 'CertList', 'CertChange?id=B1'],
  [
    item('CERTIFICATE-SURVEYREMIND'),
    'CertDetail?id=B1&crtId=B1&forward=2',
    'CertCheckComplete?surveyId=B1',
    'CertDetail?id=B1&crtId=B1&forward=2',
  ],
  // Some links don't apply to messages, or only with the whole code.
  [item('CERTIFICATE-CRTREMIND'), 'CertChange?id=B1', 'CertChange?id=B1'],
  [item('CERTIFICATE-SOMETHING-NEW'), 'CertList', 'CertList'],
  [item('CREW-ANNUAL-TRAINING-PROGRAM'), 'AnnualTrainingPlanDetail?id=B1', 'AnnualTrainingPlanDetail?id=B1'],
  [item('MONITOR-LEG-DISTANCE'), 'rangeTableDetail?id=B1', 'rangeTableDetail?id=B1'],
  [item('OPERATION-MONTH-PLAN-TASK-2'), 'monthlyPlanDetail?id=B1', 'monthlyPlanDetail?id=B1'],
  [item('PERATION-VOYAGE-TASK-BOOk', 'OPERATION'), 'voyageScheduleDetail?id=B1', 'voyageScheduleDetail?id=B1'],
])('$businessCode opens different screens from different lists', (item, home, tasks, messages) => {
  expect([addressOf(item, 'home'), addressOf(item, 'tasks'), addressOf(item, 'messages')]).toEqual([home, tasks, messages])
})

// One expected result holds for all three lists here, and undefined means that no screen opens.
test.each([
  // The first link that matches is used.
  [item('ISM-SYSTEM-OPERATION'), 'fileChangeList'],
  [item('ISM-SHIPFSC-INSPECTION-REPORT'), 'OutsideDetail?id=B1&typeId=2'],
  [item('ISM-VISIT-SHIP'), undefined],
  [item('ISM-ANYTHING-ELSE'), 'systemCirculation'],
  [item('HANDOVER_WARK_FILL', 'CREW'), 'ChangesShiftsDetail?id=B1'],
  [item('CREW-BATCHSHIFTS'), 'ScheduleDetail?id=B1'],
  [item('ONBOARDDAYS-OVERDUE', 'CREW'), 'CrewDetail?seafarerId=B1'],
  [item('OPERATION-VOYAGE-TASK-BOOk'), 'voyageScheduleDetail?id=B1'],
  // The server's own code ends with a lower-case letter.
  [item('OPERATION-VOYAGE-TASK-BOOK'), undefined],
  [item('OPERATION-SHIPPING-BILL-APPROVE'), 'MarineFreightListDetail?id=B1'],
  [item('REPAIR-YARD-APPLY'), 'planRepairSingleProjectDetail?id=B1'],
  [item('OIL-CLASSIFICATION-SOCIETY', 'OIL1'), 'energyEfficiencyReportDetail?oilReportId=B1'],
  [item('OIL-APPLY-APPROVE', 'OIL1'), undefined],
  [item('OIL-SOMETHING-NEW', 'UNHEARD-OF'), undefined],
  // New service providers have priority over other links, but not in every area.
  [item('SERVICER-MERCHANT-ADD'), 'serviceProviderDetail?id=B1'],
  [item('SERVICER-MERCHANT-ADD', 'OPERATION'), 'serviceProviderDetail?id=B1'],
  [item('SERVICER-MERCHANT-ADD', 'ISM'), 'systemCirculation'],
])('$businessCode opens the same screen from all lists', (item, target) => {
  for (const list of ['home', 'messages', 'tasks'] as const) expect(addressOf(item, list)).toBe(target)
})

describe('opening an item', () => {
  const push = vi.fn()
  const router = { push, resolve: () => ({}) } as unknown as Router
  // Only the route names are compared, because the tables above already cover the queries.
  const opened = () => push.mock.calls.map(([{ name }]) => name)

  // `push` is created once for the whole group, so its calls would otherwise add up across tests.
  beforeEach(() => {
    push.mockClear()
    fakeServer.request = ''
    fakeServer.response = {}
    localStorage.clear()
  })

  it('marks most messages as viewed, and opens them even if that fails', async () => {
    const warn = vi.spyOn(console, 'warn').mockReturnValue()
    fakeServer.response = new Error('no connection')
    openWorkItem(router, item('SPAREPART-APPL-NEW'), 'messages')
    // Checked without waiting, so the screen has to open before the failed request is known.
    expect(opened()).toEqual(['SparesApplyDetail'])
    await vi.waitFor(() => expect(fakeServer.request).toBe('POST /pb/message/api/markViewed {"id":7}'))
    await vi.waitFor(() => expect(warn.mock.calls).toEqual([['request failed:', 'Error', 'no answer']]))

    // Emptied so that the last check can tell that neither of the next two calls sends a request.
    // The first is a message whose link isn't marked as viewed, the second an item outside the
    // message list.
    fakeServer.request = ''
    openWorkItem(router, item('SPAREPART-FB-AUDIT-SUBMIT'), 'messages')
    openWorkItem(router, item('SPAREPART-APPL-NEW'), 'home')
    // Gives a request that was started by mistake the time to reach the fake server.
    await new Promise((resolve) => setTimeout(resolve))
    expect(opened()).toHaveLength(3)
    expect(fakeServer.request).toBe('')
  })

  it('doesn’t open passage plans for one customer', () => {
    const plan = item('MONITOR-SAILING-PLAN-TASK')
    openWorkItem(router, plan, 'tasks')
    writeRecord('loginInfo', { companyName: 'plvd' })
    for (const list of ['home', 'tasks'] as const) openWorkItem(router, plan, list)
    // The single entry comes from the call made before the customer's name was stored. Both later
    // calls stop before the router is used.
    expect(opened()).toEqual(['sailPlanDetail'])
  })
})

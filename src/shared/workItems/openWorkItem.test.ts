import { beforeEach, describe, expect, it, test, vi } from 'vitest'
import type { Router } from 'vue-router'
import { fakeServer } from '@/api/fakeServer'
import type { TaskMessage } from '@/api/tasks'
import { writeRecord } from '@/utils/deviceStore'
import { linkOf, openWorkItem, targetOf, type ItemList } from './openWorkItem'

const item = (businessCode: string, businessType = businessCode.split(/[-_]/)[0]!): TaskMessage => ({
  id: 7,
  businessType,
  businessCode,
  businessId: 'B1',
})

/** The screen that an item opens and its query; nothing when it leads nowhere. */
function lead(asked: TaskMessage, list: ItemList): string | undefined {
  const link = linkOf(asked, list)
  const target = link && targetOf(link, asked)
  const query = String(new URLSearchParams(target?.query as Record<string, string>))
  return target && target.name + (query && `?${query}`)
}

test.each<[item: TaskMessage, home?: string, messages?: string, tasks?: string]>([
  [item('CERTIFICATE-CRTREMIND'), 'CertChange?id=B1', undefined, 'CertChange?id=B1'],
  [item('CERTIFICATE-CRTWARNING'), 'CertChange?id=B1', 'CertChange?id=B1', 'CertList'],
  [
    item('CERTIFICATE-SURVEYREMIND'),
    'CertDetail?id=B1&crtId=B1&forward=2',
    'CertDetail?id=B1&crtId=B1&forward=2',
    'CertCheckComplete?surveyId=B1',
  ],
  [
    item('SPAREPART-CHECK-CONFIRM'),
    'SpareInventoryVerificationDetail?id=B1',
    undefined,
    'SpareInventoryVerificationDetail?id=B1',
  ],
  [item('MATERIEL-APPL-SUBMIT'), undefined, undefined, 'MaterialApplyDetail?id=B1'],
  [item('CREW-ANNUAL-TRAINING-PROGRAM'), undefined, undefined, 'AnnualTrainingPlanDetail?id=B1'],
  [item('OIL-APPLY-APPROVE'), 'applOilDetail?id=B1', 'applOilDetail?id=B1', 'applOilDetail?id=B1'],
  [item('OIL-APPLY-APPROVE', 'OIL1')],
  [item('REPAIR-YARD-APPLY'), 'planRepairSingleProjectDetail?id=B1', 'planRepairSingleProjectDetail?id=B1'],
  // The last letter is a small one.
  [item('OPERATION-VOYAGE-TASK-BOOK')],
  [item('PERATION-VOYAGE-TASK-BOOk', 'OPERATION'), undefined, undefined, 'voyageScheduleDetail?id=B1'],
  [item('OIL-SOMETHING-NEW', 'UNHEARD-OF')],
])('$businessCode leads elsewhere from each list', (asked, home, messages, tasks) => {
  expect([lead(asked, 'home'), lead(asked, 'messages'), lead(asked, 'tasks')]).toEqual([home, messages, tasks])
})

test.each([
  // The first link that covers the code counts.
  [item('ISM-SYSTEM-OPERATION'), 'fileChangeList'],
  [item('ISM-SHIPFSC-INSPECTION-REPORT'), 'OutsideDetail?id=B1&typeId=2'],
  [item('ISM-VISIT-SHIP'), undefined],
  [item('ISM-ANYTHING-ELSE'), 'systemCirculation'],
  [item('HANDOVER_WARK_FILL', 'CREW'), 'ChangesShiftsDetail?id=B1'],
  [item('CREW-BATCHSHIFTS'), 'ScheduleDetail?id=B1'],
  [item('ONBOARDDAYS-OVERDUE', 'CREW'), 'CrewDetail?seafarerId=B1'],
  // New service providers come before all other links, but not in every area.
  [item('SERVICER-MERCHANT-ADD'), 'serviceProviderDetail?id=B1'],
  [item('SERVICER-MERCHANT-ADD', 'OPERATION'), 'serviceProviderDetail?id=B1'],
  [item('SERVICER-MERCHANT-ADD', 'ISM'), 'systemCirculation'],
])('$businessCode leads to the same screen from all lists', (asked, target) => {
  for (const list of ['home', 'messages', 'tasks'] as const) expect(lead(asked, list)).toBe(target)
})

describe('opening an item', () => {
  const push = vi.fn()
  const router = { push } as unknown as Router
  const opened = () => push.mock.calls.map(([{ name }]) => name)

  beforeEach(() => {
    push.mockClear()
    fakeServer.request = ''
    fakeServer.answer = {}
    localStorage.clear()
  })

  it('marks most messages as viewed, and opens them even when the mark is lost', async () => {
    fakeServer.answer = new Error('no connection')
    openWorkItem(router, item('SPAREPART-APPL-NEW'), 'messages')
    expect(opened()).toEqual(['SparesApplyDetail'])
    await vi.waitFor(() => expect(fakeServer.request).toBe('POST /pb/message/api/markViewed {"id":7}'))

    fakeServer.request = ''
    openWorkItem(router, item('SPAREPART-FB-AUDIT-SUBMIT'), 'messages')
    openWorkItem(router, item('SPAREPART-APPL-NEW'), 'home')
    await new Promise((resolve) => setTimeout(resolve))
    expect(opened()).toHaveLength(3)
    expect(fakeServer.request).toBe('')
  })

  it('keeps one firm from passage plans in the task list', () => {
    const plan = item('MONITOR-SAILING-PLAN-TASK')
    openWorkItem(router, plan, 'tasks')
    writeRecord('loginInfo', { companyName: 'plvd' })
    openWorkItem(router, plan, 'tasks')
    expect(opened()).toEqual(['sailPlanDetail'])
  })
})

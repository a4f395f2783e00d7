// @vitest-environment jsdom
import { flushPromises } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { t } from '@/lang'
import type { RouteName } from '@/router/table'
import { day } from '../../server/firm/fleet'
import { anyRecord, draw, fullAnswerTo, namesIn, router, serve, withRecords, type Write } from './sweep'

/** What goes out when a record is returned, and when it is approved. Each id is the name of the field that holds it. */
type Decisions = readonly [returned: Write, approved: Write]

const byWorkflow = (fields: object): Write => ({ path: 'workflow/api/handle', body: { taskId: 'taskId', ...fields } })
const returned = byWorkflow({ approved: false, needReapply: true })
const usual: Decisions = [returned, byWorkflow({ approved: true, needReapply: true })]
/** Whoever applied has nothing to do after the approval. */
const final: Decisions = [returned, byWorkflow({ approved: true, needReapply: false })]

const both = (path: string, returned: object, approved: object): Decisions => [
  { path, body: returned },
  { path, body: approved },
]
const bill = (resource: string, ids: object): Decisions =>
  both(`${resource}/api/approveWorkFlow`, { ...ids, isApprove: 2 }, { ...ids, isApprove: 1 })
const order = { purchaseId: 'purchaseId', workFlowId: 'workFlowId' }
const statement = { billId: 'billId', workFlowId: 'workFlowId' }

/** The record goes back as a whole. */
const whole = both(
  'newsRegulatoryInforProcessing/api/selfHandleWorkFlow',
  { id: 'id', taskId: 'taskId', approved: false, needReapply: true },
  { id: 'id', taskId: 'taskId', approved: true, needReapply: false },
)

const others: { [Name in RouteName]?: Decisions } = {
  OwnDetail: final,
  SpareQualityFeedbackDetail: final,
  MaterialQualityFeedbackDetail: final,
  navigationalApplyDetail: final,
  FreightSettlementInfo: final,
  performanceAppraisalInfo: final,
  JobResponsibilitiesInfo: final,
  rewardInfo: whole,
  superviseDetail: whole,
  sparePurchaseDetail: bill('purchase-se/purSpPurchasInfo', order),
  materialPurchaseDetail: bill('purchase-se/purMaPurchasInfo', order),
  naviPurchaseDetail: bill('purMapPurchasInfo', order),
  spareStatementDetail: bill('purchase-se/purSpBillInfo', statement),
  materialStatementDetail: bill('purchase-se/purMaBillInfo', statement),
  naviStatementDetail: bill('purMapBillInfo', statement),
  naviParityDetail: bill('purMapParityInfo', { enquiryId: 'enquiryId', workFlowId: 'workFlowId' }),
  serviceProviderDetail: both(
    'servicerMerchantInfo/api/approveServicerMerchant',
    { merchantInfo: { servicerId: 'servicerId' }, isApprove: 2 },
    { merchantInfo: { servicerId: 'servicerId' }, isApprove: 1 },
  ),
  maintenanceReportDetail: [
    { path: 'maintainWorkOrderReport/api/workFlowReturn', body: { id: 'id', operateReason: 'reason', operateDate: day() } },
    { path: 'maintainWorkOrderReport/api/saveReply', body: { workOrders: [{ id: 'id' }], operateDate: day() } },
  ],
  systemCirculation: [
    { path: 'txFileOperationInfo/api/reviewNotPass', body: { id: 'id', message: 'reason' } },
    { path: 'txFileOperationInfo/api/reviewPass', body: { id: 'id', message: 'reason' } },
  ],
}

/** Nobody decides on these, even if a task comes with them. */
const onlyRead = `CrewDetail ScheduleContract ChangesShiftsDetail DisembarkDetail ExaminationDetail TrainingDetail
  maintainPlanDetail maintenanceHistoryDetail maintenanceTimerDetail planRepairSingleProjectDetail
  planRepairQuotationDetail planRepairComparisonSelectionDetail planRepairStatementDetail SparesInStoreDetail
  MaterialInStoreDetail SpareApplyDetail SpareInquiryDetail SpareQuotationDetail MaterialCgApplyDetail
  MaterialInquiryDetail MaterialQuotationDetail naviApplyDetail naviInquiryDetail naviQuotationDetail
  navigationalSupplyDetail schedulingLogInfo safetyInspectionNoticeDetail safetyInspectionReportDetail
  fileModifyNoticeDetail fileModifyReceiveDetail fileRecyclingDetail recordAddedMonth
  detailsTotalAmountBudgetedDepartment cargoOwnerDetailInfo RefineryTerminalInfo AirportAviationCoalInfo
  CoastalRefineryInfo TerminalOilDepotInfo refineryOfficeInfo AviationFuelToBeSettledInfo DemurrageInfo
  InvoiceConfirmationInfo departmentPlanInfo departmentalTasksInfo`.split(/\s+/)

/** Documents and forms are decided on their cards; "1010" marks those that wait. */
const onCards: RouteName[] = ['fileChangeList', 'systemCirculation']

/** The same with a task for each record, and the names of its ids in their place. */
function waiting(value: unknown, state: object): unknown {
  if (Array.isArray(value)) return value.map((row) => waiting(row, state))
  if (!value || typeof value !== 'object') return value
  const fields = Object.entries(value).map(([name, own]) => [name, /^id$|Id$/.test(name) ? name : waiting(own, state)])
  return { ...Object.fromEntries(fields), ...state }
}

/** Presses a button, gives a reason where one is asked for, and agrees until something has been sent. */
async function press(button: HTMLElement, sent: Write[]): Promise<void> {
  button.click()
  await flushPromises()
  const { name, fullPath } = router.currentRoute.value
  const next = name === 'AuditOpinion' || name === 'ReturnReason' ? await draw(fullPath) : undefined
  const text = [...document.querySelectorAll('textarea')].at(-1)
  if (text && !sent.length) {
    text.value = 'reason'
    text.dispatchEvent(new Event('input'))
    await flushPromises()
  }
  for (const words of [t('common.complete'), t('message.confirm')]) {
    const agree = [...document.querySelectorAll('button')].filter(({ textContent }) => textContent.trim() === words).at(-1)
    if (!sent.length) agree?.click()
    await flushPromises()
  }
  next?.unmount()
}

/** What the two buttons of a screen send; nothing for one that neither has them nor shows a single record. */
async function decisionsOn(name: RouteName, fields = {}): Promise<Write[] | undefined> {
  const isCard = onCards.includes(name)
  const decisions: Write[] = []
  for (const place of [0, 1]) {
    const state = { taskId: 'taskId', ...(isCard && { statusFlag: '1010' }), ...fields }
    const sent = serve((question) => waiting(fullAnswerTo(question), state))
    const screen = await draw({ name, query: anyRecord })
    const buttons = document.querySelectorAll<HTMLElement>(isCard ? '.record-card .van-button' : '.decision-buttons button')
    const isRecord = screen.findComponent({ name: 'RecordDetail' }).exists()
    if (buttons[place]) await press(buttons[place], sent)
    screen.unmount()
    if (!buttons.length) return isRecord ? [] : undefined
    decisions.push(...sent)
  }
  return decisions
}

test.each(withRecords)('each record of %s is decided by its own call', { timeout: 120_000 }, async (area) => {
  for (const name of namesIn(area)) {
    const decisions = await decisionsOn(name)
    const expected = onlyRead.includes(name) ? [] : (others[name] ?? usual)
    if (decisions || others[name]) expect.soft(decisions, name).toMatchObject(expected)
  }
})

test.each<[name: RouteName, fields: object]>([
  ['naviPurchaseDetail', { btnApprove: false }],
  ['maintenanceReportDetail', { statusFlag: '10' }],
  ['fileChangeList', { statusFlag: '1003' }],
  ['systemCirculation', { statusFlag: '1003', receiveHisList: null }],
])('a record of %s is not decided before it is up for approval: %o', async (name, fields) => {
  expect((await decisionsOn(name, fields)) ?? []).toEqual([])
})

// @vitest-environment jsdom
import { flushPromises } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { t } from '@/lang'
import type { RouteName } from '@/router/table'
import { daysFromToday } from '../../server/firm/fleet'
import {
  areasWithRecords,
  largestResponseTo,
  mountScreen,
  placeholderQuery,
  routeNamesIn,
  router,
  serve,
  type WriteRequest,
} from './sweep'

/** The requests that return and approve a record. In this test, the value of each id is the name of its field. */
type Decisions = readonly [returned: WriteRequest, approved: WriteRequest]

/**
 * Fields given by a test are added to the task's id. `taskId` has its own name as value, because
 * `withFields` puts that into the data, so a request with the id of another field would not match.
 */
const byWorkflow = (fields: object): WriteRequest => ({ path: 'workflow/api/handle', body: { taskId: 'taskId', ...fields } })
const returned = byWorkflow({ approved: false, needReapply: true })
const usual: Decisions = [returned, byWorkflow({ approved: true, needReapply: true })]
/** After this approval, the applicant has nothing more to do. */
const final: Decisions = [returned, byWorkflow({ approved: true, needReapply: false })]

/**
 * The order matters: `decisionsOn` presses the first button, which returns the record, before the
 * second, which approves it.
 */
const both = (path: string, returned: object, approved: object): Decisions => [
  { path, body: returned },
  { path, body: approved },
]
/**
 * These bills use one address for both decisions; `isApprove` is 2 for a return and 1 for an
 * approval.
 */
const bill = (resource: string, ids: object): Decisions =>
  both(`${resource}/api/approveWorkFlow`, { ...ids, isApprove: 2 }, { ...ids, isApprove: 1 })
const order = { purchaseId: 'purchaseId', workFlowId: 'workFlowId' }
const statement = { billId: 'billId', workFlowId: 'workFlowId' }

/** The request contains the whole record. */
const wholeRecord = both(
  'newsRegulatoryInforProcessing/api/selfHandleWorkFlow',
  { id: 'id', taskId: 'taskId', approved: false, needReapply: true },
  { id: 'id', taskId: 'taskId', approved: true, needReapply: false },
)

/**
 * A screen listed here must have its buttons. Without them the test fails, whereas an unlisted
 * screen that shows no record is skipped.
 */
const others: { [Name in RouteName]?: Decisions } = {
  OwnDetail: final,
  SpareQualityFeedbackDetail: final,
  MaterialQualityFeedbackDetail: final,
  navigationalApplyDetail: final,
  FreightSettlementInfo: final,
  performanceAppraisalInfo: final,
  JobResponsibilitiesInfo: final,
  rewardInfo: wholeRecord,
  superviseDetail: wholeRecord,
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
    { path: 'maintainWorkOrderReport/api/workFlowReturn', body: { id: 'id', operateReason: 'reason', operateDate: daysFromToday() } },
    { path: 'maintainWorkOrderReport/api/saveReply', body: { workOrders: [{ id: 'id' }], operateDate: daysFromToday() } },
  ],
  systemCirculation: [
    { path: 'txFileOperationInfo/api/reviewNotPass', body: { id: 'id', message: 'reason' } },
    { path: 'txFileOperationInfo/api/reviewPass', body: { id: 'id', message: 'reason' } },
  ],
}

/** Screens without approval buttons, even if the record has a task. */
const readOnly = `CrewDetail ScheduleContract ChangesShiftsDetail DisembarkDetail ExaminationDetail TrainingDetail
  maintainPlanDetail maintenanceHistoryDetail maintenanceTimerDetail planRepairSingleProjectDetail
  planRepairQuotationDetail planRepairComparisonSelectionDetail planRepairStatementDetail SparesInStoreDetail
  MaterialInStoreDetail SpareApplyDetail SpareInquiryDetail SpareQuotationDetail MaterialCgApplyDetail
  MaterialInquiryDetail MaterialQuotationDetail naviApplyDetail naviInquiryDetail naviQuotationDetail
  navigationalSupplyDetail schedulingLogInfo safetyInspectionNoticeDetail safetyInspectionReportDetail
  fileModifyNoticeDetail fileModifyReceiveDetail fileRecyclingDetail recordAddedMonth
  detailsTotalAmountBudgetedDepartment cargoOwnerDetailInfo RefineryTerminalInfo AirportAviationCoalInfo
  CoastalRefineryInfo TerminalOilDepotInfo refineryOfficeInfo AviationFuelToBeSettledInfo DemurrageInfo
  InvoiceConfirmationInfo departmentPlanInfo departmentalTasksInfo`.split(/\s+/)

/** Lists with approval buttons on their cards, if the status is "1010" (pending). */
const listsWithButtons: RouteName[] = ['fileChangeList', 'systemCirculation']

/** Adds fields to each record in the data, and replaces each id by the name of its field. */
function withFields(value: unknown, added: object): unknown {
  // An array gets the fields in each of its rows, not on itself.
  if (Array.isArray(value)) return value.map((row) => withFields(row, added))
  if (!value || typeof value !== 'object') return value
  // `{ billId: 7, valid: 1 }` becomes `{ billId: 'billId', valid: 1 }`: the pattern wants "Id"
  // with a capital, or exactly "id". Other values are searched further, so nested records are
  // changed too.
  const fields = Object.entries(value).map(([name, item]) => [name, /^id$|Id$/.test(name) ? name : withFields(item, added)])
  // The added fields come last and so replace a field of the same name in the data.
  return { ...Object.fromEntries(fields), ...added }
}

/** Clicks an approval button, then fills in and confirms what opens, until a request is sent. */
async function press(button: HTMLElement, sent: WriteRequest[]): Promise<void> {
  button.click()
  await flushPromises()
  const { name, fullPath } = router.currentRoute.value
  // Some buttons lead to a screen of their own for the opinion. The router changes its route, but
  // the test has to mount that screen itself.
  const next = name === 'AuditOpinion' || name === 'ReturnReason' ? await mountScreen(fullPath) : undefined
  // The last text area is taken, since a dialog that has just opened stands after the rest of the
  // page.
  const text = [...document.querySelectorAll('textarea')].at(-1)
  if (text && !sent.length) {
    text.value = 'reason'
    // Setting `value` from a script fires no event, and without one the component would not notice
    // the text.
    text.dispatchEvent(new Event('input'))
    await flushPromises()
  }
  for (const words of [t('common.complete'), t('message.confirm')]) {
    const agree = [...document.querySelectorAll('button')].filter(({ textContent }) => textContent.trim() === words).at(-1)
    // Checked before each click, so a button that has already led to a request isn't followed by a
    // second one. If no such button exists, nothing happens.
    if (!sent.length) agree?.click()
    await flushPromises()
  }
  next?.unmount()
}

/** The requests of a screen's two approval buttons; undefined for a screen that has none and doesn't show a record. */
async function decisionsOn(name: RouteName, fields = {}): Promise<WriteRequest[] | undefined> {
  const isCard = listsWithButtons.includes(name)
  const decisions: WriteRequest[] = []
  // Each button gets a freshly mounted screen and its own list of requests, because the first
  // decision may change or leave the screen.
  for (const index of [0, 1]) {
    // `fields` comes last, so a test can replace the status "1010" by one that isn't pending.
    const added = { taskId: 'taskId', ...(isCard && { statusFlag: '1010' }), ...fields }
    // `serve` returns the list to which the requests that write are added; `press` watches its
    // length.
    const sent = serve((request) => withFields(largestResponseTo(request), added))
    const screen = await mountScreen({ name, query: placeholderQuery })
    // `querySelectorAll` returns a fixed list, so its length can still be read after the screen is
    // unmounted.
    const buttons = document.querySelectorAll<HTMLElement>(isCard ? '.record-card .van-button' : '.decision-buttons button')
    const isRecord = screen.findComponent({ name: 'RecordDetail' }).exists()
    if (buttons[index]) await press(buttons[index], sent)
    screen.unmount()
    // An empty list means a record without buttons, which the test still compares; `undefined`
    // means that there was nothing to check.
    if (!buttons.length) return isRecord ? [] : undefined
    decisions.push(...sent)
  }
  return decisions
}

test.each(areasWithRecords)('the approval buttons in %s send the right requests', async (area) => {
  for (const name of routeNamesIn(area)) {
    const decisions = await decisionsOn(name)
    // `readOnly` comes first, then the exceptions in `others`, and the usual workflow requests
    // apply to all remaining screens.
    const expected = readOnly.includes(name) ? [] : (others[name] ?? usual)
    // `toMatchObject` allows further fields in a request but wants the same number of requests, so
    // a button that sends nothing or twice fails. `expect.soft` lets the loop go on to the other
    // screens of the area.
    if (decisions || others[name]) expect.soft(decisions, name).toMatchObject(expected)
  }
})

test.each<[name: RouteName, fields: object]>([
  ['naviPurchaseDetail', { btnApprove: false }],
  ['maintenanceReportDetail', { statusFlag: '10' }],
  ['fileChangeList', { statusFlag: '1003' }],
  ['systemCirculation', { statusFlag: '1003', receiveHisList: null }],
])('%s sends no decision on a record that is not up for approval: %o', async (name, fields) => {
  // Both a record without buttons and a list without them count as "no decision", hence the
  // fallback for `undefined`.
  expect((await decisionsOn(name, fields)) ?? []).toEqual([])
})

// @vitest-environment jsdom
import { flushPromises } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { setLanguage } from '@/lang'
import type { RouteName } from '@/router/table'
import { largestResponseTo, mountScreen, openTabsAndPanels, placeholderQuery, serve } from './sweep'

/** A code from the server, and the text that users read for it in both languages. */
type Meaning = [code: unknown, zh: string, en: string]

/** Codes that users must not confuse: the text of another code would lead to a wrong decision. */
const meanings: [screen: RouteName, field: string, ...Meaning[]][] = [
  ['AssessList', 'interviewResult', ['1', '通过', 'Passed'], ['0', '未通过', 'Not passed']],
  ['crewResume', 'interviewResult', ['1', '通过', 'Passed'], ['0', '未通过', 'Not passed']],
  ['CrewDetail', 'interviewResult', ['1', '通过', 'Pass'], ['0', '不通过', 'Not passed']],
  ['CrewDetail', 'statusKey', ['BLACK', '黑名单', 'Blacklisted'], ['WHITE', '白名单', 'Whitelisted']],
  ['CrewDetail', 'contractStatusKey', ['PERFORM', '履行中', '履行中'], ['ACCIDENTALEND', '意外终止', '意外终止']],
  ['ShipcrewList', 'agreementFlag', [true, '是', 'Yes'], [false, '否', 'No']],
  ['ShipcrewList', 'crtStatusEnums', [['NORMAL'], '正常', 'Valid'], [['OVERDUE'], '过期', 'Expired']],
  ['CrewCertList', 'statusKey', ['NORMAL', '正常', 'Valid'], ['EARLYWARNING', '预警', 'Expiring soon'], ['OVERDUE', '过期', 'Expired']],
  ['BeforeSailingDetail', 'implementationThree', ['0', '合格', 'qualified'], ['1', '不合格', 'unqualified']],
  ['CertList', 'crtWarning', ['dangerChange', '逾期', 'Overdue'], ['warningChange', '即将到期', 'Expiring soon']],
  ['CertList', 'surveyWarning', ['dangerCheck', '逾期', 'Overdue'], ['warningCheck', '即将到期', 'Expiring soon']],
  [
    'noticeList',
    'status',
    ['未接收', '未接收', 'Not received'],
    ['已接收', '已接收', 'Received'],
    ['已退回', '已退回', 'Returned'],
    ['待反馈', '待反馈', 'Awaiting feedback'],
    ['已反馈', '已反馈', 'Feedback given'],
  ],
  ['noticeDetail', 'learnFeedback', [true, '是', 'Yes'], [false, '否', 'No']],
  ['maintenancePlan', 'orderType', ['delay', '逾期', 'Overdue'], ['warn', '预警', 'Warning']],
  ['maintainPlanDetail', 'appendixFlag', [true, '是', 'Yes'], [false, '否', 'No']],
  ['maintenanceHistory', 'delayFlag', ['1', '已延期', 'Postponed'], ['0', '已完成', 'Completed']],
  ['maintenanceHistory', 'cancelFlag', ['1', '已取消', 'Cancelled'], ['0', '已完成', 'Completed']],
  ['checkReportDetail', 'checkResult', ['1', '是', 'Yes'], ['0', '否', 'No'], ['2', '不适用', 'Not applicable']],
  ['planRepairComparisonSelectionDetail', 'buttonStatus', ['1', '拟选用', 'Proposed'], ['2', '未选用', 'Not chosen']],
  ['SpareQualityFeedbackDetail', 'evaluateResult', [true, '合格', 'Satisfactory'], ['0', '不合格', 'Defective']],
  ['SparesInStoreDetail', 'submitFlag', ['1', '已返回公司', 'Yes'], ['0', '未返回公司', 'Not yet']],
  ['SparesApplyDetail', 'applTypeId', [1, '普通申请', 'Normal'], [2, '紧急申请', 'Urgent']],
  ['SpareQuotationDetail', 'discountFlag', [true, '（参与折扣）', '(discounted too)'], ['0', '（不参与折扣）', '(not discounted)']],
  ['naviStatementDetail', 'state', [1, '[通过]', '[Adopt]'], [0, '[未通过]', '[Failed]']],
  ['navigationalApplyDetail', 'approved', [true, '审核意见', 'Opinion'], [false, '退回原因', 'Reason for return']],
  ['OutsideDetail', 'feedbackFlag', ['1', '是', 'Yes'], ['0', '否', 'No']],
  ['followUpReportDetail', 'result', ['1', '是', 'Yes'], ['2', '否', 'No']],
  ['serviceProviderDetail', 'blackFlag', [1, '是', 'Yes'], [0, '否', 'No']],
  ['serviceProviderList', 'enabled', [1, '是', 'Yes'], [0, '否', 'No']],
  ['systemWran', 'statusFlag', ['1001', '过期', 'Expired'], ['1002', '', '']],
  ['paymentRequestDetail', 'budgetFlag', ['1', '是', 'Yes'], [false, '否', 'No']],
  ['paymentRequestDetail', 'costFlag', ['1', '是', 'Yes'], ['0', '否', 'No']],
]

/** Sets a field to this value in all records of the data, also in lists that are JSON text. */
function withField(data: unknown, field: string, value: unknown): unknown {
  // Some fields hold a list as JSON text. It is parsed, changed and turned back into text, so the
  // screen still gets a string. Other strings stay as they are.
  if (typeof data === 'string' && data.startsWith('[{')) return JSON.stringify(withField(JSON.parse(data), field, value))
  if (Array.isArray(data)) return data.map((row) => withField(row, field, value))
  if (!data || typeof data !== 'object') return data
  // A field with this name gets the value as a whole, whatever it held before, and nothing inside
  // it is visited. A record without the field doesn't gain it, so the merged sample data has to
  // contain it.
  const entries = Object.entries(data).map(([name, item]) => [name, name === field ? value : withField(item, field, value)])
  return Object.fromEntries(entries)
}

/** All texts on the page, and the labels of its icons. */
function textsOnPage(): string[] {
  // The search covers the whole document and not just the mounted screen, so it also finds what is
  // attached elsewhere in the body, such as a popup.
  const texts = [...document.querySelectorAll('[aria-label]')].map((element) => element.getAttribute('aria-label')!)
  const nodes = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT)
  while (nodes.nextNode()) texts.push(nodes.currentNode.textContent!.trim())
  return texts
}

async function textsWith(name: RouteName, field: string, code: unknown) {
  // The code is set after the merge, so the merged record carries it whatever the single sample
  // records contain.
  serve((request) => withField(largestResponseTo(request), field, code))
  const screen = await mountScreen({ name, query: placeholderQuery })
  await openTabsAndPanels(screen)
  const zh = textsOnPage()
  // `mountScreen()` starts in Chinese, so those texts have to be collected before this switch. The
  // same mounted screen is then read in English, with the same data and the same open tabs.
  await setLanguage('en')
  // Vue updates the page asynchronously. Without this wait, the second list could still hold
  // Chinese texts.
  await flushPromises()
  const en = textsOnPage()
  // A screen left in the document would add its texts to those of the next one.
  screen.unmount()
  return { zh, en }
}

/** The texts that the others don't have, or not as often. */
function textsMissingIn(others: string[], texts: string[]): string {
  // The copy is needed because each match is removed below, and the caller's list is used again
  // for another comparison.
  const left = [...others]
  // Each text of the others cancels one equal text. For the texts 是, 否, 是 and the others 是, 否, 否,
  // the first two find a partner, and the second 是 is left over as the result. A plain check for
  // presence would miss it.
  const isMissing = (text: string) => {
    const index = left.indexOf(text)
    if (index >= 0) left.splice(index, 1)
    return index < 0
  }
  return texts.filter(isMissing).join(' ')
}

test.each(meanings)('%s shows the right text for each code of %s', async (name, field, ...codes) => {
  const pages = []
  // The pages are loaded one after another, because they share the document, the language and the
  // responses set by `serve()`.
  for (const [code] of codes) pages.push(await textsWith(name, field, code))
  for (const [index, [code, zh, en]] of codes.entries()) {
    // The first page is compared with the second, and each later one with the page before it. With
    // three codes, the pairs are 0 and 1, 1 and 0, 2 and 1. A row of `meanings` therefore needs at
    // least two codes.
    const [page, other] = [pages[index]!, pages[index ? index - 1 : 1]!]
    const texts = { zh: textsMissingIn(other.zh, page.zh), en: textsMissingIn(other.en, page.en) }
    // An empty text stays an empty string, which has to match exactly: for the code 1002 of
    // `systemWran`, the page may show nothing that the page for 1001 lacks. Any other text only
    // has to occur among the differences.
    const expected = { zh: zh && expect.stringContaining(zh), en: en && expect.stringContaining(en) }
    // A soft check lets the loop go on, so one run reports the wrong texts of all codes in the
    // row.
    expect.soft(texts, `texts on ${name} only if ${field} is ${JSON.stringify(code)}`).toEqual(expected)
  }
})

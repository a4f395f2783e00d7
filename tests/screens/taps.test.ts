// @vitest-environment jsdom
import { flushPromises } from '@vue/test-utils'
import type { ComponentInternalInstance } from 'vue'
import { expect, test } from 'vitest'
import { routeTable } from '@/router/table'
import { dismissDialog } from '@/utils/dialogs'
import type { Row } from '../../server/kit'
import { areasWithRecords, goTo, mountScreen, openTabsAndPanels, responseTo, routeNamesIn, router, serve } from './sweep'

/** An address to test, and how the test got there. */
interface Visit {
  to: string
  /** The data that the screen before passed on in the history entry. */
  handedOver?: object
  /** The screen on which a tap led here. The first visits, one for each route, have none. */
  from?: string
  /** If the tap was on a menu item: its text, and the title of the menu. */
  item?: [text: string, menu: string]
}

const faults: Record<string, string> = {}
const testedRoutes: unknown[] = areasWithRecords.flatMap(routeNamesIn)
const titleOnPage = () => document.querySelector('.van-nav-bar__title')?.textContent ?? ''

/** Removes `id` from records that also have it under another name, such as `crtId`: screens have to use that one. */
function withoutDoubleIds(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(withoutDoubleIds)
  if (!value || typeof value !== 'object') return value
  const { id, ...fields } = Object.fromEntries(Object.entries(value).map(([name, item]) => [name, withoutDoubleIds(item)]))
  const isDouble = Object.entries(fields).some(([name, item]) => name.endsWith('Id') && item === id)
  return id === undefined || isDouble ? fields : { id, ...fields }
}

/** The titles of screens whose menu item has another text. */
const otherTitles: Record<string, string> = {
  通告接收: '信息传递',
  完工单: '修理完工单',
  标准管理: '航次油耗',
  员工管理: '培训管理',
  运营统计: '经营分析',
}
/** A title may also repeat the subject of the menu: "询价单" in the menu "备件采购" opens "备件询价单". */
const hasExpectedTitle = ([text, menu]: [string, string]) =>
  [otherTitles[text] ?? text, menu.slice(0, -2) + text].includes(titleOnPage())

/** Calls that a record's screen makes without the record's id, for instance for options, files and exchange rates. */
const callsWithoutId = `parameterCompany/query/parameterTenant staff/query/getCurrentUserInfo staff/query/deptListByCompId
  company/query/companyInfo txFileTypeInfo/query/findTreeList txFileTemplateInfo/query/getFileTemplateInfoByPage
  appendix/query/getFileList newsExchangeRate/query/getExchangeRate purSpPurchasInfo/query/selectDetail`.split(/\s+/)

/**
 * Mounts the screen at an address. If it shows a record, its requests have to contain the record's id, and the sample
 * server has to have that record. The tabs are opened only on the first visit to a screen, to save time.
 */
async function visit({ from, to, handedOver, item }: Visit, isFirst: boolean) {
  const fail = (fault: string) => void (from && (faults[`${from} opens ${to}`] ??= fault))
  // A single digit in an address is no id, but a kind or an index.
  const ids = Object.values(router.resolve(to).query).filter((value) => String(value).length > 1)
  const pathsWithoutId = new Set<string>()
  serve(({ path, query }) => {
    if (!Object.values(query).some((value) => ids.includes(value))) pathsWithoutId.add(path)
    try {
      // Three rows are enough: the others open the same screens.
      const data = responseTo({ path, query: query.pageSize ? { ...query, pageSize: '3' } : query })
      if (data === undefined || data === null) fail(`${path} doesn't know that record`)
      return withoutDoubleIds(data)
    } catch (error) {
      return fail(`${path}: ${(error as Error).message}`)
    }
  })
  const screen = await mountScreen(to, handedOver)
  if (isFirst) await openTabsAndPanels(screen)
  const isRecord = screen.findComponent({ name: 'RecordDetail' }).exists()
  for (const path of pathsWithoutId) {
    if (isRecord && !callsWithoutId.includes(path)) fail(`${path} is called without the id of the record`)
  }
  if (item && !hasExpectedTitle(item)) fail(`"${item[0]}" leads to "${titleOnPage()}"`)
  return screen
}

/** The record that an element shows: the `record` prop of the nearest component around it. */
function recordOf(element: Element): Row | undefined {
  // Vue keeps the component of an element in this private property.
  let { __vueParentComponent: component } = element as { __vueParentComponent?: ComponentInternalInstance | null }
  while (component && !component.props.record) component = component.parent
  return component?.props.record as Row | undefined
}

/** Whether the query of an address, or the data handed over with it, contains a value of the record. */
function refersTo(record: Row, { query }: { query: object }, handedOver?: object): boolean {
  const text = JSON.stringify(record)
  return Object.values(handedOver ?? query).some((value) => value && text.includes(JSON.stringify(value).replace(/^"|"$/g, '')))
}

const tappable = '.record-card, button, .van-cell--clickable'
/** Elements that filter, decide, fold or go back. */
const ignored = '.list-filters *, .decision-buttons *, [aria-expanded], .van-nav-bar__left *'

/** Lists whose cards open nothing. */
const listsWithoutLinks = `disembarkedCrewStatistics jobTransferStatistics CrewCertList Statistics engineeringDatabase
  planRepairQuotation SpareInventory MaterialInventory SpareStatistics MaterialStatistics SpareQuotationList
  MaterialQuotationList naviQuotationList purchStatisticsDetail shipDynamicTable loanRegistration actualDetail
  AviationCoalRoute`.split(/\s+/)

/** Taps everything on the mounted screen that may open another one, and returns the addresses that were opened. */
async function tapAll({ to, handedOver }: Visit): Promise<Visit[]> {
  const start = router.resolve(to)
  const opened: Visit[] = []
  let cardsWithLink = 0
  async function tap(element: HTMLElement): Promise<void> {
    const record = recordOf(element)
    const text = element.textContent.trim()
    const title = element.closest('.menu') && element.querySelector('.van-cell__title')
    const item: Visit['item'] = title ? [title.textContent, titleOnPage()] : undefined
    element.click()
    await flushPromises()
    // While a dialog is open, the other buttons do nothing.
    if (dismissDialog()) await flushPromises()
    const target = router.currentRoute.value
    if (target.fullPath === start.fullPath) return
    if (element.matches('.record-card')) cardsWithLink++
    const next = { from: String(start.name), to: target.fullPath, handedOver: history.state.handedOver, item }
    if (testedRoutes.includes(target.name)) {
      opened.push(next)
      // A popup lists related bills, which are other records.
      const isExpected = !record || element.closest('.van-popup') || refersTo(record, target, next.handedOver)
      if (!isExpected) faults[`${next.from} opens ${next.to}`] = `that is not the record of "${text}"`
    }
    await goTo(to, handedOver)
    await flushPromises()
  }
  const tapped = new Set<Element>()
  // The second round taps what the first one has made appear, such as related bills.
  for (let round = 0; round < 2; round++) {
    for (const element of document.querySelectorAll<HTMLElement>(tappable)) {
      if (!element.isConnected || tapped.has(element) || element.matches(ignored)) continue
      tapped.add(element)
      await tap(element)
    }
  }
  const isList = document.querySelector('.paged-rows .record-card:not(.record-page *)')
  const name = String(start.name)
  if (isList && !cardsWithLink && !listsWithoutLinks.includes(name)) faults[name] = 'its cards open nothing'
  return opened
}

test('a tap on a record opens this record, and a menu item the screen that it names', async () => {
  // The loop also reaches the visits that are added while it runs.
  const visits: Visit[] = areasWithRecords.flatMap((area) => routeTable[area].map(([, to]) => ({ to })))
  const visitedScreens = new Set<string>()
  const openedAddresses = new Set<string>()
  const timesOpened: Record<string, number> = {}
  for (const current of visits) {
    const { path, query } = router.resolve(current.to)
    // A record's screen is empty at first, and counts as another screen once a tap has opened it with a record.
    const screenKey = `${path} ${!!current.handedOver || Object.keys(query).length > 0}`
    const isFirst = !visitedScreens.has(screenKey)
    visitedScreens.add(screenKey)
    const screen = await visit(current, isFirst)
    if (isFirst) {
      for (const next of await tapAll(current)) {
        // Two records are enough for each pair of screens.
        const link = `${next.from} ${router.resolve(next.to).path}`
        timesOpened[link] = (timesOpened[link] ?? 0) + 1
        if (timesOpened[link] <= 2 && !openedAddresses.has(next.to)) visits.push(next)
        openedAddresses.add(next.to)
      }
    }
    screen.unmount()
  }
  expect(faults).toEqual({})
})

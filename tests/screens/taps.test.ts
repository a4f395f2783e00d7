// @vitest-environment jsdom
import { flushPromises } from '@vue/test-utils'
import type { ComponentInternalInstance } from 'vue'
import { expect, test } from 'vitest'
import { routeTable } from '@/router/table'
import { dismissDialog } from '@/utils/dialogs'
import type { Row } from '../../server/kit'
import { answerTo, draw, goTo, namesIn, openAll, router, serve, withRecords } from './sweep'

/** A screen with the way to it. */
interface Opened {
  to: string
  /** The records that the screen before handed over. */
  handedOver?: object
  /** The screen on which a tap has opened it; the sweep itself begins with all of them. */
  from?: string
  /** What the item of a menu reads, and the title over it. */
  item?: [words: string, menu: string]
}

const faults: Record<string, string> = {}
const followed: unknown[] = withRecords.flatMap(namesIn)
const titleOf = () => document.querySelector('.van-nav-bar__title')?.textContent ?? ''

/** Where a record goes by an id of another name, it has none called "id". */
function byOwnName(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(byOwnName)
  if (!value || typeof value !== 'object') return value
  const { id, ...fields } = Object.fromEntries(Object.entries(value).map(([name, own]) => [name, byOwnName(own)]))
  const hasOther = Object.entries(fields).some(([name, own]) => name.endsWith('Id') && own === id)
  return id === undefined || hasOther ? fields : { id, ...fields }
}

/** Most items of menus read like the screens behind them; these don't. */
const otherTitles: Record<string, string> = {
  通告接收: '信息传递',
  完工单: '修理完工单',
  标准管理: '航次油耗',
  员工管理: '培训管理',
  运营统计: '经营分析',
}
/** "询价单" under "备件采购" opens "备件询价单". */
const isTitled = ([words, menu]: [string, string]) =>
  [otherTitles[words] ?? words, menu.slice(0, -2) + words].includes(titleOf())

/** What the screen of a record asks for without the record's id: options, files, rates, and the order behind a statement. */
const withoutId = `parameterCompany/query/parameterTenant staff/query/getCurrentUserInfo staff/query/deptListByCompId
  company/query/companyInfo txFileTypeInfo/query/findTreeList txFileTemplateInfo/query/getFileTemplateInfoByPage
  appendix/query/getFileList newsExchangeRate/query/getExchangeRate purSpPurchasInfo/query/selectDetail`.split(/\s+/)

/**
 * Draws what has been opened, with all its tabs if nobody has seen them yet: each has to ask for the record that the
 * address names, and the server has to know that.
 */
async function arrive({ from, to, handedOver, item }: Opened, isNew: boolean) {
  const fail = (fault: string) => void (from && (faults[`${from} opens ${to}`] ??= fault))
  // A single digit in an address is a kind or a place.
  const ids = Object.values(router.resolve(to).query).filter((value) => String(value).length > 1)
  const askedForAll = new Set<string>()
  serve(({ path, query }) => {
    if (!Object.values(query).some((value) => ids.includes(value))) askedForAll.add(path)
    try {
      // The rest of a list opens as its first rows do.
      const answer = answerTo({ path, query: query.pageSize ? { ...query, pageSize: '3' } : query })
      if (answer === undefined || answer === null) fail(`${path} doesn't know that record`)
      return byOwnName(answer)
    } catch (refusal) {
      return fail(`${path}: ${(refusal as Error).message}`)
    }
  })
  const screen = await draw(to, handedOver)
  if (isNew) await openAll(screen)
  const isRecord = screen.findComponent({ name: 'RecordDetail' }).exists()
  for (const path of askedForAll) if (isRecord && !withoutId.includes(path)) fail(`${path} is called without the id of the record`)
  if (item && !isTitled(item)) fail(`"${item[0]}" leads to "${titleOf()}"`)
  return screen
}

/** The record that an element shows. */
function recordUnder(element: Element): Row | undefined {
  // Vue notes there which component has drawn it.
  let { __vueParentComponent: component } = element as { __vueParentComponent?: ComponentInternalInstance | null }
  while (component && !component.props.record) component = component.parent
  return component?.props.record as Row | undefined
}

/** Whether an address, or what is handed over with it, holds something of a record. */
function isNamed(record: Row, { query }: { query: object }, handedOver?: object): boolean {
  const text = JSON.stringify(record)
  return Object.values(handedOver ?? query).some((value) => value && text.includes(JSON.stringify(value).replace(/^"|"$/g, '')))
}

const leading = '.record-card, button, .van-cell--clickable'
/** What narrows a list, decides, folds or leads back. */
const staying = '.list-filters *, .decision-buttons *, [aria-expanded], .van-nav-bar__left *'

/** Lists whose cards open nothing. */
const closedLists = `disembarkedCrewStatistics jobTransferStatistics CrewCertList Statistics engineeringDatabase
  planRepairQuotation SpareInventory MaterialInventory SpareStatistics MaterialStatistics SpareQuotationList
  MaterialQuotationList naviQuotationList purchStatisticsDetail shipDynamicTable loanRegistration actualDetail
  AviationCoalRoute`.split(/\s+/)

/** Taps all that leads on, and gives what that has opened. */
async function tapAll({ to, handedOver }: Opened): Promise<Opened[]> {
  const home = router.resolve(to)
  const opened: Opened[] = []
  let openCards = 0
  async function tap(element: HTMLElement): Promise<void> {
    const record = recordUnder(element)
    const words = element.textContent.trim()
    const title = element.closest('.menu') && element.querySelector('.van-cell__title')
    const item: Opened['item'] = title ? [title.textContent, titleOf()] : undefined
    element.click()
    await flushPromises()
    // While a question is open, the other buttons do nothing.
    if (dismissDialog()) await flushPromises()
    const target = router.currentRoute.value
    if (target.fullPath === home.fullPath) return
    if (element.matches('.record-card')) openCards++
    const next = { from: String(home.name), to: target.fullPath, handedOver: history.state.handedOver, item }
    if (followed.includes(target.name)) {
      opened.push(next)
      // Related bills come beside their record.
      const isOwn = !record || element.closest('.van-popup') || isNamed(record, target, next.handedOver)
      if (!isOwn) faults[`${next.from} opens ${next.to}`] = `that is not the record of "${words}"`
    }
    await goTo(to, handedOver)
    await flushPromises()
  }
  const tapped = new Set<Element>()
  // Some appear only with a tap, such as related bills.
  for (let times = 0; times < 2; times++) {
    for (const element of document.querySelectorAll<HTMLElement>(leading)) {
      if (!element.isConnected || tapped.has(element) || element.matches(staying)) continue
      tapped.add(element)
      await tap(element)
    }
  }
  const isList = document.querySelector('.paged-rows .record-card:not(.record-page *)')
  if (isList && !openCards && !closedLists.includes(String(home.name))) faults[String(home.name)] = 'its cards open nothing'
  return opened
}

test('a tap opens the record it stands on', { timeout: 300_000 }, async () => {
  // The screen of a record is empty without one, and is looked at again when a tap has opened it.
  const opened: Opened[] = withRecords.flatMap((area) => routeTable[area].map(([, to]) => ({ to })))
  const looked = new Set<string>()
  const known = new Set<string>()
  const ways: Record<string, number> = {}
  for (const one of opened) {
    const { path, query } = router.resolve(one.to)
    const kind = `${path} ${!!one.handedOver || Object.keys(query).length > 0}`
    const isNew = !looked.has(kind)
    looked.add(kind)
    const screen = await arrive(one, isNew)
    if (isNew) {
      for (const next of await tapAll(one)) {
        // The rest of a list opens as its first two rows do.
        const way = `${next.from} ${router.resolve(next.to).path}`
        ways[way] = (ways[way] ?? 0) + 1
        if (ways[way] <= 2 && !known.has(next.to)) opened.push(next)
        known.add(next.to)
      }
    }
    screen.unmount()
  }
  expect(faults).toEqual({})
})

// @vitest-environment jsdom
import { expect, test } from 'vitest'
import type { RouteName } from '@/router/table'
import {
  areasWithRecords,
  largestResponseTo,
  mountScreen,
  openTabsAndPanels,
  placeholderQuery,
  responseUnlessRefused,
  routeNamesIn,
  serve,
  type ReadRequest,
} from './sweep'

/** Lists get records in all states. No record has a task, because users may decide on their tasks without a key. */
function respond(request: ReadRequest): unknown {
  const isList = /page[^/]*$/i.test(request.path)
  const data = (isList && responseUnlessRefused({ ...request, query: { pageSize: '15' } })) || largestResponseTo(request)
  return JSON.parse(JSON.stringify(data ?? null, (field, value) => (field === 'taskId' ? undefined : value)))
}

const buttons = '.van-button, button[aria-label], .van-nav-bar__right [role=button]'
const filtersAndBack = '.list-filters *, .van-nav-bar__left *'

/** Buttons that change nothing, or for which the server has no permission key. */
const buttonsWithoutKey: { [Name in RouteName]?: string[] } = {
  Home: ['消息'],
  UserInfo: ['保存'],
  ChangePassword: ['完成'],
  Setup: ['退出登录'],
  // These forms open only from a button that needs a key.
  CertAdd: ['保存'],
  CertChange: ['保存'],
  CertCheckAdd: ['保存'],
  CertCheckComplete: ['保存'],
  CloudDiskMove: ['新建文件夹', '移动 (0)'],
  noticeDetail: ['删除', '接收', '接收并提交'],
  systemWran: ['催办'],
  systemCirculation: ['存档', '接收', '查看接收情况', '退回', '通过'],
  fileChangeList: ['查看接收情况'],
  planRepairComparisonSelectionDetail: ['报价单详情', '比价金额明细'],
  purchasingStatisticsList: ['查看详情'],
}

test('without permission keys, no screen shows a button that needs one', async () => {
  const offered: Record<string, string[]> = {}
  for (const name of areasWithRecords.flatMap(routeNamesIn)) {
    serve(respond)
    const screen = await mountScreen({ name, query: placeholderQuery }, undefined, [])
    const buttonLabels = () =>
      screen
        .findAll(buttons)
        .filter(({ element }) => !element.matches(filtersAndBack))
        .map((button) => button.attributes('aria-label') ?? button.text())
    const labels = buttonLabels()
    await openTabsAndPanels(screen)
    const all = new Set([...labels, ...buttonLabels()])
    if (all.size) offered[name] = [...all].sort()
    screen.unmount()
  }
  expect(offered, 'A button needs isHaveRule() if it changes something; list any other one here').toEqual(buttonsWithoutKey)
})

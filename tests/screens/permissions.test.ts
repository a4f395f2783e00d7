// @vitest-environment jsdom
import { expect, test } from 'vitest'
import type { RouteName } from '@/router/table'
import { answerIfAny, anyRecord, draw, fullAnswerTo, namesIn, openAll, serve, withRecords, type Question } from './sweep'

/** A list answers with records in all states. No record has a task, because a task permits its user to decide. */
function answer(question: Question): unknown {
  const isList = /page[^/]*$/i.test(question.path)
  const data = (isList && answerIfAny({ ...question, query: { pageSize: '15' } })) || fullAnswerTo(question)
  return JSON.parse(JSON.stringify(data ?? null, (field, value) => (field === 'taskId' ? undefined : value)))
}

const buttons = '.van-button, button[aria-label], .van-nav-bar__right [role=button]'
const filtersAndBack = '.list-filters *, .van-nav-bar__left *'

/** Buttons that change nothing, or for which the server has no permission key. */
const withoutKey: { [Name in RouteName]?: string[] } = {
  Home: ['消息'],
  UserInfo: ['保存'],
  ChangePassword: ['完成'],
  Setup: ['退出登录'],
  // Only a button that needs a key leads to these forms.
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

test('without a permission key, no screen offers a change that needs one', { timeout: 300_000 }, async () => {
  const offered: Record<string, string[]> = {}
  for (const name of withRecords.flatMap(namesIn)) {
    serve(answer)
    const screen = await draw({ name, query: anyRecord }, undefined, [])
    const buttonsNow = () =>
      screen
        .findAll(buttons)
        .filter(({ element }) => !element.matches(filtersAndBack))
        .map((button) => button.attributes('aria-label') ?? button.text())
    const atFirst = buttonsNow()
    await openAll(screen)
    const found = new Set([...atFirst, ...buttonsNow()])
    if (found.size) offered[name] = [...found].sort()
    screen.unmount()
  }
  expect(offered, 'A button that changes something needs isHaveRule(); any other is listed in this test').toEqual(withoutKey)
})

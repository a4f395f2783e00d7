// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { links, newProvider, type ItemList } from '@/shared/workItems/links'
import type { TaskMessage } from '@/api/tasks'
import { accounts } from '../../server/accounts'
import { answerTo, draw, kit, serve } from './sweep'

const { linkOf, targetOf } = await import('@/shared/workItems/openWorkItem')

/** What an account finds on a list; the home screen has no more than the first page. */
function items(list: string, username: string, pageSize = '1000'): TaskMessage[] {
  const account = accounts.find((one) => one.username === username)!
  const answer = kit.reads.get(`${list}/query/getPage`)!({ account, query: { pageSize }, body: {}, filesUrl: '' })
  return (answer as { records: TaskMessage[] }).records
}

test.each(['manager', 'captain', 'clerk'])('every sample item leads the %s to a screen, wherever it is shown', (username) => {
  const shown: [ItemList, TaskMessage[]][] = [
    ['messages', items('message', username)],
    ...['todoTask', 'remindTask', 'overdueTask'].flatMap((list): [ItemList, TaskMessage[]][] => [
      ['home', items(list, username, '10')],
      ['tasks', items(list, username)],
    ]),
  ]
  const leadsNowhere = (list: ItemList) => (item: TaskMessage) => {
    const link = linkOf(item, list)
    return !link || !targetOf(link, item)
  }
  for (const [list, found] of shown) {
    expect(found.length).toBeGreaterThan(0)
    const lost = found.filter(leadsNowhere(list)).map(({ businessCode }) => `${list}: ${businessCode}`)
    expect(lost, 'Each kind of item has a link in shared/workItems/links.ts').toEqual([])
  }
})

test.each(['home', 'tasks'] as const)('something waits for every screen that the items of %s can open', (list) => {
  const waiting = ['todoTask', 'remindTask', 'overdueTask'].flatMap((name) => items(name, 'manager'))
  const opened = new Set(waiting.map((item) => linkOf(item, list)?.opens))
  const ofList = [newProvider, ...Object.values(links).flat()].filter(({ of = list }) => of === list)
  const idle = ofList.map(({ opens }) => opens).filter((screen) => screen && !opened.has(screen))
  expect(idle, 'Each link has an item in server/areas/tasks.ts').toEqual([])
})

test('the server knows the record behind each kind of item', { timeout: 60_000 }, async () => {
  const waiting = ['todoTask', 'remindTask', 'overdueTask'].flatMap((name) => items(name, 'manager'))
  const kinds = new Map(waiting.map((item) => [item.businessCode, item]))
  const unknown: string[] = []
  for (const [code, item] of kinds) {
    serve((question) => {
      const answer = answerTo(question)
      if (!answer) unknown.push(`${code}: ${question.path}`)
      return answer
    })
    const screen = await draw(targetOf(linkOf(item, 'tasks')!, item)!)
    screen.unmount()
  }
  expect(unknown).toEqual([])
})

test('a decision takes its task off the list, and no other comes up', () => {
  const account = accounts[0]!
  const before = items('todoTask', account.username)
  const { businessId } = before.find(({ businessCode }) => businessCode === 'OPERATION_DRY_TANK_TEMPLATE')!
  kit.decide(`T${businessId}`, true, '', account)
  expect(items('todoTask', account.username)).toEqual(before.filter((item) => item.businessId !== businessId))
})

// @vitest-environment jsdom
import { expect, test } from 'vitest'
import { links, newProvider, type ItemList } from '@/shared/workItems/links'
import type { TaskMessage } from '@/api/tasks'
import { accounts } from '../../server/accounts'
import { kit, mountScreen, responseTo, serve } from './sweep'

/**
 * Static imports are evaluated before this line runs, so sweep.ts has already replaced the axios
 * adapter when this module is loaded.
 */
const { linkOf, targetOf } = await import('@/shared/workItems/openWorkItem')

/** The items that an account gets on a list. */
function items(list: string, username: string, pageSize = '1000'): TaskMessage[] {
  const account = accounts.find((account) => account.username === username)!
  // This calls the list's handler directly, because `responseTo()` answers for the first account
  // whatever the username is.
  const page = kit.reads.get(`${list}/query/getPage`)!({ account, query: { pageSize }, body: {}, filesUrl: '' })
  return (page as { records: TaskMessage[] }).records
}

test.each(['manager', 'captain', 'clerk'])('every message and work item of the %s opens a screen', (username) => {
  const shown: [ItemList, TaskMessage[]][] = [
    ['messages', items('message', username)],
    ...['todoTask', 'remindTask', 'overdueTask'].flatMap((list): [ItemList, TaskMessage[]][] => [
      // Home shows only the first page.
      ['home', items(list, username, '10')],
      ['tasks', items(list, username)],
    ]),
  ]
  // An item fails if no link matches it on this list, or if its link yields no target.
  const hasNoScreen = (list: ItemList) => (item: TaskMessage) => {
    const link = linkOf(item, list)
    return !link || !targetOf(link, item)
  }
  for (const [list, listItems] of shown) {
    // An empty list would pass the check below without testing anything.
    expect(listItems.length).toBeGreaterThan(0)
    const withoutScreen = listItems.filter(hasNoScreen(list)).map(({ businessCode }) => `${list}: ${businessCode}`)
    expect(withoutScreen, 'Each kind of item needs a link in shared/workItems/links.ts').toEqual([])
  }
})

test.each(['home', 'tasks'] as const)('the sample data has a work item for each link of the list %s', (list) => {
  const workItems = ['todoTask', 'remindTask', 'overdueTask'].flatMap((name) => items(name, 'manager'))
  const opened = new Set(workItems.map((item) => linkOf(item, list)?.opens))
  // A link without a `list` of its own counts for both lists, so it needs a matching item in both
  // runs of this test.
  const linksOfList = [newProvider, ...Object.values(links).flat()].filter((link) => (link.list ?? list) === list)
  const unused = linksOfList.map(({ opens }) => opens).filter((screen) => screen && !opened.has(screen))
  expect(unused, 'Each link needs an item in server/areas/tasks.ts').toEqual([])
})

test('the sample server has the record of each kind of work item', async () => {
  const workItems = ['todoTask', 'remindTask', 'overdueTask'].flatMap((name) => items(name, 'manager'))
  // The map keeps the last item of each `businessCode`, so one screen is mounted for each kind.
  const kinds = new Map(workItems.map((item) => [item.businessCode, item]))
  const missing: string[] = []
  for (const [code, item] of kinds) {
    // The responses have to be set before the screen is mounted, because its requests start then.
    // A call that finds nothing is noted under the code of the current item.
    serve((request) => {
      const data = responseTo(request)
      if (!data) missing.push(`${code}: ${request.path}`)
      return data
    })
    const screen = await mountScreen(targetOf(linkOf(item, 'tasks')!, item)!)
    screen.unmount()
  }
  expect(missing).toEqual([])
})

test('a decision removes its own task from the task list and changes no other', () => {
  const account = accounts[0]!
  // The list has to be read before the decision, which changes the `kit` that all tests in this
  // file share. A test added below this one would start without the decided task.
  const before = items('todoTask', account.username)
  const { businessId } = before.find(({ businessCode }) => businessCode === 'OPERATION_DRY_TANK_TEMPLATE')!
  kit.decide(`T${businessId}`, true, '', account)
  // The comparison covers order and content too, so the remaining tasks have to keep both.
  expect(items('todoTask', account.username)).toEqual(before.filter((item) => item.businessId !== businessId))
})

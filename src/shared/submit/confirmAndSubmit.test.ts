import { flushPromises } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { confirm } from '@/utils/dialogs'
import { confirmAndSubmit } from './confirmAndSubmit'

vi.mock('@/utils/dialogs', async (original) => ({ ...(await original<object>()), confirm: vi.fn(async () => true) }))

test('while an action on a record is pending, it is not sent again, but the same action on another record is', async () => {
  const sent: string[] = []
  let respond = () => {}
  const receive = (id: string) =>
    confirmAndSubmit('systemModular.systemFunction.isSureReceive', id, {
      send: () => new Promise<void>((resolve) => (sent.push(id), (respond = resolve))),
    })
  for (const id of ['1', '1', '2']) {
    void receive(id)
    await flushPromises()
  }
  expect([sent, vi.mocked(confirm).mock.calls.length]).toEqual([['1', '2'], 2])
  respond()
  await flushPromises()
  void receive('2')
  await flushPromises()
  expect(sent).toEqual(['1', '2', '2'])
})
